import type { ComponentProps } from 'react';
import { Image, StyleSheet } from 'react-native';

import { Images } from '@/res/images';

import { CacheImage } from './CacheImage';

type Props = { uri?: string | null; style?: ComponentProps<typeof CacheImage>['style'] };

/** The picture of a person, or the one that stands for all who have none. */
export const Avatar = ({ uri, style }: Props) => (
  <CacheImage
    source={uri ? { uri } : Images.default_avatar}
    fallback={<Image source={Images.default_avatar} style={styles.whole} />}
    style={style}
  />
);

const styles = StyleSheet.create({ whole: { width: '100%', height: '100%' } });
