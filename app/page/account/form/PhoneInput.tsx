/*
 * Draws a phone field with a country button that opens the wheel of `SelectPicker`. The wheel gets
 * its list and current choice from `getData` and `getSelectVal`, and hands the pick to
 * `onConfirm`. The country is kept here, while the number belongs to the owner, who passes it in
 * as `value`.
 */
import { StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';

import { COUNTRIES, diallingCodeOf, HOME_CODE } from '@/common/util/phoneNumber';
import { SelectPicker } from '@/common/widgets/forms/SelectPicker';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { CommonStyles } from './styles';

type Props = {
  value?: string;
  onChangeText?: (phone: string) => void;
  onChangeCode?: (code: string) => void;
  /** The keyboard's own button was pressed. */
  onSubmit?: () => void;
  editable?: boolean;
};

/** A phone number and, on the wheel, the country that it belongs to. */
export class PhoneInput extends SelectPicker<Props> {
  /**
   * Must be the code of the first entry in `COUNTRIES`, since the two start out independently and
   * the button shows one and reads out the other.
   */
  showNum = HOME_CODE;
  private country = COUNTRIES[0]!;

  override getData() {
    return COUNTRIES;
  }

  override getSelectVal() {
    return [this.country];
  }

  override onConfirm([country]: string[]) {
    // An empty pick leaves country and code as they were.
    if (!country) return;
    this.country = country;
    this.showNum = diallingCodeOf(country);
    this._refresh();
    // The owner hears of a code after a pick, not on mounting, so until then it has to assume one.
    this.props.onChangeCode?.(this.showNum);
  }

  /**
   * `submitBehavior` keeps the focus on submit, so the keyboard stays up while `onSubmit` moves to
   * the next field.
   */
  override renderBody() {
    const { value, onChangeText, onSubmit, editable } = this.props;
    return (
      <View style={CommonStyles.row}>
        <TouchableOpacity
          style={styles.country}
          accessibilityRole="button"
          accessibilityLabel={`国家或地区：${this.country}`}
          onPress={() => this.show()}
        >
          <Text style={styles.code}>+{this.showNum}</Text>
          <IconFont name="Down" size={12} color={Variable.basalt_grey} />
        </TouchableOpacity>
        <TextInput
          style={CommonStyles.input}
          value={value}
          editable={editable}
          placeholder="请输入手机号"
          placeholderTextColor={Variable.brown_grey2}
          maxLength={20}
          keyboardType="number-pad"
          autoComplete="tel-national"
          textContentType="telephoneNumber"
          returnKeyType="next"
          submitBehavior="submit"
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  country: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    minWidth: 70,
    gap: 6,
  },
  code: { fontSize: Variable.font16, color: Variable.black_five },
});
