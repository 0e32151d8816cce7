/*
 * Lets the parent leaf through the invitation texts, copies the one shown and passes it to
 * onShare. The list and the position in it are plain fields, so a change to either is followed by
 * _refresh to bring it to the screen. The body and the copy step read the same position, so the
 * copied text is the one on view.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Sheet } from '@/common/widgets/popups/Sheet';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { setText } from '@/platform/clipboard';

/** Texts to go with a poster. Moments takes none from the app, so that the chosen one is copied. */
export class ShareDescModal extends Sheet<{ onShare: (text: string) => void }> {
  private texts: string[] = [];
  private checkIndex = 0;

  override selfProps() {
    return { ...super.selfProps(), backdropPressToClose: false };
  }

  override show(texts: string[]): void {
    // Compared by content, so opening again with an equal list keeps the text last reached. A
    // changed list starts at 0, since the old position could lie past its end.
    if (String(texts) !== String(this.texts)) this.checkIndex = 0;
    this.texts = texts;
    this._refresh();
    super.show();
  }

  private handleNext = () => {
    if (this.texts.length < 2) {
      this.showMsg('没有其他邀请语了哦~');
      return;
    }
    // Wraps round: with three texts, position 2 gives (2 + 1) % 3 = 0.
    this.checkIndex = (this.checkIndex + 1) % this.texts.length;
    this._refresh();
  };

  private handleCopyAndShare = async () => {
    const text = this.texts[this.checkIndex]!;
    // A failed copy becomes false instead of throwing, so the share goes on either way and just
    // the message differs.
    const isCopied = await setText(text).then(
      () => true,
      () => false,
    );
    this.props.onShare(text);
    this.showMsg(isCopied ? '已复制邀请语，粘贴到朋友圈即可' : '邀请语复制失败');
    this.hide();
  };

  override title() {
    return '试试邀请语 分享更精彩';
  }

  override buttons() {
    return [{ text: '一键复制并分享', onPress: this.handleCopyAndShare }];
  }

  override renderHeader() {
    return (
      <View style={styles.header}>
        <TouchableOpacity
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel="关闭"
          onPress={() => this.hide()}
        >
          <IconFont name="PopupClose" size={24} color={Variable.grey} />
        </TouchableOpacity>
        <TouchableOpacity hitSlop={12} accessibilityRole="button" onPress={this.handleNext}>
          <Text style={styles.next}>换一换</Text>
        </TouchableOpacity>
      </View>
    );
  }

  override renderBody() {
    return (
      <View style={styles.box}>
        <Text style={styles.text}>{this.texts[this.checkIndex]}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  header: {
    height: 44,
    marginBottom: -14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  next: { fontSize: Variable.font14, color: Variable.light_oragge },
  box: { minHeight: 92, padding: 12, borderRadius: 8, backgroundColor: Variable.background_new },
  text: { fontSize: Variable.font14, lineHeight: 22, color: Variable.black_five },
});
