import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/** The one thing that a pop-up's card asks for. */
export function CardButton(props: {
  text: string;
  onPress: () => void;
  /** Its width and its place on the card. */
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <TouchableOpacity
      style={props.style}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={props.onPress}
    >
      <LinearGradient
        colors={[Variable.pale_orange, Variable.light_oragge]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.button}
      >
        <Text style={styles.text}>{props.text}</Text>
      </LinearGradient>
    </TouchableOpacity>
  );
}

/** Closes a pop-up from the top right corner of its card. */
export function CardClose({ color, onPress }: { color: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      style={styles.close}
      accessibilityRole="button"
      accessibilityLabel="关闭"
      onPress={onPress}
    >
      <IconFont name="PopupClose" size={24} color={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: Variable.font16, fontWeight: '600', color: Variable.white },
  close: { position: 'absolute', top: 0, right: 0, padding: 12 },
});
