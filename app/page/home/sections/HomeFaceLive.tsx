/*
 * Turns the feed's hot lectures into entries that CourseGrid can draw and shows them in a card.
 * The title leads to the list of lectures, a picture to the lecture itself.
 */
import { StyleSheet, View } from 'react-native';

import { Area } from '@/core/Area';

import { cardStyles } from './cardStyles';
import { CourseGrid } from './CourseGrid';
import type { SectionProps } from './SectionProps';
import { SectionTitle } from './SectionTitle';

/** Lectures of experts, to be watched at any time. */
export class HomeFaceLive extends Area<SectionProps> {
  override renderArea() {
    // CourseGrid reads `thumb` and `tag`, which the feed's lectures give as `img` and
    // has_share_video; the other fields pass through unchanged. A missing list stays undefined and
    // is caught below together with an empty one.
    const lectures = this.props.feed.hot_live?.map(({ img, has_share_video, ...lecture }) => ({
      ...lecture,
      thumb: img,
      tag: has_share_video ? '可试看' : undefined,
    }));
    if (!lectures?.length) return null;
    return (
      <View style={cardStyles.section}>
        <SectionTitle title="热门讲座" note="每月更新" onPressMore={this.openAll} />
        <View style={[cardStyles.card, styles.card]}>
          <CourseGrid courses={lectures} gap={11} radius={6} onPress={this.onNavi} />
        </View>
      </View>
    );
  }

  private openAll = () => this.naviTo('LiveHome');

  private onNavi = ({ id }: { id: number }) =>
    this.naviTo('LiveDetail', { liveID: id, fromPage: '首页-专家讲座栏目' });
}

const styles = StyleSheet.create({ card: { paddingTop: 16, paddingBottom: 12 } });
