/*
 * Draws up to three square pictures side by side, or nothing when the list is empty or missing.
 * Unless the row is still, each picture is a button that passes its address to the one preview
 * mounted behind them all. A still row has neither buttons nor preview, so touches are left to the
 * view around it.
 */
import { createRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { CacheImage } from './CacheImage';
import { ImagePreview } from './ImagePreview';

type Props = {
  pictures: readonly string[] | null | undefined;
  /** A tap belongs to what the pictures stand in. */
  isStill?: boolean;
};

/**
 * Addresses beyond these are dropped: of five, the last two are neither drawn nor to be opened in
 * the preview.
 */
const SHOWN = 3;

/** The pictures of a post. A tap shows one in full. */
export class PictureRow extends Area<Props> {
  private preview = createRef<ImagePreview>();

  override renderArea() {
    const { pictures, isStill } = this.props;
    if (!pictures?.length) return null;
    return (
      <View style={styles.row}>
        {pictures
          .slice(0, SHOWN)
          .map((url, place) =>
            isStill ? (
              <CacheImage key={place} source={{ uri: url }} style={styles.picture} />
            ) : (
              this.renderButton(url, place)
            ),
          )}
        {!isStill && <ImagePreview ref={this.preview} />}
      </View>
    );
  }

  private renderButton(url: string, place: number) {
    return (
      <TouchableOpacity
        key={place}
        activeOpacity={0.8}
        accessibilityRole="imagebutton"
        accessibilityLabel="查看图片"
        onPress={() => this.preview.current?.show(url)}
      >
        <CacheImage source={{ uri: url }} style={styles.picture} />
      </TouchableOpacity>
    );
  }
}

/**
 * With `wWdith` at 384 a side is (384 - 84) / 3 = 100, and the row with its two gaps of 10 takes
 * 320.
 */
const SIDE = (Variable.wWdith - 84) / SHOWN;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginTop: 10 },
  picture: { width: SIDE, height: SIDE, borderRadius: 8 },
});
