/*
 * Collects the parts of the offer that are mainly pictures: the opening images, a banner, and the
 * sections for camps, recorded lectures and instructor training. The sections take their frame
 * from `VipHeader` and supply texts, a body and the reaction to a tap. Destinations differ: some
 * taps close the membership page through `leaveFor`, others go through `signedIn`, and the banner
 * checks the login itself.
 */
import {
  Image,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ImageSourcePropType,
} from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import type { CampRecord } from '@/page/personal/service/records';
import { Images } from '@/res/images';

import type { NewVipInfo } from './records';
import { VipHeader } from './VipHeader';

/** What the membership is, in pictures. */
export class VipNewTopImages extends Area {
  override renderArea() {
    return (
      <View style={styles.top}>
        {picture(Images.vip_buy_header_bg, Variable.wWdith, 1138 / 750)}
        {picture(Images.vip_buy_vip_benefit_title, Variable.wWdith - 125, 92 / 500)}
        {picture(Images.vip_buy_vip_benefit_img, Variable.wWdith - 40, 632 / 682)}
      </View>
    );
  }
}

/**
 * `ratio` is height over width, so the first image at a width of 375 is 569 high. As a constant
 * below its user it must be called only at render, once the module has loaded.
 */
const picture = (source: ImageSourcePropType, width: number, ratio: number) => (
  <Image source={source} style={{ width, height: width * ratio }} />
);

/**
 * A banner from the offer that leads wherever its `action` points; without a banner it takes up no
 * room.
 */
export class VipAD extends Area<{ data: NewVipInfo }> {
  onPress = (): void => {
    // The empty object lets the destructuring succeed without a banner. Visitors get the login
    // even if there is no action to follow.
    const { action } = this.props.data.banner ?? {};
    if (LoginState.getVisitorState()) this.showLogin();
    else if (action) this.naviByScheme(action);
  };

  override renderArea() {
    const { banner } = this.props.data;
    if (!banner) return null;
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel="活动"
        onPress={this.onPress}
      >
        <CacheImage source={{ uri: banner.url }} style={styles.banner} />
      </TouchableOpacity>
    );
  }
}

/** Camps in which parents practise together. */
export class VipCampSection extends VipHeader {
  override getTitle() {
    return '父母训练营免费参加';
  }

  override getDesc() {
    return '改善具体育儿难题，提升家庭中的育儿技能';
  }

  override onPressAll() {
    this.leaveFor('TrainHome');
  }

  onPressItem({ id }: Pick<CampRecord, 'id'>): void {
    // Camp 12 gives "pages/camp/campDetail/campDetail?id=12&s=1", a path inside the mini program
    // and not a screen of the app.
    const path = `pages/camp/campDetail/campDetail?id=${id}&s=1`;
    this.signedIn(() => this.naviTo('MiniApp', { type: 'mini_app', path }));
  }

  override renderBody() {
    // A missing list leaves the body empty under its heading.
    return this.offer.camp?.map((camp) => this.renderItem(camp));
  }

  /**
   * The badge appears only if `tag` matches the enrolment text exactly, and it shows a wording of
   * its own instead of the tag.
   */
  renderItem(camp: Pick<CampRecord, 'id' | 'thumb' | 'tag'>) {
    return (
      <TouchableOpacity
        key={camp.id}
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel="训练营"
        onPress={() => this.onPressItem(camp)}
      >
        <CacheImage source={{ uri: camp.thumb }} style={[styles.picture, styles.camp]} />
        {camp.tag === '报名中' && this.renderTag()}
      </TouchableOpacity>
    );
  }

  renderTag() {
    return <Text style={styles.tag}>火热报名</Text>;
  }
}

/** Lectures that were held, to be heard again. */
export class VipLiveSection extends VipHeader {
  /**
   * The picture is itself the way in, so the button for everything is left out.
   */
  override isShowAll() {
    return false;
  }

  override getTitle() {
    return 'Orlesk直播免费观看';
  }

  override getDesc() {
    return '回听往期Orlesk老师的直播视频，了解更多热点问题';
  }

  /**
   * An arrow property, so it can be passed as a handler without losing `this`.
   */
  onPressItem = (): void => this.leaveFor('LiveHome');

  override renderBody() {
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel="直播回放"
        onPress={this.onPressItem}
      >
        <Image source={Images.vip_buy_live_bg} style={[styles.picture, styles.live]} />
      </TouchableOpacity>
    );
  }
}

/** The training of family-education instructors, cheaper for members. */
export class VipInstructorSection extends VipHeader {
  override isShowAll() {
    return false;
  }

  override getTitle() {
    return '家庭教育指导师报名优惠';
  }

  override getDesc() {
    return '成为专业的家庭教育指导师，会员立享折扣';
  }

  onPressItem = (): void => {
    const { action } = this.offer.instructor ?? {};
    // The login comes before the test of `action`: a visitor is asked to sign in either way, and a
    // signed-in user without an action sees nothing happen.
    this.signedIn(() => action && this.naviByScheme(action));
  };

  override renderBody() {
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel="指导师报名"
        onPress={this.onPressItem}
      >
        <CacheImage
          source={{ uri: this.offer.instructor?.url }}
          style={[styles.picture, styles.instructor]}
        />
      </TouchableOpacity>
    );
  }

  /**
   * Without instructor data the whole section goes, heading included, whereas the camps keep their
   * frame when the list is missing.
   */
  override renderArea() {
    return this.offer.instructor ? super.renderArea() : null;
  }
}

/**
 * With a `wWdith` of 375 this is 345, so a camp is 140 high and the lecture and instructor
 * pictures 120. The banner is 2 narrower, 343 by 90.
 */
const WIDTH = Variable.wWdith - 30;

const styles = StyleSheet.create({
  top: { alignItems: 'center' },
  banner: {
    width: WIDTH - 2,
    height: ((WIDTH - 2) * 90) / 343,
    marginTop: 20,
    borderRadius: 7,
    alignSelf: 'center',
  },
  picture: { width: WIDTH, marginTop: 15, borderRadius: 7 },
  camp: { height: (WIDTH * 140) / 345 },
  live: { height: (WIDTH * 24) / 69 },
  instructor: { height: (WIDTH * 120) / 345 },
  tag: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderTopLeftRadius: 7,
    borderBottomRightRadius: 7,
    overflow: 'hidden',
    fontSize: Variable.font12,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
});
