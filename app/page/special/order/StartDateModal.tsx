/*
 * Lets the user pick a class of the course and goes on to the order with it. Only the id of the
 * tapped class is kept; the class itself is looked up in the parent's current list at each use.
 * The highlighted row, the button and the sign-up all depend on that lookup, so they agree even
 * after the list has changed.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Sheet } from '@/common/widgets/popups/Sheet';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { CourseClass } from '../records';
import type { SpecialSeller } from './records';
import { markedClass, mayJoin } from './rules';

/** The classes of a special course, by their first day. */
export class StartDateModal extends Sheet<{ parent: SpecialSeller }> {
  /**
   * Undefined until a row is tapped; markedClass() gets it as it is.
   */
  private chosen?: number;

  /**
   * Overrides the defaults, so neither a tap beside the sheet nor the back button closes it.
   */
  override selfProps() {
    return {
      ...super.selfProps(),
      backdropPressToClose: false,
      backButtonClose: false,
      style: { height: HEIGHT },
    };
  }

  /** Another course has other classes, and a reload may have taken some away. */
  private get marked(): CourseClass | undefined {
    return markedClass(this.props.parent.data.child, this.chosen);
  }

  private choose({ id }: CourseClass): void {
    this.chosen = id;
    // Redraws the rows and the button, as the id is a plain field.
    this._refresh();
  }

  private signUp = (): void => {
    const { parent } = this.props;
    // The sheet closes in both cases, so the message isn't shown while it is still open.
    this.hide();
    if (mayJoin(parent.data)) parent._goPreOrderZXK(this.marked);
    else this.showMsg('亲，先成为家庭教育指导师，才能报名哟，详情可咨询课程老师');
  };

  override title() {
    return '选择开课日期';
  }

  /**
   * Signing up is offered only with a marked class, so signUp() has one to pass on. Otherwise the
   * button just closes the sheet.
   */
  override buttons() {
    return this.marked
      ? [{ text: '立即报名', onPress: this.signUp }]
      : [{ text: '我知道了', onPress: () => this.hide() }];
  }

  override renderBody() {
    const { child } = this.props.parent.data;
    // Covers a missing list as well as an empty one.
    if (!child?.length)
      return (
        <View style={styles.closed}>
          <Text style={styles.closedText}>暂未开启报名，请咨询课程老师</Text>
        </View>
      );
    return <View style={styles.list}>{child.map((entry) => this.renderClass(entry))}</View>;
  }

  private renderClass(entry: CourseClass) {
    // With nothing marked, the right side is undefined and no row matches.
    const isMarked = entry.id === this.marked?.id;
    return (
      <TouchableOpacity
        key={entry.id}
        style={[styles.row, isMarked && styles.marked]}
        accessibilityRole="radio"
        aria-checked={isMarked}
        onPress={() => this.choose(entry)}
      >
        <Text style={styles.name} numberOfLines={1}>
          {entry.name}
        </Text>
        <Text style={styles.tips} numberOfLines={1}>
          {entry.tips}
        </Text>
        {isMarked && (
          <View style={styles.corner}>
            <IconFont name="Finished" size={11} color={Variable.white} />
          </View>
        )}
      </TouchableOpacity>
    );
  }
}

/** Three classes and a half show that there may be more. */
const HEIGHT = 350;

/**
 * With rows of 52 and gaps of 10, three and a half classes take 3 × 62 + 26 = 212 of the sheet's
 * 350. Changing either moves the cut through the fourth row.
 */
const styles = StyleSheet.create({
  list: { gap: 10 },
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Variable.background_new,
    backgroundColor: Variable.background_new,
    overflow: 'hidden',
  },
  marked: { borderColor: Variable.light_oragge, backgroundColor: Colour.brandPale },
  name: { flex: 1, fontSize: Variable.font15, fontWeight: '600', color: Variable.black_three },
  tips: { maxWidth: '45%', fontSize: Variable.font13, color: Variable.light_oragge },
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 22,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 8,
    backgroundColor: Variable.light_oragge,
  },
  closed: {
    height: 120,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Variable.white_two,
  },
  closedText: { fontSize: Variable.font14, textAlign: 'center', color: Variable.dark_grey },
});
