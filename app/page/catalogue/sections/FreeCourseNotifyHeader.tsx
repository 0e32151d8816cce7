/*
 * Shows a bar that offers news and goes away once it is closed or answered. A press first asks
 * whether a subscription exists, makes one if not, and then leads to the system's notification
 * settings. Visitors are sent to the login instead, and the bar stays for them.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { NotifyRecord } from '@/core/stores/NotifyRecord';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { openNotificationSettings } from '@/platform/systemSettings';

/** What the news are about. */
const FREE_COURSES = 1;

/** Offers news of further free courses, once for each version of the app. */
export class FreeCourseNotifyHeader extends Area {
  /**
   * Read once when the bar is created; later only `onHide` changes it, and has to redraw since
   * this is a plain field.
   */
  private show = NotifyRecord.get();

  private askSubscription(action: 'enquire' | 'build') {
    const params = { aimId: FREE_COURSES, source: 'app', action };
    return this.queryOnce<{ status?: number }>('/message/subscription', params);
  }

  private openSettings = async () => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    const { result, data } = await this.askSubscription('enquire');
    // A status of 1 means nothing is left to subscribe to: the second request is skipped and the
    // enquiry's own error of 0 leads on to the settings. A failed enquiry skips it too, so its
    // error decides below.
    const isNew = result.error === 0 && data?.status !== 1;
    const { error } = isNew ? await this.onSubscription() : result;
    if (error < 0) return; // nobody was reached: the offer stands
    this.onHide();
    // A positive error hides the bar but opens no settings. The user may have left during the
    // requests, so the page must still be on top.
    if (error === 0 && this.isOnTop()) this.shipNativeSetting();
  };

  private async onSubscription() {
    return (await this.askSubscription('build')).result;
  }

  /** Without the system's leave no news would arrive. */
  private shipNativeSetting() {
    // The timer is set before the settings open, and cancelled on leaving so that no message
    // appears on another page.
    const timer = setTimeout(() => this.showMsg('订阅成功！更新后会第一时间通知您哦~'), 3000);
    this.whenLeaving(() => clearTimeout(timer));
    openNotificationSettings();
  }

  private onHide = () => {
    this.show = false;
    NotifyRecord.updateVersion();
    this._refresh();
  };

  override renderArea() {
    if (!this.show) return null;
    return (
      <View style={styles.bar}>
        <Button
          text="开启通知"
          small
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={this.openSettings}
        />
        <Text style={styles.text} numberOfLines={1}>
          第一时间获得最新限免课信息~
        </Text>
        <TouchableOpacity
          hitSlop={{ top: 12, bottom: 12, left: 12, right: 12 }}
          accessibilityRole="button"
          accessibilityLabel="关闭"
          onPress={this.onHide}
        >
          <IconFont name="Delete2" size={18} color={Variable.basalt_grey} />
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: Variable.ice_blue,
  },
  button: { height: 24, paddingHorizontal: 10 },
  buttonText: { fontSize: Variable.font11 },
  text: { flex: 1, marginHorizontal: 10, fontSize: Variable.font13, color: Variable.black_five },
});
