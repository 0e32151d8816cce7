/*
 * Shows the invitation code that came with the page's params, copies it on a press and explains
 * its use with a picture. Nothing is loaded here, so `code` is the only input. If it is missing,
 * the header can't be pressed, shows a substitute text and drops the hint about copying.
 */
import {
  Image,
  ImageBackground,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';

import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { setText } from '@/platform/clipboard';
import { Images } from '@/res/images';

/** The number by which friends say who invited them, to be copied, and how it is used. */
export class InviteCode extends Page<{ code?: number | string }> {
  static override navigationOptions = Page.SubNaviHeader('邀请码');

  private onPress = async () => {
    // Counted before the copying, so an attempt that fails is counted as well.
    GA.event('EVENT_CLICK_BLUE_COPY_CODE');
    try {
      // The code may be a number and is turned into text first: 1024 is copied as `1024`. It can't
      // be missing here, as the button is disabled without one; otherwise the word `undefined`
      // would be copied.
      await setText(String(this.param.code));
      this.showMsg('邀请码复制成功！');
    } catch {
      // A rejected `setText` ends here, and the message of success is skipped because it comes
      // after the await.
      this.showMsg('复制失败');
    }
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // A code of 0 counts as missing, just like undefined. The hint is therefore guarded by
    // `Boolean(code)`: a bare 0 would be drawn as text outside a `Text`, which React Native
    // doesn't allow.
    const { code } = this.param;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          disabled={!code}
          onPress={this.onPress}
        >
          <ImageBackground source={Images.pic_blue_header} style={styles.header}>
            <View style={styles.row}>
              <View style={styles.line} />
              <View style={styles.dot} />
              <Text style={styles.caption}>您的专属邀请码</Text>
              <View style={styles.dot} />
              <View style={styles.line} />
            </View>
            <View style={styles.pill}>
              <Text style={[styles.code, !code && styles.missing]} numberOfLines={1}>
                {code || '暂无邀请码'}
              </Text>
            </View>
            {Boolean(code) && <Text style={styles.hint}>点击复制</Text>}
          </ImageBackground>
        </TouchableOpacity>
        <Text style={styles.title}>邀请码使用说明</Text>
        <Image source={Images.pic_blue_guide} style={styles.guide} />
      </ScrollView>
    );
  }
}

/**
 * Both pictures keep their proportions at any width: on a screen 375 wide the header is 140 high,
 * and the guide 343 wide and 862 high.
 */
const WIDTH = Variable.wWdith;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  content: { paddingBottom: 32 },
  header: {
    width: WIDTH,
    height: (WIDTH * 140) / 375,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { width: 24, height: 1, backgroundColor: 'rgba(255,255,255,0.6)' },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Variable.white },
  caption: { fontSize: Variable.font13, color: Variable.white },
  pill: {
    width: WIDTH - 140,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 27,
    backgroundColor: Variable.white,
  },
  code: { fontSize: Variable.font24, fontWeight: 'bold', color: Variable.light_oragge },
  missing: { fontSize: Variable.font15, fontWeight: '400', color: Variable.basalt_grey },
  hint: { fontSize: Variable.font12, color: Variable.white },
  title: {
    marginTop: 20,
    marginBottom: 14,
    fontSize: Variable.font16,
    fontWeight: '600',
    textAlign: 'center',
    color: Variable.black_five,
  },
  guide: { alignSelf: 'center', width: WIDTH - 32, height: ((WIDTH - 32) * 1724) / 686 },
});
