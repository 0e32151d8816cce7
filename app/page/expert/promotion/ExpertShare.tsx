/*
 * Draws a poster that names the sharer and carries a code to scan, with the inherited share sheet
 * beside it. `show` stores the data, redraws and then opens the popup; renderBody draws from what
 * was stored. The base class gets at the finished poster through `poster`, which reads the ref
 * that renderBody fills.
 */
import { createRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { PosterPopup } from '@/common/share/PosterPopup';
import { PosterView } from '@/common/share/PosterView';
import { SharerAvatar } from '@/common/share/SharerAvatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';
import type { BlueShareInfo } from '@/page/referral/records';
import { Images } from '@/res/images';

/** Invites friends to the experts' service. */
export class ExpertShare extends PosterPopup {
  /**
   * Unset until the first `show`, and until then nothing is drawn. Afterwards it is kept until the
   * next call replaces it.
   */
  private shared?: BlueShareInfo;
  private view = createRef<PosterView>();

  /**
   * The data has to be stored before the redraw, which reads it. A redraw before that would show
   * nothing, or the sharer of the previous call.
   */
  override show(data: BlueShareInfo): void {
    this.shared = data;
    this._refresh();
    super.show();
  }

  /**
   * Null as long as no poster is mounted, as before the first `show`.
   */
  protected override poster() {
    return this.view.current;
  }

  protected override shareDetails() {
    return { title: 'Quillet分享', action: 'BlueExpertShareSuccess' };
  }

  override renderBody() {
    if (!this.shared) return null;
    return (
      <View style={styles.page}>
        <PosterView ref={this.view} quality={0.9} style={styles.card}>
          {this.renderUserIdentity(this.shared)}
          <View style={styles.strip}>
            <Image source={Images.logo} resizeMode="contain" style={styles.logo} />
            <Text style={styles.scan}>{'长按识别\n扫码了解详情'}</Text>
            <CacheImage
              source={{ uri: this.shared.wx_qr_code }}
              hideBackground
              style={styles.code}
            />
          </View>
        </PosterView>
        {this.renderSheet({ isShowSave: false, isShowSaveCancel: false })}
      </View>
    );
  }

  /**
   * The user's row is placed absolutely over the picture, so it must come after the picture to be
   * seen.
   */
  private renderUserIdentity({ avatar, name, level }: BlueShareInfo) {
    return (
      <View>
        <Image source={Images.home_expert_poster} style={styles.ground} />
        <View style={styles.user}>
          <SharerAvatar avatar={avatar} level={level} side={50} badge={25} />
          <Text style={styles.invitation}>
            {`我是${name}，${isNarrow ? '' : '\n'}邀请你加入Venlora享受专家陪伴服务`}
          </Text>
        </View>
      </View>
    );
  }
}

/**
 * Read only while rendering, when the whole module has run, so it may stand below the class. On a
 * narrow window the invitation has no fixed line break and wraps where it must.
 */
const isNarrow = Variable.wWdith < 375;
const WIDTH = Variable.wWdith - 30;
/**
 * At exactly 375 the smaller code applies, 70 times the scale, although the text already gets its
 * line break there.
 */
const CODE = (Variable.wWdith > 375 ? 85 : 70) * Variable.scaleW;

/**
 * The ground's height follows the poster's width: a window of 375 gives a WIDTH of 345 and a
 * height of about 198.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingBottom: 120 },
  card: {
    width: WIDTH,
    alignSelf: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.light_grey,
    backgroundColor: Variable.white,
  },
  ground: { width: WIDTH, height: (WIDTH * 69) / 120 },
  user: { position: 'absolute', top: 16, left: 16, right: 16, flexDirection: 'row' },
  invitation: {
    flex: 1,
    marginLeft: 14,
    fontSize: Variable.font14,
    lineHeight: 23,
    color: Variable.white,
  },
  strip: { flexDirection: 'row', alignItems: 'center', padding: 14 },
  logo: { width: 80, height: 40 },
  scan: {
    flex: 1,
    marginRight: 10,
    textAlign: 'right',
    fontSize: Variable.font12,
    lineHeight: 19,
    color: Variable.dark_grey,
  },
  code: { width: CODE, height: CODE },
});
