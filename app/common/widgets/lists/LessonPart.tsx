/*
 * Draws one part of a plan as a header that can be tapped and a box of lessons below it. It folds
 * nothing itself: a tap hands the part to `onFold`, and the owner must change `hide` and draw
 * again. What a lesson looks like is left to `renderLesson`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { CoursePackLesson, CoursePackPart } from '@/common/util/lessonPlan';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  part: CoursePackPart;
  /** The header was tapped. */
  onFold: (part: CoursePackPart) => void;
  renderLesson: (lesson: CoursePackLesson) => ReactNode;
};

/** A part of a lesson plan: its name, which folds it, and its lessons in a box. */
export const LessonPart = ({ part, onFold, renderLesson }: Props) => {
  // A locked part loses its header, and with it the way to fold; its lessons still show unless
  // `hide` is set. An empty or missing list gives no box. Lessons are keyed by position, so state
  // inside a lesson's row stays with the place, not with the lesson.
  const { part_name, lock, hide, list } = part;
  return (
    <>
      {!lock && (
        <TouchableOpacity
          style={[styles.header, hide && styles.line]}
          activeOpacity={0.8}
          accessibilityRole="button"
          aria-expanded={!hide}
          onPress={() => onFold(part)}
        >
          <Text style={styles.name} numberOfLines={2}>
            {part_name}
          </Text>
          <View style={[styles.toggle, hide && styles.folded]}>
            <IconFont
              name={hide ? 'Down' : 'Up'}
              size={16}
              color={hide ? Variable.basalt_grey : Variable.light_oragge}
            />
          </View>
        </TouchableOpacity>
      )}
      {!hide && Boolean(list?.length) && (
        <View style={styles.box}>
          {list!.map((lesson, index) => (
            <View key={index} style={index > 0 && styles.next}>
              {renderLesson(lesson)}
            </View>
          ))}
        </View>
      )}
    </>
  );
};

/**
 * Only the colour; each style that spreads it adds the width of the one side it needs. Lessons
 * from the second on get a line above, so three lessons have two.
 */
const line = { borderColor: Variable.light_grey };

const styles = StyleSheet.create({
  header: { height: 64, flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { ...line, borderBottomWidth: StyleSheet.hairlineWidth },
  name: {
    flex: 1,
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.black_three,
  },
  toggle: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colour.brandPale,
  },
  folded: { backgroundColor: Variable.white_four },
  box: { paddingHorizontal: 12, borderRadius: 12, backgroundColor: Variable.background_new },
  next: { ...line, borderTopWidth: StyleSheet.hairlineWidth },
});
