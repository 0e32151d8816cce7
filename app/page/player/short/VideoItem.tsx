/*
 * Draws one card of the feed, which swaps its poster for a player once it is started, and reports
 * starts, watching, shares and visits to courses. The static `playingVideo` is shared by all
 * cards: starting one puts the former back to its poster, so two never play side by side. The
 * feed's first card may start by itself, on the same path as a press. The player answers through
 * the host methods, while fetching and showing what is shared is left to the feed page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { createRef } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import { RaiseDetailVideo } from './RaiseDetailVideo';
import type { RaiseVideoHome } from './RaiseVideoHome';
import type { KnowledgeTip, ShortVideoHost } from './records';
import { tipProperties } from './rules';

type Props = { parent: RaiseVideoHome; data: KnowledgeTip };

/** The screen has settled by then. */
const FIRST_START_MS = 500;

/** A short video in the feed: its poster, or the player once that was started, and where it leads. */
export class VideoItem extends Area<Props> implements ShortVideoHost {
  /** The one card that has a player. */
  static playingVideo?: VideoItem;

  fullScreen = false;
  private playing = false;
  private detailVideo = createRef<RaiseDetailVideo>();

  /**
   * Only the card the feed begins with sets a timer, and only while nothing has been started. The
   * timer is cleared on leaving, or it would start a card that is gone.
   */
  protected override didMount() {
    if (!this.props.parent.startsWith(this.props.data)) return;
    const timer = setTimeout(this.startFirst, FIRST_START_MS);
    this.whenLeaving(() => clearTimeout(timer));
  }

  /**
   * Another card may have taken the shared place in the meantime. Emptying it without the
   * comparison would lose track of that card's player.
   */
  protected override willUnmount() {
    if (VideoItem.playingVideo === this) VideoItem.playingVideo = undefined;
  }

  /** Unless the user was quicker. */
  private startFirst = () => {
    // The question is asked again after the delay: a press on any card within the 500 ms has set
    // `isFirstLoad` to false, and `startsWith` then answers false. A screen opened on top prevents
    // the start too.
    const { parent, data } = this.props;
    if (parent.startsWith(data) && this.isOnTop()) this.onPressPoster();
  };

  private onPressPoster = () => {
    // From here on `startsWith` is false for every card, until a link with another `tipID` sets
    // the flag again.
    this.props.parent.isFirstLoad = false;
    // The former card is cleared before this one takes its place. The other way round the call
    // would reach this card, and the former would keep its player.
    VideoItem.playingVideo?.clearVideo();
    VideoItem.playingVideo = this;
    this.playing = true;
    this._refresh();
    this.reportStart();
  };

  private reportStart() {
    const { data } = this.props;
    this.count('EVENT_CLICK_LIST_PLAY_SHORT_VIDEO');
    // The service hears of a start only while the tip's status is -1, whereas the analytics below
    // get every one. Nothing waits for the answer, so a slow request doesn't hold up the player.
    if (data.status === -1)
      void this.query('/video/v1/start', { type: 11, t_id: data.id, v_id: 0 });
    Analytics.track('start_watch_short_video', tipProperties(data));
  }

  private count = (event: string) => GA.event(event, 'shortvideo', this.props.data.name);

  /** Shows the poster again. */
  clearVideo(): void {
    // With the flag off, the next drawing leaves the player out and so unmounts it. `onStop`, in
    // contrast, keeps it mounted and only passes the stop on.
    this.playing = false;
    this._refresh();
  }

  onStop(): void {
    // While the card shows its poster the ref is empty and the call does nothing.
    this.detailVideo.current?.onStop();
  }

  private onPressShare = () => {
    this.count('EVENT_CLICK_LIST_PLAY_SHORT_VIDEO_SHARE');
    // The card that plays need not be the one being shared, so the stop goes through the shared
    // field and not to this card's own player.
    VideoItem.playingVideo?.onStop();
    void this.props.parent.onShare(this.props.data.id);
  };

  private onNaviCourse = (courseID: number) => {
    const { data } = this.props;
    const first = data.course?.[0];
    this.count('EVENT_CLICK_LIST_PLAY_SHORT_VIDEO_COURSE');
    VideoItem.playingVideo?.onStop();
    Analytics.track('click_short_video_relate_course', {
      ...tipProperties(data),
      short_video_relate_course_name: first?.name,
      short_video_relate_course_id: first?.id,
    });
    this.naviTo('LearnDetail', { courseID, fromPage: '育儿小知识-相关课程推荐' });
  };

