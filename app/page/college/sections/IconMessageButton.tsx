/*
 * Draws a pill-shaped button with a round icon, a title and an explaining line. It keeps no state:
 * all it shows and the action of a tap come from the props.
 */
import {
  Image,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

type Props = {
  icon: ImageSourcePropType;
  /**
   * Laid over the standard icon style, so what it sets wins, size and rounding included.
   */
  iconStyle?: StyleProp<ImageStyle>;
  title: string;
  msg: string;
  onPress: () => void;
};

/** A large button that explains itself. */
export class IconMessageButton extends Area<Props> {
  override renderArea() {
    const { icon, iconStyle, title, msg, onPress } = this.props;
    return (
      <TouchableOpacity
        style={styles.button}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={onPress}
      >
        <Image source={icon} style={[styles.icon, iconStyle]} />
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.msg}>{msg}</Text>
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * Half of this is the radius, which makes the icon a circle: at a scale of 1 it is 70 wide with a
 * radius of 35.
 */
const ICON = 70 * Variable.scaleW;

/**
 * The radius of 48 is just over half the height of 95, hence the round ends; a taller button needs
 * a larger one. The message's font size is settled at loading: a window of 374 takes font12, one
 * of 375 font15.
 */
const styles = StyleSheet.create({
  button: {
    height: 95,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 48,
    borderColor: Variable.pinkish_grey,
    backgroundColor: Variable.white,
  },
  icon: { width: ICON, height: ICON, borderRadius: ICON / 2 },
  texts: { flex: 1, marginLeft: 12 },
  title: { fontSize: Variable.font17, fontWeight: '500', color: Variable.black_five },
  msg: {
    marginTop: 6,
    fontSize: Variable.wWdith < 375 ? Variable.font12 : Variable.font15,
    color: Variable.dark_grey,
  },
});
