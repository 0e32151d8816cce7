/*
 * Covers a page with a dark veil and a card that advertises membership. The card leads on to an
 * explanation of the service or to the membership page, and its close button goes back a page
 * instead of lifting the veil. Whether the veil is shown at all is up to the owner; nothing in
 * here checks for a membership.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { DialogCard } from '@/common/widgets/popups/Dialog';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

type Props = {
  /** The user's. */
  name: string;
  /** Of the members' assistant in WeChat. */
  account: string;
};

/** Lies over a page for members, and tells others what they would get. */
export class ColumnLock extends Area<Props> {
  /**
   * An arrow function, because it is passed to onPress as it stands and still needs this component
   * for naviTo and the account.
   */
  private explain = () => this.naviTo('HomeExpert', { wx_account: this.props.account });

  /**
   * The two lines beside the heading mirror each other: the left one fades in towards the words
   * and the right one fades out from them. The name is kept to a single line, so a long one can't
   * push the offer down.
   */
  override renderArea() {
    return (
      <View style={styles.veil}>
        <DialogCard>
          <LinearGradient colors={['#FFF1D8', '#F7DDB4']} style={styles.card}>
            <Image source={Images.expert_alert_header} style={styles.header} />
            <Text style={styles.greeting} numberOfLines={1}>{`Hi，${this.props.name}`}</Text>
            <View style={styles.offer}>
              {renderLine('rgba(180,121,61,0)', '#B4793D')}
              <Text style={styles.join}>成为会员</Text>
              {renderLine('#B4793D', 'rgba(180,121,61,0)')}
            </View>
            <Text style={styles.service}>尊享专家陪伴服务</Text>
            <Image source={Images.expert_alert_middle} style={styles.middle} />
            <TouchableOpacity style={styles.what} accessibilityRole="button" onPress={this.explain}>
              <Text style={styles.whatText}>什么是专家陪伴</Text>
              <IconFont name="Help" size={14} color={BROWN} />
            </TouchableOpacity>
            <Button
              text="查看全部会员权益"
              color={['#E8A35C', '#B4793D']}
              style={styles.button}
              onPress={() => this.naviTo('VipHome')}
            />
          </LinearGradient>
          <TouchableOpacity
            style={styles.close}
            accessibilityRole="button"
            accessibilityLabel="关闭"
            onPress={() => this.naviBack()}
          >
            <IconFont name="Delete2" size={22} color={Variable.white} />
          </TouchableOpacity>
        </DialogCard>
      </View>
    );
  }
}

/**
 * Runs from left to right, as only x differs between start and end. The clear end is the same
 * brown with no opacity, #B4793D being 180, 121, 61, so the line fades without a change of hue.
 */
const renderLine = (from: string, to: string) => (
  <LinearGradient
    colors={[from, to]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={styles.line}
  />
);

/**
 * This and WIDTH must stand above the styles, which read them as the module loads.
 */
const BROWN = '#9C7A54';
/**
 * Both pictures get their height from this. With a window 375 wide it is 295, so the header is 295
 * by 110, and the middle picture is 255 wide and about 99.6 high.
 */
const WIDTH = Variable.wWdith - 80;

/**
 * The negative margin lifts the header picture 44 above the top of the card, and the close button
 * sits higher still.
 */
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(40,37,37,0.8)' },
  card: { alignItems: 'center', paddingBottom: 24, borderRadius: 16 },
  header: { width: WIDTH, height: (WIDTH * 110) / 295, marginTop: -44 },
  greeting: { marginTop: 18, marginHorizontal: 24, fontSize: Variable.font15, color: BROWN },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10 },
  line: { width: 48, height: 1 },
  join: { fontSize: Variable.font16, fontWeight: '600', color: '#6B4A28' },
  service: {
    marginTop: 4,
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '600',
    color: '#6B4A28',
  },
  middle: { width: WIDTH - 40, height: ((WIDTH - 40) * 100) / 256, marginTop: 18 },
  what: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 12 },
  whatText: { fontSize: Variable.font13, color: BROWN },
  button: { width: WIDTH - 60, marginTop: 4 },
  close: { position: 'absolute', top: -88, right: -8, padding: 8 },
});
