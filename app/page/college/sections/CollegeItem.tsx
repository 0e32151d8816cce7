/*
 * Shows the college related to a topic as a card, with its picture on a gradient tile, and opens
 * that college when pressed. Name and description come from the record, but picture and colours
 * are looked up in DevData by the id, as in the header of the college page. The outer block and
 * its title take their look from the styles of the course page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { DevData } from '@/common/util/DevData';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { blockStyles } from '@/page/course/sections/blockStyles';

import type { AbilityTopicDetail } from '../records';

/**
 * The null is taken out of the type, so whoever renders this has to check first that the topic has
 * a college.
 */
type College = NonNullable<AbilityTopicDetail['relate_college']>;

/** The college that a topic belongs to. */
export class CollegeItem extends Area<{ college: College }> {
  /**
   * Sends the id alone, not the record, with the name of the page that the user comes from.
   */
  private onPress = ({ id }: College) =>
    this.naviTo('CollegeDetail', { id, college_page: '专题详情页' });

  override renderArea() {
    const { college } = this.props;
    const { img, colorStart, colorEnd } = DevData.getSingleCollegeInfo(college.id);
    return (
      <View style={blockStyles.block}>
        <Text style={blockStyles.title}>相关学院</Text>
        <TouchableOpacity
          style={styles.card}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={() => this.onPress(college)}
        >
          <LinearGradient
            colors={[colorStart, colorEnd]}
            start={{ x: 0, y: 1 }}
            end={{ x: 0, y: 0 }}
            style={styles.tile}
          >
            <Image source={img} style={styles.picture} />
          </LinearGradient>
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={1}>
              {college.name}
            </Text>
            <Text style={styles.desc} numberOfLines={2}>
              {college.desc}
            </Text>
          </View>
          <IconFont name="RightArrow" size={14} color={Variable.basalt_grey} />
        </TouchableOpacity>
      </View>
    );
  }
}

/**
 * The picture of 48 sits centred in a tile of 64, which leaves 8 of the gradient around it. The
 * texts take what is left between tile and arrow, so a long name is cut before it can push the
 * arrow out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 6,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Variable.white_two,
  },
  tile: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  picture: { width: 48, height: 48 },
  texts: { flex: 1, marginHorizontal: 12 },
  name: {
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.black_five,
  },
  desc: { marginTop: 4, fontSize: Variable.font12, lineHeight: 18, color: Variable.dark_grey },
});
