/*
 * Draws the two rows of filter controls and holds no filter state of its own: what is lit comes
 * from the `filter` prop, and presses go back through callbacks. The group titles and the last
 * chip open a panel by way of show, which measures the bar first to report where the panel may
 * begin. The day chips and the reset button call their callbacks directly.
 */
import { createRef } from 'react';
import { Image, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { PanelType } from './FilterPanel';
import { GROUPS, isChosen, type Filter } from './rules';

type Props = {
  filter: Filter;
  /** The panel that is open. */
  open?: PanelType;
  /** `bottom`: where on the window the row ends that the panel leaves free. */
  onOpen: (type: PanelType, bottom: number) => void;
  onDays: (days: 3 | 7) => void;
  onReset: () => void;
};

/**
 * The height of the title row; ROWS is that of both rows together, which leaves 68 - 32 = 36 for
 * the chips. The styles and show share these numbers, so the panel's position follows when they
 * change.
 */
const ROW = 32;
const ROWS = 68;

/** What the counsellors are looked for by. */
export class ConsultFilter extends Area<Props> {
  private bar = createRef<View>();

  /**
   * Measures at each press, as the bar's place on the window can change. The time panel leaves
   * both rows free, the others just the titles: with the bar's top at 200 it reports 268 for
   * 'time' and 232 otherwise. While the bar isn't mounted, nothing opens.
   */
  private show(type: PanelType) {
    this.bar.current?.measureInWindow((_left, top) =>
      this.props.onOpen(type, top + (type === 'time' ? ROWS : ROW)),
    );
  }

  override renderArea() {
    const { filter, open, onDays, onReset } = this.props;
    // A date or a period alone is enough to light the last chip. `days` is left out, since it has
    // two chips of its own.
    const hasTimes = !!filter.date.length || !!filter.period.length;
    // The measured View needs `collapsable={false}`: Android may otherwise flatten it away, and
    // there would be no native view to measure.
    return (
      <View style={styles.ground}>
        <View ref={this.bar} collapsable={false} style={styles.bar}>
          <View style={styles.groups}>
            {GROUPS.map(({ group, title }) => {
              // The colour tells whether the group has a choice, the arrow whether its panel is
              // open. The two are independent, so a closed group can still be lit.
              const color = isChosen(filter, group) ? Variable.light_oragge : Variable.dark_grey;
              return (
                <TouchableOpacity
                  key={group}
                  style={styles.group}
                  accessibilityRole="button"
                  aria-expanded={open === group}
                  onPress={() => this.show(group)}
                >
                  <Text style={[styles.title, { color }]}>{title}</Text>
                  <IconFont name={open === group ? 'Up' : 'Down'} size={10} color={color} />
                </TouchableOpacity>
              );
            })}
            <TouchableOpacity
              hitSlop={8}
              accessibilityRole="button"
              accessibilityLabel="清空筛选"
              onPress={onReset}
            >
              <Image source={Images.clean} style={styles.clean} />
            </TouchableOpacity>
          </View>
          <View style={styles.chips}>
            {this.renderChip('近3日可约', filter.days === 3, () => onDays(3))}
            {this.renderChip('近7日可约', filter.days === 7, () => onDays(7))}
            {this.renderChip('更多时间', hasTimes, () => this.show('time'))}
          </View>
        </View>
      </View>
    );
  }

  /**
   * A lit chip calls the same onPress as an unlit one, so whether a second press takes the choice
   * back is up to the owner of the filter.
   */
  private renderChip(label: string, isOn: boolean, onPress: () => void) {
    return (
      <Pressable
        style={[styles.chip, isOn && styles.on]}
        accessibilityRole="button"
        aria-pressed={isOn}
        onPress={onPress}
      >
        <Text style={[styles.label, isOn && styles.onLabel]}>{label}</Text>
      </Pressable>
    );
  }
}

/**
 * The bar is 8 higher than its rows, 76 in all. The rows start at its top, so the spare space lies
 * below the chips.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: '#79C6FF' },
  bar: {
    height: ROWS + 8,
    paddingHorizontal: 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Variable.white,
  },
  groups: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  group: { height: ROW, flexDirection: 'row', alignItems: 'center', gap: 3 },
  title: { fontSize: Variable.font13 },
  clean: { width: 21, height: 18 },
  chips: { height: ROWS - ROW, flexDirection: 'row', alignItems: 'center', gap: 10 },
  chip: {
    height: 24,
    paddingHorizontal: 10,
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colour.page,
  },
  on: { backgroundColor: Colour.brandPale },
  label: { fontSize: Variable.font11, color: Variable.dark_grey },
  onLabel: { color: Variable.light_oragge },
});
