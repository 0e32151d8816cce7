/*
 * Shows address, birthday and option rows that start from different values: none, a number, a
 * string, an unknown code, a leap day. Address and Birthday extend the pickers themselves and feed
 * a confirmed choice back as their own data through refresh. Profile takes the other way: it keeps
 * the choices in its state and passes them down to ready-made rows.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Relation } from '@/common/util/Relation';
import { AddressPicker } from '@/common/widgets/forms/AddressPicker';
import { DatePicker } from '@/common/widgets/forms/DatePicker';
import { ListItem } from '@/common/widgets/forms/ListItem';
import { AddressRow, BirthRow, OptionRow } from '@/common/widgets/forms/WheelRows';
import { IconFont } from '@/design/IconFont';

type RowProps = { label: string; text: string | undefined; onPress: () => void };

/**
 * Undefined and empty text both become the placeholder. Text that already equals the placeholder
 * counts as no choice too, so it keeps the pale colour; '2016-02-29' gets the dark one.
 */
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
  /**
   * The base handler must come first, because this.loc is read for the new data only after it has
   * run.
   */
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
  /**
   * The parts are joined into the form that the data has at the start: '2016', '02' and '29' give
   * '2016-02-29'.
   */
  override onConfirm(chosen: string[]) {
    super.onConfirm(chosen);
    this.refresh({ data: { birth: chosen.join('-') } });
  }

  override renderBody() {
    const text = this.formatDefaultVal();
    return <Row label={this.param.label} text={text} onPress={() => this.show()} />;
  }
}

/** The rows of the profile forms. */
class Profile extends Component<object, { id?: number; county: string; day: string }> {
  /**
   * The day is one that only leap years have. The id is optional in the type, so a row without a
   * chosen option is allowed.
   */
  override state = { id: 4, county: '110108', day: '2016-02-29' };

  /**
   * The first three rows get back from the state what was chosen in them. The last has no value
   * and ignores the choice, so this page never gives it one.
   */
  override render() {
    const { id, county, day } = this.state;
    return (
      <>
        <OptionRow
          label="我所在的行业"
          options={Relation.WORKID}
          value={id}
          onChoose={(chosen) => this.setState({ id: chosen })}
        />
        <AddressRow
          hint="没有标题的行"
          value={county}
          onChoose={(chosen) => this.setState({ county: chosen })}
        />
        <BirthRow
          label="孩子生日"
          value={day}
          onChoose={(chosen) => this.setState({ day: chosen })}
        />
        <BirthRow label="还没有生日" onChoose={() => undefined} />
      </>
    );
  }
}

/** Fields with and without a choice. */
export default class Pickers extends Component {
  /**
   * Codes are given both as numbers and as strings, so the picker has to take either. The fields
   * differ only in their starting data.
   */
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
        <Profile />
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
