import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/Button';
import { Popup } from '@/common/widgets/Popup';
import { CardClose } from '@/common/widgets/popupParts';
import { APP_STORE_URL, WAP_HOST } from '@/core/AppConfig';
import { UpgradeRecord } from '@/core/stores/UpgradeRecord';
import { Variable } from '@/design/Variable';
import { exitApp, openAddress } from '@/platform/appLife';
import { isAndroid, isIOS } from '@/platform/system';
import { Images } from '@/res/images';

import { isPromptDue, type UpgradeInfo } from './upgradeRules';

export type UpgradeRequest = { data: UpgradeInfo; limit?: boolean; mustShow?: boolean };

/** The new-version prompt. */
export class Upgrade extends Popup {
  private info: UpgradeInfo | undefined;
  private isForced = false;

  override show = (info?: UpgradeInfo, _limit?: boolean, request?: UpgradeRequest) => {
    this.info = info;
    const record = UpgradeRecord.get();
    if (!info || !isPromptDue(info, record, request?.mustShow)) return;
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

  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      style: { backgroundColor: 'rgba(40,37,37,0.8)' },
    };
  }

  private doUpdate = () => void openAddress(isIOS ? APP_STORE_URL : WAP_HOST);

  override renderHeader() {
    return null;
  }

  override renderBody() {
    const { version = '', desc = [] } = this.info ?? {};
    return (
      <View style={styles.page}>
        <View style={styles.card}>
          <Image source={Images.popup_update} style={styles.picture} resizeMode="cover" />
          <ScrollView style={styles.news}>
            <Text style={styles.title}>{`V${version}更新内容：`}</Text>
            {desc.map((line, place) => (
              <Text key={place} style={styles.line}>
                {line}
              </Text>
            ))}
          </ScrollView>
          <Button text="立即体验" style={styles.button} onPress={this.doUpdate} />
          <CardClose color={Variable.white} onPress={() => this.hide()} />
        </View>
      </View>
    );
  }
}

const width = Variable.wWdith - 80;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { width, borderRadius: 12, overflow: 'hidden', backgroundColor: Variable.white },
  picture: { width, height: width * 0.46 },
  news: { height: 180, paddingHorizontal: 24, marginTop: 16 },
  title: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  line: { marginTop: 8, fontSize: Variable.font14, lineHeight: 22, color: Variable.dark_grey },
  button: { margin: 24 },
});
