/*
 * Draws the panel in which a draft of the filter is edited, either for one option group or for
 * dates and periods together. The draft starts as the filter handed in and lives in `marks`; a tap
 * on a chip or a date goes through `toggle` to `mark`, which replaces the draft and redraws. A
 * confirm button hands the whole draft to `onConfirm`, while the dimmed area and the back press
 * only call `onClose`, so what was marked until then is not passed on.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { emit } from '@/platform/events';

import type { ConsultOptions, OptionGroup } from '../records';
import { ASSISTANT_PAGE, weekdayText } from '../rules';
import { FaceNotice } from '../sections/Notice';
import { Chip } from './Chip';
import { GROUPS, toggled, type Filter } from './rules';

/** The group that is open, or the further times. */
export type PanelType = Exclude<OptionGroup, 'period'> | 'time';

type Props = {
  type: PanelType;
  /** Its upper edge on the page: under the bar that opened it. */
  top: number;
  filter: Filter;
  options: Partial<ConsultOptions>;
  onClose: () => void;
  onConfirm: (filter: Filter) => void;
  /** Explains the times of day. */
  onExplain: () => void;
};

/** Lies over the list; only its button changes the filter. */
export class FilterPanel extends Area<Props> {
  /**
   * Read from the props once, when the panel is created. A `filter` that changes while the panel
   * stays open does not reach the draft.
   */
  private marks = this.props.filter;

  protected override didMount() {
    // On Android, taps would reach the rows under the panel.
    emit('_scrollTopEnable', false);
    // Registered together with the switch-off, because the setting concerns the page and would
    // otherwise stay off after the panel has gone.
    this.whenLeaving(() => emit('_scrollTopEnable', true));
    this.listenBack(() => {
      this.props.onClose();
      return true;
    });
  }

  /**
   * Builds a new object instead of changing the old one, since the first draft is the parent's own
   * filter. `marks` is a plain field and not React state, so without `_refresh` the chips would
   * keep their old look.
   */
  private mark(change: Partial<Filter>) {
    this.marks = { ...this.marks, ...change };
    this._refresh();
  }

  /**
   * The group names the key to replace, and the other groups keep their marks. With `pattern` at
   * [1], a tap on 2 gives [2] and a tap on 1 gives []; with `isMultiple` set, the tap on 2 gives
   * [1, 2].
   */
  private toggle(group: OptionGroup | 'date', id: number, isMultiple?: boolean) {
    this.mark({ [group]: toggled(this.marks[group], id, isMultiple) });
  }

  /**
   * An arrow function, so it can be handed to a button as it is and still reads the latest `marks`
   * at the press.
   */
  private confirm = () => this.props.onConfirm(this.marks);

  /**
   * The panel is as high as its content and scrolls once that is too long. The dimmed rest takes
   * the remaining height but keeps at least 60, which leaves room for the tap that closes.
   */
  override renderArea() {
    const { type, top, onClose } = this.props;
    return (
      <View style={[styles.area, { top }]}>
        <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
          {type === 'time' ? this.renderTimes() : this.renderGroup(type)}
        </ScrollView>
        <Pressable style={styles.dim} accessibilityLabel="关闭筛选" onPress={onClose} />
      </View>
    );
  }

  /**
   * Options that have not arrived give an empty row instead of an error. Marks are compared by id,
   * so names may change freely.
   */
  private renderChips(group: OptionGroup, isMultiple?: boolean) {
    return (
      <View style={styles.chips}>
        {this.props.options[group]?.map(({ id, name }) => (
          <Chip
            key={id}
            name={name}
            isMarked={this.marks[group].includes(id)}
            isSingle={!isMultiple}
            onPress={() => this.toggle(group, id, isMultiple)}
          />
        ))}
      </View>
    );
  }

  private renderGroup(group: Exclude<PanelType, 'time'>) {
    // Set for `tag` and `level`. For `age` and `pattern` it is undefined, which means a single
    // choice and no hint above the chips.
    const isMultiple = GROUPS.find((one) => one.group === group)?.isMultiple;
    // The first and the third way are those that lead to Beijing.
    const places = this.props.options.pattern?.map(({ id }) => id) ?? [];
    // Goes by the draft, so the notice comes and goes with the taps, before anything is confirmed.
    // With the ways 4, 5 and 6 on offer, marking 4 or 6 shows it and marking 5 does not. The check
    // for undefined covers lists with fewer than three ways.
    const isFace =
      group === 'pattern' &&
      [places[0], places[2]].some((id) => id !== undefined && this.marks.pattern.includes(id));
    return (
      <>
        {isMultiple && <Text style={styles.hint}>（可多选）</Text>}
        {this.renderChips(group, isMultiple)}
        {isFace && <FaceNotice />}
        <Button text="确定" style={styles.confirm} onPress={this.confirm} />
      </>
    );
  }

