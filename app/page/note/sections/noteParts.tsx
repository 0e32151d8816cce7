/*
 * Holds what belongs to a note wherever it is listed: the wording and request of its deletion, the
 * glyph that starts it, and the strip that leads to its course. The components keep no state and
 * leave every press to their caller.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { Deletion } from '@/common/util/deleteOwn';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { NoteRecord } from '../records';

export const DELETE_QUESTION = '删除后不可恢复，是否确认删除？';

/**
 * Builds a new object on each call, so two descriptions of the same note are equal in content but
 * not identical.
 */
export const deletionOf = (id: number | string): Deletion => ({
  path: '/column/v1/notes_delete',
  params: { id },
  refused: '删除失败，请稍后再试',
});

/** The course that a note is about. */
export const NoteCourse = ({ note, onPress }: { note: NoteRecord; onPress: () => void }) => (
  <TouchableOpacity
    style={styles.course}
    activeOpacity={0.7}
    accessibilityRole="button"
    onPress={onPress}
  >
    {note.ccate ? (
      <>
        <Text style={styles.text}>{note.ccate}</Text>
        <View style={styles.divider} />
      </>
    ) : null}
    <Text style={[styles.text, styles.name]} numberOfLines={1}>
      {note.course_name}
    </Text>
    <IconFont name="RightArrow" size={Variable.font12} color={Variable.light_oragge} />
  </TouchableOpacity>
);

/**
 * The icon carries no text, so the label is what a screen reader says. hitSlop widens the touch
 * area by 12 points on each side without moving anything.
 */
export const DeleteGlyph = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    hitSlop={12}
    accessibilityRole="button"
    accessibilityLabel="删除笔记"
    onPress={onPress}
  >
    <IconFont name="DeleteHistory" size={Variable.font18} color={Variable.basalt_grey} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  course: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: Colour.brandTint,
  },
  text: { fontSize: Variable.font12, lineHeight: 18, color: Variable.light_oragge },
  name: { flex: 1 },
  divider: { width: 1, height: 10, backgroundColor: Variable.light_oragge },
});
