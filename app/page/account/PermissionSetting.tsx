/*
 * Draws a single row that sends the user to the system's notification settings, with a note on
 * what the notifications are for. It keeps no state and doesn't ask whether they are allowed, so
 * nothing here changes when the user comes back.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { openNotificationSettings } from '@/platform/systemSettings';

import { SettingItem } from './form/SettingItem';
import { LoginStyles } from './form/styles';

/** The way to the system's notification settings. */
export class PermissionSetting extends Page {
  static override navigationOptions = Page.SubNaviHeader('权限设置');

  shipNativeSetting = () => openNotificationSettings();

  override renderPage() {
    return (
      <ScrollView style={LoginStyles.screen}>
        <SettingItem
          label="允许Venlora推送权限"
          labelStyle={styles.label}
          text="前往系统设置"
          isLast
          onPress={this.shipNativeSetting}
        />
        <Text style={styles.tip}>向您发送相关的活动信息、上新课程、学习计划提示等</Text>
      </ScrollView>
    );
  }
}

/**
 * `label` is laid over the row's own label style and adds the weight to it.
 */
const styles = StyleSheet.create({
  label: { fontWeight: 'bold' },
  tip: {
    paddingHorizontal: 24,
    fontSize: Variable.font12,
    lineHeight: 18,
    color: Variable.basalt_grey,
  },
});
