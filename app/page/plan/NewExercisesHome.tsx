/*
 * Runs a module's quiz in two stages on one screen: a guide that tells the number of questions,
 * then one question at a time. `startAnswer` picks the stage and `index` the question, while the
 * picks gather in `answers`. On the last question `onSubmit` sends the answers together, and a
 * reply with error 0 leads on to the result screen. `TestPage` supplies the moving, picking and
 * quit alert that are used here.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Storage } from '@/platform/storage';
import { Images } from '@/res/images';

import { QuestionView } from './test/QuestionView';
import type { EvalQuestion, ModuleTestResult, QuizOrigin } from './test/records';
import { questionNumber } from './test/rules';
import { PATIENCE_MS, TestPage } from './test/TestPage';

type Reply = { list?: EvalQuestion[] };

/** The quiz of a module of the study plan. */
export class NewExercisesHome extends TestPage<QuizOrigin, Reply | null> {
  static override navigationOptions = Page.SubNaviHeader('测验');

  /**
   * Chooses between guide and question in `renderPage`. It is a plain field, so a change shows
   * after a refresh.
   */
  private startAnswer = false;
  /**
   * Stays blank until the stored name has been read; the guide may be drawn before that.
   */
  private nickName = '';

  /**
   * `quiz` takes both of its fields from `item`, so neither loading nor submitting can work
   * without it.
   */
  protected override lacksParams() {
    return typeof this.param.item !== 'object';
  }

  override get hasBegun() {
    return this.startAnswer;
  }

  /** In the order of the options. */
  protected override get picks() {
    // The copy keeps `sort`, which works in place, from reordering the inherited array. The
    // comparison is numeric because the default one goes by text and would put 10 before 2: picks
    // 10, 2, 1 become 1, 2, 10.
    return [...super.picks].sort((one, other) => one - other);
  }

  protected override didMount() {
    super.didMount();
    // A failed read is swallowed and the greeting simply goes without a name, since the quiz
    // doesn't depend on it.
    Storage.get('user_nick').then(
      (nick) => {
        // A missing value becomes empty text here; `String` alone would greet the user as "null"
        // or "undefined".
        this.nickName = String(nick ?? '');
        this._refresh();
      },
      () => undefined,
    );
  }

  /** Names the quiz; the odd spelling is the service's. */
  private get quiz() {
    // Loading and submitting share this pair, so the answers are filed under the quiz whose
    // questions were fetched. An item with `m_id` 2 and `num_sort_w` 5 gives `module_id` 2 and
    // `nun_sort_w` 5.
    const { m_id: module_id, num_sort_w: nun_sort_w } = this.param.item;
    return { module_id, nun_sort_w };
  }

  override loadRemoteData() {
    return { req: this.query<Reply>('/accompany/eval_questions', this.quiz) };
  }

  private onStart = () => {
    // Answering starts from an empty list, set before the redraw that shows the first question.
    this.answers = [];
    this.startAnswer = true;
    this.refresh();
  };

  /**
   * The answers travel as one JSON string inside the request, not as a nested array. `queryOnce`
   * gets `PATIENCE_MS` as its last argument.
   */
  private onSubmit = async () => {
    const { item, name } = this.param;
    const { result, data } = await this.queryOnce<ModuleTestResult>(
      '/accompany/eval_commit',
      { ...this.quiz, answer: JSON.stringify(this.answers) },
      PATIENCE_MS,
    );
    // Any other result ends the method here: the last question stays on screen with its answers,
    // and the button can be pressed again. `item` and `name` go along because the result screen
    // needs them to start the quiz anew.
    if (result?.error === 0) this.giveWayTo('NewExercisesResult', { data: data!, item, name });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // Without a reply or a list the count is 0; the guide then shows 0 and a started quiz shows
    // the empty notice.
    const questions = this.data?.list ?? [];
    return (
      <View style={styles.page}>
        {this.startAnswer ? this.renderQuestion(questions) : this.renderGuide(questions.length)}
        {this.renderQuitAlert()}
      </View>
    );
  }

  private renderQuestion(questions: EvalQuestion[]) {
    const question = questions[this.index];
    if (!question) return <Empty desc="暂无习题" />;
    // `index` counts from 0, so of 5 questions the one at index 4 is last. It turns the right-hand
    // button from "next" into "submit".
    const isLast = this.index === questions.length - 1;
    // The key changes with the index, so React mounts a fresh `QuestionView` for each question and
    // no inner state carries over from the one before.
    return (
      <QuestionView
        key={this.index}
        number={`${questionNumber(this.index + 1)}/${questionNumber(questions.length)}`}
        question={question}
        firstID={1}
        picks={this.picks}
        onPick={(id) => this.pick(question, id)}
        buttons={
          <>
            {this.index > 0 && (
              <Button outlined text="上一题" style={styles.fill} onPress={() => this.turn(-1)} />
            )}
            <Button
              text={isLast ? '提交' : '下一题'}
              disabled={!this.picks.length}
              style={styles.fill}
              onPress={isLast ? this.onSubmit : () => this.turn(1)}
            />
          </>
        }
      />
    );
  }

  private renderGuide(count: number) {
    return (
      <ScrollView>
        <Image source={Images.test_bg} style={styles.picture} />
        <View style={styles.card}>
          <Text style={styles.greeting}>{`Hi~  ${this.nickName} `}</Text>
          <Text style={styles.text}>请认真完成本模块测试题，我们期待您在育儿道路上的成长</Text>
          <Text style={styles.count}>
            题目数：共<Text style={styles.orange}>{` ${count} `}</Text>题
          </Text>
          <Button text="开始答题" onPress={this.onStart} />
        </View>
      </ScrollView>
    );
  }
}

/**
 * The guide's picture is 0.416 times as high as it is wide: 156 on a screen 375 wide.
 */
const WIDTH = Variable.wWdith;

/**
 * The card's negative top margin pulls it 20 up over the lower edge of the picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  fill: { flex: 1 },
  picture: { width: WIDTH, height: 0.416 * WIDTH },
  card: {
    marginTop: -20,
    marginHorizontal: 16,
    padding: 20,
    gap: 16,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  greeting: { fontSize: Variable.font20, fontWeight: '600', color: Variable.black_three },
  text: { fontSize: Variable.font15, lineHeight: 23, color: Variable.dark_grey },
  count: { fontSize: Variable.font15, color: Variable.black_three },
  orange: { color: Variable.light_oragge },
});
