/*
 * Draws the top of a lecture's page: name, time, one action, and the description. The status
 * decides the action: a lecture to come has the reservation button, a live or ended one the link
 * to its materials. The press on the former is handled by the parent; the latter is decided here,
 * with `onRefused` as the way out for users without access.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Content } from '@/page/course/sections/Content';

import { LiveButton } from '../LiveButton';
import type { LiveLecture } from '../records';
import { mayReserve } from '../rules';
import { LiveDesc } from './LiveDesc';

type Props = {
  lecture: LiveLecture;
  /** The user's level of membership. */
  vip?: number;
  /** Earlier lectures follow. */
  hasEarlier: boolean;
  onPressButton: () => unknown;
  /** The materials are for members. */
  onRefused: () => void;
};

/** When a lecture takes place and what it is about. */
export class LiveHeader extends Area<Props> {
  /**
   * The status is tested first, so while a lecture is live even camp members only get the message.
   * After that the membership level counts, not `is_vip`: with `sell_mode` 1, `temporary` false
   * and a level other than camp, the user is refused.
   */
  private _assetPage = () => {
    const { lecture, vip, onRefused } = this.props;
    if (lecture.status !== 3) this.showMsg('亲，直播结束后，再来下载哦~');
    else if (mayReserve(lecture, vip))
      this.naviTo('AnalysisLive', { data: lecture, title: '配套资料', type: 1 });
    else onRefused();
  };

  override renderArea() {
    const { lecture, hasEarlier, onPressButton } = this.props;
    const { name, status, time_start, has_content, detail_desc, point } = lecture;
    // A reserved lecture is still to come, so the button stays after a reservation.
    const isToCome = status === 1 || status === 4;
    // The points replace only a `detail_desc` that is exactly empty, not one that is absent. An
    // empty list becomes undefined too, which keeps the heading from standing over nothing.
    const points = detail_desc === '' && point?.length ? point : undefined;
    return (
      <View style={styles.header}>
        <Text style={styles.name}>{name}</Text>
        <View style={styles.line}>
          <Text style={styles.time} numberOfLines={1}>
            {status === 3 ? '直播已结束' : `直播时间：${time_start}`}
          </Text>
          {isToCome && <LiveButton data={lecture} onPressButton={onPressButton} />}
          {!isToCome && has_content !== -1 && this.renderMaterials()}
        </View>
        <View style={styles.band} />
        {detail_desc || points ? <Text style={styles.title}>直播介绍</Text> : null}
        {detail_desc ? <Content parent={this} data={detail_desc} /> : null}
        {points && <LiveDesc point={points} />}
        {hasEarlier && <Text style={styles.title}>往期回顾</Text>}
      </View>
    );
  }

  /**
   * Drawn unless `has_content` is -1, so a record without that field has the link as well. The
   * link is 26 high, and `hitSlop` adds 9 above and below, which makes 44 to tap.
   */
  private renderMaterials() {
    return (
      <TouchableOpacity
        style={styles.materials}
        activeOpacity={0.7}
        hitSlop={{ top: 9, left: 8, bottom: 9, right: 8 }}
        accessibilityRole="button"
        onPress={this._assetPage}
      >
        <IconFont name="DownloadData" size={16} color={Variable.light_oragge} />
        <Text style={styles.materialsText}>配套资料</Text>
      </TouchableOpacity>
    );
  }
}

/**
 * Shared by the name, the time line and the titles, so that they align on both sides.
 */
const MARGIN = 16;

const styles = StyleSheet.create({
  header: { backgroundColor: Variable.white },
  name: {
    marginTop: 16,
    marginHorizontal: MARGIN,
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_five,
  },
  line: {
    minHeight: 26,
    marginTop: 8,
    marginBottom: 16,
    marginHorizontal: MARGIN,
    flexDirection: 'row',
    alignItems: 'center',
  },
  time: { flex: 1, marginRight: 12, fontSize: Variable.font13, color: Variable.basalt_grey },
  materials: { height: 26, flexDirection: 'row', alignItems: 'center' },
  materialsText: { marginLeft: 4, fontSize: Variable.font13, color: Variable.light_oragge },
  band: { height: 8, backgroundColor: Colour.page },
  title: {
    marginTop: 16,
    marginHorizontal: MARGIN,
    fontSize: Variable.font17,
    fontWeight: '600',
    color: Variable.black_five,
  },
});
