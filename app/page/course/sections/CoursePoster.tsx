import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/CacheImage';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** The place of the player while there is none, with the way back where the player has it. */
export const PosterFrame = ({ thumb, children }: { thumb?: string; children?: ReactNode }) => (
  <View style={styles.frame}>
    <CacheImage source={thumb ? { uri: thumb } : undefined} style={StyleSheet.absoluteFill} />
    {children}
    <LinearGradient
      pointerEvents="none"
      colors={['rgba(0,0,0,0.45)', 'rgba(0,0,0,0)']}
      style={styles.shade}
    />
    <BackButton style={styles.back} size={24} />
  </View>
);

/** The course's picture. A press anywhere on it plays. */
export const CoursePoster = ({ thumb, onPress }: { thumb: string; onPress: () => void }) => (
  <PosterFrame thumb={thumb}>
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

const width = Variable.wWdith;

const styles = StyleSheet.create({
  frame: { width, height: (width / 16) * 9, backgroundColor: Variable.white_two },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: 55 },
  back: { position: 'absolute', top: 5, left: 0 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: 50, height: 50 },
});
