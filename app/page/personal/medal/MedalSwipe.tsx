import { StyleSheet, View } from 'react-native';

import { CarouselView } from '@/common/widgets/tabs/CarouselView';

import type { MedalStep } from './records';
import { ShiningMedal } from './ShiningMedal';

type Props = {
  /** How many levels were reached. */
  level: number;
  /** The level on show, from 0. */
  current: number;
  onTurn: (index: number) => void;
};

/** The levels of a medal side by side. The one in the middle shines when it was reached. */
export class MedalSwipe extends CarouselView<MedalStep, Props> {
  override selfProps() {
    return {
      ...super.selfProps(),
      width: this.wp(52),
      height: 240,
      index: this.props.current,
      onSnapToItem: this.props.onTurn,
    };
  }

  override renderOne({ item, index }: { item: MedalStep; index: number }) {
    const { current, level } = this.props;
    return (
      <View style={styles.step}>
        <ShiningMedal thumb={item.thumb} isShow={index === current && index < level} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ step: { alignItems: 'center' } });
