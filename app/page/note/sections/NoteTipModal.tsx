/*
 * A dialog with a picture, a line of text, a checkbox for not being shown the tip again, and a
 * single button. The checkbox stores its choice under 'noteAlert' at the moment it is pressed,
 * independent of the button. The button tells the owner through onConfirm and then closes the
 * dialog.
 */
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Dialog } from '@/common/widgets/popups/Dialog';
import { Common } from '@/core/stores/Common';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** Tells where a new note is to be found, until the user has read it often enough. */
export class NoteTipModal extends Dialog<{ onConfirm: () => void }> {
  /**
   * Starts unticked for each new instance; the stored setting is not read here.
   */
  private isChecked = false;

  /**
   * The stored value is the opposite of the tick: ticking records false, unticking records true
   * again. The field has to be flipped first, because the record and the render both read it.
   */
  private onHideAlert = () => {
    this.isChecked = !this.isChecked;
    Common.record('noteAlert', !this.isChecked);
    this._refresh();
  };

  /**
   * The owner's handler runs before the dialog is hidden.
   */
  private onRightPress = () => {
    this.props.onConfirm();
    this.hide();
  };

  override buttons() {
    return [{ text: '我知道啦', onPress: this.onRightPress }];
  }

  override renderHeader() {
    return null;
  }

  override renderTop() {
    return <Image source={Images.pic_popup_confirmtips} style={styles.picture} />;
  }

  override renderBody() {
    return (
      <>
        <Text style={styles.title}>稍后可在我的-心得笔记中查看</Text>
        <TouchableOpacity
          style={styles.choice}
          accessibilityRole="checkbox"
          aria-checked={this.isChecked}
          onPress={this.onHideAlert}
        >
          <IconFont
            name={this.isChecked ? 'NewChecked' : 'NewCheck'}
            size={Variable.font18}
            color={this.isChecked ? Variable.light_oragge : Variable.pinkish_grey}
          />
          <Text style={styles.choiceText}>不再提示</Text>
        </TouchableOpacity>
      </>
    );
  }
}

/**
 * Leaves 80 points of the screen's width. With a width of 375 this gives 295, and the picture in
 * the styles becomes exactly 100 high.
 */
const WIDTH = Variable.wWdith - 80;

const styles = StyleSheet.create({
  picture: {
    width: WIDTH,
    height: (WIDTH * 100) / 295,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  title: {
    fontSize: Variable.font16,
    lineHeight: 24,
    fontWeight: '600',
    textAlign: 'center',
    color: Variable.black_three,
  },
  choice: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 6,
    marginTop: 8,
    padding: 8,
  },
  choiceText: { fontSize: Variable.font14, color: Variable.dark_grey },
});
