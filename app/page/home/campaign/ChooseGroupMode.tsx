/*
 * Asks for an age group in a dialog, but holds no choice itself. A tap goes out through
 * onRightPress, the page stores it as ageGroup, and the next drawing reads it back from there. The
 * button below calls onLeftPress, which starts the receiving.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Dialog } from '@/common/widgets/popups/Dialog';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ZezOdudovHome } from '../ZezOdudovHome';
import { Ages } from './rules';

const OPTIONS = [
  { group: Ages.young, label: '0-6岁' },
  { group: Ages.older, label: '6-12岁' },
];

type Props = {
  /**
   * Imported as a type only: the page itself imports this dialog, and an ordinary import would
   * make a circle.
   */
  parent: ZezOdudovHome;
  /** Receives the courses. */
  onLeftPress: () => Promise<void> | undefined;
  onRightPress: (group: number) => void;
};

/** Asks for which age the gift courses are to be. */
export class ChooseGroupMode extends Dialog<Props> {
  override title() {
    return '请选择年龄段';
  }

  override buttons() {
    // A missing pick isn't checked here; the footer does that. It also closes the dialog, through
    // the page's hideChooser(), once the service has answered without an error.
    return [{ text: '立即领取', onPress: this.props.onLeftPress }];
  }

  override renderBody() {
    return (
      <View>
        <View style={styles.options}>
          {OPTIONS.map(({ group, label }) => {
            // The page resets ageGroup to an empty string before showing the dialog, which matches
            // no group, so it opens with nothing picked.
            const isPicked = group === this.props.parent.ageGroup;
            return (
              <TouchableOpacity
                key={group}
                style={styles.option}
                accessibilityRole="radio"
                accessibilityLabel={label}
                aria-checked={isPicked}
                onPress={() => this.props.onRightPress(group)}
              >
                <IconFont
                  name={isPicked ? 'CheckboxSelected' : 'CheckboxDefault'}
                  size={20}
                  color={isPicked ? '#4DCE20' : Variable.pinkish_grey}
                />
                <Text style={styles.label}>{label}</Text>
              </TouchableOpacity>
            );
          })}
        </View>
        <Text style={styles.note}>* 每人限领1个年龄段礼包课程哦</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', justifyContent: 'space-around' },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  label: { fontSize: Variable.font16, color: Variable.black_five },
  note: {
    marginTop: 8,
    textAlign: 'center',
    fontSize: Variable.font12,
    color: Variable.warm_grey,
  },
});
