import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/Button';
import { Popup } from '@/common/widgets/Popup';
import { CardClose } from '@/common/widgets/popupParts';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

type Props = {
  /** The user goes on to the membership page. */
  onUpgrade?: () => void;
};

/** Tells that a lecture is for camp members, and leads to the membership. */
export class LivePopup extends Popup<Props> {
  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      style: { backgroundColor: 'rgba(40,37,37,0.9)' },
    };
  }

  private onPressBtn = () => {
    this.hide();
    this.props.onUpgrade?.();
    // The prompt has slid away by then.
    setTimeout(() => this.naviTo('VipHome', { showCourseVip1: true }), 300);
  };

  override renderHeader() {
    return null;
  }

  override renderBody() {
    return (
      <View style={styles.page}>
        <View style={styles.card}>
          <Image source={Images.pic_live_vip} style={styles.picture} />
          <Text style={styles.text}>{'本场直播为陪跑营专享\n请升级后再观看哦~'}</Text>
          <Button text="立即升级" style={styles.button} onPress={this.onPressBtn} />
          <CardClose color={Variable.pinkish_grey} onPress={() => this.hide()} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: Variable.wWdith - 80,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingBottom: 24,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  picture: { width: 180, height: 120, marginTop: -48 },
  text: {
    marginVertical: 20,
    fontSize: Variable.font16,
    lineHeight: 26,
    textAlign: 'center',
    color: Variable.black_five,
  },
  button: { width: Variable.wWdith - 160 },
});
