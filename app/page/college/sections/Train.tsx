/*
 * Puts a heading with a button for all camps above a list of camp cards. The cards inherit their
 * data and tap handling from CampCard and replace only its drawing, so a change there reaches them
 * too. Without camps the heading still stands.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { CampCard } from '@/page/personal/service/CampCard';
import type { CampRecord } from '@/page/personal/service/records';

import { SectionHeading } from './SectionHeading';

/** The training camps of a college, which take place in the mini program. */
export class Train extends Area<{ camps: CampRecord[] }> {
  /**
   * Made once for each instance, so the heading gets the same object at every render.
   */
  private more = { text: '全部', onPress: () => this.naviTo('TrainHome') };

  override renderArea() {
    return (
      <>
        <SectionHeading
          title="训练营·全程督学"
          line="全程督导陪学，父母组队学习更高效"
          more={this.more}
        />
        {this.props.camps.map((camp) => (
          <CollegeCamp key={camp.id} parent={this} data={camp} />
        ))}
      </>
    );
  }
}

/**
 * onPress comes from CampCard; overriding renderArea leaves it untouched. The tag is drawn for the
 * exact text 报名中 and no other state of a camp.
 */
class CollegeCamp extends CampCard {
  override renderArea() {
    const { data: camp } = this.props;
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <CacheImage source={{ uri: camp.thumb }} style={styles.banner} />
        {camp.tag === '报名中' && <Text style={styles.tag}>火热报名</Text>}
        <View style={styles.texts}>
          <Text style={styles.title} numberOfLines={1}>
            {camp.title}
          </Text>
          <Text style={styles.line} numberOfLines={1}>
            {camp.title_sub}
          </Text>
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * Keeps the banner at 343 to 101 across the window less 32: a width of 375 gives 101. The tag uses
 * it too: at that width it starts at 79 and, being 22 high, ends on the banner's lower edge.
 * Worked out at loading, it doesn't follow a later change of the window.
 */
const height = ((Variable.wWdith - 32) * 101) / 343;

const styles = StyleSheet.create({
  card: { marginBottom: 12, borderRadius: 12, backgroundColor: Variable.white },
  banner: { height, borderRadius: 12 },
  tag: {
    position: 'absolute',
    right: 0,
    top: height - 22,
    paddingHorizontal: 10,
    borderTopLeftRadius: 11,
    borderBottomRightRadius: 12,
    fontSize: Variable.font11,
    lineHeight: 22,
    color: Variable.white,
    backgroundColor: Variable.dusty_orange,
  },
  texts: { padding: 12 },
  title: {
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: '600',
    color: Variable.black_five,
  },
  line: { marginTop: 2, fontSize: Variable.font12, lineHeight: 17, color: Variable.basalt_grey },
});
