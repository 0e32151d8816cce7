/*
 * Shows the course's material in full, or a cropped preview under a nearly opaque mask.
 * `mayReadMaterial` makes the choice from the page's record. The mask carries a message and a
 * pulsing button that leads to the membership page.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { hasNativeAnimation } from '@/platform/system';
import { Images } from '@/res/images';

import { mayReadMaterial } from '../rules';
import { Content } from './Content';
import type { SectionProps } from './SectionProps';

/** The course's worksheets and summaries. Who hasn't the course sees that there is something. */
export const DataPage = ({ parent }: SectionProps) => {
  // Built once and used by both branches; the preview is the same content, cut off by the frame's
  // height.
  const material = <Content parent={parent} data={parent.data.info.material} />;
  if (mayReadMaterial(parent.data)) return material;
  return (
    <View style={styles.preview}>
      {material}
      <View style={styles.mask}>
        <Image source={Images.data_mask_desc} style={styles.message} />
        <JoinButton
          onPress={() => {
            // Playing stops first, because navigating to another screen doesn't by itself end it.
            parent.stopPlay();
            parent.naviTo('VipHome');
          }}
        />
      </View>
    </View>
  );
};

/** It pulses. */
function JoinButton({ onPress }: { onPress: () => void }) {
  // The initialiser function creates the value once, so redraws keep the same one and the pulse
  // goes on unbroken.
  const [beat] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const pulse = Animated.loop(
      Animated.timing(beat, {
        toValue: 1,
        duration: 4000,
        easing: Easing.linear,
        useNativeDriver: hasNativeAnimation,
      }),
    );
    pulse.start();
    // An endless loop must be stopped when the button goes.
    return () => pulse.stop();
  }, [beat]);
  // Grows from 1 to 1.2 in two seconds and shrinks back in two; a quarter of the way gives 1.1.
  // Start and end are equal, so the loop has no visible seam.
  const scale = beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.2, 1] });
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      accessibilityRole="button"
      accessibilityLabel="开通会员"
      onPress={onPress}
    >
      <Animated.Image
        source={Images.data_mask_button}
        style={[styles.button, { transform: [{ scale }] }]}
      />
    </TouchableOpacity>
  );
}

const width = Variable.wWdith - 80;
/** What the mask says, with its button. */
const MASK_HEIGHT = 240;

/**
 * The preview leaves 378 points of the window to the rest: a height of 800 gives 422, while 568
 * would give 190 and is raised to 240. On a window 375 wide the mask needs 75 + 101 + 5 + 53,
 * about 234, which fits.
 */
const styles = StyleSheet.create({
  preview: { height: Math.max(Variable.wHeight - 378, MASK_HEIGHT), overflow: 'hidden' },
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    paddingTop: 75,
    backgroundColor: 'rgba(255,255,255,0.96)',
  },
  message: { width, height: (width * 219) / 640 },
  button: { width: 120, height: 53.33, marginTop: 5 },
});
