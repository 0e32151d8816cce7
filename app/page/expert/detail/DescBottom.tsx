/*
 * Shows up to three answers about the surroundings in a box that folds and unfolds. One boolean
 * drives the whole layout, and the toggle at the bottom flips it. Folded, the box has a fixed
 * height, holds just the first answer, and the toggle lies over its end on a fade. Open, the
 * height limits go, the other two answers are rendered, and the toggle follows them in the normal
 * flow.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ExpertQuestionDetailRecord } from '../records';

/** What the parent told of the surroundings. Folded it shows the beginning. */
export function DescBottom({ data }: { data: ExpertQuestionDetailRecord }) {
  // Kept here and not in the record, so the box starts folded again whenever it is mounted anew.
  const [isOpen, setOpen] = useState(false);
  const { physical_environment, cultural_environment, psychological_environment } = data;
  return (
    <View style={[styles.box, !isOpen && styles.folded]}>
      <View style={styles.head}>
        <View style={styles.mark} />
        <Text style={styles.title}>补充说明</Text>
      </View>
      {renderAnswer('周围的', '物理环境', physical_environment, !isOpen && styles.beginning)}
      {isOpen && renderAnswer('周围的', '人文环境', cultural_environment)}
      {isOpen && renderAnswer('孩子及其他人的', '心理环境', psychological_environment)}
      <LinearGradient
        colors={isOpen ? [GROUND, GROUND] : ['rgba(246,248,251,0)', GROUND]}
        locations={[0, 0.5]}
        style={!isOpen && styles.fade}
      >
        <TouchableOpacity
          style={[styles.toggle, !isOpen && styles.low]}
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
        >
          <Text style={styles.toggleText}>{isOpen ? '点击收起' : '点击查看全部'}</Text>
          <IconFont
            name="RightArrow"
            size={10}
            color={Variable.light_oragge}
            style={{ transform: [{ rotate: isOpen ? '-90deg' : '90deg' }] }}
          />
        </TouchableOpacity>
      </LinearGradient>
    </View>
  );
}

/**
 * Puts one question above its answer. The opening quotation mark ends the first string and the
 * closing one follows the nested text, so that just the subject between them is coloured. An
 * undefined answer becomes an empty string, which leaves the question standing with a blank
 * answer.
 */
const renderAnswer = (whose: string, what: string, answer = '', style: object | false = false) => (
  <View style={styles.part}>
    <Text style={styles.ask}>
      {`这件事发生的时候，${whose}“`}
      <Text style={styles.what}>{what}</Text>”是什么样的呢？
    </Text>
    <View style={style}>
      <Text style={styles.answer}>{answer}</Text>
    </View>
  </View>
);

/**
 * The folded gradient runs from a transparent colour written out as numbers to this one. A new
 * ground needs that literal changed as well, or the fade takes on another tint.
 */
const GROUND = Variable.background_new;

/**
 * Folded, the overlay is 24 + 44 = 68 high, so in a box of 180 it begins at 112. Its gradient is
 * complete at half, which leaves the lower 34 solid behind the label.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: 16,
    paddingTop: 14,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: GROUND,
  },
  folded: { height: 180 },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  mark: { width: 3, height: 14, borderRadius: 2, backgroundColor: Variable.light_oragge },
  title: {
    marginLeft: 8,
    fontSize: Variable.font15,
    fontWeight: '600',
    color: Variable.black_five,
  },
  part: { paddingHorizontal: 14, paddingTop: 12 },
  ask: {
    fontSize: Variable.font14,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.black_five,
  },
  what: { color: Variable.light_oragge },
  answer: {
    marginTop: 4,
    fontSize: Variable.font14,
    lineHeight: 23,
    color: Variable.dark_grey,
  },
  beginning: { maxHeight: 100, overflow: 'hidden' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  toggle: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  low: { marginTop: 24 },
  toggleText: { fontSize: Variable.font13, color: Variable.light_oragge },
});
