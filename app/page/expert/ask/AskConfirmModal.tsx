/*
 * Asks the user to confirm that a question will use up one chance, in one of two wordings. `show`
 * stores which one applies, and the title, the text and the right button read it from there. Only
 * the right button calls `onSubmit`; the left one and the cross just close the dialog.
 */
import { Image, StyleSheet, Text } from 'react-native';

import { Dialog } from '@/common/widgets/popups/Dialog';
import { CardClose } from '@/common/widgets/popups/popupParts';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** Asks before a question uses up a chance. */
export class AskConfirmModal extends Dialog<{ onSubmit: () => void }> {
  private isAgain = false;

  /** `isAgain`: there was a question in this period already. */
  override show({ isAgain }: { isAgain: boolean }): void {
    // The flag is set and redrawn before the dialog opens, so the wording of an earlier call
    // doesn't appear first.
    this.isAgain = isAgain;
    this._refresh();
    super.show();
  }

  private onLeftPress = () => this.hide();

  /**
   * Closes before submitting, so the dialog is out of the way of whatever `onSubmit` shows next.
   */
  private onRightPress = () => {
    this.hide();
    this.props.onSubmit();
  };

  override buttons() {
    return [
      { text: '我考虑下', outlined: true, onPress: this.onLeftPress },
      { text: this.isAgain ? '仍要提交' : '确定提交', onPress: this.onRightPress },
    ];
  }

  override renderHeader() {
    return <CardClose color={Variable.white} onPress={this.onLeftPress} />;
  }

  override renderTop() {
    return <Image source={Images.pic_popup_confirmtips} style={styles.picture} />;
  }

  override renderBody() {
    const { isAgain } = this;
    return (
      <>
        <Text style={styles.title}>
          {isAgain ? '本期已提问，是否再次提问?' : '确定要提交此问题吗?'}
        </Text>
        <Text style={styles.text}>
          {isAgain ? '继续提交将再次使用' : '确认提交后，将使用您'}
          <Text style={styles.one}> 1 </Text>次提问机会哦~
        </Text>
      </>
    );
  }
}

/**
 * Leaves 40 on each side when centred. The picture keeps a 295 to 100 ratio: a width of 375 gives
 * 295 here and a height of 100.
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
    textAlign: 'center',
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Colour.ink,
  },
  text: {
    marginTop: 10,
    textAlign: 'center',
    fontSize: Variable.font14,
    lineHeight: 22,
    color: Colour.ink,
  },
  one: { fontWeight: '600' },
});