  // What the player tells

  changeScreenNewPage(playsOn: boolean): void {
    // The full-screen page takes the tip itself and not its id, since it loads nothing and drops a
    // `video` that isn't an object.
    this.naviTo('RaiseKnowledgeFullVideo', { video: this.props.data, playsOn });
  }

  replay(): void {
    // Watching again counts as a further start, with the same events as the first.
    this.reportStart();
  }

  /**
   * The length is sent as a text with its unit: 12 becomes `12秒`.
   */
  onWatched(seconds: number): void {
    Analytics.track('finish_watch_short_video', {
      ...tipProperties(this.props.data),
      short_video_view_length: `${seconds}秒`,
    });
  }

  // What is drawn

  override renderArea() {
    // Player and poster share a box of fixed height, so swapping them doesn't move the cards
    // below. The gradient with the name lies over both and lets touches through, or its strip of
    // the poster couldn't be pressed.
    const { data } = this.props;
    return (
      <View style={styles.card}>
        <View style={styles.box}>
          {this.playing ? (
            <RaiseDetailVideo ref={this.detailVideo} parent={this} video={data} />
          ) : (
            this.renderPoster()
          )}
          <LinearGradient
            pointerEvents="none"
            colors={['rgba(0,0,0,0.55)', 'rgba(0,0,0,0)']}
            style={styles.title}
          >
            <Text style={styles.name} numberOfLines={1}>
              {data.name}
            </Text>
          </LinearGradient>
        </View>
        <View style={styles.foot}>
          <View style={styles.courses}>{data.course?.map(this.renderCourse)}</View>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="分享"
            hitSlop={{ left: 10, right: 10, top: 5, bottom: 5 }}
            style={styles.share}
            onPress={this.onPressShare}
          >
            <IconFont name="ShareNew" size={20} color={Variable.black_five} />
          </TouchableOpacity>
        </View>
      </View>
    );
  }

  private renderPoster() {
    const { name, thumb } = this.props.data;
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel={`播放 ${name}`}
        onPress={this.onPressPoster}
      >
        <CacheImage source={{ uri: thumb }} style={styles.poster} />
        <View style={styles.veil}>
          <Image source={Images.icon_videoplay} style={styles.play} />
        </View>
      </TouchableOpacity>
    );
  }

  /**
   * As an arrow function it keeps `this` when handed to `map` directly. The course id is the key,
   * so ids within one tip have to differ.
   */
  private renderCourse = ({ id, name }: { id: number; name: string }) => (
    <TouchableOpacity
      key={id}
      accessibilityRole="button"
      style={styles.course}
      onPress={() => this.onNaviCourse(id)}
    >
      <Text style={styles.courseText} numberOfLines={1}>
        相关课程：<Text style={styles.courseName}>{name}</Text>
      </Text>
      <IconFont name="RightArrow" size={10} color={Variable.light_oragge} />
    </TouchableOpacity>
  );
}

/**
 * The 32 are the card's padding of 16 on either side: a screen 375 wide gives a 16:9 box of 343 by
 * about 193.
 */
const WIDTH = Variable.wWdith - 32;
const HEIGHT = (WIDTH / 16) * 9;

const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingHorizontal: 16 },
  box: { height: HEIGHT },
  poster: { width: WIDTH, height: HEIGHT, borderRadius: 8 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  play: { width: 50, height: 50 },
  /** White letters can be read on any picture. */
  title: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: 56,
    paddingTop: 12,
    paddingHorizontal: 12,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  name: { fontSize: Variable.font16, fontWeight: '500', color: Variable.white },
  foot: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 10 },
  courses: { alignItems: 'flex-start', gap: 8 },
  course: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 13,
    backgroundColor: Variable.white_two,
  },
  courseText: {
    maxWidth: Variable.wWdith - 160,
    fontSize: Variable.font12,
    color: Variable.dark_grey,
  },
  courseName: { color: Variable.light_oragge },
  share: { height: 26, justifyContent: 'center' },
});
