/*
 * Lets the user check tags in a sheet and hands back the result at the end. show() takes the tags
 * on offer and those chosen before, the chips add and delete ids, and onFinish() turns the ids
 * back into tags. Cancelling hides the sheet without calling onFinish.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Sheet } from '@/common/widgets/popups/Sheet';
import { Variable } from '@/design/Variable';

import type { QaTag } from '../records';
import { TagChip } from './TagChip';

/** The tags for the child's age. Only "完成" hands the choice back. */
export class AskPopup extends Sheet<{ onFinish: (tags: QaTag[]) => void }> {
  private offered: QaTag[] = [];
  private chosen = new Set<QaTag['id']>();

  override selfProps() {
    // With the backdrop and the back button turned off, the two buttons in renderTop() are left
    // for closing.
    return { ...super.selfProps(), backdropPressToClose: false, backButtonClose: false };
  }

  override show(offered: QaTag[], chosen: QaTag[]): void {
    this.offered = offered;
    // The set is a copy, so checking tags does not touch the caller's array, and the next show()
    // starts from what it is given.
    this.chosen = new Set(chosen.map(({ id }) => id));
    this._refresh();
    super.show();
  }

  private onFinish = () => {
    // The result follows the offered order, and ids not on offer fall out: offered 1, 2, 3 with
    // chosen 3, 1, 9 gives 1, 3.
    this.props.onFinish(this.offered.filter(({ id }) => this.chosen.has(id)));
    this.hide();
  };

  /**
   * Checking a chosen tag again changes nothing, as a set holds an id once. Its mark takes it off.
   */
  private onCheck(id: QaTag['id']) {
    this.chosen.add(id);
    this._refresh();
  }

  private onCancelCheck(id: QaTag['id']) {
    this.chosen.delete(id);
    this._refresh();
  }

  override renderHeader() {
    return null;
  }

  override renderTop() {
    return (
      <View style={styles.top}>
        <Text style={styles.cancel} accessibilityRole="button" onPress={() => this.hide()}>
          取消
        </Text>
        <Text style={styles.title}>问题标签</Text>
        <Text style={styles.finish} accessibilityRole="button" onPress={this.onFinish}>
          完成
        </Text>
      </View>
    );
  }

  override renderBody() {
    if (!this.offered.length) return '请先选择孩子的年龄阶段';
    return (
      <View style={styles.tags}>
        {this.offered.map(({ id, name }) => (
          <View key={id} style={styles.third}>
            <TagChip
              name={name}
              onPress={() => this.onCheck(id)}
              onRemove={this.chosen.has(id) ? () => this.onCancelCheck(id) : undefined}
            />
          </View>
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', height: 52 },
  cancel: { padding: 16, fontSize: Variable.font15, color: Variable.warm_grey },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  finish: { padding: 16, fontSize: Variable.font15, color: Variable.light_oragge },
  tags: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6, paddingBottom: 16 },
  third: { width: '33.3%', paddingHorizontal: 6, paddingVertical: 8 },
});
