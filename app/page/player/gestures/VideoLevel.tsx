/*
 * Draws a box with an icon and a bar of up to 16 segments for a level from 0 to 1. VideoGesture
 * drives it through a ref: `update` stores the level and redraws, `hide` removes it again. The
 * stored level thus also decides whether anything is visible.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { PlayerScreen } from '../PlayerScreen';

const SEGMENTS = 16;

type Props = { parent: PlayerScreen; icon: IconName; name: string };

/** How bright or loud it is while that changes: in the middle of full screen, else below the picture. */
export class VideoLevel extends Area<Props> {
  /** 0 to 1; nothing is drawn without it. */
  private percent?: number;

  update(percent: number): void {
    this.percent = percent;
    this._refresh();
  }

  hide(): void {
    // VideoGesture hides both levels and the seek box together, though often none is showing; this
    // spares the redraw.
    if (this.percent === undefined) return;
    this.percent = undefined;
    this._refresh();
  }

  override renderArea() {
    const { percent } = this;
    // Compared with undefined because 0 is a real level, drawn as an empty bar.
    if (percent === undefined) return null;
    const { parent, icon, name } = this.props;
    const { fullScreen } = parent;
    const size = fullScreen ? 155 : 120;
    // With a width of 375 this gives (375 - 155) / 2 = 110 in full screen and 0.75 * 375 = 281.25
    // otherwise.
    const top = fullScreen ? (this.width() - size) / 2 : 0.75 * this.width();
    // The bar's width follows from it: 16 segments of 7, 15 gaps of 1 and two borders of 1 make
    // 129, which is 16 * (7 + 1) + 1. The number of segments is rounded up, so 0.5 fills 8 and
    // even 0.01 fills one.
    const segment = fullScreen ? 7 : 5;
    return (
      <View style={[styles.place, { top }]}>
        <View style={[styles.box, { width: size, height: size }]}>
          {fullScreen && <Text style={styles.name}>{name}</Text>}
          <IconFont
            name={icon}
            size={fullScreen && icon === 'VideoVolume' ? 55 : 72}
            color="#585a5d"
          />
          <View style={[styles.bar, { width: SEGMENTS * (segment + 1) + 1 }]}>
            {Array.from({ length: Math.ceil(SEGMENTS * percent) }, (_, place) => (
              <View key={place} style={[styles.segment, { width: segment }]} />
            ))}
          </View>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  box: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 13,
    borderRadius: 10,
    backgroundColor: 'rgba(220,222,225,0.9)',
  },
  name: { fontSize: 16, color: Variable.greyish_brown },
  bar: {
    height: 7,
    flexDirection: 'row',
    gap: 1,
    borderWidth: 1,
    borderColor: '#5c5e61',
    backgroundColor: '#5c5e61',
  },
  segment: { height: 5, backgroundColor: Variable.white },
});
