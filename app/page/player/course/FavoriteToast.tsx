/*
 * Shows a short message over the middle of the picture and clears it after three seconds. The text
 * is the whole state: `show` sets it and starts the timer, the timer empties it, and an empty text
 * draws nothing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';

import type { PlayerScreen } from '../PlayerScreen';

const SHOWN_MS = 3000;

/** Full screen: tells whether the course is now among the favourites, and where to find them. */
export class FavoriteToast extends Area<{ parent: PlayerScreen }> {
  private text = '';
  private timer?: ReturnType<typeof setTimeout>;

  protected override willUnmount() {
    // Otherwise the timer would refresh an area that is gone.
    clearTimeout(this.timer);
  }

  show(isFavorite: boolean): void {
    this.say(isFavorite ? '收藏成功，在「我」-「收藏与关心」 中查看' : '已取消收藏');
    // Without this, a second message 2 s after the first would vanish after only 1 s, when the
    // first timer fires.
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.say(''), SHOWN_MS);
  }

  private say(text: string) {
    this.text = text;
    this._refresh();
  }

  override renderArea() {
    if (!this.text || !this.props.parent.fullScreen) return null;
    return (
      <View pointerEvents="none" style={styles.place}>
        <Text style={styles.text}>{this.text}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {
    paddingHorizontal: 7,
    paddingVertical: 9,
    borderRadius: 6,
    overflow: 'hidden',
    color: 'rgb(216,216,216)',
    backgroundColor: 'rgba(51,51,51,0.9)',
  },
});
