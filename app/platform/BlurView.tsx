import { BlurView as SystemBlur } from 'expo-blur';
import type { RefObject } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

/** On Android what is to be blurred must be drawn inside one of these and given as `target`. */
export { BlurTargetView } from 'expo-blur';

type Props = {
  tint: 'light' | 'dark';
  /** 0 to 100. */
  strength: number;
  target?: RefObject<View | null>;
  style?: StyleProp<ViewStyle>;
};

/** Blurs what lies behind it. Android without a target only tints it. */
export function BlurView({ tint, strength, target, style }: Props) {
  return (
    <SystemBlur
      tint={tint}
      intensity={strength}
      blurTarget={target}
      blurMethod={target ? 'dimezisBlurViewSdk31Plus' : 'none'}
      style={style}
    />
  );
}
