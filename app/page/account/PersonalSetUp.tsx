/*
 * Lists the settings as rows, most of which lead to other screens. Mounting measures the cache and
 * checks for a newer version; the answers go into their rows through refs with `refresh`, so the
 * page itself needn't redraw. A tap on the cache row clears and measures again, a tap on the
 * update row checks again, both under a loading view.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ListItem } from '@/common/widgets/forms/ListItem';
import { Button } from '@/common/widgets/parts/Button';
import { Event } from '@/core/Event';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Loading } from '@/core/views/Loading';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import type { Signals } from '@/platform/events';
import { cacheSize, clearCache } from '@/platform/systemSettings';

import { SettingItem } from './form/SettingItem';
import { LoginStyles } from './form/styles';
import { signOut } from './signOut';

/** The settings, and the way out of the account. */
export class PersonalSetUp extends Page {
  static override navigationOptions = Page.SubNaviHeader('设置');

  private cacheRow = createRef<ListItem>();
  private updateRow = createRef<ListItem>();
  private clearing = createRef<Loading>();
  private checking = createRef<Loading>();

  protected override didMount() {
    void this.showCacheSize();
    void this.checkUpdate(false);
  }

  private async showCacheSize() {
    // A size that can't be read shows as 0B. Catching it here also keeps `clearCache` going, which
    // waits for this before it hides its loading view.
    const text = await cacheSize().catch(() => '0B');
    this.cacheRow.current?.refresh({ text });
  }

  clearCache = async () => {
    GA.event('EVENT_CLICK_SET_CACHE_CLEAR');
    this.clearing.current?.show();
    // This is the imported function and not the field of the same name, which would need `this`.
    // Success and failure both become a boolean, so the lines below run either way.
    const isCleared = await clearCache().then(
      () => true,
      () => false,
    );
    // Measured again whatever the outcome, and before the loading view goes, so the row is up to
    // date when the message appears.
    await this.showCacheSize();
    this.clearing.current?.hide();
    this.showMsg(isCleared ? '缓存已清除' : '清除失败，请稍后重试');
  };

  /** Marks the row when there is a newer version; who `isAsked` for it is told either way. */
  checkUpdate = async (isAsked: boolean) => {
    if (isAsked) this.checking.current?.show();
    else GA.event('EVENT_CLICK_SET_UPDATE');
    const { result, data } = await this.query<Signals['upgrade']['data']>('/version/check');
    // The reply can come after the user has gone; then no row, loading view or message is touched.
    if (this.hasLeft) return;
    // Comes before the look at the result, so a reply with an error closes the loading view as
    // well.
    this.checking.current?.hide();
    // A reply without `result` gives undefined, which isn't 0 either, and so ends here too with
    // the row as it was.
    if (result?.error !== 0) return;
    if (data?.update) {
      const textStyle = { color: Variable.brownish_orange };
      this.updateRow.current?.refresh({ text: '有新版本', textStyle, showTip: true });
      if (isAsked) Event.trigger(Event.UPGRADE, { data, limit: true, mustShow: true });
    } else if (isAsked) this.showMsg('已是最新版本');
  };

  logout = () => {
    GA.event('EVENT_CLICK_SET_EXIT');
    Analytics.registerSuperProperties({ is_login: '未登录' });
    signOut(this);
  };

  private openAbout = () => {
    GA.event('EVENT_CLICK_SET_ABOUT');
    this.naviTo('PersonalAboutUs');
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={LoginStyles.screen}>
        <ScrollView>
          <SettingItem label="账号与安全" onPress={() => this.naviTo('AccountSafe')} />
          <SettingItem label="推送设置" onPress={() => this.naviTo('PushSetting')} />
          <SettingItem label="个性化推荐" onPress={() => this.naviTo('CustomRecommend')} />
          <SettingItem label="关于我们" onPress={this.openAbout} />
          <SettingItem
            ref={this.cacheRow}
            label="清除缓存"
            text="计算中..."
            onPress={() => void this.clearCache()}
          />
          <SettingItem
            ref={this.updateRow}
            label="检查更新"
            text="暂无新版本"
            onPress={() => void this.checkUpdate(true)}
          />
          <Loading ref={this.clearing} hide text="正在清除..." />
          <Loading ref={this.checking} hide text="检测版本更新中" />
        </ScrollView>
        <Button outlined text="退出账号" style={styles.exit} onPress={this.logout} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  exit: { height: 48.5, borderRadius: 25, marginTop: 12, marginBottom: 21.5, marginHorizontal: 20 },
});
