/*
 * Decides whether a new-version prompt is due, then shows it with the version's news. Only a due
 * prompt touches the stored record and opens the dialog. The info and the forced flag are plain
 * fields, not React state, so show asks for a redraw itself. The forced flag later decides whether
 * the dialog can be closed and what hiding does.
 */
import { Image, ScrollView, StyleSheet, Text } from 'react-native';

import { Dialog } from '@/common/widgets/popups/Dialog';
import { CardClose } from '@/common/widgets/popups/popupParts';
import { APP_STORE_URL, WAP_HOST } from '@/core/AppConfig';
import { UpgradeRecord } from '@/core/stores/UpgradeRecord';
import { Variable } from '@/design/Variable';
import { exitApp, openAddress } from '@/platform/appLife';
import { isAndroid, isIOS } from '@/platform/system';
import { Images } from '@/res/images';

import { isPromptDue, type UpgradeInfo } from './upgradeRules';

export type UpgradeRequest = { data: UpgradeInfo; limit?: boolean; mustShow?: boolean };

/** The new-version prompt. */
export class Upgrade extends Dialog {
  private info: UpgradeInfo | undefined;
  private isForced = false;

  override show = (info?: UpgradeInfo, _limit?: boolean, request?: UpgradeRequest) => {
    this.info = info;
    const record = UpgradeRecord.get();
    if (!info || !isPromptDue(info, record, request?.mustShow)) return;
    // The record's own version is handed back, not the offered one. isPromptDue treats the version
    // that the record names as nothing new, so storing the offered one would end the ordinary
    // reminders for it.
    UpgradeRecord.update(record.version); // starts the next snooze
    this.isForced = info.must_update === true;
    super.show();
    this._refresh();
  };

  override disableClose() {
    return this.isForced;
  }

  /** Android may keep an app that was left: a forced prompt is still there when the user comes back. */
  override hide() {
    if (this.isForced && isAndroid) exitApp();
    else super.hide();
  }

  /**
   * The prompt isn't hidden here, so it is still open when the user returns from the store or the
   * web page.
   */
  private doUpdate = () => void openAddress(isIOS ? APP_STORE_URL : WAP_HOST);

  override buttons() {
    return [{ text: '立即体验', onPress: this.doUpdate }];
  }

  override renderHeader() {
    return <CardClose color={Variable.white} onPress={() => this.hide()} />;
  }

  override renderTop() {
    return <Image source={Images.popup_update} style={styles.picture} resizeMode="cover" />;
  }

  override renderBody() {
    const { version = '', desc } = this.info ?? {};
    // Null, absent and empty news all end here, with a body such as "V3.0".
    if (!desc?.length) return `V${version}`;
    return (
      <ScrollView style={styles.news}>
        <Text style={styles.title}>{`V${version}更新内容：`}</Text>
        {desc.map((line, place) => (
          <Text key={place} style={styles.line}>
            {line}
          </Text>
        ))}
      </ScrollView>
    );
  }
}

/**
 * With a wWdith of 375 the picture is 295 wide and 135.7 high.
 */
const width = Variable.wWdith - 80;

const styles = StyleSheet.create({
  picture: {
    width,
    height: width * 0.46,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  news: { height: 180 },
  title: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  line: { marginTop: 8, fontSize: Variable.font14, lineHeight: 22, color: Variable.dark_grey },
});
