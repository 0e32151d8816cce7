import { createRef } from 'react';
import { ImageBackground, ScrollView, StyleSheet, Text, View } from 'react-native';

import { PosterView } from '@/common/web/PosterView';
import type { ShareResult } from '@/common/web/Share';
import { ShareModal } from '@/common/web/ShareModal';
import { CacheImage } from '@/common/widgets/CacheImage';
import { PlainTitleBar } from '@/common/widgets/PlainTitleBar';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { ModuleTestResult } from './test/records';
import { posterBand } from './test/rules';

const GROUNDS = [
  Images.pic_plan_sharebg01,
  Images.pic_plan_sharebg02,
  Images.pic_plan_sharebg03,
  Images.pic_plan_sharebg04,
];

/** The score of a quiz as a poster. */
export class AnswerShare extends Page<{ data: ModuleTestResult; name?: string }> {
  static override navigationOptions = Page.NoneNaviHeader();

  private sheet = createRef<ShareModal>();
  private poster = createRef<PosterView>();

  protected override lacksParams() {
    return typeof this.param.data !== 'object';
  }

  protected override didMount() {
    this.sheet.current?.show();
  }

  private saveImage = () => this.poster.current?.save('图片保存成功');

  private shareData = async () => this.poster.current?.toShare({ action: 'ZezOdudovShareSuccess' });

  private shareCallback = ({ errCode, msg }: ShareResult) =>
    this.showMsg(errCode === 0 ? '分享成功' : msg);

  private onBack = () => {
    this.sheet.current?.hide();
    this.naviBack();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { data, name = '' } = this.param;
    const { score, img } = data.result;
    const { avatar, nick, days } = data.user;
    return (
      <View style={styles.page}>
        <PlainTitleBar title="" backIcon="PopupClose" onBack={this.onBack} />
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <PosterView ref={this.poster} quality={0.9}>
            <ImageBackground source={GROUNDS[posterBand(score)]} style={styles.poster}>
              <Text style={styles.module} numberOfLines={1}>{`【${name}】模块`}</Text>
              <Text style={styles.score}>{score}</Text>
              <View style={styles.foot}>
                <CacheImage source={{ uri: avatar }} style={styles.avatar} />
                <View style={styles.texts}>
                  <Text style={styles.who} numberOfLines={1}>{`我是${nick}`}</Text>
                  <Text style={styles.who}>{`已在VenloraAPP学习${days}天`}</Text>
                  <Text style={styles.scan}>长按扫码 一起快乐育儿</Text>
                </View>
                <CacheImage source={{ uri: img }} style={styles.code} />
              </View>
            </ImageBackground>
          </PosterView>
        </ScrollView>
        <ShareModal
          ref={this.sheet}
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
}

const WIDTH = 0.715 * Variable.wWdith;
/** The poster was drawn 268 points wide. */
const unit = WIDTH / 268;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { alignItems: 'center', paddingTop: 24, paddingBottom: 180 },
  poster: { width: WIDTH, height: 478 * unit, alignItems: 'center' },
  module: {
    marginTop: 131 * unit,
    maxWidth: 200 * unit,
    fontSize: 12 * unit,
    fontWeight: 'bold',
    color: '#353857',
  },
  score: { marginTop: 25 * unit, fontSize: 32 * unit, fontWeight: 'bold', color: '#B01500' },
  foot: {
    position: 'absolute',
    left: 12 * unit,
    right: 9 * unit,
    bottom: 20 * unit,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6 * unit,
  },
  avatar: {
    width: 25 * unit,
    height: 25 * unit,
    borderRadius: 12.5 * unit,
    overflow: 'hidden',
    alignSelf: 'flex-start',
  },
  texts: { flex: 1, gap: 2 * unit },
  who: { fontSize: 9 * unit, fontWeight: 'bold', color: Variable.white },
  scan: {
    width: 125 * unit,
    marginTop: 3 * unit,
    lineHeight: 20 * unit,
    textAlign: 'center',
    borderRadius: 10 * unit,
    overflow: 'hidden',
    fontSize: 8 * unit,
    color: '#F36061',
    backgroundColor: '#F9E7B2',
  },
  code: { width: 58 * unit, height: 58 * unit },
});
