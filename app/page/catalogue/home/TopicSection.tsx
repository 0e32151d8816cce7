/*
 * Draws three sections of the course home with one shared base class. A subclass names the entry
 * of `home` to read and brings two headings; `renderArea` takes the one for the age group and lays
 * out the courses in two columns. The way to the whole list leads to the collection in the entry's
 * `cate`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { openCourse, type CourseEntry } from '@/common/util/courseEntry';
import { Area } from '@/core/Area';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { Variable } from '@/design/Variable';

import { CoursePicture, Section, type SectionProps } from './Section';

type Heading = { title: string; subtitle: string };

/** The first courses of a topic. What it is about depends on the age. */
abstract class TopicSection extends Area<SectionProps> {
  /**
   * Subclasses set these three as fields, which get their values only after the base constructor
   * has run. Read them while rendering, not in a constructor or a field initializer of this class.
   */
  protected abstract field: 'other_cate_one' | 'other_cate_two' | 'other_cate_third';
  protected abstract young: Heading;
  protected abstract older: Heading;

  /**
   * Age code 1 gets the `young` heading and every other code the `older` one. The entry read from
   * `home` is the same for both.
   */
  override renderArea() {
    const topic = this.props.home[this.field];
    if (!topic?.courses?.length) return null;
    return (
      <Section
        {...(AgeGroup.getAgeGroupCode() === 1 ? this.young : this.older)}
        onPressAll={() => this.naviTo('Repertoire', { title: '', repertoireID: topic.cate })}
      >
        <View style={styles.courses}>{topic.courses.map(this.renderItem)}</View>
      </Section>
    );
  }

  private renderItem = (course: CourseEntry) => (
    <TouchableOpacity
      key={course.course_id}
      style={{ width: WIDTH }}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => openCourse(course)}
    >
      <CoursePicture
        thumb={course.thumb}
        width={WIDTH}
        height={(WIDTH * 100) / 162}
        text={course.desc}
      />
      <Text style={styles.name} numberOfLines={1}>
        {course.name}
      </Text>
    </TouchableOpacity>
  );
}

export class CourseHabit extends TopicSection {
  /**
   * Without `as const` the type would widen to `string`, which no longer fits the union in the
   * base class.
   */
  protected field = 'other_cate_one' as const;
  protected young = {
    title: '生活习惯养成课',
    subtitle: '玩手机/不起床/发脾气？教你有效化解~',
  };
  protected older = {
    title: '学习相关课程',
    subtitle: '不主动学习/成绩下滑/不想上课？教你有效化解~',
  };
}

export class CourseGame extends TopicSection {
  protected field = 'other_cate_two' as const;
  protected young = {
    title: '家庭游戏实践课',
    subtitle: '最适合培养孩子综合能力的学习方式',
  };
  protected older = {
    title: '校园内外课程',
    subtitle: '被欺负 / 没朋友 / 不自信 / 闹情绪？聚焦校园问题',
  };
}

export class CourseInterest extends TopicSection {
  protected field = 'other_cate_third' as const;
  protected young = {
    title: '趣味知识课',
    subtitle: 'Orlesk老师亲自录制，可以丰富知识的小故事',
  };
  protected older = {
    title: '亲子沟通课程',
    subtitle: '孩子和父母顶嘴/撒谎/不说话？教你如何沟通',
  };
}

/**
 * The 45 are two paddings of 16 and the column gap of 13. A screen 375 wide gives 165 for a card,
 * and a picture about 102 high.
 */
const WIDTH = (Variable.wWdith - 45) / 2;

const styles = StyleSheet.create({
  courses: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 13,
    rowGap: 16,
    paddingHorizontal: 16,
  },
  name: { marginTop: 8, fontSize: Variable.font14, lineHeight: 20, color: Variable.black_five },
});
