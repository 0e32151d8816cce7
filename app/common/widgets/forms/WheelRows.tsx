import dayjs from 'dayjs';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { countyNames } from '@/common/util/areaTables';
import { PickerData } from '@/common/util/PickerData';
import type { Option } from '@/common/util/Relation';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { AddressPicker } from './AddressPicker';
import { DatePicker } from './DatePicker';
import { ListItem } from './ListItem';
import { SelectPicker } from './SelectPicker';

type Look = {
  /** Without one, the value takes its place. */
  label?: string;
  /** Stands for the value until there is one. */
  hint?: string;
  headerStyle?: StyleProp<ViewStyle>;
  /** The line under the row. On unless told otherwise. */
  showSeparator?: boolean;
};

/** A row belongs to its form, which draws it anew with what was chosen. */
type RowProps<Value> = Look & { value?: Value; onChoose: (value: Value) => void };

/** The drawing that all rows share. */
function row(picker: { props: Look; show: () => void }, text: string | undefined) {
  const { label, hint = '未选择', headerStyle, showSeparator = true } = picker.props;
  const textStyle = text ? styles.chosen : styles.open;
  const shown = text || hint;
  return (
    <ListItem
      labelText={label ?? shown}
      leftTextStyle={label ? styles.label : textStyle}
      text={label && shown}
      textStyle={textStyle}
      headerContent={<IconFont name="RightArrow" size={16} color={Colour.hint} />}
      headerStyle={headerStyle}
      showSeparator={showSeparator}
      onPress={() => picker.show()}
    />
  );
}

/** A row of a form whose value is one of a few options; the value is its id. */
export class OptionRow extends SelectPicker<RowProps<number> & { options: Option[] }> {
  private chosen = () => this.props.options.find(({ id }) => id === this.props.value);

  override getData() {
    return this.props.options.map(({ name }) => name);
  }

  override getSelectVal() {
    return [this.chosen()?.name ?? ''];
  }

  override onConfirm([name]: string[]) {
    const option = this.props.options.find((one) => one.name === name);
    if (option) this.props.onChoose(option.id);
  }

  override renderBody() {
    return row(this, this.chosen()?.name);
  }
}

type AddressProps = RowProps<string> & {
  /** Between province, city and county. */
  separator?: string;
};

/** A row whose value is a county's code. */
export class AddressRow extends AddressPicker<AddressProps> {
  private names = () => countyNames(String(this.props.value ?? ''));

  override getSelectVal() {
    return this.names() ?? super.getSelectVal();
  }

  override onConfirm(chosen: string[]) {
    super.onConfirm(chosen);
    this.props.onChoose(this.loc);
  }

  override renderBody() {
    return row(this, this.names()?.join(this.props.separator));
  }
}

type BirthProps = RowProps<string> & {
  format?: string;
  /** Where the wheel stands while there is no value; without it, at the beginning of this year. */
  start?: string;
};

/** A row whose value is a day, as in "2016-01-31". */
export class BirthRow extends DatePicker<BirthProps> {
  override getData() {
    return PickerData.getBirthPickerData(Number(this.props.value?.slice(0, 4)) || undefined);
  }

  override getSelectVal() {
    const day = this.props.value || this.props.start;
    return day ? day.split('-') : super.getSelectVal();
  }

  override onConfirm(chosen: string[]) {
    this.props.onChoose(chosen.join('-'));
  }

  override renderBody() {
    const { value, format = 'YYYY年MM月DD日' } = this.props;
    return row(this, value && dayjs(value).format(format));
  }
}

const styles = StyleSheet.create({
  label: { color: Variable.dark_grey },
  chosen: { color: Variable.black_five },
  open: { color: Colour.hint },
});
