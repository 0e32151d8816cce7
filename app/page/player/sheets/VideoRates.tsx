import { VideoProcess } from '@/core/stores/VideoProcess';

import { OptionSheet } from './OptionSheet';

/** The speeds, in full screen. */
export class VideoRates extends OptionSheet {
  protected override options = () => VideoProcess.rates.map(({ id }) => ({ id, name: id }));
  protected override current = VideoProcess.getRate;
  protected override onPress = (id: string) => this.props.parent.changeRate(id);
}
