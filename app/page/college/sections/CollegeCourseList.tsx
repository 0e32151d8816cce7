import { StyleSheet, View } from 'react-native';

import { Area } from '@/core/Area';

import type { CollegeDetail } from '../CollegeDetail';
import { CollegeAbility } from './CollegeAbility';
import { CollegeCourseBag } from './CollegeCourseBag';
import { OVERLAP } from './CollegeDetailHeader';
import { CollegeLive } from './CollegeLive';
import { Train } from './Train';

/** What a college offers: its courses first, then packs, lectures and camps. */
export class CollegeCourseList extends Area<{ parent: CollegeDetail }> {
  override renderArea() {
    const { parent } = this.props;
    const { part_course, growth_column, live, camp } = parent.data;
    return (
      <View style={styles.list}>
        {part_course?.map((block, index) => (
          <CollegeAbility key={index} parent={this} block={block} />
        ))}
        {growth_column?.is_show && <CollegeCourseBag parent={this} packs={growth_column.list} />}
        {live?.is_show && <CollegeLive parent={parent} lectures={live.list} />}
        {camp?.is_show && <Train parent={this} camps={camp.list} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  list: {
    marginTop: -OVERLAP,
    padding: 16,
    paddingBottom: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: 'rgb(247,247,247)',
  },
});
