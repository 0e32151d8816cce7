/*
 * Loads one episode and shows it as a poster inside the scrolling body or, once param.playing is
 * set, as a player fixed above it. The poster, the sticky bar and the player all start through
 * onPlay, which also reports the episode as learned. The bar, the player and the share part are
 * driven through refs, so scrolling refreshes the bar alone and not the page.
 */
import { createRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { Hr } from '@/common/widgets/forms/Hr';
import { Course } from '@/common/widgets/lists/Course';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { CoursePoster } from '@/page/course/sections/CoursePoster';
import { CourseStickyBar } from '@/page/course/sections/CourseStickyBar';
import { VideoPage, type VideoParams } from '@/page/player/VideoPage';

import { ColumnDetailVideo } from './series/ColumnDetailVideo';
import { ColumnOverview } from './series/ColumnOverview';
import { ColumnShares } from './series/ColumnShares';
import type { ColumnDetailData } from './series/records';

type Params = VideoParams & {
  /** A text when a link has opened the page. */
  columnID: number | string;
};

/** Scrolled so far, the bar over the poster would be opaque. */
const FADE_WAY = 73;

/** An episode of the free video series. */
export class ColumnDetail extends VideoPage<Params, ColumnDetailData> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['columnID'];
  protected override player = createRef<ColumnDetailVideo>();
  private body = createRef<ScrollView>();
  private bar = createRef<CourseStickyBar>();
  private shares = createRef<ColumnShares>();

  override loadRemoteData() {
    const request = this.query<ColumnDetailData>('/column/detail', { id: this.param.columnID });
    return {
      req: request,
      need: true,
      // Reads the id from the answer and not from the params, so it can run only after the data
      // has been stored.
      callback: () => this.takeVideo(this.data.column.id),
    };
  }

  protected override didMount() {
    super.didMount();
    this.noticePageRefresh('PersonalMyFavorite');
  }

  /** Play was pressed, or the player loads its stream again. */
  private onPlay = () => {
    // The poster leaves the body when the player appears above it, so the body goes back to its
    // top, where the overview then begins.
    this.body.current?.scrollTo({ y: 0 });
    this.startPlay();
    // Not awaited, so the stream doesn't wait for the report.
    void this.syncVideo();
  };

  private async syncVideo() {
    const { result } = await this.queryOnce('/column/learn', { id: this.data.column.id });
    // ColumnHome is told to refresh only after the service has accepted the report; another result
    // changes nothing here.
    if (result.error === 0) this.noticePageRefresh('ColumnHome');
  }

  onShare = (): void => {
    // Full screen has to end first, because ColumnShares is hidden while it lasts. With the poster
    // showing there is no player, and this step is skipped.
    this.player.current?.leaveFullScreen();
    this.shares.current?.share();
  };

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // An offset below zero, as when iOS bounces at the top, counts as 0. An offset of 36.5 gives
    // 0.5; from 54.75 on, the cap holds the bar at 0.75. While the video plays the bar stays at 0
    // wherever the body is.
    const way = Math.max(nativeEvent.contentOffset.y, 0) / FADE_WAY;
    this.bar.current?.refresh({ opacityNum: this.param.playing ? 0 : Math.min(way, 0.75) });
  };

  override renderPage() {
    const { column } = this.data;
    const { playing, columnID } = this.param;
    // The overview is keyed by the episode's id, so another episode mounts a new one instead of
    // inheriting the state of the last. It also gets the columnID of the params as it came,
    // whereas the player and the share part get the id from the loaded data.
    return this.renderBelowBar(
      <>
        {playing && (
          <ColumnDetailVideo
            ref={this.player}
            parent={this}
            columnID={column.id}
            onPlay={this.onPlay}
          />
        )}
        <ScrollView
          ref={this.body}
          style={styles.body}
          scrollEventThrottle={16}
          onScroll={this.onScroll}
        >
          {!playing && <CoursePoster thumb={column.thumb} onPress={this.onPlay} />}
          <ColumnOverview key={column.id} parent={this} data={this.data} columnID={columnID} />
          {this.renderCourses()}
        </ScrollView>
        <CourseStickyBar
          ref={this.bar}
          parent={this}
          opacityNum={0}
          onStartLearn={this.onPlay}
          onShare={this.onShare}
        />
        <ColumnShares
          ref={this.shares}
          parent={this}
          columnID={column.id}
          isHidden={this.fullScreen}
        />
      </>,
    );
  }

  /**
   * Draws a rule before each course but the first, and nothing at all when the list is absent or
   * empty. stopPlay is passed as a bare reference, so it has to be bound to the page.
   */
  private renderCourses() {
    const { course: courses } = this.data;
    if (!courses?.length) return null;
    return (
      <View style={styles.courses}>
        <Text style={styles.title}>相关课程</Text>
        {courses.map((course, index) => (
          <View key={course.course_id}>
            {index > 0 && <Hr marginLeft={15} lineStyle={styles.line} />}
            <Course parent={this} data={course} onPress={this.stopPlay} />
          </View>
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: Variable.background_normal },
  courses: { marginTop: 10, paddingTop: 16, paddingBottom: 80, backgroundColor: Variable.white },
  line: { backgroundColor: Variable.light_grey },
  title: {
    paddingHorizontal: 16,
    fontSize: Variable.font19,
    fontWeight: '600',
    color: Variable.black_five,
  },
});
