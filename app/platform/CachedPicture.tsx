import { Image } from 'expo-image';
import type { ImageRequireSource, ImageStyle, ImageURISource, StyleProp } from 'react-native';

export type CachedPictureProps = {
  source: ImageURISource | ImageRequireSource;
  contentFit?: 'cover' | 'contain' | 'fill';
  /** Lengths and places only. */
  style: StyleProp<ImageStyle>;
  onError?: () => void;
};

/** A picture that is kept on the device and fades in; nothing is seen of one that can't be had. */
export const CachedPicture = (props: CachedPictureProps) => (
  <Image {...props} cachePolicy="memory-disk" transition={150} />
);
