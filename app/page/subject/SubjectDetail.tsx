/*
 * Shows one subject: its picture, description and recommended courses in a scroll view, with a
 * title bar laid out after it and a share poster that is opened on demand. The page loads
 * "/subject/detail" by the `id` it was opened with. Scrolling and sharing reach the bar and the
 * poster through refs, so neither passes through the data of the page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { CourseGiftShare } from './CourseGiftShare';
import type { SubjectData, SubjectShareInfo } from './records';
import { SubjectDetailHeader } from './sections/SubjectDetailHeader';
import { SubjectOverview } from './sections/SubjectOverview';
import { SubjectRecommend } from './sections/SubjectRecommend';

/** A curated subject with its courses. */
export class SubjectDetail extends Page<{ id: number | string }, SubjectData> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['id'];
  private header = createRef<SubjectDetailHeader>();
  private poster = createRef<CourseGiftShare>();
  /**
   * A plain field, so setting it does not redraw; it drops further taps on the share button while
   * a reply is awaited.
   */
  private isAsking = false;

  override loadRemoteData() {
    const { id } = this.param;
    return { req: this.query<SubjectData>('/subject/detail', { id }), need: true };
  }

  private onShowShare = async (): Promise<void> => {
    if (this.isAsking) return;
    this.isAsking = true;
    const { id } = this.param;
    const { result, data } = await this.query<SubjectShareInfo>('/newshare/subject', { id });
    this.isAsking = false;
    // The poster opens only on error 0 with data. The ref is empty once the page is unmounted,
    // hence the optional call.
    if (result.error === 0 && data) this.poster.current?.show(data);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // `list` stands in only when `course` is null or undefined: an empty `course` array still
    // wins. The title is looser, as an empty subject name also falls through to `info.name`.
    const { subject, info, course, list } = this.data;
    return (
      <View style={styles.page}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={10}
          onScroll={(event) => this.header.current?.follow(event)}
        >
          <CacheImage source={{ uri: subject?.thumb }} style={styles.banner} />
          <LinearGradient colors={['rgba(0,0,0,0.4)', 'rgba(0,0,0,0)']} style={styles.veil} />
          <SubjectOverview subject={subject} />
          <SubjectRecommend courses={course ?? list} />
        </ScrollView>
        <SubjectDetailHeader
          ref={this.header}
          title={subject?.name || info?.name}
          onShare={() => void this.onShowShare()}
        />
        <CourseGiftShare ref={this.poster} parent={this} subjectID={this.param.id} />
      </View>
    );
  }
}

const WIDTH = Variable.wWdith;

/**
 * The banner keeps a ratio of 690 to 250: a width of 345 gives a height of 125.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  banner: { width: WIDTH, height: (WIDTH * 250) / 690 },
  /** The white buttons of the title bar stand out on any picture. */
  veil: { position: 'absolute', top: 0, left: 0, right: 0, height: TAB_HEADER_HEIGHT + 12 },
});
