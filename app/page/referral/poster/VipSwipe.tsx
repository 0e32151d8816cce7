import { Image, StyleSheet, Text, View } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import { SharerAvatar } from '@/common/share/SharerAvatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { CarouselView } from '@/common/widgets/tabs/CarouselView';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { BlueShareInfo } from '../records';

export type Sharer = BlueShareInfo & {
  /** Days since the user registered, as the link to the screen says. */
  registerDay?: number | string;
};

/** The three posters by which a member of the referral programme invites others. */
export class VipSwipe extends CarouselView<number, { sharer: Sharer }> {
  private posters: (PosterView | null)[] = [];

  override getData() {
    return [1, 2, 3];
  }

  /** The poster in the middle. */
  getShotWX(): PosterView | null | undefined {
    return this.posters[this.getCurrentIndex()];
  }

  override renderOne({ item, index }: { item: number; index: number }) {
    return (
      <PosterView
        ref={(poster) => void (this.posters[index] = poster)}
        quality={0.9}
        radius={7}
        style={styles.poster}
      >
        {this.getItem(item)}
      </PosterView>
    );
  }

  private getItem(item: number) {
    if (item === 3) return this.renderFirst();
    return item === 2 ? this.renderSecond() : this.renderThird();
  }

  private renderThird() {
    return (
      <>
        <Image source={Images.pic_blue_poster3} style={styles.ground} />
        <View style={styles.header}>
          {this.renderAvatar()}
          <Text style={[styles.name, styles.brownName]} numberOfLines={2}>
            我是{this.props.sharer.name}
          </Text>
        </View>
        {this.renderFooter()}
      </>
    );
  }

  private renderSecond() {
    const { name, registerDay, wx_qr_code } = this.props.sharer;
    return (
      <>
        <Image source={Images.pic_blue_poster2} style={styles.ground} />
        <View style={styles.student}>
          {this.renderAvatar()}
          <Text style={[styles.name, styles.whiteText]} numberOfLines={1}>
            我是{name}
          </Text>
        </View>
        <View style={styles.study}>
          <Text style={[styles.line, styles.whiteText]}>这是我在/Venlora/学习的 </Text>
          <Text style={[styles.line, styles.whiteText]}>
            第<Text style={styles.days}>{registerDay}</Text>天
          </Text>
          <Text style={[styles.line, styles.whiteText]}>推荐你一起学习，做更好的父母</Text>
        </View>
        <View style={styles.roundCode}>
          <CacheImage source={{ uri: wx_qr_code }} hideBackground style={styles.codeInside} />
        </View>
      </>
    );
  }

  private renderFirst() {
    return (
      <>
        <Image source={Images.pic_blue_poster1} style={styles.ground} />
        <View style={[styles.header, styles.highHeader]}>
          {this.renderAvatar()}
          <Text style={[styles.invitation, styles.whiteText]} numberOfLines={3}>
            我是{this.props.sharer.name}，邀请你加入Venlora，和万千父母一起学习科学育儿
          </Text>
        </View>
        {this.renderFooter()}
      </>
    );
  }

  private renderAvatar() {
    const { avatar, level } = this.props.sharer;
    return <SharerAvatar avatar={avatar} level={level} side={32} />;
  }

  private renderFooter() {
    return (
      <View style={styles.footer}>
        <Image source={Images.course_share_logo} style={styles.logo} />
        <Text style={styles.scan}>{'长按识别\n小程序二维码'}</Text>
        <CacheImage
          source={{ uri: this.props.sharer.wx_qr_code }}
          hideBackground
          style={styles.code}
        />
      </View>
    );
  }
}

const isNarrow = Variable.wWdith < 375;
const WIDTH = 0.64 * Variable.wWdith;
const HEIGHT = (WIDTH * 168) / 96;
const CODE = isNarrow ? 45 : 55 * Variable.scaleW;

const styles = StyleSheet.create({
  poster: { width: WIDTH, height: HEIGHT, backgroundColor: Variable.white },
  ground: { position: 'absolute', width: WIDTH, height: HEIGHT },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 },
  highHeader: { paddingTop: isNarrow ? 10 : 15 },
  name: { flexShrink: 1, fontSize: Variable.font12, lineHeight: 17 },
  brownName: { color: '#c55c18' },
  whiteText: { color: Variable.white },
  invitation: {
    flex: 1,
    fontSize: isNarrow ? Variable.font7 : Variable.font9,
    lineHeight: isNarrow ? 11 : 14,
  },
  student: {
    position: 'absolute',
    top: isNarrow ? 80 : 90,
    left: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  study: { position: 'absolute', top: isNarrow ? 124 : 134, left: 0, right: 0 },
  line: { fontSize: Variable.font12, lineHeight: 17, textAlign: 'center' },
  days: { fontSize: Variable.font30, lineHeight: 36, fontWeight: '600', letterSpacing: 3 },
  roundCode: {
    position: 'absolute',
    left: (WIDTH - 80) / 2,
    bottom: 79 * Variable.scaleH,
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    overflow: 'hidden',
    backgroundColor: Variable.white,
  },
  /** The corners of a square code must not be cut off. */
  codeInside: { width: 56, height: 56 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 7,
    paddingLeft: 10,
    paddingRight: 8,
    backgroundColor: Variable.white,
  },
  logo: { width: 80, height: 23.38 },
  scan: {
    flex: 1,
    marginRight: 6,
    fontSize: isNarrow ? Variable.font7 : Variable.font9,
    lineHeight: isNarrow ? 11 : 14,
    textAlign: 'right',
    color: Variable.dark_grey,
  },
  code: { width: CODE, height: CODE },
});
