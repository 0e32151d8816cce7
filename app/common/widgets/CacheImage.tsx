import { createContext, useContext, useId, useLayoutEffect, useState, type ReactNode } from 'react';
import {
  Image,
  ImageBackground,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Area } from '@/core/Area';
import { CachedPicture } from '@/platform/CachedPicture';
import { Images } from '@/res/images';

type Props = {
  /** A network picture by its `uri`, or a local one. */
  source?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch';
  /** Nothing is shown until the picture is there. */
  hideBackground?: boolean;
  /** Stands in for a network picture that can't be loaded. */
  fallback?: ReactNode;
  children?: ReactNode;
};

const contentFit = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;

/** Hears of every network picture inside it when it is awaited and when it is there, or never will be. */
export const PictureWatch = createContext<
  ((picture: string, isAwaited: boolean) => void) | undefined
>(undefined);

/** What a network picture calls when it is drawn or has failed. */
function useWatch(uri: string): (() => void) | undefined {
  const watch = useContext(PictureWatch);
  const picture = useId();
  useLayoutEffect(() => {
    watch?.(picture, true);
    return () => watch?.(picture, false);
  }, [watch, picture, uri]);
  return watch && (() => watch(picture, false));
}

/** A picture over a placeholder, which stays until the picture covers it. Network pictures are kept on the device. */
export class CacheImage extends Area<Props> {
  override renderArea() {
    return (
      <View style={[this.props.style, styles.frame]}>
        {!this.props.hideBackground && <Placeholder />}
        {this.props.source && this.renderPicture(this.props.source)}
      </View>
    );
  }

  private renderPicture(source: ImageSourcePropType) {
    const { resizeMode = 'cover', fallback, children } = this.props;
    const style = [styles.fill, styles.picture];
    const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
    if (!uri) return <Image source={source} style={style} resizeMode={resizeMode} />;
    return (
      <NetworkPicture uri={uri} resizeMode={resizeMode} fallback={fallback}>
        {children}
      </NetworkPicture>
    );
  }
}

/** In lists there are many of them, and the cached view is much quicker to build. */
function Placeholder() {
  const style = [styles.fill, styles.placeholder];
  if (useContext(PictureWatch)) return <Image source={Images.image_loading} style={style} />;
  return <CachedPicture source={Images.image_loading} style={style} contentFit="cover" />;
}

type NetworkPictureProps = {
  uri: string;
  resizeMode: keyof typeof contentFit;
  fallback?: ReactNode;
  children?: ReactNode;
};

function NetworkPicture({ uri, resizeMode, fallback, children }: NetworkPictureProps) {
  const onEnd = useWatch(uri);
  const [missing, setMissing] = useState<string>();
  const style = [styles.fill, styles.picture];
  // Who waits for a picture wants to capture it, which Android can't with those of the cached view.
  if (children || onEnd) {
    return (
      <ImageBackground
        source={{ uri }}
        style={style}
        resizeMode={resizeMode}
        fadeDuration={0}
        onLoadEnd={onEnd}
      >
        {children}
      </ImageBackground>
    );
  }
  if (fallback && missing === uri) return fallback;
  return (
    <CachedPicture
      source={{ uri }}
      style={style}
      contentFit={contentFit[resizeMode]}
      onError={fallback ? () => setMissing(uri) : undefined}
    />
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  placeholder: { zIndex: 10 },
  picture: { zIndex: 20 },
});
