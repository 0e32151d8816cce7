/*
 * Shows one recommended course as a picture with the number of learners over it and a line of
 * reason below. The card opens the course, and the title's button opens the full list after
 * reporting where the user came from. Where the card leads is worked out by `specialCourseTarget`,
 * which also gets to know whether the course is already bought.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { specialCourseTarget } from '@/common/util/trainingCentre';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { cardStyles } from './cardStyles';
import type { SectionProps } from './SectionProps';
import { SectionTitle } from './SectionTitle';

/** The special course that the service recommends. */
export class HomeSpecialCourse extends Area<SectionProps> {
  override renderArea() {
    const { special_course: course } = this.props.feed;
    // Checks the id and not just the object, so an entry without a usable id draws nothing as
    // well.
    if (!course?.id) return null;
    return (
      <View style={cardStyles.section}>
        <SectionTitle title="精选专项课" onPressMore={this.openAll} />
        <View style={[cardStyles.card, styles.card]}>
          <TouchableOpacity
            style={styles.course}
            activeOpacity={0.8}
            accessibilityRole="button"
            onPress={this.onPressItem}
          >
            <CacheImage source={{ uri: course.url_img_list }} style={styles.picture} />
            <Text style={styles.learners}>{course.buy_num}人已学习</Text>
            <Text style={styles.reason} numberOfLines={1}>
              推荐理由：{course.desc}
            </Text>
          </TouchableOpacity>
        </View>
      </View>
    );
  }

  private openAll = () => {
    Analytics.track('view_special_course_list', {
      special_course_page_source: '首页精选专项课-右上角更多',
    });
    this.naviTo('SpecialCourse');
  };

  private onPressItem = () => {
    // The assertion holds because the card that calls this is drawn only when the feed has a
    // course.
    const course = this.props.feed.special_course!;
    const hasJoined = Boolean(course.is_buy);
    // The helper returns the arguments for `naviTo` as a list, so the route and its parameters are
    // chosen together.
    this.naviTo(...specialCourseTarget(course, { hasJoined, fromPage: '首页-精选专项课推荐' }));
  };
}

/**
 * On a screen 375 wide the picture is 321 by about 127.8. The label with the learners starts 28
 * above its lower edge and is 20 high, which leaves 8 beneath it.
 */
const width = Variable.wWdith - 54;
const height = (width * 127) / 319;

const styles = StyleSheet.create({
  card: { height: ((Variable.wWdith - 24) * 185) / 351 },
  course: { marginTop: 16, marginLeft: 16, width },
  picture: { width, height, borderRadius: 8 },
  learners: {
    position: 'absolute',
    top: height - 28,
    left: 8,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: Variable.font11,
    lineHeight: 20,
    color: Variable.white,
    backgroundColor: 'rgba(0,0,0,0.5)',
    overflow: 'hidden',
  },
  reason: { marginTop: 8, fontSize: Variable.font13, lineHeight: 18, color: Variable.dark_grey },
});
