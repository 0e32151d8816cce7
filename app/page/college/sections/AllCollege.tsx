/*
 * Lays out the colleges as cards, two to a row, each leading to the page of its college. The
 * entries pass through DevData.getCollegeType before they are drawn, and the cards are drawn from
 * what it returns.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { DevData } from '@/common/util/DevData';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { CollegeEntry } from '../records';
import { SectionHeading } from './SectionHeading';

/** The colleges, two in a row. */
export class AllCollege extends Area<{ colleges?: CollegeEntry[] }> {
  override renderArea() {
    const { colleges } = this.props;
    // Covers a missing list as well as an empty one; the heading goes too, so no title stands over
    // nothing.
    if (!colleges?.length) return null;
    return (
      <>
        <SectionHeading title="全部学院" line="系统性学习，实现全面成长" />
        <View style={styles.grid}>{DevData.getCollegeType(colleges).map(this.renderCollege)}</View>
      </>
    );
  }

  /**
   * An arrow field, because it is handed to map as it is: a plain method would lose this, and the
   * press could not navigate.
   */
  private renderCollege = ({ id, name, desc, img, learned_num }: CollegeEntry) => (
    <TouchableOpacity
      key={id}
      style={styles.card}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => this.naviTo('CollegeDetail', { id, college_page: '学院tab页面' })}
    >
      <View style={styles.title}>
        <Image source={img} style={styles.icon} />
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
      </View>
      <Text style={styles.desc} numberOfLines={1}>
        {desc}
      </Text>
      <Text style={styles.count} numberOfLines={1}>
        {learned_num}人正在学习
      </Text>
      <Text style={styles.enter}>进入学院</Text>
    </TouchableOpacity>
  );
}

/**
 * On a screen 375 wide this gives (375 - 35) / 2 = 170. Two cards and the gap of 11 take 351, so
 * the surroundings may use up to 24; with more than that the second card wraps to a new row. The
 * minimum height there is 152.
 */
const width = (Variable.wWdith - 35) / 2;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 11 },
  card: {
    width,
    minHeight: (width * 152) / 170,
    padding: 12,
    borderRadius: 12,
    alignItems: 'flex-start',
    backgroundColor: Variable.white,
  },
  title: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 44, height: 44 },
  name: {
    flex: 1,
    marginLeft: 8,
    fontSize: Variable.font16,
    lineHeight: 21,
    fontWeight: '600',
    color: Variable.black_five,
  },
  desc: { marginTop: 10, fontSize: Variable.font12, lineHeight: 17, color: Variable.dark_grey },
  count: {
    marginTop: 4,
    marginBottom: 10,
    fontSize: Variable.font11,
    lineHeight: 16,
    color: Variable.basalt_grey,
  },
  enter: {
    marginTop: 'auto',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Variable.light_oragge,
    fontSize: Variable.font12,
    lineHeight: 22,
    color: Variable.light_oragge,
  },
});
