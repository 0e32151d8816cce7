/*
 * Shows the steps into the group and helps with two of them, copying the account and opening
 * WeChat. The copy made when the dialog is raised stays silent; the one made by the button is
 * followed by a message that tells the outcome. Both the button and the way to WeChat set 'expert'
 * to true in HomeData.
 */
import { Image, StyleSheet, Text } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Dialog } from '@/common/widgets/popups/Dialog';
import { HomeData } from '@/core/stores/HomeData';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';
import { setText } from '@/platform/clipboard';
import { WeChatSdk } from '@/platform/wechat';
import { Images } from '@/res/images';

type Props = {
  /** Of the assistant who lets members into their group. */
  account: string;
};

/** Tells a member the way into the group. The assistant's account is on the clipboard at once. */
export class AddGroupModal extends Dialog<Props> {
  override raise(): void {
    super.raise();
    void this.copy();
  }

  /**
   * Turns a failed write into false instead of a rejection. raise doesn't wait for the result, so
   * a rejection there would go unhandled.
   */
  private async copy(): Promise<boolean> {
    return setText(this.props.account).then(
      () => true,
      () => false,
    );
  }

  /**
   * Recording and the notice to 'Home' come before the copy, so they happen even if the clipboard
   * fails. The account in step 1 is selectable, which is what the failure message relies on.
   */
  private onShowMsg = async () => {
    HomeData.record('expert', true);
    this.noticePageRefresh('Home');
    const msg = (await this.copy()) ? '微信号复制成功' : '复制失败，请长按微信号复制';
    this.showMsg({ msg, position: 'bottom', positionValue: 40 });
  };

  /**
   * Without WeChat there is only an alert: nothing is recorded and the dialog stays open.
   * Otherwise the record is made before the app is left, and the dialog hides once openApp has
   * resolved.
   */
  private onOpenWX = async () => {
    if (!(await WeChatSdk.isInstalled())) {
      alert('尚未安装微信');
      return;
    }
    HomeData.record('expert', true);
    await WeChatSdk.openApp();
    this.hide();
  };

  override title() {
    return '加入专家陪伴社群';
  }

  override buttons() {
    return [
      { text: '关闭', outlined: true, onPress: () => this.hide() },
      { text: '打开微信', onPress: this.onOpenWX },
    ];
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    const { account } = this.props;
    return (
      <>
        <Text selectable style={styles.step}>{`1. 复制小助手微信号：${account}`}</Text>
        <Button
          small
          text="复制微信号"
          color={Variable.rosy_pink}
          style={styles.copy}
          onPress={this.onShowMsg}
        />
        <Text style={styles.step}>
          {`2. 微信首页点击右上方‘+’，选择‘添加朋友’将小助手微信号（${account}）复制进去，并点击搜索`}
        </Text>
        <Image source={Images.home_expert_add} resizeMode="contain" style={styles.picture} />
        <Text style={styles.step}>3. 添加小助手为好友，根据引导加入社群</Text>
        <Text style={styles.step}>4. 有任何疑问可以咨询在线客服</Text>
      </>
    );
  }
}

/**
 * The picture's width follows the height of the window, and its height follows from the aspect
 * ratio: a window 800 high gives 320 by about 216, unless the dialog is narrower than 320.
 */
const styles = StyleSheet.create({
  step: {
    marginBottom: 10,
    fontSize: Variable.font14,
    lineHeight: 22,
    color: Variable.greyish_brown,
  },
  copy: { alignSelf: 'flex-start', marginBottom: 14 },
  picture: {
    width: 0.4 * Variable.wHeight,
    maxWidth: '100%',
    height: 'auto',
    aspectRatio: 338 / 228,
    marginBottom: 14,
    alignSelf: 'center',
  },
});
