/*
 * Draws the card of an ordered course from its props alone: picture, title, prices and, where it
 * applies, the start date. It keeps no state and takes no coupon into account; both prices appear
 * as the record has them.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';

import type { CourseClass, SpecialCourseRecord } from '../records';

type Props = {
  course: SpecialCourseRecord;
  /** The chosen class. */
  date?: CourseClass | '';
};

/** What an order of a special course is for. */
export function OrderedCourse({ course, date }: Props) {
  // The date needs class_fixed to be 0 and a class with a name. Since date may be an empty string,
  // the condition below ends in null through a ternary; a bare && could hand that string to a
  // View, where React Native expects text inside Text.
  const { url_img_list_o, title, class_fixed, price, price_value } = course;
  return (
    <View style={styles.card}>
      <CacheImage source={{ uri: url_img_list_o }} style={styles.picture} />
      <View style={styles.facts}>
        <Text style={styles.name} numberOfLines={1}>
          {title}
        </Text>
        {class_fixed === 0 && date && date.name ? (
          <Text style={styles.date} numberOfLines={2}>{`开课日期：${date.name}`}</Text>
        ) : null}
        <View style={styles.prices}>
          <Text style={styles.price}>{`${price}元`}</Text>
          <Text style={styles.struck}>{`￥${price_value}`}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The facts take the width beside the picture and spread over its height of 84, so the prices sit
 * at the bottom.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 15,
    borderRadius: 10,
    backgroundColor: Variable.white,
  },
  picture: { width: 112, height: 84, borderRadius: 6 },
  facts: { flex: 1, justifyContent: 'space-between' },
  name: {
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.black_three,
  },
  date: { fontSize: Variable.font13, lineHeight: 18, color: Variable.dark_grey },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  price: { fontSize: Variable.font16, fontWeight: '600', color: Variable.light_oragge },
  struck: {
    fontSize: Variable.font12,
    color: Variable.warm_grey,
    textDecorationLine: 'line-through',
  },
});
