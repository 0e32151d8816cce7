import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/CacheImage';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { Refusal } from '../rules';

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

type NoAccessProps = Refusal & { thumb: string; onPress: () => void };

/** Tells who pressed play in vain how to get the course. */
export const NoAccessPoster = ({ thumb, lines, button, isBare, onPress }: NoAccessProps) => (
  <PosterFrame thumb={thumb}>
    <View style={[styles.cover, isBare ? styles.black : styles.dark]}>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
      {button && (
        <TouchableOpacity
          style={styles.button}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={onPress}
        >
          <Text style={styles.buttonText}>{button} →</Text>
        </TouchableOpacity>
      )}
    </View>
  </PosterFrame>
);

const width = Variable.wWdith;

const styles = StyleSheet.create({
  frame: { width, height: (width / 16) * 9, backgroundColor: Variable.white_two },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: 55 },
  back: { position: 'absolute', top: 5, left: 0 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
  },
  play: { width: 50, height: 50 },
  black: { backgroundColor: Variable.black_two },
  dark: { backgroundColor: 'rgba(0,0,0,0.8)' },
  line: {
    fontSize: Variable.font14,
    lineHeight: 22,
    textAlign: 'center',
    color: Variable.white,
  },
  button: {
    height: 40,
    marginTop: 16,
    paddingHorizontal: 28,
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Variable.light_oragge,
  },
  buttonText: { fontSize: Variable.font15, fontWeight: '600', color: Variable.white },
});
