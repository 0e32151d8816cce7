/*
 * Shows each question of a finished quiz with its right answers. The result arrives as the `data`
 * parameter, so this page asks the service for nothing. `quizReview` turns a question into a
 * review while the page draws, and `AnswerRow` lays it out.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { AnswerRow } from './test/AnswerRow';
import type { ModuleTestResult } from './test/records';
import { quizReview } from './test/rules';

/** A module's quiz with the right answers. */
export class NewExercisesAnswer extends Page<{ data: ModuleTestResult }> {
  /**
   * The title bar comes from this static field, so `renderPage` draws the list alone.
   */
  static override navigationOptions = Page.SubNaviHeader('测试答案');

  protected override lacksParams() {
    return typeof this.param.data !== 'object';
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {this.param.data.list?.map((question, place) => (
          <AnswerRow
            key={question.id}
            num={place + 1}
            question={question}
            review={quizReview(question)}
          />
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingBottom: 80 },
});
