import type { RefObject } from 'react';
import { StyleSheet, type StyleProp, type View, type ViewStyle } from 'react-native';

import { Area } from '@/core/Area';
import { BlurView } from '@/platform/BlurView';
import { isIOS } from '@/platform/system';

type Props = {
  blurType?: 'light' | 'dark';
  /** How strongly iOS blurs. */
  blurAmount?: number;
  /** How strongly the other systems blur. */
  blurRadius?: number;
  downsampleFactor?: number;
  style?: StyleProp<ViewStyle>;
};

/** A blurred layer over its parent, laid under the content of poster pop-ups. */
export class Blur extends Area<Props> {
  private target: RefObject<View | null> | undefined;

  /** Takes the parent's `viewRef` as what Android blurs; the view must be a `BlurTargetView`. */
  refreshBlur() {
    this.target = (this.parent as { viewRef?: RefObject<View | null> } | undefined)?.viewRef;
    this.parent?._refresh();
  }

  override renderArea() {
    const { blurType = 'light', blurAmount = 3, blurRadius = 3, downsampleFactor = 7 } = this.props;
    return (
      <BlurView
        tint={blurType}
        strength={(isIOS ? blurAmount : blurRadius) * downsampleFactor}
        target={this.target}
        style={[StyleSheet.absoluteFill, this.props.style]}
      />
    );
  }
}
