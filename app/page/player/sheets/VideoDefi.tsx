import type { Playback } from '../Playback';
import type { DefinitionOption } from '../records';
import { OptionSheet } from './OptionSheet';

/** The qualities in which the video can be had. */
export class VideoDefi extends OptionSheet<DefinitionOption, Playback> {
  protected override options = () => this.props.parent.defis;
  protected override current = () => this.props.parent.defi;
  protected override onPress = (id: string) => this.props.parent.changeDefi(id);
}
