import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { AgeButton } from '@/common/widgets/parts/AgeButton';
import { Area } from '@/core/Area';
import type { AgeGroupCode } from '@/core/stores/AgeGroup';

import { Group } from './Group';

type Props = { ageGroup: AgeGroupCode; onToggleAge: () => void };

/** The title bar of the hot topics, with the age that they are for. */
export class LearnHomeBar extends Area<Props> {
  override renderArea() {
    const { ageGroup, onToggleAge } = this.props;
    return (
      <>
        <PlainTitleBar
          parent={this}
          title="热门专题"
          right={<AgeButton age={ageGroup} onPress={onToggleAge} />}
        />
        <Group parent={this} />
      </>
    );
  }
}
