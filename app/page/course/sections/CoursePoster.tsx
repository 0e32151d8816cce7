/*
 * Draws the 16:9 picture area that stands where the player will be. `PosterFrame` stacks the
 * thumbnail, a shade along the top and then its children, so what is passed in lies above both.
 * `CoursePoster` fills that frame with one large button and a play icon in its middle.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

type Props = { thumb?: string; children?: ReactNode };

/** The place of the player while there is none; dark above, for the buttons that lie there. */
export const PosterFrame = ({ thumb, children }: Props) => (
  <View style={styles.frame}>
    <CacheImage source={thumb ? { uri: thumb } : undefined} style={StyleSheet.absoluteFill} />
    <LinearGradient
      pointerEvents="none"
      colors={['rgba(0,0,0,0.45)', 'rgba(0,0,0,0)']}
      style={styles.shade}
    />
    {children}
  </View>
);

/** The course's picture. A press anywhere on it plays. */
export const CoursePoster = ({ onPress, ...frame }: Props & { onPress: () => void }) => (
  <PosterFrame {...frame}>
    <TouchableOpacity
      style={styles.cover}
      activeOpacity={0.8}
      accessibilityRole="button"
      accessibilityLabel="播放"
      onPress={onPress}
    >
      <Image source={Images.icon_videoplay} style={styles.play} />
    </TouchableOpacity>
  </PosterFrame>
);

/**
 * The frame takes the full width at 16:9: a width of 360 gives a height of 360 / 16 * 9 = 202.5.
 */
const width = Variable.wWdith;

/**
 * `cover` fills the frame, so the area that reacts is the whole picture and not the 50-point icon.
 */
const styles = StyleSheet.create({
  frame: { width, height: (width / 16) * 9, backgroundColor: Variable.white_two },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: 55 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: 50, height: 50 },
});
