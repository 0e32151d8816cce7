/*
 * Draws one radio button for each way of meeting that the counsellor offers and reports a tap
 * through onChoose. It holds no state: the caller keeps the choice, so a tap becomes visible once
 * the caller passes the new value back as chosen. When that value is face to face, a notice
 * appears beneath the row.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { Pattern, patternText } from '../codes';
import { FaceNotice } from '../sections/Notice';

type Props = {
  /** What the counsellor offers. */
  offered?: number;
  chosen: number;
  onChoose: (pattern: number) => void;
};

/** Whether one meets by video or face to face. */
export function PatternChoice({ offered = Pattern.video, chosen, onChoose }: Props) {
  // Pattern.both describes an offer and can't be chosen itself, so it unfolds into the two real
  // ways, video first. A single offer such as Pattern.face gives [Pattern.face], one button.
  const patterns = offered === Pattern.both ? [Pattern.video, Pattern.face] : [offered];
  return (
    <View>
      <View style={styles.row}>
        {patterns.map((pattern) => {
          // If chosen isn't among the offered ways, no button is lit; nothing is picked on the
          // caller's behalf.
          const isChosen = pattern === chosen;
          return (
            <Pressable
              key={pattern}
              style={[styles.button, isChosen && styles.chosen]}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(pattern)}
            >
              <IconFont
                name={pattern === Pattern.video ? 'videos' : 'face'}
                size={13}
                color={isChosen ? Variable.light_oragge : '#151515'}
              />
              <Text style={[styles.label, isChosen && styles.orange]}>{patternText(pattern)}</Text>
            </Pressable>
          );
        })}
      </View>
      {chosen === Pattern.face && <FaceNotice />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: {
    minWidth: 106,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Colour.page,
  },
  chosen: { backgroundColor: Colour.brandPale },
  label: { fontSize: Variable.font13, color: Variable.dark_grey },
  orange: { color: Variable.light_oragge },
});
