/*
 * Shows a group's QR code on a picture card and leaves closing to the owner: a tap on the code,
 * the cross and a successful save all end in the `onClose` of the props. The card sits in a
 * `PosterView`, whose `save` is reached through a ref. Its size follows from `Variable.wWdith`,
 * and most distances on it from that size.
 */
import { createRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Popup } from '@/common/widgets/popups/Popup';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

type Props = {
  /** The picture of the group's code. */
  code: string;
  onClose: () => void;
  /**
   * Left out, it counts as false.
   */
  backdrop?: boolean;
};

/** The code of the parents' group on a card, which a long press saves to be scanned in WeChat. */
export class HomeParentModal extends Popup<Props> {
  private card = createRef<PosterView>();

  override selfProps() {
    const { backdrop = false } = this.props;
    return { ...super.selfProps(), coverScreen: true, backdrop, style: styles.layer };
  }

  override onClose(): void {
    this.props.onClose();
  }

  /**
   * Closes only after `save` reports success; on a false result, or with no card mounted, the
   * pop-up stays open for another try. React Native skips `onPress` after a long press that has a
   * handler, so holding the code does not close it early.
   */
  private onLongPress = async () => {
    if (await this.card.current?.save('二维码已保存', '二维码')) this.onClose();
  };

  override renderHeader() {
    return null;
  }

  /**
   * The cross stands beside the `PosterView`, not inside it, and so is no part of the card that is
   * saved.
   */
  override renderBody() {
    return (
      <View style={styles.middle}>
        <View>
          <PosterView ref={this.card} radius={16} style={styles.card}>
            <Image source={Images.home_parent_modal} style={styles.ground} resizeMode="stretch" />
            <Text style={styles.title}>家长免费学习交流</Text>
            <Pressable
              style={styles.frame}
              accessibilityLabel="群二维码，长按保存"
              onPress={() => this.onClose()}
              onLongPress={this.onLongPress}
            >
              <CacheImage source={{ uri: this.props.code }} hideBackground style={styles.code} />
            </Pressable>
            <Text style={styles.invitation}>加入我们，跟上万父母一起学习</Text>
            <Text style={styles.help}>【长按保存二维码-微信扫一扫-从相册选取二维码识别】</Text>
          </PosterView>
          <Pressable
            style={styles.close}
            hitSlop={8}
            accessibilityRole="button"
            accessibilityLabel="关闭"
            onPress={() => this.onClose()}
          >
            <IconFont name="PopupClose" size={18} color={Variable.white} />
          </Pressable>
        </View>
      </View>
    );
  }
}

const width = Variable.wWdith - 80;
/**
 * Keeps the card at 590 to 648. With `wWdith` at 375 it is 295 wide and 324 high.
 */
const height = (width * 648) / 590;

/**
 * The automatic top margin of `frame` takes up the free height, which pushes the code and the
 * texts under it to the foot of the card.
 */
const styles = StyleSheet.create({
  layer: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { width, height, alignItems: 'center' },
  ground: { position: 'absolute', width, height },
  title: {
    marginTop: height * 0.045,
    fontSize: Variable.font20,
    fontWeight: '600',
    color: Variable.white,
  },
  frame: { marginTop: 'auto', padding: 6, borderRadius: 8, backgroundColor: Variable.white },
  code: { width: 130, height: 130 },
  invitation: {
    marginTop: 8,
    fontSize: Variable.font15,
    fontWeight: '500',
    color: Variable.black_five,
  },
  help: {
    width: Variable.wWdith * 0.59,
    marginTop: 4,
    marginBottom: height * 0.04,
    fontSize: Variable.font11,
    lineHeight: 16,
    textAlign: 'center',
    color: Variable.basalt_grey,
  },
  close: {
    position: 'absolute',
    top: 9,
    right: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 30,
  },
});
