/*
 * Shows the required courses as a strip of posters that scrolls sideways. The type of an entry
 * decides two things, both through isCourse: whether the poster bears a play icon, and whether a
 * press opens the course itself or a list.
 */
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { openCourse } from '@/common/util/courseEntry';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { RequiredCourse } from '../records';
import { SectionHeading } from './SectionHeading';

/** What every parent of a college starts with. */
export class CollegeCourse extends Area<{ courses?: RequiredCourse[] }> {
  override renderArea() {
    const { courses } = this.props;
    if (!courses?.length) return null;
    return (
      <>
        <SectionHeading title="必修基础课" line="入学必看，打通育儿基础" />
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.card}
          contentContainerStyle={styles.courses}
        >
          {courses.map(this.renderCourse)}
        </ScrollView>
      </>
    );
  }

  /**
   * Type 1 is opened by id alone; other types go to LearnListDev, which gets the type along with
   * the id.
   */
  private open = ({ id, ctype }: RequiredCourse) => {
    if (isCourse(ctype)) openCourse({ id });
    else this.naviTo('LearnListDev', { id, ctype });
  };

  /**
   * The key joins type and id, so entries 1/7 and 2/7 stay apart although they share the id 7.
   */
  private renderCourse = (course: RequiredCourse) => (
    <TouchableOpacity
      key={`${course.ctype}/${course.id}`}
      style={styles.course}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => this.open(course)}
    >
      <CacheImage source={{ uri: course.thumb }} style={styles.poster} />
      {isCourse(course.ctype) && <Image source={Images.icon_videoplay} style={styles.play} />}
      <Text style={styles.name} numberOfLines={1}>
        {course.name}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Number() lets 1 and '1' count alike, as the type may come in either form.
 */
const isCourse = (ctype: number | string) => Number(ctype) === 1;

/**
 * At a width of 375 a poster is (375 - 78) / 3 = 99 wide and 118 high.
 */
const width = (Variable.wWdith - 78) / 3;
const height = (width * 118) / 99;

/**
 * The play icon is placed from the top, because the name below the poster would shift a distance
 * from the bottom. With a height of 118 it spans 96 to 112, which leaves 6 under it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, backgroundColor: Variable.white },
  courses: { padding: 12, gap: 15 },
  course: { width },
  poster: { width, height, borderRadius: 8 },
  play: { position: 'absolute', left: 6, top: height - 22, width: 16, height: 16 },
  name: {
    marginTop: 8,
    fontSize: Variable.font13,
    lineHeight: 18,
    textAlign: 'center',
    color: Variable.black_five,
  },
});
