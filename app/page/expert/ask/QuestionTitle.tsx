/*
 * Draws a question's heading, with an optional coloured part in the middle.
 */
import { StyleSheet, Text } from 'react-native';

import { Variable } from '@/design/Variable';

type Props = {
  title: string;
  /** Goes on in orange, and ends as it began. */
  middle?: string;
  end?: string;
};

/**
 * The coloured part is nested in the outer Text, so all three parts wrap as one paragraph and the
 * middle inherits size and weight.
 */
export const QuestionTitle = ({ title, middle, end }: Props) => (
  <Text style={styles.title}>
    {title}
    <Text style={styles.middle}>{middle}</Text>
    {end}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    marginTop: 20,
    fontSize: Variable.font16,
    lineHeight: 24,
    fontWeight: '600',
    color: Variable.black_five,
  },
  middle: { color: Variable.light_oragge },
});
