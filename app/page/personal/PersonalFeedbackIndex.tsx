/*
 * Shows a QR code with an account name beneath it, all inside one touch area: a tap copies the
 * name to the clipboard and a long press saves the code as a picture. The request may supply a
 * picture and a text; the account name and the content of the drawn code come from the app's
 * configuration, so the page works without an answer.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { SERVICE_WECHAT, SERVICE_WECHAT_CODE } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import * as clipboard from '@/platform/clipboard';
import { QrCode } from '@/platform/QrCode';

import type { SupportInfo } from './service/records';

/** Customer service answers in WeChat: here is its account, to be saved as a QR code or copied. */
export class PersonalFeedbackIndex extends Page<Params, Partial<SupportInfo> | undefined> {
  static override navigationOptions = Page.SubNaviHeader('在线客服');

  private code = createRef<PosterView>();

  /**
   * The answer is not marked as needed, since `renderPage` has a substitute for the picture and
   * can do without the text.
   */
  override loadRemoteData() {
    return { req: this.query<Partial<SupportInfo>>('/feedback/v1/info') };
  }

  /**
   * Waits for the clipboard before reporting success, so a rejected copy shows only the failure
   * message.
   */
  private onPress = async () => {
    try {
      await clipboard.setText(SERVICE_WECHAT);
      this.showMsg('微信号复制成功！');
    } catch {
      this.showMsg('复制失败，请稍后再试');
    }
  };

  /**
   * Saves what the `PosterView` holds, whether loaded or drawn. Before it is mounted the ref is
   * null and the press does nothing.
   */
  private onSave = () => void this.code.current?.save('图片保存成功');

  override renderPage() {
    this.statusBarBlackWhite();
    // With no data both names are undefined, which selects the drawn code and leaves the first
    // text empty.
    const { support_url, support_detail } = this.data ?? {};
    return (
      <View style={styles.page}>
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          style={styles.touch}
          onPress={() => void this.onPress()}
          onLongPress={this.onSave}
        >
          <PosterView ref={this.code} quality={0.9} style={styles.code}>
            {support_url ? (
              <CacheImage source={{ uri: support_url }} style={styles.picture} />
            ) : (
              <QrCode value={SERVICE_WECHAT_CODE} size={CODE - 2 * RIM} />
            )}
          </PosterView>
          <Text style={styles.text}>{support_detail}</Text>
          <Text style={styles.text}>（长按保存二维码 - 微信扫一扫 - 从相册选取二维码识别）</Text>
          <View style={styles.account}>
            <Text style={styles.name}>{`微信号：${SERVICE_WECHAT}`}</Text>
            <Text style={styles.copy}>点击复制</Text>
          </View>
        </TouchableOpacity>
      </View>
    );
  }
}

/**
 * The side of the white square. A loaded picture fills all 162, while a drawn code measures 162 -
 * 2 * 9 = 144 and is centred, which leaves the rim of 9 on each side.
 */
const CODE = 162;
/** A QR code is only read with some white around it. */
const RIM = 9;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    paddingTop: 101 * Variable.scaleH,
    paddingHorizontal: 8,
    backgroundColor: Colour.page,
  },
  touch: { alignItems: 'center' },
  code: {
    width: CODE,
    height: CODE,
    marginBottom: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Variable.white,
  },
  picture: { width: CODE, height: CODE },
  text: {
    textAlign: 'center',
    fontSize: Variable.font14,
    lineHeight: 21,
    fontWeight: '800',
    color: Variable.black_five,
  },
  account: { flexDirection: 'row', gap: 10, marginTop: 24 },
  name: { fontSize: Variable.font14, color: Variable.dark_grey },
  copy: { fontSize: Variable.font14, color: Variable.light_oragge },
});
