/*
 * Fills the shared section frame with a picture and a list of expert columns. The section decides
 * from the offer whether each column is open to this user and passes that down as `isOpen`. Each
 * item then handles its own tap, leading to the login, the column or a pop-up that offers the
 * membership.
 */
import { createRef } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { ExpertPopup } from '@/page/expert/ExpertPopup';
import { Images } from '@/res/images';

import type { ExpertColumn } from './records';
import { VipHeader } from './VipHeader';

/** The experts who answer the members' questions. */
export class VipExpertSection extends VipHeader {
  override getTitle() {
    return '资深教育专家陪伴';
  }

  override getDesc() {
    return '北大、北师大、中科院心理研究所的知名教育专家入驻会员专属社群，在线答父母提问';
  }

  override onPressAll() {
    // Closes the membership page on the way, unlike a tap on an open column, which navigates
    // directly.
    this.leaveFor('ExpertHome');
  }

  override renderBody() {
    const { expert, vip } = this.offer;
    // Covers both a missing and an empty list. Only the body is dropped; the heading and the
    // button for all remain.
    if (!expert?.length) return null;
    return (
      <>
        <Image source={Images.vip_buy_expert_img} style={styles.experts} />
        {expert.map((column) => (
          <VipExpertItem
            key={column.id}
            parent={this}
            data={column}
            isOpen={!!(column.is_free || vip?.is_vip)}
          />
        ))}
      </>
    );
  }
}

/**
 * Declared below its user, which works because the name is looked up only at render, when the
 * module has loaded.
 */
class VipExpertItem extends Area<{ data: ExpertColumn; isOpen: boolean }> {
  private popup = createRef<ExpertPopup>();

  onPress = (): void => {
    const { data, isOpen } = this.props;
    // Visitors are caught first, so even a free column asks them to log in.
    if (LoginState.getVisitorState()) this.showLogin();
    else if (isOpen) this.naviTo('ExpertDetailHome', { id: data.id });
    else this.onShowAddVip();
  };

  onShowAddVip(): void {
    // Each item mounts its own pop-up, so this opens the one that belongs to the tapped column.
    this.popup.current?.show();
  }

  override renderArea() {
    const { thumb, is_free, view_num, title, sub_title } = this.props.data;
    return (
      <TouchableOpacity
        style={styles.item}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <View style={styles.cover}>
          <CacheImage source={{ uri: thumb }} style={StyleSheet.absoluteFill} />
          {!is_free && this.renderVip()}
          <Text style={styles.views}>{`${view_num}人观看`}</Text>
        </View>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <Text style={styles.subtitle} numberOfLines={1}>
          {sub_title}
        </Text>
        <ExpertPopup ref={this.popup} parent={this} />
      </TouchableOpacity>
    );
  }

  /**
   * Depends on `is_free` alone, so members still see the badge on columns that are open to them.
   */
  renderVip() {
    return <Text style={styles.badge}>陪跑营</Text>;
  }
}

/**
 * With a `wWdith` of 375 this is 345, which makes the picture 130 high and a cover 80.
 */
const WIDTH = Variable.wWdith - 30;

const styles = StyleSheet.create({
  experts: { width: WIDTH, height: (WIDTH * 130) / 345, marginTop: 15 },
  item: { width: WIDTH, marginTop: 15 },
  cover: { height: (WIDTH * 16) / 69, borderRadius: 7, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 7,
    fontSize: Variable.font11,
    color: Variable.white,
    backgroundColor: '#C98F2B',
  },
  views: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    paddingVertical: 1,
    paddingHorizontal: 7,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: Variable.white,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  title: {
    marginTop: 8,
    fontSize: Variable.font15,
    fontWeight: '600',
    color: Variable.black_five,
  },
  subtitle: { marginTop: 3, fontSize: Variable.font12, color: Variable.warm_grey },
});
