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
import { Page } from '@/core/Page';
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

/** A picture that is neither is drawn or gone. */
type PictureState = 'awaited' | 'missing' | undefined;

/** Hears of every network picture inside it when it is awaited, drawn or can't be had. */
export const PictureWatch = createContext<
  ((picture: string, state: PictureState) => void) | undefined
>(undefined);

/** Where a network picture tells what has become of it, if anybody wants to know. */
function useWatch(uri: string): ((state: PictureState) => void) | undefined {
  const watch = useContext(PictureWatch);
  const picture = useId();
  useLayoutEffect(() => {
    watch?.(picture, 'awaited');
    return () => watch?.(picture, undefined);
  }, [watch, picture, uri]);
  return watch && ((state) => watch(picture, state));
}

/** A picture over a placeholder, which stays until the picture covers it. Network pictures are kept on the device. */
export class CacheImage extends Area<Props> {
  override renderArea() {
    const { source, style, hideBackground } = this.props;
    const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
    return (
      <View style={[style, styles.frame]}>
        {!hideBackground && <Placeholder isForGood={!uri} />}
        {source && this.renderPicture(source, uri)}
      </View>
    );
  }

  private renderPicture(source: ImageSourcePropType, uri: string | undefined) {
    const { resizeMode = 'cover', fallback, children } = this.props;
    const style = [styles.fill, styles.picture];
    if (!uri) return <Image source={source} style={style} resizeMode={resizeMode} />;
    return (
      <NetworkPicture uri={uri} resizeMode={resizeMode} fallback={fallback}>
        {children}
      </NetworkPicture>
    );
  }
}

/** In lists there are many of them, and the cached view is much quicker to build. */
function Placeholder({ isForGood }: { isForGood: boolean }) {
  const style = [styles.fill, styles.placeholder];
  if (!useContext(PictureWatch))
    return <CachedPicture source={Images.image_loading} style={style} contentFit="cover" />;
  // Who captures what is drawn doesn't want it.
  return isForGood ? null : <Image source={Images.image_loading} style={style} />;
}

type NetworkPictureProps = {
  uri: string;
  resizeMode: keyof typeof contentFit;
  fallback?: ReactNode;
  children?: ReactNode;
};

/** One that can't be had gives way to its fallback until a screen has loaded again. */
function NetworkPicture({ uri, resizeMode, fallback, children }: NetworkPictureProps) {
  const tell = useWatch(uri);
  const [missing, setMissing] = useState<string>();
  const style = [styles.fill, styles.picture];
  const attempt = () => `${Page.loads} ${uri}`;
  const onError = () => {
    setMissing(attempt());
    tell?.(fallback ? undefined : 'missing');
  };
  if (missing === attempt()) return <View style={style}>{fallback ?? children}</View>;
  // Who waits for a picture wants to capture it, which Android can't with those of the cached view.
  if (children || tell) {
    return (
      <ImageBackground
        key={missing}
        source={{ uri }}
        style={style}
        resizeMode={resizeMode}
        fadeDuration={0}
        onLoad={() => tell?.(undefined)}
        onError={onError}
      >
        {children}
      </ImageBackground>
    );
  }
  return (
    <CachedPicture
      key={missing}
      source={{ uri }}
      style={style}
      contentFit={contentFit[resizeMode]}
      onError={onError}
    />
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  placeholder: { zIndex: 10 },
  picture: { zIndex: 20 },
});
