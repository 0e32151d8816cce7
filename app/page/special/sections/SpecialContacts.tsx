/*
 * Draws up to two buttons side by side below a joined course. Which ones appear depends on the
 * course alone: a teacher's code brings the first, an exam score the second. The taps are handed
 * to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { SpecialCourseRecord } from '../records';

type Props = {
  course: SpecialCourseRecord;
  onTeacher: () => void;
  onResult: () => void;
};

/** For who has joined: the way to the teacher of the class, and to the result of the exam. */
export function SpecialContacts({ course, onTeacher, onResult }: Props) {
  const { qr_code_tc, qr_code_tc_group_desc, score } = course;
  // An empty text counts as missing, for the code and the score as well as for the button's own
  // words, which then fall back to a fixed label.
  const buttons = [
    ...(qr_code_tc ? [{ text: qr_code_tc_group_desc || '班主任', onPress: onTeacher }] : []),
    ...(score ? [{ text: '查看考试结果', onPress: onResult }] : []),
  ];
  // Without this an empty row would still leave its white padding on the page.
  if (!buttons.length) return null;
  return (
    <View style={styles.row}>
      {buttons.map((button) => (
        <Button
          key={button.text}
          {...button}
          color={Colour.brandPale}
          style={styles.button}
          textStyle={styles.text}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 16,
    backgroundColor: Variable.white,
  },
  button: { flex: 1, height: 40 },
  text: { fontSize: Variable.font15, color: Variable.light_oragge },
});
