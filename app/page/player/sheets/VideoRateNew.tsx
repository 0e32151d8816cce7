/*
 * Lays a row of speeds over the small picture and gives the chosen one to the player. Showing and
 * hiding set a plain flag and redraw. Both the drawing and the back button go by the same test,
 * which also demands that the player isn't in full screen. The speeds and the current one are read
 * from VideoProcess at each drawing.
 */
import { Pressable, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { Variable } from '@/design/Variable';

import { rateLabel } from '../rules';
import type { Playback } from '../Playback';

/** The speeds in a row over the small picture. */
export class VideoRateNew extends Area<{ parent: Playback }> {
  private isShow = false;

  /**
   * Listens from mounting on, not just while the row is open, so onBack must report when it had no
   * use for the press.
   */
  protected override didMount() {
    this.listenBack(this.onBack);
  }

  private isDrawn = () => this.isShow && !this.props.parent.fullScreen;

  private onBack = () => {
    // Asked before hide(), which clears the flag; asked afterwards, the answer would be false even
    // though the press closed the row.
    const isUsed = this.isDrawn();
    if (isUsed) this.hide();
    return isUsed;
  };

  show = (): void => this.change(true);
  hide = (): void => this.change(false);

  private change(isShow: boolean) {
    this.isShow = isShow;
    this._refresh();
  }

  private onPressItem = (id: string) => {
    this.props.parent.changeRate(id);
    this.hide();
  };

  override renderArea() {
    if (!this.isDrawn()) return null;
    // A press beside the pills closes the row without a choice. With accessible left on, a screen
    // reader would take the whole cover for one element and not reach the single speeds.
    return (
      <Pressable accessible={false} style={styles.cover} onPress={this.hide}>
        {VideoProcess.rates.map(({ id }) => (
          <TouchableOpacity
            key={id}
            role="radio"
            aria-checked={id === VideoProcess.getRate()}
            hitSlop={{ top: 12, bottom: 12 }}
            style={styles.pill}
            onPress={() => this.onPressItem(id)}
          >
            <Text style={[styles.text, id === VideoProcess.getRate() && styles.current]}>
              {rateLabel(id)}
            </Text>
          </TouchableOpacity>
        ))}
      </Pressable>
    );
  }
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 28,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  pill: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255,255,255,0.2)',
    backgroundColor: Variable.black_two,
  },
  text: { fontSize: Variable.font14, fontWeight: 'bold', color: Variable.white },
  current: { color: Variable.light_oragge },
});
