import { Component } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Relation } from '@/common/util/Relation';
import { AddressPicker } from '@/common/widgets/AddressPicker';
import { DatePicker } from '@/common/widgets/DatePicker';
import { ListItem } from '@/common/widgets/ListItem';
import { SelectPicker } from '@/common/widgets/SelectPicker';
import { IconFont } from '@/design/IconFont';

type RowProps = { label: string; text: string | undefined; onPress: () => void };

const Row = ({ label, text, onPress }: RowProps) => (
  <ListItem
    labelText={label}
    text={text || '未选择'}
    textStyle={text && text !== '未选择' ? styles.chosen : styles.open}
    headerContent={<IconFont name="RightArrow" size={12} color="#c9cbcf" />}
    showSeparator
    onPress={onPress}
  />
);

class Address extends AddressPicker<{ label: string }> {
  override onConfirm(chosen: string[]) {
    super.onConfirm(chosen);
    this.refresh({ data: this.loc });
  }

  override renderBody() {
    const text = this.formatDefaultVal();
    return <Row label={this.param.label} text={text} onPress={() => this.show()} />;
  }
}

class Birthday extends DatePicker<{ label: string }> {
  override onConfirm(chosen: string[]) {
    super.onConfirm(chosen);
    this.refresh({ data: { birth: chosen.join('-') } });
  }

  override renderBody() {
    const text = this.formatDefaultVal();
    return <Row label={this.param.label} text={text} onPress={() => this.show()} />;
  }
}

class Choice extends SelectPicker<{ label: string; options: string[]; chosen?: string }> {
  override getData() {
    return this.param.options;
  }

  override getSelectVal() {
    return [this.param.chosen ?? ''];
  }

  override onConfirm([chosen]: string[]) {
    this.refresh({ chosen });
  }

  override renderBody() {
    const { label, chosen } = this.param;
    return <Row label={label} text={chosen} onPress={() => this.show()} />;
  }
}

/** Fields with and without a choice. */
export default class Pickers extends Component {
  override render() {
    return (
      <ScrollView>
        <Address label="没有地址" data={0} />
        <Address label="海淀区" data={110108} />
        <Address label="重庆的区" data="500112" />
        <Address label="直接管辖的市" data="441900" />
        <Address label="很长的地名" data="622926" />
        <Address label="不存在的代码" data="990000" />
        <View style={styles.gap} />
        <Birthday label="没有生日" />
        <Birthday label="生日为空" data={{ birth: '' }} />
        <Birthday label="闰日" data={{ birth: '2016-02-29' }} />
        <View style={styles.gap} />
        <Choice label="我是孩子的" options={Relation.RELATION_ARRAY} />
        <Choice label="我所在的行业" options={Relation.WORK} chosen="政府/事业单位" />
        <Choice label="年级" options={Relation.CHILD_STAGE_SUMMARY2} />
        <Text style={styles.gap}>返回键只关闭滚轮</Text>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  chosen: { color: '#333' },
  open: { color: '#c9cbcf' },
  gap: { padding: 8 },
});
