/*
 * Shows the sign-up entries of a special course, open for input until isSent and read-only
 * afterwards. Typed text is written straight into the entries of the form in the props, while the
 * region and its code are kept on this object by AddressZXK. Sending brings both together: the
 * entries are checked, the region is filled into a copy, and the copy goes to onSend.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { isRefused } from '@/core/replies';
import type { ResponseEnvelope } from '@/core/types';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import type { ClassSignupForm } from '../records';
import { filledForm, missingEntry, REGION, REGION_CODE } from '../rules';
import { AddressZXK, type RegionOwner } from './AddressZXK';
import { formStyles } from './formStyles';

type Props = {
  form: ClassSignupForm;
  isSent: boolean;
  onSend: (form: ClassSignupForm) => Promise<ResponseEnvelope>;
};

/** Who takes part in the class of a special course; filled in once. */
export class SignupForm extends Area<Props> implements RegionOwner {
  /**
   * Stays -1 until the wheel is confirmed; a region that is already in the form doesn't count as
   * chosen.
   */
  location: string | -1 = -1;
  code = '';

  get isEditing() {
    // One entry with text is enough, whether it was typed or came with the form.
    return !this.props.isSent && this.props.form.list.some(({ value }) => value);
  }

  private send = async () => {
    dismissKeyboard();
    const { form, onSend } = this.props;
    // A region entry with -1 is stopped here, so the "-1" that String makes below can't end up in
    // a form that is sent.
    const missing = missingEntry(form, this.location);
    if (missing) this.showMsg(missing);
    else if (isRefused(await onSend(filledForm(form, String(this.location), this.code))))
      this.showMsg('保存失败，请重新提交');
  };

  /**
   * The code entry gets no row. The region is a picker while the form is open and a locked text
   * field once it was sent. The key on the input changes with isSent, which mounts it anew;
   * otherwise defaultValue would be ignored and the field would keep its earlier text.
   */
  override renderArea() {
    const { form, isSent } = this.props;
    const { list, up_note, add_note } = form;
    return (
      <View style={styles.form}>
        <Text style={styles.title}>报名信息</Text>
        <Text style={styles.note}>{isSent ? up_note : add_note}</Text>
        {list
          .filter(({ key }) => key !== REGION_CODE)
          .map((entry) =>
            entry.key === REGION && !isSent ? (
              <AddressZXK
                key={entry.key}
                parent={this}
                owner={this}
                title={entry.name}
                color={Variable.basalt_grey}
              />
            ) : (
              <View key={entry.key} style={formStyles.row}>
                <Text style={[formStyles.label, styles.label]}>
                  <Text style={formStyles.star}>*</Text>
                  {entry.name}
                </Text>
                <TextInput
                  key={String(isSent)}
                  style={formStyles.value}
                  editable={!isSent}
                  defaultValue={entry.value}
                  placeholder={`请输入${entry.name}`}
                  placeholderTextColor={Variable.pinkish_grey}
                  onChangeText={(value) => void (entry.value = value)}
                />
              </View>
            ),
          )}
        {!isSent && <Button text="提交" style={styles.button} onPress={this.send} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  form: { marginTop: 10, padding: 15, backgroundColor: Variable.white },
  title: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  note: { marginTop: 6, fontSize: Variable.font13, color: Variable.light_oragge },
  label: { color: Variable.basalt_grey },
  button: { marginTop: 20 },
});
