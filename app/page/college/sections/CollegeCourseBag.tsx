/*
 * Shows the course packs of a college in one white box, under a heading that leads on to
 * CourseBag.
 */
import { StyleSheet, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { CoursePackRecord } from '../records';
import { CollegeCoursePackItem } from './CoursePackItem';
import { SectionHeading } from './SectionHeading';

/** The course packs of a college. */
export class CollegeCourseBag extends Area<{ packs: CoursePackRecord[] }> {
  /**
   * Kept in a field, so the heading gets the same object at each render.
   */
  private more = { text: '更多', onPress: () => this.naviTo('CourseBag') };

  override renderArea() {
    // An empty array leaves out the box, whose padding would otherwise show as a blank strip, but
    // the heading and its link stay.
    const { packs } = this.props;
    return (
      <>
        <SectionHeading
          title="成长专栏·深度学习"
          line="知识专项进修，做自己的“超级育儿师”"
          more={this.more}
        />
        {packs.length ? (
          <View style={styles.box}>
            {packs.map((pack) => (
              <CollegeCoursePackItem key={pack.id} parent={this} data={pack} />
            ))}
          </View>
        ) : null}
      </>
    );
  }
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
});
