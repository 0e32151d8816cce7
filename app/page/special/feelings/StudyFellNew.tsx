/*
 * Draws the notes held by a StudyFeelings object, with a bar for filtering and writing above them
 * for those who have joined. Pressing a filter loads nothing by itself: it emits an event that
 * carries the filter. The rows, the end of the list and the retry buttons read their state from
 * the same object, and reloads, further pages and deletions go back to it. It redraws its screen
 * when a request starts and when the latest one ends.
 */
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { UI } from '@/common/widgets/lists/UI';
import { ViewableList } from '@/common/widgets/lists/ViewableList';
import { Button } from '@/common/widgets/parts/Button';
import { Empty } from '@/common/widgets/parts/Empty';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { emit } from '@/platform/events';

import type { SpecialCourseRecord } from '../records';
import type { StudyFeelFilter, StudyFeelNote } from './records';
import { StudyFeelings } from './StudyFeelings';
import { StudyFeelItem } from './StudyFeelItem';

type Props = {
  feelings: StudyFeelings;
  course: SpecialCourseRecord;
  /** Who learns here may write, too. */
  isJoined: boolean;
};

/**
 * The place in this array is the filter's value: 0 asks for all notes, 1 for the user's own.
 * Changing the order would change both the request and the highlighted name.
 */
const FILTERS = ['全部', '我的'];
const show = (self: StudyFeelFilter) => emit('RefreshStudyFell', self);

/** What learners feel about a special course. */
export class StudyFellNew extends Area<Props> {
  override renderArea() {
    return (
      <>
        {this.props.isJoined && this._searchView()}
        {this.renderNotes()}
      </>
    );
  }

  /**
   * The order of the checks matters. Rows win over a failed request, so a missed page doesn't
   * empty the screen. An empty array means that the service has answered with no notes, while
   * undefined means that no first page is there yet: a retry if the request failed, otherwise the
   * spinner.
   */
  private renderNotes() {
    const { feelings } = this.props;
    const { dataArray, hasMissedPage } = feelings;
    if (dataArray?.length) return <NewList parent={this} feelings={feelings} />;
    if (dataArray) return <Empty desc="暂无学后感受" />;
    if (hasMissedPage) return UI.getListRetry(() => void feelings.show());
    return <ActivityIndicator style={styles.wait} color={Variable.light_oragge} />;
  }

  private _searchView() {
    const { feelings, course } = this.props;
    return (
      <View style={styles.bar}>
        {FILTERS.map((name, place) => {
          const isChosen = place === feelings.self;
          return (
            <TouchableOpacity
              key={name}
              style={[styles.filter, isChosen && styles.chosen]}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => show(place as StudyFeelFilter)}
            >
              <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
            </TouchableOpacity>
          );
        })}
        <View style={styles.gap} />
        <Button
          text="发表学后感受"
          small
          outlined
          onPress={() => this.naviTo('PostStudyFell', { data: course })}
        />
      </View>
    );
  }
}

class NewList extends ViewableList<StudyFeelNote, { feelings: StudyFeelings }> {
  override getData() {
    return this.props.feelings.dataArray;
  }

  override isLastPage() {
    return this.props.feelings.isComplete;
  }

  /** They have their own load. */
  override renewScreen() {
    void this.props.feelings.show();
  }

  /** The page around it scrolls, and asks for more. */
  override selfProps() {
    // Spread first, so that scrollEnabled overrides whatever the base class sets.
    return { ...super.selfProps(), scrollEnabled: false };
  }

  override renderRow({ item }: ListRow<StudyFeelNote>) {
    const { feelings } = this.props;
    // Hands back the very object from the array, because drop() compares by reference and not by
    // id.
    return <StudyFeelItem parent={this} data={item} onDeleted={() => feelings.drop(item)} />;
  }

  protected override renderEnd() {
    const { feelings } = this.props;
    if (!feelings.hasMissedPage) return super.renderEnd();
    // A failed loadMore() has not moved the page number on, so this asks for the same page again.
    return UI.getListRetry(() => void feelings.loadMore());
  }
}

/**
 * The filter's radius of 13 is half the line height of 26, which gives the chosen one round ends.
 */
const styles = StyleSheet.create({
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
  },
  filter: { paddingHorizontal: 12, borderRadius: 13 },
  chosen: { backgroundColor: Colour.brandPale },
  name: { fontSize: Variable.font13, lineHeight: 26, color: Variable.dark_grey },
  chosenName: { color: Variable.light_oragge },
  gap: { flex: 1 },
  wait: { marginTop: 60 },
});
