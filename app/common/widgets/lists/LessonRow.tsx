import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Colour } from '@/design/Colour';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

export type LessonState = 'new' | 'begun' | 'learned';

const STATES: Record<LessonState, [word: string, color: string]> = {
  new: ['未学习', Variable.light_oragge],
  begun: ['学习中', Colour.link],
  learned: ['已学完', Variable.basalt_grey],
};

type Props = {
  name: ReactNode;
  nameLines?: number;
  /** Below the name, before the state. Without them there is no second line. */
  facts?: (string | undefined)[];
  state?: LessonState;
  /** Says that the lesson is free. */
  badge?: string;
  icon: IconName;
  /** At an end of the row, or at the end of the line with the name. */
  iconPlace?: 'start' | 'name' | 'end';
  /** The lesson stands in no part: a line below it. */
  isSingle?: boolean;
  onPress: () => void;
};

/** A lesson in the plan of a course pack or a special course. */
export function LessonRow(props: Props) {
  const { name, nameLines = 1, facts, state, badge, icon, iconPlace = 'end', isSingle } = props;
  const [word, color] = state ? STATES[state] : [];
  const free = badge && <Text style={styles.badge}>{badge}</Text>;
  const sign = (
    <IconFont
      name={icon}
      size={16}
      color={icon === 'Lock' ? Variable.pinkish_grey : Variable.light_oragge}
    />
  );
  return (
    <TouchableOpacity
      style={[styles.row, isSingle && styles.single]}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={props.onPress}
    >
      {iconPlace === 'start' && sign}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={nameLines}>
            {name}
          </Text>
          {!facts && free}
          {iconPlace === 'name' && <View style={styles.last}>{sign}</View>}
        </View>
        {facts && (
          <View style={styles.line}>
            <Text style={styles.facts} numberOfLines={1}>
              {facts.filter(Boolean).join('  |  ')}
              {word && '  |  '}
              <Text style={{ color }}>{word}</Text>
            </Text>
            {free}
          </View>
        )}
      </View>
      {iconPlace === 'end' && sign}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 69,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
  },
  single: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Variable.light_grey },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: Variable.font15, lineHeight: 22, color: Variable.black_five },
  last: { marginLeft: 'auto' },
  facts: { flexShrink: 1, fontSize: Variable.font12, lineHeight: 18, color: Variable.basalt_grey },
  badge: {
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: Variable.font10,
    lineHeight: 16,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
    overflow: 'hidden',
  },
});
