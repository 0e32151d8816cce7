/*
 * Leads the user through the test after a course, from the guide to the last question. dataList is
 * the switch: while it is unset the guide is drawn, and once onStart has stored the questions they
 * appear one at a time. TestPage holds the index, the picks and the answers, which onSubmit sends
 * in one request. A successful reply hands over to ExercisesResult.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { QuestionView } from './test/QuestionView';
import type { ExerciseQuestion, ExerciseResult } from './test/records';
import { questionNumber } from './test/rules';
import { PATIENCE_MS, TestPage } from './test/TestPage';

type Param = {
  courseID: number | string;
  courseName?: string;
  /** The number of questions. */
  num?: number | string;
  /** The user's. */
  name?: string;
  /** Tries left today. */
  remainNum?: number | string;
  /** Another try: it begins at once. */
  isStart?: boolean;
};

/**
 * The status eval_start answers with when today's tries are used up; error is 0 in that case, so
 * it has to be checked separately.
 */
const NO_TRY_LEFT = -1;

/** The test after a course. */
export class ExercisesHome extends TestPage<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['courseID'];
  private dataList?: ExerciseQuestion[];
  /** Nobody may start it a second time, which would cost another try. */
  private startsByItself = this.param.isStart === true;

  /**
   * Turns true when the questions have arrived, the same condition renderPage uses to leave the
   * guide.
   */
  override get hasBegun() {
    return !!this.dataList;
  }

  /**
   * Another try skips the guide's button and starts here, after the base class has done its own
   * mounting work.
   */
  protected override didMount() {
    super.didMount();
    if (this.startsByItself) void this.onStart();
  }

  private onStart = async () => {
    const { result, data } = await this.queryOnce<{ status: number; list?: ExerciseQuestion[] }>(
      '/course/v1/eval_start',
      { course_id: this.param.courseID },
      PATIENCE_MS,
    );
    // Cleared whatever the outcome, and before _refresh, because the start button is busy while it
    // is set. After a failed automatic start the user can thus press the button.
    this.startsByItself = false;
    if (result?.error === 0) {
      if (data?.status === NO_TRY_LEFT) this.showMsg('此课程今日测试次数已达上限，请明天再试！');
      else this.dataList = data?.list;
    }
    // dataList and startsByItself are plain fields, so this call brings their new values onto the
    // screen.
    this._refresh();
  };

  /**
   * courseID and courseName come after the spread and so win over fields of the same name in the
   * reply; the result screen needs them for the answers and for another try. On failure the
   * answers stay and the button can be pressed again.
   */
  private onSubmit = async () => {
    const { courseID, courseName } = this.param;
    const { result, data } = await this.queryOnce<ExerciseResult>(
      '/course/v1/eval_commit',
      { course_id: courseID, answer: JSON.stringify(this.answers) },
      PATIENCE_MS,
    );
    if (result?.error === 0 && data)
      this.giveWayTo('ExercisesResult', { data: { ...data, courseID, courseName } });
  };

  /**
   * handleOnBack returns true when it has dealt with the press itself; otherwise the page goes
   * back as usual.
   */
  private onBack = () => {
    if (!this.handleOnBack()) this.naviBack();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar title="课后习题" onBack={this.onBack} />
        {this.dataList ? this.renderItem(this.dataList) : this.renderGuide()}
        {this.renderQuitAlert()}
      </View>
    );
  }

  private renderItem(questions: ExerciseQuestion[]) {
    // An index without a question, as with an empty list, draws nothing.
    const question = questions[this.index];
    if (!question) return null;
    // With 5 questions the index runs from 0 to 4: at 4 the button submits, before that it turns
    // one page on.
    const isLast = this.index === questions.length - 1;
    // The key changes with the index, so React mounts a fresh QuestionView for each question and
    // no inner state carries over from the one before.
    return (
      <QuestionView
        key={this.index}
        number={`${questionNumber(this.index + 1)}. `}
        question={question}
        firstID={0}
        picks={this.picks}
        onPick={(id) => this.pick(question, id)}
        buttons={
          <Button
            text={isLast ? '提交' : '下一题'}
            disabled={!this.picks.length}
            style={styles.fill}
            onPress={isLast ? this.onSubmit : () => this.turn(1)}
          />
        }
      />
    );
  }

  private renderGuide() {
    // remainNum may be a string or a number. "3" enables the start button, while 0, the default
    // for a missing value, disables it; text that isn't a number becomes NaN, which is not above 0
    // and disables it too.
    const { name = '', num = 0, remainNum = 0 } = this.param;
    return (
      <ScrollView>
        <Image source={Images.pic_practice_bg_ready} style={styles.picture} />
        <View style={styles.card}>
          <Text style={styles.greeting}>{`Hi~ ${name}`}</Text>
          <Text style={styles.text}>
            请认真完成本课程的课后习题测试，我们期待您在育儿道路上的成长
          </Text>
          <Text style={styles.count}>
            题目数：共 <Text style={styles.orange}>{num}</Text> 题
          </Text>
          <View style={styles.box}>
            <Text style={styles.head}>答题说明 </Text>
            <Text style={styles.rule}>· 每个课程每日共有5次答题机会</Text>
            <Text style={styles.rule}>· 点击“开始答题”按钮，开始答题</Text>
            <Text style={styles.rule}>· 若答题过程中退出，将消耗一次答题机会</Text>
          </View>
          <Button
            text="开始答题"
            disabled={!(Number(remainNum) > 0)}
            busy={this.startsByItself}
            onPress={this.onStart}
          />
          <Text style={styles.left}>
            本课程今日答题次数：剩余 <Text style={styles.orange}>{remainNum}</Text> 次
          </Text>
        </View>
      </ScrollView>
    );
  }
}

/**
 * The picture spans the screen and keeps its 750 to 342 proportions: 375 points wide gives 171
 * high.
 */
const WIDTH = Variable.wWdith;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  fill: { flex: 1 },
  picture: { width: WIDTH, height: (WIDTH * 342) / 750 },
  card: { padding: 20, gap: 14 },
  greeting: { fontSize: Variable.font20, fontWeight: '600', color: Variable.black_three },
  text: { fontSize: Variable.font15, lineHeight: 23, color: Variable.dark_grey },
  count: { fontSize: Variable.font15, color: Variable.black_three },
  orange: { color: Variable.light_oragge },
  box: { padding: 14, gap: 6, borderWidth: 1, borderColor: '#FFE0CC', borderRadius: 10 },
  head: { fontSize: Variable.font15, fontWeight: '600', color: Variable.black_three },
  rule: { fontSize: Variable.font13, lineHeight: 20, color: Variable.dark_grey },
  left: { textAlign: 'center', fontSize: Variable.font13, color: Variable.warm_grey },
});
