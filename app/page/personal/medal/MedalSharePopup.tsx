/*
 * Shows a medal as a poster that can be shared or saved as a picture. `show` stores the medal and
 * draws it, and the poster's ref then gives sharing and saving the view to capture. Both report
 * the medal's name first, so the statistics count attempts and not successes. Saving closes the
 * popup when it worked, while sharing just shows a message.
 */
import { createRef } from 'react';
import { ImageBackground, ScrollView, StyleSheet, Text, View } from 'react-native';

import { PosterPopup } from '@/common/share/PosterPopup';
import { PosterView } from '@/common/share/PosterView';
import type { ShareResult } from '@/common/share/Share';
import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { GA } from '@/core/GA';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';
import { Images } from '@/res/images';

import type { MedalPoster } from './records';
import { NIGHT } from './ShiningMedal';

/** The poster of a medal. After a share it stays, for the next friend. */
export class MedalSharePopup extends PosterPopup {
  /**
   * Undefined until the first `show`; until then the body draws nothing.
   */
  private medal?: MedalPoster;
  private isSpecial = false;
  private view = createRef<PosterView>();

  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: NIGHT } };
  }

  /**
   * The fields have to be set before the refresh, because `renderBody` reads them. Refreshing
   * before `super.show` means that the popup is asked to open with the new medal and not the
   * previous one.
   */
  override show(medal: MedalPoster, isSpecial: boolean): void {
    this.medal = medal;
    this.isSpecial = isSpecial;
    this._refresh();
    super.show();
  }

  /**
   * Null as long as no poster is drawn, which is why the callers use `?.`.
   */
  protected override poster() {
    return this.view.current;
  }

  protected override shareDetails() {
    return { action: 'ZezOdudovShareSuccess' };
  }

  /**
   * Without a poster this resolves to undefined, though the event has been sent by then.
   */
  override shareData = async () => {
    this.report();
    return this.poster()?.toShare(this.shareDetails());
  };

  /**
   * Code 0 is success; for any other code the message that came with the result is shown.
   */
  override shareCallback = ({ errCode, msg }: ShareResult): void =>
    this.showMsg(errCode === 0 ? '分享成功' : msg);

  /**
   * If `save` yields nothing truthy the popup stays open, so the user can try again.
   */
  override saveImage = async (): Promise<void> => {
    this.report();
    if (await this.poster()?.save('保存成功')) this.close();
  };

  private report() {
    GA.event('EVENT_CLICK_SHARE_MEDAL', { name: this.medal?.info.name });
  }

  /**
   * The body has its own close button in a bar over the poster, so the usual header is left out.
   */
  override renderHeader() {
    return null;
  }

  override renderBody() {
    if (!this.medal) return null;
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          {this.renderPoster(this.medal)}
        </ScrollView>
        <View style={styles.bar}>
          <BackButton name="PopupClose" onPress={() => this.close()} />
        </View>
        {this.renderSheet({
          isShowSaveCancel: false,
          isHideTitle: true,
          isWhiteSave: true,
          backgroundColor: NIGHT,
          textColor: '#D5D6DA',
        })}
      </View>
    );
  }

  /**
   * What is inside the PosterView belongs to the picture; the scroll view, the close bar and the
   * share sheet lie outside it. A special medal is shown without its level.
   */
  private renderPoster({ user, info, wx_qr_code }: MedalPoster) {
    return (
      <PosterView ref={this.view} quality={0.9} style={styles.poster}>
        <Avatar uri={user.avatar} style={styles.avatar} />
        <Text style={styles.owner}>{user.name} 获得勋章</Text>
        <ImageBackground source={Images.pic_metalshare_shine} style={styles.shine}>
          <CacheImage source={{ uri: info.thumb }} hideBackground style={styles.medal} />
        </ImageBackground>
        <Text style={styles.name}>{info.name}</Text>
        {!this.isSpecial && <Text style={styles.level}>Lv.{info.level}</Text>}
        <Text style={styles.desc}>{info.desc}</Text>
        <View style={styles.strip}>
          <View style={styles.words}>
            <Text style={styles.me} numberOfLines={1}>
              我是{user.name}
            </Text>
            <Text style={styles.slogan}>我在「VenloraAPP」学习育儿知识 做懂孩子懂教育的好父母</Text>
          </View>
          <CacheImage source={{ uri: wx_qr_code }} hideBackground style={styles.qrCode} />
        </View>
      </PosterView>
    );
  }
}

const WINDOW = Variable.wWdith;
/** Above the avatar in the saved picture. */
const MARGIN = 16;

/**
 * The poster's own top padding is taken off the scroll padding, so the avatar starts at 88 + 16 =
 * 104 with a notch and 54 + 16 = 70 without. The poster needs its own background, as the popup's
 * lies outside the captured view. `words` must be able to shrink: in a window of 375 the strip has
 * about 244 inside its padding, and the code with the gap takes 60, which leaves 184 for a wished
 * 187.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    alignItems: 'center',
    paddingTop: (hasNotch() ? 104 : 70) - MARGIN,
    paddingBottom: 150,
  },
  bar: {
    position: 'absolute',
    top: 25,
    left: 0,
    height: hasNotch() ? 64 : 44,
    justifyContent: 'flex-end',
  },
  poster: {
    width: 0.714 * WINDOW,
    paddingTop: MARGIN,
    alignItems: 'center',
    backgroundColor: NIGHT,
  },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  owner: { marginTop: 8, fontSize: Variable.font14, lineHeight: 20, color: Variable.white },
  shine: { width: 240, height: 240, padding: 40 },
  medal: { width: 160, height: 160 },
  name: {
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '500',
    color: Variable.white,
  },
  level: { fontSize: Variable.font18, lineHeight: 25, color: Variable.light_oragge },
  desc: {
    marginVertical: 10,
    fontSize: Variable.font14,
    lineHeight: 20,
    fontWeight: '600',
    textAlign: 'center',
    color: Variable.light_oragge,
  },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    paddingHorizontal: 12,
    backgroundColor: 'rgba(255,255,255,0.04)',
  },
  words: { flexShrink: 1, width: 0.499 * WINDOW, marginRight: 8 },
  me: {
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: 'rgba(255,255,255,0.8)',
  },
  slogan: {
    marginTop: 4,
    fontSize: Variable.font11,
    lineHeight: 16,
    color: 'rgba(255,255,255,0.8)',
  },
  qrCode: { width: 52, height: 52, marginVertical: 20, borderRadius: 8 },
});
