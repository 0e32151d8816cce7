/*
 * Tells how a module's quiz went and offers the ways on from there. The score against `PASS_MARK`
 * decides between sharing a poster and going back to study. The same `data` is handed on to the
 * answer and poster screens, so neither has to be given a new result. `item` and `name` are
 * carried along for another try.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import type { ModuleTestResult, QuizOrigin } from './test/records';
import { ResultCounts, ResultView } from './test/ResultView';
import { PASS_MARK } from './test/rules';

/** How a module's quiz went. */
export class NewExercisesResult extends Page<QuizOrigin & { data: ModuleTestResult }> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  /**
   * `renderPage` reads `data.result` straight away, so the page can't be drawn without `data`.
   */
  protected override lacksParams() {
    return typeof this.param.data !== 'object';
  }

  /** The plan lies under this screen. */
  private backToPlan = () => this.naviTo('AllYearStudyPlan');

  /**
   * The old result is left out on purpose of the parameters: `item` and `name` are what the quiz
   * screen takes, and it fetches its questions again by them.
   */
  private onAgain = () => {
    const { item, name } = this.param;
    this.replaceScreen('NewExercisesHome', { item, name });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { data, name } = this.param;
    const { score, note, total, right, wrong } = data.result;
    // A score equal to the mark passes. The flag goes to `ResultView` and also picks the second
    // button below.
    const hasPassed = score >= PASS_MARK;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <PlainTitleBar title="答题结果" backIcon="PopupClose" onBack={this.backToPlan} />
        <ResultView
          hasPassed={hasPassed}
          headline={`${score}分`}
          text={note}
          buttons={[
            {
              text: '查看答案',
              outlined: true,
              // The whole result is passed because the answer page reads its `list`, not the
              // counts shown here.
              onPress: () => this.naviTo('NewExercisesAnswer', { data }),
            },
            hasPassed
              ? { text: '分享海报', onPress: () => this.naviTo('AnswerShare', { data, name }) }
              : { text: '继续学习', onPress: this.backToPlan },
          ]}
        >
          <ResultCounts {...{ total, right, wrong }} />
        </ResultView>
        <Text style={styles.again} accessibilityRole="button" onPress={this.onAgain}>
          再测一次
        </Text>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingBottom: 40 },
  again: {
    padding: 20,
    textAlign: 'center',
    fontSize: Variable.font15,
    color: Variable.light_oragge,
  },
});
