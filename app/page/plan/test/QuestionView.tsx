/*
 * Draws one question with options to tap and a row of buttons that stays below the scrolling part.
 * It keeps no state: the picks come in as ids, a tap only reports its id, and the owner has to
 * pass new picks before a mark changes. The header is exported on its own, for places that show
 * the question without these options.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { numberToEnglish } from '@/common/util/Format';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { isSingle } from './rules';

type Props = {
  /** The question's number as the test writes it. */
  number: ReactNode;
  /**
   * Type 1 makes the options radio buttons, any other type makes them checkboxes. Without options
   * only the header and the buttons are drawn.
   */
  question: { type: number; name: string; options?: { id: number; desc: string }[] };
  /** The id of the first letter. */
  firstID: 0 | 1;
  /**
   * Ids, not places in the list: in a test whose ids start at 1, a pick of 1 means the first
   * option.
   */
  picks: readonly number[];
  onPick: (id: number) => void;
  buttons: ReactNode;
};

/** A question with its options, and the way to the next one below. */
export const QuestionView = ({ number, question, firstID, picks, onPick, buttons }: Props) => (
  <View style={styles.page}>
    <ScrollView contentContainerStyle={styles.content}>
      <QuestionHeader number={number} question={question} />
      {question.options?.map(({ id, desc }) => {
        const isPicked = picks.includes(id);
        // The letter comes from the id, not from the place in the list. Id 0 with a firstID of 0
        // and id 1 with a firstID of 1 both pass 1 to numberToEnglish, which is the letter A, so
        // firstID has to match the data.
        return (
          <TouchableOpacity
            key={id}
            style={[styles.option, isPicked && styles.picked]}
            activeOpacity={0.8}
            accessibilityRole={isSingle(question) ? 'radio' : 'checkbox'}
            aria-checked={isPicked}
            onPress={() => onPick(id)}
          >
            <Text style={styles.text}>{`${numberToEnglish(id + 1 - firstID)} ${desc}`}</Text>
            <IconFont
              name={isPicked ? 'Selected' : 'Select'}
              size={20}
              color={isPicked ? Variable.light_oragge : Variable.pinkish_grey}
            />
          </TouchableOpacity>
        );
      })}
    </ScrollView>
    <View style={styles.buttons}>{buttons}</View>
  </View>
);

/** Above a question that is asked, and above one that was answered. */
export const QuestionHeader = ({ number, question }: Pick<Props, 'number' | 'question'>) => (
  <View style={styles.header}>
    <View style={styles.line}>
      <Text style={styles.number}>{number}</Text>
      <Text style={styles.kind}>{isSingle(question) ? '单选题' : '多选题'}</Text>
    </View>
    <Text style={styles.name}>{question.name}</Text>
  </View>
);

/**
 * An option with one line of text needs 23 + 24 = 47 and is raised to the minimum of 52; with two
 * lines it grows to 70.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  header: { paddingTop: 20, paddingBottom: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  number: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_three },
  kind: {
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: Variable.light_oragge,
    borderRadius: 4,
    fontSize: Variable.font11,
    lineHeight: 17,
    color: Variable.light_oragge,
  },
  name: {
    marginTop: 10,
    fontSize: Variable.font17,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_three,
  },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 10,
    backgroundColor: Colour.page,
  },
  picked: { backgroundColor: '#FFF4ED' },
  text: { flex: 1, fontSize: Variable.font15, lineHeight: 23, color: Variable.black_five },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
});
