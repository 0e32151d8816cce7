import { Image, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import type { StyleProp } from 'react-native';

import { Images } from '@/res/images';

/** A network picture as high as it wants to be at its width, which the style tells. */
export function WholePicture({ url, style }: { url: string; style: StyleProp<ImageStyle> }) {
  const [aspectRatio, setAspectRatio] = useState(1);
  return (
    <Image
      source={url}
      placeholder={Images.image_loading}
      style={[style, { aspectRatio }]}
      onLoad={({ source }) => setAspectRatio(source.width / source.height)}
    />
  );
}
