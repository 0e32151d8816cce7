/*
 * Shows the levels of one medal as a swipe, a row of numbered markers and a text with a share
 * button. All three follow a single index, which starts at the reached step and changes when the
 * swipe reports a turn. Steps count from 0 while `data.level` counts from 1, so a step is lit when
 * it is smaller than the level.
 */
import { Fragment } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { MedalSwipe } from './MedalSwipe';
import { MedalText } from './MedalText';
import type { MedalDetail } from './records';
import { reachedStep } from './rules';

type Props = {
  data: MedalDetail;
  /** Is given the level on show, from 1, or 0 when it wasn't reached. */
  onShare: (level: number) => unknown;
};

/** A growth medal: its levels to be leafed through, beginning with the one reached. */
export class Level extends Area<Props> {
  /** The level on show, from 0. */
  private index = reachedStep(this.props.data);

  /**
   * The index is a plain field, so without the refresh the markers and the text would stay at the
   * old level.
   */
  private onTurn = (index: number) => {
    this.index = index;
    this._refresh();
  };

  override renderArea() {
    const { index } = this;
    const { data, onShare } = this.props;
    // With level 2, index 1 is lit and shares 2; index 2 is titled "Lv.3" but unlit, and shares 0.
    const isLit = index < data.level;
    return (
      <View style={styles.page}>
        <MedalSwipe data={data.medals} level={data.level} current={index} onTurn={this.onTurn} />
        <View style={styles.markers}>{data.medals.map((_, step) => this.renderMarker(step))}</View>
        <MedalText
          title={`${data.name} Lv.${index + 1}`}
          desc={data.medals[index]?.desc}
          isLit={isLit}
          onShare={() => onShare(isLit ? index + 1 : 0)}
        />
      </View>
    );
  }

  /**
   * Two things choose the icon: whether the step is reached and whether it is on show. The line is
   * drawn before each step but the first, so three markers get two lines.
   */
  private renderMarker(step: number) {
    const isLit = step < this.props.data.level;
    const isCurrent = step === this.index;
    const lit = isCurrent ? Images.icon_medal_gs : Images.icon_medal_g;
    const unlit = isCurrent ? Images.icon_medal_s : Images.icon_medal_n;
    return (
      <Fragment key={step}>
        {step > 0 && <View style={styles.line} />}
        <View style={styles.marker}>
          <Image source={isLit ? lit : unlit} style={styles.icon} />
          <Text style={[styles.label, isLit && styles.litLabel]}>{step + 1}级</Text>
        </View>
      </Fragment>
    );
  }
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 104 },
  markers: { flexDirection: 'row' },
  marker: { width: 25, alignItems: 'center' },
  icon: { width: 25, height: 25 },
  line: {
    width: 36,
    height: 3,
    marginTop: 11,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#979797',
    backgroundColor: '#d8d8d8',
  },
  label: { marginTop: 6, fontSize: Variable.font12, color: '#979797' },
  litLabel: { color: Variable.light_oragge },
});