  private renderTitle(title: string, hint: string, more?: ReactNode) {
    return (
      <View style={styles.titleRow}>
        <Text style={styles.title}>
          {title}
          <Text style={styles.hint}>{hint}</Text>
        </Text>
        {more}
      </View>
    );
  }

  /**
   * Dates and periods share the draft, so one confirmation hands over both. The reset empties just
   * these two groups, and only in the draft: it too has to be confirmed before the parent learns
   * of it.
   */
  private renderTimes() {
    return (
      <>
        {this.renderTitle('可约日期', '（北京时间、可多选）')}
        <View style={styles.chips}>{this.props.options.date?.map(this.renderDate)}</View>
        <Text style={styles.help}>
          时间不吻合？联系
          <Text
            style={styles.link}
            accessibilityRole="link"
            onPress={() => this.naviTo('Browser', { url: ASSISTANT_PAGE })}
          >
            咨询助理
          </Text>
          为您协调时间吧～
        </Text>
        {this.renderTitle(
          '咨询时段',
          '（可多选）',
          <Text
            style={styles.mark}
            accessibilityRole="button"
            accessibilityLabel="时段说明"
            onPress={this.props.onExplain}
          >
            ?
          </Text>,
        )}
        {this.renderChips('period', true)}
        <View style={styles.buttons}>
          <Button
            outlined
            text="重置"
            style={styles.button}
            onPress={() => this.mark({ date: [], period: [] })}
          />
          <Button text="确定" style={styles.button} onPress={this.confirm} />
        </View>
      </>
    );
  }

  /**
   * An arrow function because it is passed to `map` by itself and still needs `this`.
   */
  private renderDate = ({ id, name, weekday, status }: ConsultOptions['date'][number]) => {
    const isMarked = this.marks.date.includes(id);
    // Only -1 leaves a date open to taps. In the styles below, `full` comes after `white`, so its
    // grey wins where a date is both marked and full.
    const isFull = status !== -1;
    return (
      <Pressable
        key={id}
        style={[styles.date, isMarked && styles.markedDate]}
        disabled={isFull}
        accessibilityRole="checkbox"
        aria-checked={isMarked}
        onPress={() => this.toggle('date', id, true)}
      >
        <Text style={[styles.weekday, isMarked && styles.white, isFull && styles.full]}>
          {weekdayText(weekday)}
        </Text>
        <Text style={[styles.day, isMarked && styles.white, isFull && styles.full]}>{name}</Text>
      </Pressable>
    );
  };
}

/**
 * The width of a date is meant for five in a row: with a `wWdith` of 375 each is 59 wide, and five
 * with four gaps of 10 take 335 of the 345 left inside the padding. A sixth would not fit.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  panel: { flexGrow: 0, flexShrink: 1, backgroundColor: Variable.white },
  content: { padding: 15 },
  dim: { flex: 1, minHeight: 60, backgroundColor: 'rgba(0,0,0,0.6)' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  hint: {
    fontSize: Variable.font12,
    fontWeight: '400',
    color: Variable.basalt_grey,
    marginBottom: 8,
  },
  confirm: { width: '45%', marginTop: 18, alignSelf: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 12 },
  title: { fontSize: Variable.font15, fontWeight: '600', color: Variable.black_five },
  mark: {
    width: 15,
    lineHeight: 15,
    textAlign: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: Variable.font10,
    color: Variable.white,
    backgroundColor: Variable.dark_grey,
  },
  date: {
    width: (Variable.wWdith - 80) / 5,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colour.page,
  },
  markedDate: { backgroundColor: Variable.light_oragge },
  weekday: { fontSize: Variable.font11, color: Variable.basalt_grey },
  day: { fontSize: Variable.font13, color: Variable.black_five },
  white: { color: Variable.white },
  full: { color: '#cbcbcb' },
  help: { marginTop: 14, marginBottom: 20, fontSize: Variable.font12, color: Variable.dark_grey },
  link: { color: Colour.link },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  button: { flex: 1 },
});
