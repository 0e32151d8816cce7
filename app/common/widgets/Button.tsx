import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  Text,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Variable } from '@/design/Variable';

type Props = {
  text: string;
  /** While the promise that this returns is pending, the button shows a spinner and takes no tap. */
  onPress?: () => unknown;
  /** Orange on white with a rim, for the lesser one of two buttons. */
  outlined?: boolean;
  /** Can't be pressed now, but can be read. */
  disabled?: boolean;
  /** Waits for something that its own press didn't start. */
  busy?: boolean;
  /** Of the button, or of rim and text when it is outlined. */
  color?: string;
  /** Its place and size: 44 high and as wide as its surroundings unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The app's button. What must not run twice is safe in it: `onPress={() => this.submit(…)}`. */
export function Button(props: Props) {
  const { text, onPress, outlined, disabled, color = Variable.light_oragge } = props;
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
  const textColor = disabled ? Variable.dark_grey : outlined ? color : Variable.white;
  return (
    <Pressable
      accessibilityRole="button"
      aria-disabled={disabled || isBusy}
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        outlined ? [styles.outlined, { borderColor: color }] : { backgroundColor: color },
        disabled && styles.disabled,
        props.style,
        pressed && (color === Variable.light_oragge && !outlined ? styles.pressed : styles.faded),
      ]}
    >
      {isBusy && <ActivityIndicator size="small" color={textColor} />}
      <Text numberOfLines={1} style={[styles.text, { color: textColor }, props.textStyle]}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  outlined: { borderWidth: 1, backgroundColor: Variable.white },
  disabled: { borderWidth: 0, backgroundColor: '#ECEEF3' },
  pressed: { backgroundColor: '#F4782D' },
  faded: { opacity: 0.7 },
  text: { flexShrink: 1, fontSize: Variable.font16, fontWeight: '600' },
});
