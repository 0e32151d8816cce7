/*
 * Shows two switches that work differently. The first mirrors the system's permission: a tap opens
 * the system's settings, and the value is read again when the app becomes active. The second, on
 * Android alone, is the app's own flag, which a tap flips, records in `Common` and redraws.
 */
import { ScrollView } from 'react-native';

import { Hr } from '@/common/widgets/forms/Hr';
import { Page } from '@/core/Page';
import { Common } from '@/core/stores/Common';
import { Variable } from '@/design/Variable';
import { onAppState } from '@/platform/appLife';
import { isAndroid } from '@/platform/system';
import { notificationsAllowed, openNotificationSettings } from '@/platform/systemSettings';

import { LoginStyles } from './form/styles';
import { SwitchItem } from './form/SwitchItem';

/** Which notifications the user wants. */
export class PushSetting extends Page {
  static override navigationOptions = Page.SubNaviHeader('推送设置');

  /**
   * Taken as granted until the first check answers, so the switch may start on and then turn off.
   */
  notificationPermission = true;
  subscribe = Common.get('isSubscribe');

  protected override didMount() {
    void this.checkPermission();
    // The user comes back from the system's settings.
    this.whenLeaving(onAppState((state) => state === 'active' && void this.checkPermission()));
  }

  checkPermission = async () => {
    // A failed check counts as not allowed.
    this.notificationPermission = await notificationsAllowed().catch(() => false);
    this._refresh();
  };

  /**
   * Flips nothing itself: the switch moves once `checkPermission` has seen the change.
   */
  shipNativeSetting = () => openNotificationSettings();

  private changeSubscription = () => {
    // Flipped before the redraw, as the tip under the row is worded from it too.
    this.subscribe = !this.subscribe;
    Common.record('isSubscribe', this.subscribe);
    this._refresh();
  };

  override renderPage() {
    return (
      <ScrollView style={LoginStyles.screen}>
        <SwitchItem
          label="接收消息通知"
          isOn={this.notificationPermission}
          tip="您可在设备的「设置-通知-Venlora」中，进行修改设置"
          onPress={this.shipNativeSetting}
        />
        {isAndroid && (
          <>
            <Hr marginLeft={15} lineStyle={{ backgroundColor: Variable.light_grey }} />
            <SwitchItem
              label="接收订阅推送"
              isOn={this.subscribe}
              tip={`您可点击上方按钮，${this.subscribe ? '关闭' : '开启'}订阅通知栏消息推送。`}
              onPress={this.changeSubscription}
            />
          </>
        )}
      </ScrollView>
    );
  }
}
