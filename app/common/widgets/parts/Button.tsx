import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

export type ButtonProps = {
  text: string;
  /** Before the text. */
  icon?: IconName;
  /** Behind it instead. */
  iconAtEnd?: boolean;
  /** A smaller line under it. */
  note?: string;
  /** While the promise that this returns is pending, the button shows a spinner and takes no tap. */
  onPress?: () => unknown;
  /** On white with a rim: the lesser one of two buttons. */
  outlined?: boolean;
  /** For rows of a list and other narrow places. */
  small?: boolean;
  /** Can't be pressed now, but can be read. */
  disabled?: boolean;
  /** Waits for something that its own press didn't start. */
  busy?: boolean;
  /** Of the button, or of rim and text when it is outlined. Two colours run from left to right. */
  color?: string | readonly [string, string];
  /** Its place and size: as wide as its surroundings unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The app's button. What must not run twice is safe in it: `onPress={() => this.submit(…)}`. */
export function Button(props: ButtonProps) {
  const {
    text,
    icon,
    note,
    onPress,
    outlined,
    small,
    disabled,
    color = Variable.light_oragge,
  } = props;
  const running = useRef(false); // two taps may come before the next drawing
  const [isRunning, setRunning] = useState(false);

  const press = () => {
    if (running.current) return;
    const work = onPress?.();
    if (!(work instanceof Promise)) return;
    running.current = true;
    setRunning(true);
    void work.finally(() => {
      running.current = false;
      setRunning(false);
    });
  };

  const isBusy = props.busy || isRunning;
  const [from, to = from] = typeof color === 'string' ? [color] : color;
  const textColor = disabled ? Variable.dark_grey : outlined ? from : Variable.white;
  return (
    <Pressable
      accessibilityRole="button"
      aria-disabled={disabled || isBusy}
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      hitSlop={small ? 8 : undefined}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        small && styles.small,
        outlined ? [styles.outlined, { borderColor: from }] : { backgroundColor: from },
        disabled && styles.unavailable,
        props.style,
        pressed && styles.pressed,
      ]}
    >
      {to !== from && !outlined && !disabled && (
        <LinearGradient
          colors={[from, to]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={[styles.label, props.iconAtEnd && styles.reversed]}>
        {icon && (
          <IconFont name={icon} size={18} color={textColor} style={isBusy && styles.hidden} />
        )}
        <Text
          numberOfLines={1}
          style={[
            styles.text,
            small && styles.smallText,
            { color: textColor },
            props.textStyle,
            isBusy && styles.hidden,
          ]}
        >
          {text}
        </Text>
      </View>
      {note && (
        <Text style={[styles.note, { color: textColor }, isBusy && styles.hidden]}>{note}</Text>
      )}
      {isBusy && (
        <ActivityIndicator size="small" color={textColor} style={StyleSheet.absoluteFill} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 999,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  small: { height: 30, paddingHorizontal: 14 },
  outlined: { borderWidth: 1, backgroundColor: Variable.white },
  unavailable: { borderWidth: 0, backgroundColor: '#EFEDEA' },
  pressed: { opacity: 0.8 },
  label: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  reversed: { flexDirection: 'row-reverse' },
  text: { flexShrink: 1, fontSize: Variable.font16, fontWeight: '600' },
  note: { fontSize: Variable.font12 },
  smallText: { fontSize: Variable.font13 },
  /** Still there for its width, and for who listens to the screen. */
  hidden: { opacity: 0 },
});
