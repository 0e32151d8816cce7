/*
 * Lists the feed's previewed lectures and decides for each tap whether it opens the lecture or
 * reserves it. The row and its button both end in onPressButton, which tells them apart by its
 * first argument. A reservation goes through reserveLecture; when that refuses, the lecture is
 * kept in `selectData` and the popup is shown, whose upgrade is then reported with this lecture's
 * properties.
 */
import { Image } from 'expo-image';
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { LiveButton } from '@/page/live/LiveButton';
import { LivePopup } from '@/page/live/LivePopup';
import type { PreviewLecture } from '@/page/live/records';
import { reserveLecture } from '@/page/live/reserve';
import { lectureProperties, liveStatusLabel, mayReserve } from '@/page/live/rules';
import { Analytics } from '@/platform/analytics';
import { addQuery } from '@/platform/webAddress';

import { cardStyles } from './cardStyles';
import type { SectionProps } from './SectionProps';
import { SectionTitle } from './SectionTitle';

/**
 * Goes along both with opening a lecture and with reserving one, so that the two name the same
 * origin.
 */
const SOURCE = '首页预告区';

/** The lectures of today and the next days, each with its button to reserve or to watch. */
export class HomeLive extends Area<SectionProps> {
  /**
   * Null until the popup is mounted, hence the optional call in onShowAddVip.
   */
  private popup = createRef<LivePopup>();
  /** The lecture that the user learned to be for camp members. */
  private selectData: PreviewLecture | undefined;

  override renderArea() {
    const { preview_live: lectures, new_user_gift: gift } = this.props.feed;
    // An empty list passes this check and still draws the card with its title.
    if (!lectures) return null;
    // The condition under which HomeGift appears, so the two have to change together. It cuts the
    // margin above this card from 16 to 12.
    const isClose = gift?.is_show || LoginState.getVisitorState();
    return (
      <View style={[cardStyles.section, cardStyles.card, styles.card, isClose && styles.close]}>
        <SectionTitle title="直播预告" icon="Living" onPressMore={this.onNaviList} />
        {lectures.map((lecture, index) => this.renderLecture(lecture, index))}
        <LivePopup ref={this.popup} parent={this} onUpgrade={this._joinVipSensor} />
      </View>
    );
  }

  /**
   * Each drawing puts the present time into the portrait's address, so a render asks for the
   * picture anew. The line between lectures belongs to the lower one, which is why the first row
   * has none.
   */
  private renderLecture(lecture: PreviewLecture, index: number) {
    // A missing portrait is passed on as it is, without a call of addQuery, and leaves the plain
    // circle.
    const portrait = lecture.anchor_head_portrai;
    return (
      <View key={lecture.id} style={[styles.row, index > 0 && styles.ruled]}>
        <TouchableOpacity
          style={styles.lecture}
          activeOpacity={0.7}
          accessibilityRole="button"
          onPress={() => this.onPressButton(false, lecture)}
        >
          {/* Lecturers change their picture without changing its address. */}
          <Image
            source={portrait && addQuery(portrait, `time=${Date.now()}`)}
            cachePolicy="none"
            transition={1} // with any transition, browsers leave the circle empty when the picture fails
            style={styles.portrait}
          />
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={1}>
              {lecture.name}
            </Text>
            <Text style={styles.detail} numberOfLines={1}>
              主讲人：{lecture.ahchor_name}
            </Text>
            <Text style={styles.detail} numberOfLines={1}>
              {lecture.start_time}
            </Text>
          </View>
        </TouchableOpacity>
        <LiveButton data={lecture} onPressButton={() => this.onPressButton(true, lecture)} />
      </View>
    );
  }

  private onNaviList = () => this.naviTo('LiveHome');

  /**
   * A tap on the row opens the lecture whatever its status; the status counts for the button
   * alone.
   */
  private onPressButton(isButton: boolean, lecture: PreviewLecture): unknown {
    const { id, status } = lecture;
    // With status 2 the button opens the lecture for everybody, with 3 only for a signed-in user.
    // A visitor's tap at 3 goes to `reserve`, as do taps at the other statuses.
    const isToWatch = status === 2 || (status === 3 && !LoginState.getVisitorState());
    return isButton && !isToWatch
      ? this.reserve(lecture)
      : this.naviTo('LiveDetailHome', { liveID: id, fromPage: SOURCE });
  }

  /**
   * Whether the user may reserve is worked out here, from the lecture and the vip state in the
   * feed; the steps that follow are left to reserveLecture.
   */
  private async reserve(lecture: PreviewLecture) {
    await reserveLecture(this, lecture, {
      mayReserve: mayReserve(lecture, this.props.feed.user_info.vip),
      source: SOURCE,
      // The lecture is bound here, so that the popup concerns the one that was tapped even if the
      // feed has changed meanwhile.
      onRefused: () => this.onShowAddVip(lecture),
      reservedBefore: '您已预约成功，无需重复预约哟~~',
    });
  }

  /**
   * The lecture is stored before the popup opens, because the popup's upgrade reads it.
   */
  private onShowAddVip(lecture: PreviewLecture) {
    this.selectData = lecture;
    this.popup.current?.show();
  }

  /**
   * Relies on onShowAddVip being the one place here that opens the popup: it has set `selectData`
   * by then, which makes the non-null mark hold. Another way to open the popup would have to set
   * the field as well. The popup gets this as a bare function, hence the arrow property.
   */
  private _joinVipSensor = () => {
    const lecture = this.selectData!;
    Analytics.track('click_unlock_live_button', {
      ...lectureProperties(lecture),
      live_status: liveStatusLabel(lecture.status),
      unlock_live_button_source_page: '首页讲座预告区-点击立即预约-弹窗“加入高级会员',
    });
  };
}

/**
 * Half of it is the radius, 24, which turns the square into a circle.
 */
const PORTRAIT = 48;

const styles = StyleSheet.create({
  card: { marginTop: 16, paddingTop: 16, paddingHorizontal: 16, minHeight: 56 },
  close: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', height: 84 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Variable.light_grey },
  lecture: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center' },
  portrait: {
    width: PORTRAIT,
    height: PORTRAIT,
    borderRadius: PORTRAIT / 2,
    backgroundColor: Variable.background_new,
  },
  texts: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: Variable.font15, fontWeight: '500', color: Variable.black_five },
  detail: { marginTop: 4, fontSize: Variable.font12, color: Variable.basalt_grey },
});
