import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { PosterView } from '@/common/web/PosterView';
import type { ShareResult } from '@/common/web/Share';
import { ShareModal } from '@/common/web/ShareModal';
import { CacheImage } from '@/common/widgets/CacheImage';
import { TAB_HEADER_HEIGHT_NEW } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { hasNotch, isIOS } from '@/platform/system';

import type { AbilityShareInfo } from './records';

type Param = { data: AbilityShareInfo; _shareChannelSensor?: (channel: string) => void };

/** The poster that invites friends to a topic, over the sheet that shares it. */
export class LearnAbilityShare extends Page<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  private poster = createRef<PosterView>();
  private shareModal = createRef<ShareModal>();

  protected override lacksParams() {
    return !this.param.data?.mod_info;
  }

  protected override didMount() {
    this.shareModal.current?.show();
  }

  hide = (): void => {
    this.shareModal.current?.hide();
    this.naviBack();
  };

  _shareChannelSensor = (channel: string): void => this.param._shareChannelSensor?.(channel);

  saveImage = () => this.poster.current?.save('图片保存成功');

  shareData = () => this.poster.current?.toShare({ action: 'ZezOdudovShareSuccess' });

  shareCallback = ({ errCode, msg }: ShareResult): void =>
    this.showMsg(errCode === 0 ? '分享成功' : msg);

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          {this.renderPoster(this.param.data)}
        </ScrollView>
        {this.renderTitle()}
        <ShareModal
          ref={this.shareModal}
          parent={this}
          backdrop={false}
          isHideTitle
          isShowSave
          saveImage={this.saveImage}
          shareData={this.shareData}
          shareCallback={this.shareCallback}
        />
      </View>
    );
  }

  private renderTitle() {
    return (
      <View style={styles.bar}>
        <BackButton
          parent={this}
          name="PopupClose"
          size={Variable.font24}
          color={Variable.black_five}
          onPress={this.hide}
        />
      </View>
    );
  }

  private renderPoster({ mod_info, wx_qr_code, user_info }: AbilityShareInfo) {
    return (
      <PosterView ref={this.poster} quality={0.9} style={styles.poster}>
        <CacheImage source={{ uri: mod_info.share_image }} style={styles.picture} />
        <CacheImage source={{ uri: wx_qr_code }} style={styles.code} />
        <View style={styles.user}>
          <CacheImage source={{ uri: user_info.avatar }} style={styles.avatar} />
          <View>
            <Text style={styles.name}>{user_info.name}</Text>
            <Text style={styles.line}>我已参加，邀你一起学习能力专题~</Text>
          </View>
        </View>
      </PosterView>
    );
  }
}

const WIDTH = Variable.wWdith * 0.715;
/** A measure of the drawing, in which the poster is 268 wide. */
const scaled = (points: number) => (WIDTH / 268) * points;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  /** The sheet lies over the lower end. */
  content: { alignItems: 'center', paddingTop: isIOS && hasNotch() ? 120 : 86, paddingBottom: 150 },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: TAB_HEADER_HEIGHT_NEW,
    justifyContent: 'flex-end',
    backgroundColor: Variable.white,
  },
  poster: { width: WIDTH },
  picture: { width: WIDTH, height: (WIDTH / 750) * 1334 },
  code: {
    position: 'absolute',
    right: 25,
    bottom: 25,
    width: scaled(48),
    height: scaled(48),
    borderRadius: 10,
  },
  user: { position: 'absolute', top: 22, left: 18, flexDirection: 'row', alignItems: 'center' },
  avatar: { width: scaled(26), height: scaled(26), marginRight: 4, borderRadius: scaled(13) },
  name: { fontSize: Variable.font10, fontWeight: '600', color: Variable.white },
  line: { marginTop: 2, fontSize: Variable.font8, color: Variable.white },
});
