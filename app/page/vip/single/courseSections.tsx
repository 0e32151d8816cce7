/*
 * Offers two grids of free courses inside the shared section frame, one by question and one by
 * ability. The first draws the courses of the offer as they come; the second passes the offer's
 * categories through `DevData` to get topics with names and pictures. Their buttons for everything
 * use `naviTo` directly, so they do not close the membership page first. The age group matters
 * only to the abilities, where it can decide what a tap opens.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { openCourse, type CourseEntry } from '@/common/util/courseEntry';
import { DevData } from '@/common/util/DevData';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import type { AbilityTopic } from '@/page/college/records';

import { VipHeader } from './VipHeader';

/** The set of the ten growth keys is a course of its own, for the parents of small children. */
const GROWTH_KEYS = { topic: 99, course: 5001 };

/** Courses that answer a question. */
export class VipQuestionSection extends VipHeader {
  override getDesc() {
    return '随时解决家庭教育问题';
  }

  override onPressAll() {
    this.naviTo('HomeQuestion');
  }

  onPressItem(course: CourseEntry): void {
    openCourse(course);
  }

  override renderBody() {
    // Without courses the grid is empty, but the heading and the button are still drawn.
    return (
      <View style={styles.grid}>{this.offer.course?.map((course) => this.renderItem(course))}</View>
    );
  }

  renderItem(course: CourseEntry) {
    return (
      <TouchableOpacity
        key={course.id}
        style={styles.cell}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.onPressItem(course)}
      >
        <View style={styles.cover}>
          <CacheImage source={{ uri: course.thumb }} style={StyleSheet.absoluteFill} />
          <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']} style={styles.strip}>
            <Text style={styles.descriptor} numberOfLines={1}>
              {course.desc}
            </Text>
          </LinearGradient>
        </View>
        <Text style={styles.name} numberOfLines={1}>
          {course.name}
        </Text>
      </TouchableOpacity>
    );
  }
}

/** The abilities of children, with the courses for each. */
export class VipAbilitySection extends VipHeader {
  override getTitle() {
    return '能力培养课程免费看';
  }

  override getDesc() {
    return '掌握科学的家庭教育方法';
  }

  getData() {
    // A missing list becomes an empty one, so `DevData` is given an array either way.
    return DevData.getVIPDevInfo(this.offer.dev_ccate ?? []);
  }

  override onPressAll() {
    // A visitor is put in the group from 0 to 6 before the screen opens, so that the choice is
    // already made there; a signed-in user's group is left alone.
    if (LoginState.getVisitorState()) AgeGroup.updateAgeGroup(AgeGroup.AGE_GROUP_0_6.id);
    this.naviTo('LearnHome');
  }

  onPressItem(topic: AbilityTopic): void {
    // Ordinary topics open a list, and `ctype` comes after the spread so that it wins over a field
    // of that name. An id of 12 gives "dev", while 0 or none gives "base".
    if (topic.id !== GROWTH_KEYS.topic) {
      this.naviTo('LearnListDev', { ...topic, ctype: topic.id ? 'dev' : 'base' });
    } else if (AgeGroup.getAgeGroupID() === AgeGroup.AGE_GROUP_0_6.id) {
      this.naviTo('LearnDetail', { courseID: GROWTH_KEYS.course });
    }
  }

  override renderBody() {
    return <View style={styles.grid}>{this.getData().map((topic) => this.renderItem(topic))}</View>;
  }

  /**
   * A topic without a count is shown with 0 learners.
   */
  renderItem(topic: AbilityTopic) {
    return (
      <TouchableOpacity
        key={topic.id}
        style={[styles.cell, styles.card]}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.onPressItem(topic)}
      >
        <Image source={topic.img} style={styles.ability} />
        <Text style={[styles.name, styles.centred]} numberOfLines={1}>
          {topic.name}
        </Text>
        <Text style={styles.learners}>{`已有${topic.num ?? 0}人学习`}</Text>
      </TouchableOpacity>
    );
  }
}

/**
 * With a `wWdith` of 375 a cell is 165 wide. Two of them fill 330 of the grid's 345, and
 * `space-between` turns the remaining 15 into the gap. A cover is then 102 high and an ability
 * picture about 92.
 */
const CELL = (Variable.wWdith - 45) / 2;

const styles = StyleSheet.create({
  grid: {
    width: Variable.wWdith - 30,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  cell: { width: CELL, marginTop: 15 },
  cover: { height: (CELL * 102) / 165, borderRadius: 7, overflow: 'hidden' },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 35,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingHorizontal: 8,
    paddingBottom: 5,
  },
  descriptor: { fontSize: Variable.font11, color: Variable.white },
  name: { marginTop: 8, fontSize: Variable.font14, color: Variable.black_five },
  card: { paddingBottom: 12, borderRadius: 8, backgroundColor: '#FFF8F2' },
  ability: { width: CELL, height: (CELL * 180) / 324 },
  centred: { paddingHorizontal: 8, textAlign: 'center', fontWeight: '600' },
  learners: {
    marginTop: 4,
    textAlign: 'center',
    fontSize: Variable.font12,
    color: Variable.warm_grey,
  },
});
