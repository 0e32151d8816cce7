/*
 * Shows a strip with a button to the system's notification settings and a cross to close it.
 * Whether it shows is read from a store when the strip is created and kept in a field from then
 * on. Both ways of closing it go through the same handler, which also updates the store.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { NotifyMsg } from '@/core/stores/NotifyMsg';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { openNotificationSettings } from '@/platform/systemSettings';

/** Asks to allow the system's notifications, once for each version of the app. */
export class NotifyHeader extends Area {
  private show = NotifyMsg.get();

  /**
   * A visitor gets the login instead, and the strip stays for a later try. Otherwise it is hidden
   * as soon as the settings were asked for, whatever the user then chooses there.
   */
  private openSettings = () => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    openNotificationSettings();
    this.onHide();
  };

  /**
   * `show` is a plain field, so the strip disappears only through the `_refresh` at the end.
   */
  private onHide = () => {
    this.show = false;
    NotifyMsg.updateVersion();
    this._refresh();
  };

  override renderArea() {
    if (!this.show) return null;
    return (
      <View style={styles.strip}>
        <Text style={styles.text}>开启消息通知，随时收到与你相关的消息</Text>
        <Button
          text="去开启"
          small
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={this.openSettings}
        />
        <TouchableOpacity
          hitSlop={{ top: 12, bottom: 12, right: 12 }}
          accessibilityRole="button"
          accessibilityLabel="关闭"
          onPress={this.onHide}
        >
          <IconFont name="Delete2" size={18} color={Colour.faint} />
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  strip: {
    height: 44,
    paddingLeft: 16,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colour.page,
  },
  text: { flex: 1, fontSize: Variable.font12, color: Variable.black_five },
  button: { width: 54, height: 22, marginHorizontal: 8, paddingHorizontal: 0 },
  buttonText: { fontSize: Variable.font10 },
});
