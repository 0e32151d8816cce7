/*
 * Presents the gift link won in the challenge and lets the user copy it. The link and the
 * membership flag arrive as page parameters, so nothing is loaded here. On mounting, the page
 * notifies ChallengeDetail to refresh, since that screen's reward state may have changed with the
 * claim. The close button goes to Home and not back to the challenge.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { setText } from '@/platform/clipboard';
import { Images } from '@/res/images';

type Param = { isVip?: boolean; url?: string };

/** The reward of the learning challenge: a link to a gift. */
export class ChallengeSuccess extends Page<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * url is optional in Param, yet onCopy asserts that it is there; listing it here is what that
   * assertion leans on.
   */
  protected override readonly neededParams = ['url'];

  protected override didMount() {
    this.noticePageRefresh('ChallengeDetail');
  }

  /**
   * The success message waits for setText to finish, so a rejected clipboard call lands in the
   * catch and shows the failure message instead. The link is also selectable in the page, which
   * leaves a way to copy it by hand.
   */
  private onCopy = async () => {
    try {
      await setText(this.param.url!);
      this.showMsg('复制成功！');
    } catch {
      this.showMsg('复制失败，请重试');
    }
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // A missing isVip counts as false and gives the general wording.
    const { isVip, url } = this.param;
    return (
      <View style={styles.page}>
        <PlainTitleBar
          title="我的挑战奖励"
          left={
            <BackButton
              name="PopupClose"
              size={24}
              color={Variable.black_five}
              onPress={() => this.naviTo('Home')}
            />
          }
        />
        <LinearGradient colors={['#FF7777', '#FF5A26']} style={styles.page}>
          <ScrollView contentContainerStyle={styles.content}>
            <Text style={styles.headline}>挑战成功</Text>
            <View style={styles.card}>
              <Image source={Images.pic_test_sharepost_trophy} style={styles.trophy} />
              <Text style={styles.text}>{isVip ? '送给会员的学习好礼' : '送给您的学习好礼'}</Text>
              <Text style={styles.url} selectable>
                {url}
              </Text>
              <Button text="复制链接" style={styles.button} onPress={this.onCopy} />
            </View>
          </ScrollView>
        </LinearGradient>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', paddingVertical: 36 },
  headline: { fontSize: Variable.font30, fontWeight: 'bold', color: Variable.white },
  card: {
    width: Variable.wWdith - 48,
    alignItems: 'center',
    marginTop: 24,
    padding: 24,
    gap: 16,
    borderRadius: 16,
    backgroundColor: '#FFF8EC',
  },
  trophy: { width: 148, height: 114 },
  text: { fontSize: Variable.font18, fontWeight: '600', color: '#7A2E14' },
  url: {
    textAlign: 'center',
    fontSize: Variable.font12,
    lineHeight: 18,
    color: 'rgba(68,29,24,0.6)',
  },
  button: { alignSelf: 'stretch' },
});
