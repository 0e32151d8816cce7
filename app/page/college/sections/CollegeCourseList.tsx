/*
 * Puts together the lower part of the college page from the data of the page it is given. It keeps
 * no copy, so a later render reads what the page holds by then. A section appears when rowsOf
 * finds it switched on.
 */
import { StyleSheet, View } from 'react-native';

import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';

import type { CollegeDetail } from '../CollegeDetail';
import type { Section } from '../records';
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
    // An empty array is truthy, so a section with is_show and no rows is still drawn; undefined
    // drops it.
    const [packs, lectures, camps] = [rowsOf(growth_column), rowsOf(live), rowsOf(camp)];
    return (
      <View style={styles.list}>
        {part_course?.map((block, index) => (
          <CollegeAbility key={index} parent={this} block={block} />
        ))}
        {packs && <CollegeCourseBag parent={this} packs={packs} />}
        {lectures && <CollegeLive parent={parent} lectures={lectures} />}
        {camps && <Train parent={this} camps={camps} />}
      </View>
    );
  }
}

/** An empty list keeps its heading, which leads to all that there are. */
const rowsOf = <Row,>(section?: Section<Row>) => (section?.is_show ? section.list : undefined);

/**
 * The negative margin lifts the rounded top over the header, which pads its lower end by the same
 * OVERLAP.
 */
const styles = StyleSheet.create({
  list: {
    marginTop: -OVERLAP,
    padding: 16,
    paddingBottom: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colour.page,
  },
});
