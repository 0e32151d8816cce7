/*
 * Loads a hot topic by its id and shows its banner, numbered points, courses and related offers in
 * one list that can be pulled to refresh. The course list starts shortened and opens fully on
 * request. Sharing is a second path: it fetches the share data, remembers and reports what is
 * shared, then opens the poster page with a callback through which the chosen channel is reported
 * too.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import type { CourseEntry } from '@/common/util/courseEntry';
import { ShareTitleBar } from '@/common/widgets/bars/ShareTitleBar';
import { CourseWeek } from '@/common/widgets/lists/CourseWeek';
import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { NumberedPoint } from '@/common/widgets/parts/NumberedPoint';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { RellevantLive } from '@/page/course/sections/RellevantLive';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import type { AbilityShareInfo, AbilityTopicDetail } from './records';
import { topicCourses } from './rules';
import { CollegeItem } from './sections/CollegeItem';
import { RelevantCourseBag } from './sections/RelevantCourseBag';

type Param = {
  id: number | string;
  /** The kind of topic, which decides about its lectures. */
  ctype?: number | string;
};

/** A hot topic: what it is about, its courses and what goes with them. */
export class LearnListDev extends Page<Param, AbilityTopicDetail> {
  static override navigationOptions = Page.NoneNaviHeader();
  protected override readonly neededParams = ['id'];

  /**
   * Set by onShowAll and not reset in this class, so the full list stays open through a refresh.
   */
  private isShowAll = false;
  /** What was shared last. */
  private mod_info?: AbilityShareInfo['mod_info'];

  override loadRemoteData() {
    const params = { id: this.param.id };
    return { req: this.query<AbilityTopicDetail>('/course/v1/ability_detail', params), need: true };
  }

  onPullRefresh = (done?: () => void) => this.refreshNoLoading({}, done);

  onShowAll = () => {
    this.isShowAll = true;
    this._refresh();
  };

  /**
   * Stops quietly if the service reports an error, if mod_info is missing, or if the user has
   * moved on to another page while the request was running; otherwise the poster would open on top
   * of that page.
   */
  onShare = async (): Promise<void> => {
    const params = { mid: this.param.id, type: 201 };
    const { result, data } = await this.query<AbilityShareInfo>('/share/info', params);
    if (result.error !== 0 || !data?.mod_info || !this.isOnTop()) return;
    // Must be set before the report below, which reads the shared id and name from this field.
    this.mod_info = data.mod_info;
    this._shareSensor();
    this.naviTo('LearnAbilityShare', { data, _shareChannelSensor: this._shareChannelSensor });
  };

  private _shareSensor() {
    Analytics.track('click_share', { ...this.shareFacts(), share_content_id: this.mod_info?.id });
  }

  /**
   * An arrow field, because the poster page calls it apart from this instance. That page passes
   * the channel alone, so shared takes its default at the time of the call: whatever was shared
   * last by then.
   */
  _shareChannelSensor = (channel: string, shared = this.mod_info): void =>
    Analytics.track('click_share_channel', {
      ...this.shareFacts(shared),
      share_channel_name: channel,
    });

  /**
   * The facts common to both share events. Before anything has been shared the name is undefined,
   * not an error.
   */
  private shareFacts = (shared = this.mod_info) => ({
    share_content_type: '专题',
    share_page_name: '专题详情页',
    share_content_name: shared?.name,
    share_content_age: '',
  });

  override renderPage() {
    this.statusBarBlackWhite();
    // The name is also the key of the scroll view: if a reply brings another name, the view is
    // built anew and starts from the top.
    const { name } = this.data;
    return (
      <View style={styles.page}>
        <ShareTitleBar parent={this} title={name} onShare={this.onShare} />
        <PullRefreshScrollView
          key={name}
          showsVerticalScrollIndicator={false}
          onRefresh={this.onPullRefresh}
        >
          {this.renderHeader()}
          {this.renderCourses()}
          {this.renderRelated()}
        </PullRefreshScrollView>
      </View>
    );
  }

  /**
   * Points are counted from 1, so index 0 gets the number 1. A missing or empty detail_desc leaves
   * out the whole box, which would otherwise show as an empty padded panel.
   */
  private renderHeader() {
    const { detail_thumb, detail_desc } = this.data;
    return (
      <>
        <CacheImage source={{ uri: detail_thumb }} style={styles.banner} />
        {detail_desc?.length ? (
          <View style={styles.points}>
            {detail_desc.map((text, index) => (
              <NumberedPoint key={index} number={index + 1} text={text} />
            ))}
          </View>
        ) : null}
      </>
    );
  }

  /**
   * topicCourses decides from the flag which courses are shown and whether the button for more is
   * needed. An empty result brings up the placeholder below the heading.
   */
  private renderCourses() {
    const { shown, hasMore } = topicCourses(this.data.courses, this.isShowAll);
    return (
      <>
        <Text style={styles.heading}>课程列表</Text>
        {shown.length ? shown.map(this.renderItem) : this.renderEmpty()}
        {hasMore && (
          <Button text="查看更多" outlined style={styles.more} onPress={this.onShowAll} />
        )}
      </>
    );
  }

  /**
   * Passed to map as it is, so it has to be an arrow field to keep this. The key prefers course_id
   * and falls back to id where that is missing or 0.
   */
  private renderItem = (course: CourseEntry) => (
    <CourseWeek
      key={course.course_id || course.id}
      parent={this}
      data={course}
      fromPage="热门专题详情页"
    />
  );

  private renderEmpty() {
    return (
      <View style={styles.empty}>
        <Image source={Images.no_course} style={styles.emptyPicture} />
        <Text style={styles.emptyTitle}>敬请期待</Text>
        <Text style={styles.emptyText}>我们正在努力补上课程呢</Text>
      </View>
    );
  }

  /**
   * ctype may arrive as a number or a string, hence the conversion: 1 and "1" both leave out the
   * lectures. A missing ctype becomes NaN, which differs from 1, so the lectures are drawn. The
   * college appears only if the reply names one, whereas the packs are handed over even when
   * undefined.
   */
  private renderRelated() {
    const { relate_course_pack, relate_college } = this.data;
    const { ctype } = this.param;
    return (
      <>
        <RelevantCourseBag parent={this} packs={relate_course_pack} />
        {Number(ctype) !== 1 && <RellevantLive parent={this} ctype={ctype} />}
        {relate_college && <CollegeItem parent={this} college={relate_college} />}
        <View style={styles.end} />
      </>
    );
  }
}

/**
 * The banner spans the full width in the ratio 375 to 140: a wWdith of 750 would make it 280 high.
 * The points box drops its bottom margin because the heading brings 24 of its own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  banner: { width: Variable.wWdith, height: (Variable.wWdith * 140) / 375 },
  points: {
    gap: 16,
    margin: 16,
    marginBottom: 0,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Variable.white_two,
  },
  heading: {
    marginTop: 24,
    marginBottom: 6,
    marginHorizontal: 16,
    fontSize: Variable.font17,
    fontWeight: '600',
    color: Variable.black_five,
  },
  more: { marginTop: 10, marginHorizontal: 16, marginBottom: 16 },
  empty: { alignItems: 'center', paddingVertical: 16 },
  emptyPicture: { width: 160, height: 160 },
  emptyTitle: { fontSize: Variable.font16, lineHeight: 24, color: Variable.dark_grey },
  emptyText: { fontSize: Variable.font13, lineHeight: 20, color: Variable.basalt_grey },
  end: { height: 40 },
});
