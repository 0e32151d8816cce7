/*
 * Shows the instructors' lesson plan: a banner, the plan's name and description, then one item for
 * each entry. The title bar is a sibling after the scroll view and gets the scroll events through
 * a ref, so this page keeps no scroll position of its own.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { LessonPlanReply } from './records';
import { LessonPlanItem } from './sections/LessonPlanItem';
import { LessonPlanTitleBar } from './sections/LessonPlanTitleBar';

/**
 * Handed to every item of the plan, lessons and tests alike.
 */
const TEST = { text: '快来检验一下学习成果吧！', button: '立即去考试' };

/** The online lessons of the instructors. */
export class SubjectDetailNew extends Page<Params, LessonPlanReply> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Null until the bar is mounted, hence the optional call in onScroll.
   */
  private titleBar = createRef<LessonPlanTitleBar>();

  override loadRemoteData() {
    return { req: this.query<LessonPlanReply>('/qanda/inscourses'), need: true };
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // Both fields are optional in the reply: without info the heading has empty texts, and without
    // list no items follow. The reply itself is read without a guard, so it has to be there before
    // the page draws. The id of an entry is its key and should be unique within the plan.
    const { info, list } = this.data;
    return (
      <View style={styles.page}>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={(event) => this.titleBar.current?.follow(event)}
        >
          <Image source={Images.pic_tutor_details} style={styles.banner} />
          <View style={styles.heading}>
            <Text style={styles.title}>{info?.name}</Text>
            <Text style={styles.desc}>{info?.desc}</Text>
          </View>
          {list?.map((entry) => (
            <LessonPlanItem key={entry.id} parent={this} data={entry} test={TEST} />
          ))}
        </ScrollView>
        <LessonPlanTitleBar ref={this.titleBar} parent={this} />
      </View>
    );
  }
}

/**
 * The banner keeps the ratio of 690 to 250: a width of 414 makes it 150 high.
 */
const WIDTH = Variable.wWdith;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingBottom: 30 },
  banner: { width: WIDTH, height: (WIDTH * 250) / 690 },
  heading: {
    padding: 16,
    gap: 8,
    borderBottomWidth: 10,
    borderColor: Variable.background_new,
  },
  title: {
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '600',
    color: Variable.black_three,
  },
  desc: { fontSize: Variable.font14, lineHeight: 22, color: Variable.basalt_grey },
});
