/*
 * Offers two age groups as radio chips. It keeps no state: the parent passes the chosen age in,
 * gets the tapped value through onChoose, and must pass it back for the chips to change.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/**
 * The value is what onChoose reports and what age is compared with; the label is only shown.
 */
const AGES = [
  { value: 1, label: '0-6岁' },
  { value: 2, label: '6+岁' },
];

type Props = { age?: number; onChoose: (age: number) => void };

/** How old the child is whom the question is about. */
export const AskAgeChoice = ({ age, onChoose }: Props) => (
  <View>
    <Text style={styles.heading}>孩子年龄所处阶段</Text>
    <View style={styles.chips}>
      {AGES.map(({ value, label }) => {
        // Without an age neither chip is chosen. Tapping the chosen chip reports its value again
        // and does not clear it.
        const isChosen = value === age;
        return (
          <Pressable
            key={value}
            style={[styles.chip, isChosen && styles.chosen]}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(value)}
          >
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  heading: {
    marginTop: 24,
    marginBottom: 10,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  chips: { flexDirection: 'row', gap: 12 },
  chip: {
    minWidth: 88,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: Variable.background_new,
  },
  chosen: { backgroundColor: '#FFF1E7' },
  label: { fontSize: Variable.font14, color: Variable.dark_grey },
  chosenLabel: { fontWeight: '600', color: Variable.light_oragge },
});
