/*
 * Draws the strip of buttons over a course's picture and draws nothing while the parent's
 * `playing` param is set. The parent supplies the record and the handlers for playing and sharing,
 * while background play and automatic play come from shared stores. `showTip` is a plain field and
 * the stores are read during drawing, so the handlers here call `_refresh` after a change.
 */
import { createRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import type { Base } from '@/core/Base';
import { Event } from '@/core/Event';
import { AutoPlay } from '@/core/stores/AutoPlay';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { BackButton } from '@/core/views/BackButton';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { VideoButton } from '@/page/player/bars/VideoButton';
import { VideoAutoPlay, VideoDonate } from '@/page/player/course/buttons';
import { VideoToasts } from '@/page/player/overlays/VideoToasts';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

type Props = {
  /** Any screen with a player, which is drawn while `playing` is set. */
  parent: Base<object> & {
    param: { playing?: boolean; index?: number | string };
    data: { info?: { course_id: number; name: string }; next_course?: { id: number } };
  };
  /** How dark the bar is, 0 to 1. Only a dark bar names the video; a light one is buttons on a picture. */
  opacityNum?: number;
  onStartLearn: () => void;
  onShare: () => void;
  /** Draws the gift button. */
  onShareDonate?: () => void;
};

/** It is not followed by another one without being asked for, whatever its record says. */
const COURSE_THAT_ENDS = 61;
const TIP_MS = 3000;
/** How many of the first course pages explain the switch. */
const PAGES_WITH_TIP = 9;
/** From here on the share button has faded away. */
const NO_SHARE_OPACITY = 0.7;

/** The bar over the poster of a video, as long as nothing plays. */
export class CourseStickyBar extends Area<Props> {
  /**
   * Starts true and is set to false once, by the timer; it isn't set back, so the tip can show for
   * the first three seconds of this bar's life.
   */
  private showTip = true;
  /**
   * Empty while the bar draws nothing, because `VideoToasts` is then not mounted.
   */
  private toasts = createRef<VideoToasts>();

  protected override didMount() {
    const timer = setTimeout(this.endTip, TIP_MS);
    // Without this the timer could still fire after the bar is gone and ask it to redraw.
    this.whenLeaving(() => clearTimeout(timer));
    this.listen(Event.APP_ACTIVE, this.onAppActive);
  }

  private endTip = () => {
    this.showTip = false;
    this._refresh();
  };

  /**
   * Tracks the moment when the app stops being active while background play is on; a return to the
   * app is passed over.
   */
  private onAppActive = (isActive: boolean) => {
    if (isActive || !PlayBackground.playInBack) return;
    Analytics.track('click_background_button_switch', {
      click_background_button_switch_state: 'APP已激活',
    });
  };

  /**
   * Decides on both the switch and its tip. A missing next course counts as id 0 and gives false;
   * next course 12 gives true, unless the present course is number 61.
   */
  private get showAutoplay(): boolean {
    const { next_course, info } = this.props.parent.data;
    return (next_course?.id ?? 0) > 0 && info?.course_id !== COURSE_THAT_ENDS;
  }

  override renderArea() {
    const { parent, onShareDonate } = this.props;
    const { opacityNum = 0 } = this.param;
    // The component stays mounted here, so `showTip` and the listener outlive a spell of playing.
    if (parent.param.playing) return null;
    return (
      <View pointerEvents="box-none" style={styles.place}>
        <View style={styles.bar}>
          {this.renderPlay(opacityNum)}
          <BackButton size={24} onPress={this.onBack} />
          <View pointerEvents="none" style={styles.gap} />
          {onShareDonate && <VideoDonate onPress={onShareDonate} />}
          {this.renderPlayBack()}
          {this.showAutoplay && <VideoAutoPlay player={this} />}
          {this.renderShare(opacityNum)}
        </View>
        {this.renderTip()}
        <VideoToasts ref={this.toasts} />
      </View>
    );
  }

  /**
   * The dark strip with the video's name. It fills the bar and is drawn first, so the other
   * buttons lie on top of it, and presses on the gap between them pass through to it. At opacity 0
   * it is also hidden from screen readers.
   */
  private renderPlay(opacity: number) {
    const { parent, onStartLearn } = this.props;
    return (
      <Pressable
        style={[styles.play, { opacity }]}
        accessibilityRole="button"
        aria-hidden={!opacity}
        onPress={onStartLearn}
      >
        <IconFont name="ProcessVideo" size={14} color={Variable.white} />
        <Text style={styles.playText} numberOfLines={1}>
          立即播放 {parent.data.info?.name}
        </Text>
      </Pressable>
    );
  }

  private renderPlayBack() {
    const isOn = PlayBackground.playInBack;
    return (
      <VideoButton
        label={isOn ? '关闭后台播放' : '开启后台播放'}
        icon="PlayBack"
        size={24}
        color={isOn ? Variable.light_oragge : Variable.white}
        onPress={this.onPlayBack}
      />
    );
  }

  private renderShare(opacityNum: number) {
    // Full up to 0.25; beyond that it falls with the darkness of the bar: 0.5 gives 0.25, and 0.7
    // gives 0.05, the point from which the wrapper lets no press through.
    const opacity = opacityNum <= 0.25 ? 1 : 1 - opacityNum - 0.25;
    return (
      <View style={{ opacity }} pointerEvents={opacityNum < NO_SHARE_OPACITY ? 'auto' : 'none'}>
        <VideoButton label="分享" icon="NewShare" size={24} onPress={this.props.onShare} />
      </View>
    );
  }

  private renderTip() {
    const isNew = AutoPlay.get('number') <= PAGES_WITH_TIP;
    // Four conditions must hold: the three seconds aren't over, the stored number is at most 9,
    // the switch itself is drawn, and automatic play is on. The tip points at that switch, so it
    // must not appear without it.
    if (!this.showTip || !isNew || !this.showAutoplay || !AutoPlay.get('autoPlay')) return null;
    return <Image source={Images.pic_bg_mutetips} style={styles.tip} />;
  }

  private onBack = () => {
    // Without an index no event is sent and the press just goes back. With one, the event goes out
    // before the navigation.
    const { index } = this.props.parent.param;
    // The course pack opens again the section that led here.
    if (index) Event.trigger(Event.CLASSPACKAGE, { msg: '课包定位条数', index });
    this.naviBack();
  };

  /**
   * The flag belongs to the store, not to this bar, so the redraw is what changes the button's
   * label and colour.
   */
  private onPlayBack = () => {
    PlayBackground.update(!PlayBackground.playInBack);
    this._refresh();
  };

  /**
   * Does nothing while a video plays, since there is no toast view to receive the text then.
   */
  showVideoToast(text: string): void {
    this.toasts.current?.showVideoToast(text);
  }
}

/**
 * The left padding of 50 in `play` keeps the name clear of the back button, the right padding of
 * 104 clear of buttons at the other end.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: Variable.barHeight, left: 0, right: 0 },
  bar: { height: 55, flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  gap: { flex: 1 },
  play: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 50,
    paddingRight: 104,
    backgroundColor: 'rgb(40,37,37)',
  },
  playText: { marginLeft: 6, fontSize: Variable.font14, color: Variable.white },
  tip: { position: 'absolute', top: 52, right: 38, width: 160, height: 28 },
});
