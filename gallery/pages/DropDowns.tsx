/*
 * Spreads `DropDown` bars over the height of the screen, so that lists can be seen opening with
 * much and with little room beneath them. The choices made are written by `tell` into the text
 * under the first bar.
 */
import { Component } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { DropDown } from '@/common/widgets/forms/DropDown';

/**
 * The ids are the positions 0 to 2, so `selectedID={0}` means 综合排序, the entry that `defValue`
 * names as well.
 */
const SORTS = ['综合排序', '最新上线', '播放最多'].map((name, id) => ({ id, name }));
/**
 * Ids divisible by 5 (0, 5, 10 up to 35) get a long name and the others a short one such as 第7类,
 * which puts overlong rows among plain ones.
 */
const MANY = Array.from({ length: 40 }, (_, id) => ({
  id,
  name: id % 5 ? `第${id}类` : `第${id}类 ${'如何让孩子主动写作业'.repeat(3)}`,
}));

/** Filter bars at the top, in the middle and at the bottom of a screen. */
export default class DropDowns extends Component<object, { told: string }> {
  override state = { told: '' };
  /**
   * An arrow property, because it is handed over as a bare callback and still needs `this`.
   */
  private tell = ({ id, name }: { id: number; name: string }) =>
    this.setState({ told: `${id} ${name}` });

  override render() {
    return (
      <View style={styles.page}>
        <View style={styles.bar}>
          <DropDown data={SORTS} defValue="综合排序" selectedID={0} onSelect={this.tell} />
          <DropDown data={MANY} buttonStyle={styles.narrow} onSelect={this.tell} />
          <DropDown data={SORTS} defValue="不可用" disabled />
        </View>
        <Text>{this.state.told}</Text>
        <View style={styles.bar}>
          <DropDown
            data={SORTS}
            defValue="窄列表"
            dropdownStyle={{ width: 160 }}
            hideSelectedIcon
            onSelect={this.tell}
          />
          <DropDown
            data={SORTS}
            defValue="右侧窄列表"
            dropdownStyle={{ width: 160 }}
            hideIcon
            onSelect={this.tell}
          />
        </View>
        <View style={styles.bar}>
          <DropDown data={MANY.slice(0, 10)} defValue="向上打开" onSelect={this.tell} />
          <DropDown data={MANY} defValue="向上，很多" onSelect={this.tell} />
          <DropDown data={SORTS} defValue="三项" onSelect={this.tell} />
          <DropDown defValue="没有数据" />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: '#fff' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: 16, gap: 12 },
  narrow: { width: 110 },
});
