/*
 * Fills the full-screen column with the speeds from VideoProcess, each named by its id, and hands
 * the chosen one to the player.
 */
import { VideoProcess } from '@/core/stores/VideoProcess';

import type { Playback } from '../Playback';
import { OptionSheet } from './OptionSheet';

/** The speeds, in full screen. */
export class VideoRates extends OptionSheet<{ id: string; name: string }, Playback> {
  protected override options = () => VideoProcess.rates.map(({ id }) => ({ id, name: id }));
  protected override current = VideoProcess.getRate;
  protected override onPress = (id: string) => this.props.parent.changeRate(id);
}
