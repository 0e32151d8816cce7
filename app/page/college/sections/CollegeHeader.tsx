/*
 * Draws the top bar of the college list: a back button and a tab for each of the two ages. The bar
 * doesn't remember the choice. A press hands the id of the age to onChoose, and the mark moves
 * when the owner passes a new ageGroup.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { AgeGroup, type AgeGroupCode } from '@/core/stores/AgeGroup';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';

/**
 * The two sides differ in form: ageGroup comes in as a code, while onChoose gives out the string
 * id from AgeGroup.
 */
type Props = { ageGroup: AgeGroupCode; onChoose: (id: string) => void };

/**
 * The order counts, as renderArea picks the marked tab by its index here.
 */
const AGES = [
  { id: AgeGroup.AGE_GROUP_0_6.id, name: '0-6岁' },
  { id: AgeGroup.AGE_GROUP_6_P.id, name: '6+ 岁' },
];

/** The ages whose colleges there are, in place of a title. */
export class CollegeHeader extends Area<Props> {
  override renderArea() {
    // Code 1 marks the first tab; any other code marks the second.
    const shown = this.props.ageGroup === 1 ? 0 : 1;
    return (
      <View style={styles.bar}>
        <View style={styles.back}>
          <BackButton parent={this} size={Variable.font26} color={Variable.black_two} />
        </View>
        <View style={styles.ages} accessibilityRole="tablist">
          {AGES.map((age, index) => this.renderAge(age, index === shown))}
        </View>
      </View>
    );
  }

  private renderAge({ id, name }: (typeof AGES)[number], isShown: boolean) {
    return (
      <TouchableOpacity
        key={id}
        style={styles.age}
        activeOpacity={0.8}
        accessibilityRole="tab"
        aria-selected={isShown}
        onPress={() => this.props.onChoose(id)}
      >
        <Text style={[styles.name, isShown && styles.shown]}>{name}</Text>
        {isShown && <View style={styles.line} />}
      </TouchableOpacity>
    );
  }
}

/**
 * The height includes the padding, so 44 remain below barHeight, just what a tab takes. The back
 * button is absolute so that the tabs centre on the full width, and its zIndex keeps it above
 * their row, which would otherwise cover it and take its presses.
 */
const styles = StyleSheet.create({
  bar: {
    height: Variable.barHeight + 44,
    paddingTop: Variable.barHeight,
    backgroundColor: Variable.white,
  },
  back: { position: 'absolute', left: 3, top: Variable.barHeight, zIndex: 1 },
  ages: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  age: { height: 44, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: Variable.font16, lineHeight: 22, color: Variable.black_five },
  shown: { fontWeight: '600', color: Variable.light_oragge },
  line: {
    position: 'absolute',
    bottom: 4,
    width: 16,
    height: 3,
    borderRadius: 2,
    backgroundColor: Variable.light_oragge,
  },
});
