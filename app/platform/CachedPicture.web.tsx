import type { CSSProperties } from 'react';
import { StyleSheet, type ImageURISource } from 'react-native';

import type { CachedPictureProps } from './CachedPicture';

/** The browser keeps pictures by itself, and its own element is the quickest to build in long lists. */
export function CachedPicture({ source, style, contentFit, onError }: CachedPictureProps) {
  // Pictures of the app are addresses here, too.
  const { uri } = source as ImageURISource;
  return (
    <img
      key={uri}
      src={uri}
      alt=""
      draggable={false}
      style={{ ...(StyleSheet.flatten(style) as CSSProperties), objectFit: contentFit }}
      onError={onError}
    />
  );
}
