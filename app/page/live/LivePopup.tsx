import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Popup } from '@/common/widgets/Popup';
import { IconFont } from '@/design/IconFont';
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
          <TouchableOpacity
            activeOpacity={0.8}
            accessibilityRole="button"
            onPress={this.onPressBtn}
          >
            <LinearGradient
              colors={[Variable.pale_orange, Variable.light_oragge]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.button}
            >
              <Text style={styles.buttonText}>立即升级</Text>
            </LinearGradient>
          </TouchableOpacity>
          <TouchableOpacity
            style={styles.close}
            accessibilityRole="button"
            accessibilityLabel="关闭"
            onPress={() => this.hide()}
          >
            <IconFont name="PopupClose" size={24} color={Variable.pinkish_grey} />
          </TouchableOpacity>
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
  button: {
    width: Variable.wWdith - 160,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: Variable.font16, fontWeight: '600', color: Variable.white },
  close: { position: 'absolute', top: 0, right: 0, padding: 12 },
});
