/*
 * Shows the outcome of a course test from the data passed in, without a request of its own. No
 * wrong answer means success, with a poster on offer; otherwise the counts appear with a button
 * for another try. That button asks for confirmation in a dialog, and onRetake then replaces this
 * screen with a test that starts by itself. Both outcomes lead to the answers.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { AlertModal } from '@/common/widgets/popups/AlertModal';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { ExercisePosterPopup } from './test/ExercisePosterPopup';
import { LearnedLines } from './test/LearnedLines';
import type { CourseResult } from './test/records';
import { ResultCounts, ResultView } from './test/ResultView';
import { totalOf } from './test/rules';

/** How the test after a course went. */
export class ExercisesResult extends Page<{ data: CourseResult }> {
  static override navigationOptions = Page.NoneNaviHeader();

  private poster = createRef<ExercisePosterPopup>();
  private retake = createRef<AlertModal>();

  /**
   * The whole page reads param.data directly, so a value that is not an object, such as undefined,
   * counts as lacking.
   */
  protected override lacksParams() {
    return typeof this.param.data !== 'object';
  }

  /**
   * Passes just the course id; ExercisesAnswer loads the questions itself.
   */
  private showAnswers = () =>
    this.naviTo('ExercisesAnswer', { courseID: this.param.data.courseID });

  /**
   * The dialog opens while eval_remain is 1 or more; at 0 a message points to tomorrow instead.
   */
  private onAgain = () => {
    if (this.param.data.eval_remain > 0) this.retake.current?.show();
    else this.showMsg('哇哦！本课程今日答题次数已用完，明天再来挑战吧！');
  };

  /**
   * Hides the dialog before its screen is replaced. isStart makes ExercisesHome request the
   * questions at once, as the user has already confirmed here; the other values fill the guide,
   * which shows while that request runs or if it fails.
   */
  private onRetake = () => {
    const { data } = this.param;
    this.retake.current?.hide();
    this.replaceScreen('ExercisesHome', {
      courseID: data.courseID,
      courseName: data.courseName,
      num: totalOf(data),
      name: data.user_info.name,
      remainNum: data.eval_remain,
      isStart: true,
    });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // A single wrong answer is enough for the failure view, since the test is for exactly 0.
    const { data } = this.param;
    return (
      <View style={styles.page}>
        <PlainTitleBar title="答题结果" backIcon="PopupClose" />
        <ScrollView contentContainerStyle={styles.content}>
          {data.incorrect_num === 0 ? this.renderSuccess(data) : this.renderFail(data)}
        </ScrollView>
        <ExercisePosterPopup ref={this.poster} parent={this} />
        <AlertModal
          ref={this.retake}
          parent={this}
          whiteBg
          headerText="提示"
          leftText="取消"
          rightText="确定"
          onLeftPress={() => this.retake.current?.hide()}
          onRightPress={this.onRetake}
        >
          确定做好超越自己的准备了吗？
        </AlertModal>
      </View>
    );
  }

  /**
   * The poster popup stays mounted in renderPage and gets its data at the moment of the tap.
   */
  private renderSuccess(data: CourseResult) {
    return (
      <ResultView
        hasPassed
        headline={`恭喜您 ${data.user_info.name}`}
        text="通过了本次课程的全部测试"
        buttons={[
          { text: '生成海报', onPress: () => this.poster.current?.show(data) },
          { text: '查看答案', outlined: true, onPress: this.showAnswers },
        ]}
      >
        <View style={styles.box}>
          <LearnedLines data={data} textStyle={styles.line} />
        </View>
      </ResultView>
    );
  }

  /**
   * The total is worked out by totalOf, the same function that supplies num for another try, so
   * both screens show the same number.
   */
  private renderFail(data: CourseResult) {
    const { correct_num: right, incorrect_num: wrong } = data;
    return (
      <ResultView
        hasPassed={false}
        headline="很遗憾"
        text="您没有通过本次课程的测试，请您再接再厉"
        buttons={[
          { text: '再测一次', onPress: this.onAgain },
          { text: '查看答案', outlined: true, onPress: this.showAnswers },
        ]}
      >
        <ResultCounts total={totalOf(data)} right={right} wrong={wrong} />
      </ResultView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingBottom: 40 },
  box: {
    margin: 20,
    marginBottom: 0,
    padding: 16,
    gap: 10,
    borderWidth: 1,
    borderColor: '#FFE0CC',
    borderRadius: 10,
  },
  line: { fontSize: Variable.font15, lineHeight: 22, color: Variable.dark_grey },
});
