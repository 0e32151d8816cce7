/*
 * Shows up to three course packs in a card under a title, with a button below them that leads to
 * the full list. The props ask for no more of the feed than hot_coursePack, so a page without a
 * whole HomeFeed can use the section too. Each card gets this section as its parent and has its
 * taps reported.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { HomeFeed } from '../records';
import { cardStyles } from './cardStyles';
import { CoursePackCard } from './CoursePackCard';
import { SectionTitle } from './SectionTitle';

/** The first course packs, on Home and on the course home. */
export class HomeCourseBag extends Area<{ feed: Pick<HomeFeed, 'hot_coursePack'> }> {
  /**
   * Handed to the title and to the footer as a bare function, so it has to be an arrow property: a
   * method would lose its `this`.
   */
  private naviToCourse = () => this.naviTo('CourseBag');

  override renderArea() {
    const packs = this.props.feed.hot_coursePack;
    // Catches a missing list and an empty one, so that no title and footer stand around nothing.
    if (!packs?.length) return null;
    return (
      <View style={cardStyles.section}>
        <SectionTitle title="热门好课" onPressMore={this.naviToCourse} />
        <View style={[cardStyles.card, styles.card]}>
          {packs.slice(0, 3).map((pack) => (
            <CoursePackCard key={pack.id} parent={this} data={pack} isRecord />
          ))}
          {this.renderFooter()}
        </View>
      </View>
    );
  }

  /**
   * The number in the text is fixed and doesn't follow from the packs in the feed.
   */
  private renderFooter() {
    return (
      <TouchableOpacity
        style={styles.footer}
        activeOpacity={0.7}
        accessibilityRole="button"
        onPress={this.naviToCourse}
      >
        <Text style={styles.footerText}>更多 600+ 育儿好课</Text>
        <IconFont name="RightArrow" size={12} color={Variable.light_oragge} />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  card: { paddingTop: 16 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 40,
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 20,
    backgroundColor: Colour.brandTint,
  },
  footerText: { fontSize: Variable.font14, color: Variable.light_oragge },
});
