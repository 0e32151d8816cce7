/*
 * Connects a question's recorded answer to the shared audio bar, which does the playing. The
 * address is given as a function, so it is built only when the bar asks for it. Without
 * link_access the bar gets onShowAddVip, which is called instead of loading.
 */
import { AudioBar } from '@/common/widgets/media/AudioBar';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';

import type { ExpertQuestionDetailRecord } from '../records';
import { audioAddress } from './audioRules';

type Props = {
  id: number | string;
  data: ExpertQuestionDetailRecord;
  /** In place of playing, for who may not listen. */
  onShowAddVip: () => void;
};

/** Plays a recorded answer. */
export class AudioPlayer extends Area<Props> {
  override renderArea() {
    const { id, data, onShowAddVip } = this.props;
    return (
      <AudioBar
        parent={this}
        address={() => audioAddress(data.link, id)}
        seconds={data.link_duration}
        title={data.summary || '专家支招'}
        onPlay={() => GA.event('expert', 'EVENT_CLICK_EXPERT_PLAY')}
        onLocked={data.link_access ? undefined : onShowAddVip}
      />
    );
  }
}
