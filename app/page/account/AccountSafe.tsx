/*
 * Shows what `/account/home` tells about the account and starts each change from a row of its own.
 * Binding and unbinding WeChat both go through `change`, which sends the request, reports the
 * outcome and asks for a refresh of the screen. A new password and cancelling the account are left
 * to other screens.
 */
import { ScrollView } from 'react-native';

import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { isRefused } from '@/core/replies';
import type { Params } from '@/core/types';
import { alert } from '@/platform/alert';

import { SettingItem } from './form/SettingItem';
import { LoginStyles } from './form/styles';
import type { AccountHomeInfo } from './records';
import { askWeChatCode } from './weChatCode';

/** The account's phone number and WeChat, and the ways to a new password and out. */
export class AccountSafe extends Page<Params, AccountHomeInfo> {
  static override navigationOptions = Page.SubNaviHeader('账号与安全');

  /**
   * True only while `change` waits for its reply; until then a press on the WeChat row does
   * nothing.
   */
  private isBinding = false;

  override loadRemoteData() {
    return { req: this.query<AccountHomeInfo>('/account/home'), need: true };
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { phone, wx_bind } = this.data;
    return (
      <ScrollView style={LoginStyles.screen}>
        <SettingItem label="手机号" text={phone} />
        <SettingItem label="修改密码" onPress={this.onChangePWD} />
        <SettingItem
          label="微信"
          text={wx_bind ? '已绑定' : '点击绑定'}
          onPress={() => void this.onBindWX()}
        />
        <SettingItem
          label="注销账号"
          text="注销后无法恢复，请谨慎操作"
          onPress={() => this.naviTo('CancelAccount')}
        />
      </ScrollView>
    );
  }

  onChangePWD = () => {
    GA.event('EVENT_CLICK_SET_PASSWORD');
    // `isChange` travels through both reset steps and makes the second one sign in again instead
    // of signing the user out.
    this.naviTo('AccountResetFirst', { isChange: true });
  };

  /**
   * One row, two uses: a bound account is asked whether to unbind, an unbound one gets a code from
   * WeChat and sends it. Without a code nothing is sent.
   */
  onBindWX = async () => {
    if (this.isBinding) return;
    if (this.data.wx_bind) {
      const buttons = [
        { text: '取消', style: 'cancel' as const },
        { text: '解绑', onPress: () => void this.onUnbind() },
      ];
      alert('', '确定要解除绑定吗？', buttons, { dismissable: false });
      return;
    }
    const code = await askWeChatCode(this, { missing: '尚未安装微信', failed: '绑定失败' });
    if (code) await this.change('/account/retie', { wx_code: code }, '绑定成功');
  };

  onUnbind = () => this.change('/account/untie', {}, '解绑成功');

  private async change(path: string, params: object, message: string) {
    this.isBinding = true;
    const reply = await this.queryOnce(path, params);
    this.isBinding = false;
    this.showMsg(reply.result?.error === 0 ? message : reply.result?.msg);
    // The refresh depends on `isRefused`, not on the error of 0 tested above, so the two
    // conditions are not interchangeable.
    if (!isRefused(reply)) this.noticePageRefresh('AccountSafe');
  }
}
