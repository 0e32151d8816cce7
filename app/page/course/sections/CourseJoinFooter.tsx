/*
 * Draws the button that leads to the membership, or nothing when joinLabelFor gives no label, and
 * passes the user's level to tellUserType. What a press does is left to the caller.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/common/widgets/parts/Button';
import { LoginState } from '@/core/stores/LoginState';
import { tellUserType } from '@/core/userType';
import { Variable } from '@/design/Variable';

import type { CourseDetailData } from '../records';
import { joinLabelFor } from '../rules';

type Props = { data: CourseDetailData; onPress: () => void };

/** At the foot of a course that the user has to buy: the way to the membership. */
export const CourseJoinFooter = ({ data, onPress }: Props) => {
  const isVisitor = LoginState.getVisitorState();
  const label = joinLabelFor(data, isVisitor);
  // A visitor counts as having no level, whatever the course data holds.
  const level = isVisitor ? undefined : data.user_info?.vip;
  // Hooks have to run in the same order at each drawing, so this stands before the early return.
  // It therefore runs for camp members too, who get no button.
  useEffect(() => tellUserType(level), [level]);
  if (!label) return null;
  return (
    <SafeAreaView edges={['bottom']} style={styles.bar}>
      <Button text={`${label} →`} style={styles.button} onPress={onPress} />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  bar: { backgroundColor: Variable.white, boxShadow: '0 -1px 6px rgba(0,0,0,0.06)' },
  button: { height: 42, marginVertical: 6.5, marginHorizontal: 12 },
});
