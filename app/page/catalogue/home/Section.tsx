import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import type { Base } from '@/core/Base';
import { Variable } from '@/design/Variable';
import { SectionHeading } from '@/page/college/sections/SectionHeading';

import type { CourseHomeData } from './records';

/** What every section of the course home is given. It draws nothing when its own entry is missing. */
export type SectionProps = { parent: Base<object>; home: CourseHomeData };

type Props = {
  title: string;
  subtitle?: string;
  /** Right behind the title. */
  button?: ReactNode;
  onPressAll?: () => void;
  /** In place of the way to the whole list. */
  right?: ReactNode;
  children?: ReactNode;
};

/** A section with its title, and the way to the whole list. */
export function Section({ title, subtitle, button, onPressAll, right, children }: Props) {
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <SectionHeading
          title={title}
          line={subtitle}
          button={button}
          more={onPressAll && { text: '全部', onPress: onPressAll }}
          right={right}
        />
      </View>
      {children}
    </View>
  );
}

type PictureProps = {
  thumb?: string;
  width: number;
  height: number;
  /** At the lower right: a length, or other short words. */
  text?: string;
};

export function CoursePicture({ thumb, width, height, text }: PictureProps) {
  return (
    <View style={[styles.picture, { width, height }]}>
      <CacheImage source={{ uri: thumb }} style={StyleSheet.absoluteFill} />
      {text ? (
        <LinearGradient colors={['transparent', 'rgba(0,0,0,0.5)']} style={styles.fade}>
          <Text style={styles.text} numberOfLines={1}>
            {text}
          </Text>
        </LinearGradient>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 8 },
  heading: { paddingHorizontal: 16 },
  picture: { borderRadius: 7, backgroundColor: Variable.light_grey, overflow: 'hidden' },
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 14,
    paddingBottom: 5,
    paddingHorizontal: 8,
  },
  text: { textAlign: 'right', fontSize: Variable.font11, color: Variable.white },
});
