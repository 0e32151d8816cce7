/*
 * Draws one question of a finished quiz with its options and a line naming the right letters. The
 * judging is done beforehand: `review` brings a mark for each option, and this code merely turns
 * marks into colours and icons. It holds no state, so the same props give the same row.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { QuestionHeader } from './QuestionView';
import { questionNumber, type Review } from './rules';

/**
 * The keys are the values of an option's `mark`. `as const` keeps the icon names as literal types
 * instead of widening them to `string`.
 */
const LOOKS = {
  right: { ground: '#EAFFED', icon: 'SelectedTrue', color: '#5AD56D' },
  wrong: { ground: '#FFEAEA', icon: 'SelectedFalse', color: '#FF8787' },
} as const;

type Props = {
  /** From 1. */
  num: number;
  /**
   * Taken from the header's own props, so the two can't drift apart when the header's type
   * changes.
   */
  question: Parameters<typeof QuestionHeader>[0]['question'];
  review: Review;
};

/** An answered question: what was picked, and what is right. */
export const AnswerRow = ({ num, question, review }: Props) => (
  <View style={styles.row}>
    <QuestionHeader number={`${questionNumber(num)}. `} question={question} />
    {review.options.map(({ id, letter, text, mark }) => {
      // An option without a mark leaves `look` falsy: it keeps the grey ground of `option` and
      // gets no icon.
      const look = mark && LOOKS[mark];
      return (
        <View key={id} style={[styles.option, look && { backgroundColor: look.ground }]}>
          <Text style={styles.text}>
            <Text style={styles.letter}>{letter}</Text> {text}
          </Text>
          {look && <IconFont name={look.icon} size={20} color={look.color} />}
        </View>
      );
    })}
    <Text style={styles.right}>{`正确答案：${review.letters}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    marginBottom: 10,
    paddingHorizontal: 16,
    paddingBottom: 18,
    backgroundColor: Variable.white,
  },
  option: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: Colour.page,
  },
  text: { flex: 1, fontSize: Variable.font15, lineHeight: 22, color: Variable.black_five },
  letter: { fontWeight: '600' },
  right: { marginTop: 4, fontSize: Variable.font15, fontWeight: '500', color: '#59D46D' },
});
