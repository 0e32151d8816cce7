/*
 * Shows a lecture as a poster with a line beneath it for the lecturer, sharing and the status
 * button. The poster leads to the lecture's page, while the button picks between that page and a
 * reservation by status. Protected fields and methods let a subclass change sizes, facts and
 * permissions without repeating that choice. Whatever plays on the listing screen is stopped
 * before either path goes on.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import { LiveButton } from './LiveButton';
import { LivePopup } from './LivePopup';
import type { LectureEntry } from './records';
import { reserveLecture } from './reserve';
import { mayReserve } from './rules';

type Props = {
  data: LectureEntry;
  /** The user's level of membership. */
  vip?: number;
  onShare: (lectureID: number) => void;
  /** Ends what plays on the screen that lists the lecture. */
  stopPlay?: () => void;
  /** The lecture's page takes the place of the screen. */
  replaceRouter?: boolean;
};

const SOURCE = '讲座列表页';
/**
 * The screen's width less the item's margin of 16 on each side.
 */
const width = Variable.wWdith - 32;

/** A lecture by its poster, with the button to reserve or to watch it. */
export class LiveItem extends Area<Props> {
  /** Where the user reserves, as the analytics name it. */
  protected source?: string = SOURCE;
  /**
   * Keeps the poster at 343 to 153: on a screen 375 wide it measures exactly that. It follows
   * styles.poster in the style array, so a subclass may replace the size alone.
   */
  protected posterSize = { width, height: (width / 343) * 153 };
  /**
   * styles is declared further down, which works because this is read when an item is created,
   * after the module has loaded.
   */
  protected itemStyle: ViewStyle = styles.item;
  /** Whether a visitor gets to the page of a recording. */
  protected letsVisitorsWatch = false;
  /** There is hardly room for what stands under the poster. */
  protected isTight = false;
  private popup = createRef<LivePopup>();

  override renderArea() {
    const { data: lecture } = this.props;
    return (
      <View style={this.itemStyle}>
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel={lecture.name}
          onPress={this.onNaviDetail}
        >
          <CacheImage source={{ uri: lecture.img }} style={[styles.poster, this.posterSize]} />
          {lecture.sell_mode === 1 && <Text style={styles.tag}>陪跑营</Text>}
        </TouchableOpacity>
        {this.renderLine()}
      </View>
    );
  }

  protected renderFacts() {
    return (
      <Text style={[styles.lecturer, this.isTight && styles.tightText]} numberOfLines={1}>
        主讲人：{this.props.data.ahchor_name}
      </Text>
    );
  }

  /** The lecturer, and what the user can do. */
  protected renderLine() {
    // The tight styles come after the normal ones and override just the margins, padding and font
    // size they name; the rest stays shared.
    const { data: lecture } = this.props;
    return (
      <View style={styles.line}>
        {this.renderFacts()}
        <TouchableOpacity
          style={[styles.share, this.isTight && styles.tight]}
          activeOpacity={0.7}
          hitSlop={{ top: 9, left: 8, bottom: 9, right: 4 }}
          accessibilityRole="button"
          onPress={this.onShare}
        >
          <Text style={styles.shareText}>分享</Text>
        </TouchableOpacity>
        <LiveButton data={lecture} onPressButton={this.onPressButton} />
        <LivePopup ref={this.popup} parent={this} />
      </View>
    );
  }

  private onShare = () => {
    // A visitor is asked to log in, and the owner hears nothing of the tap.
    if (LoginState.getVisitorState()) this.showLogin();
    else this.props.onShare(this.props.data.id);
  };

  /**
   * An arrow field keeps its this when handed to onPress. A subclass that replaces it must do so
   * with a field as well, and can't reach this one through super.
   */
  protected onNaviDetail = () => {
    this.props.stopPlay?.();
    this.openPlayback();
  };

  protected openPlayback() {
    // Names the constant and not this.source, so a subclass that changes source alters what
    // reservations report but not where the page says it was opened from.
    const params = { liveID: this.props.data.id, fromPage: SOURCE };
    // Replacing leaves no listing screen to go back to; navigating keeps it beneath.
    if (this.props.replaceRouter) this.replaceScreen('LiveDetailHome', params);
    else this.naviTo('LiveDetailHome', params);
  }

  protected mayReserve(): boolean {
    // Calls the imported rule, not this method, since a method is reachable only through this.
    // Having it as a method gives subclasses a place to decide otherwise.
    return mayReserve(this.props.data, this.props.vip);
  }

  private onPressButton = async () => {
    const { data: lecture, stopPlay } = this.props;
    const { status } = lecture;
    // With status 2 the call below to onNaviDetail runs stopPlay a second time, so the callback
    // has to bear being called twice in a row.
    stopPlay?.();
    // A live lecture opens for visitors too. A recording opens for a visitor only if
    // letsVisitorsWatch is set; otherwise that press goes on to reserveLecture, as do statuses 1
    // and 4.
    if (status === 2) this.onNaviDetail();
    else if (status === 3 && (this.letsVisitorsWatch || !LoginState.getVisitorState()))
      this.openPlayback();
    else {
      // Awaited so that the promise LiveButton holds stays open until the reservation is done,
      // which keeps a second press from starting another.
      await reserveLecture(this, lecture, {
        mayReserve: this.mayReserve(),
        source: this.source,
        // The ref is read when the refusal comes, not when the button is pressed; if the item has
        // gone by then, nothing is shown.
        onRefused: () => this.popup.current?.show(),
      });
    }
  };
}

const styles = StyleSheet.create({
  item: { marginHorizontal: 16, marginVertical: 10 },
  poster: { marginBottom: 8, borderRadius: 8 },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 8,
    borderTopRightRadius: 8,
    borderBottomLeftRadius: 8,
    fontSize: Variable.font11,
    lineHeight: 20,
    color: Variable.sepia,
    backgroundColor: Colour.gold,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  lecturer: { flex: 1, marginRight: 12, fontSize: Variable.font13, color: Variable.dark_grey },
  share: {
    height: 26,
    marginRight: 10,
    paddingHorizontal: 14,
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 13,
    borderColor: Variable.pinkish_grey,
  },
  tight: { marginRight: 6, paddingHorizontal: 9 },
  tightText: { marginRight: 4, fontSize: Variable.font11 },
  shareText: { fontSize: Variable.font12, color: Variable.dark_grey },
});
