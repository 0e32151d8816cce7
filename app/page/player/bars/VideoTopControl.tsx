import { LinearGradient } from 'expo-linear-gradient';
import { createRef, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { isAndroid } from '@/platform/system';

import { VideoAnimated } from '../overlays/VideoAnimated';
import type { PlayerScreen } from '../PlayerScreen';
import { VideoButton } from './VideoButton';

type Props = {
  parent: PlayerScreen;
  /** Beside the way back. */
  title?: string;
  /** The buttons at its right end. */
  children?: ReactNode;
};

/**
 * The bar along the picture's upper edge: the way back and the player's own buttons. In portrait the
 * way back stays when the controls hide.
 */
export class VideoTopControl extends Area<Props> {
  private bar = createRef<VideoAnimated>();
  private buttons = createRef<VideoAnimated>();

  show(): void {
    this.bar.current?.show();
    this.buttons.current?.show();
  }

  hide(): void {
    this.buttons.current?.hide(); // in a browser they hear touches even inside a hidden bar
    if (this.props.parent.fullScreen) this.bar.current?.hide();
  }

  override renderArea() {
    const { parent, title, children } = this.props;
    return (
      <VideoAnimated ref={this.bar} style={[styles.bar, parent.fullScreen && styles.wide]}>
        <LinearGradient
          pointerEvents="none"
          colors={['rgba(0,0,0,0.65)', 'rgba(0,0,0,0)']}
          style={StyleSheet.absoluteFill}
        />
        <VideoButton label="返回" icon="Arrow" size={24} onPress={() => parent.leave()} />
        <View style={styles.gap}>
          {title && (
            <Text style={styles.title} numberOfLines={1}>
              {title}
            </Text>
          )}
        </View>
        <VideoAnimated ref={this.buttons} style={styles.buttons}>
          {children}
        </VideoAnimated>
      </VideoAnimated>
    );
  }
}

/** Android shows the status bar in full screen, too. */
const STATUS_BAR = isAndroid ? Variable.barHeight : 0;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
  },
  wide: { height: 55 + STATUS_BAR, paddingTop: STATUS_BAR, paddingHorizontal: 16 },
  gap: { flex: 1 },
  title: {
    maxWidth: Math.max(Variable.wWdith, Variable.wHeight) / 2,
    fontSize: Variable.font16,
    fontWeight: '500',
    color: Variable.white,
  },
  buttons: { flexDirection: 'row' },
});
