import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Share, SHARE_TARGET } from '@/common/share/Share';
import { AlertModal } from '@/common/widgets/popups/AlertModal';
import { Area } from '@/core/Area';
import { BlueSpirit } from '@/core/stores/BlueSpirit';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';
import { setText } from '@/platform/clipboard';

import { blueShareCode, type InvitationText } from '../rules';

/** Hands the user an invitation as a text, to be pasted to a friend in WeChat. */
export class BlueSpiritAlert extends Area {
  private invitation?: InvitationText;
  private notice = createRef<AlertModal>();

  show(invitation: InvitationText): void {
    this.invitation = invitation;
    this.notice.current?.show();
  }

  private onLeftPress = () => this.notice.current?.hide();

  private onRightPress = () => {
    void this.onOpenWX();
    this.notice.current?.hide();
  };

  private async onOpenWX() {
    if (!(await Share.isInstall(SHARE_TARGET.WEIXIN))) {
      alert('尚未安装应用');
      return;
    }
    try {
      await this.setEncryptClipboard();
    } catch {
      this.showMsg('复制失败');
      return;
    }
    await Share.openWX();
  }

  private async setEncryptClipboard() {
    if (!this.invitation) return;
    const text = blueShareCode(this.invitation);
    BlueSpirit.updateShareMsg(text);
    await setText(text);
  }

  override renderArea() {
    return (
      <AlertModal
        ref={this.notice}
        parent={this}
        hideHeader
        leftText="关闭"
        rightText="去分享"
        leftStyle={styles.left}
        rightStyle={styles.right}
        style={styles.place}
        onLeftPress={this.onLeftPress}
        onRightPress={this.onRightPress}
      >
        {this.renderContent()}
      </AlertModal>
    );
  }

  private renderContent() {
    return (
      <View style={styles.content}>
        <Text style={styles.text}>
          {'app优惠口令已成功复制\n直接粘贴发送给您的好友\n对方复制后打开app即可享受优惠'}
        </Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  place: { paddingTop: 0.22 * Variable.wHeight },
  left: { width: 95 * Variable.scaleW },
  right: { width: 195 * Variable.scaleW },
  content: { paddingTop: 32, paddingBottom: 16, paddingHorizontal: 16 },
  text: {
    fontSize: Variable.font16,
    lineHeight: 25,
    textAlign: 'center',
    color: Variable.black_three,
  },
});
