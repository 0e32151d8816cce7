/*
 * Collects the ten answers that make up one question to the experts and submits them. Everything
 * the parent enters is gathered in `answers`; most changes pass through `answer`, which swaps in a
 * new object and redraws. On submit the texts are stripped and checked: open questions go to the
 * error dialog, a complete form goes on to the inherited `confirm`. The confirmation dialog then
 * calls the inherited `onAgainSubmit`, while `request` supplies what is to be sent.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

import { Relation } from '@/common/util/Relation';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import { AskConfirmModal } from './ask/AskConfirmModal';
import { AskingPage } from './ask/AskingPage';
import { cardStyle } from './ask/cardStyle';
import { ChildQuestions } from './ask/ChildQuestions';
import { ChoiceRow } from './ask/ChoiceRow';
import { ErrorModal } from './ask/ErrorModal';
import { ExampleModal } from './ask/ExampleModal';
import { QuestionFormFooter } from './ask/QuestionFormFooter';
import { QuestionTitle } from './ask/QuestionTitle';
import {
  MOST,
  openQuestions,
  SEVERAL_CHILDREN,
  stripped,
  tenQuestions,
  TOO_LONG,
  type TenAnswers,
} from './ask/rules';
import { TextAnswer } from './ask/TextAnswer';

/**
 * The `childStage` for which question 05 offers the `six` options; with any other value, or none
 * yet, it offers `zero`.
 */
const SCHOOL = 2;

/**
 * The template expands to the three `_environment` fields. These five names are the ones `dese`
 * can edit.
 */
type TextField =
  'summaryContent' | 'descContent' | `${'physical' | 'cultural' | 'psychological'}_environment`;

/**
 * The starting point of every form, shared between them, so it must never be changed in place.
 * `hasBegun` also depends on its identity. `sex` is left out so that the getter `all` can tell a
 * choice from a default.
 */
const NO_ANSWERS: Omit<TenAnswers, 'sex'> & { sex?: number } = {
  childStageSummary: 0,
  family: [],
  family_member_summary: '',
  tag_ids: '',
  summaryContent: '',
  descContent: '',
  physical_environment: '',
  cultural_environment: '',
  psychological_environment: '',
};

/** Puts a question to the experts as the answers to ten. */
export class NewQuestion extends AskingPage {
  static override navigationOptions = AskingPage.SubNaviHeader('专家支招问题收集');

  private answers = NO_ANSWERS;
  private example = createRef<ExampleModal>();
  private error = createRef<ErrorModal>();

  /**
   * Compares objects, not contents: after the first call of `answer` the form counts as begun,
   * even if the parent has emptied each field again.
   */
  override get hasBegun() {
    return this.answers !== NO_ANSWERS;
  }

  /** The known sex until the parent says otherwise. */
  private get all(): TenAnswers {
    // Only a recorded 2 gives 2; 1, an unknown value and data not yet loaded all give 1. A choice
    // in `answers` wins over this.
    const known = this.data?.child_sex === 2 ? 2 : 1;
    return { ...this.answers, sex: this.answers.sex ?? known };
  }

  /**
   * Merges into a copy, which keeps NO_ANSWERS untouched and lets `hasBegun` notice the change.
   */
  private answer = (change: Partial<TenAnswers>) => {
    this.answers = { ...this.answers, ...change };
    this._refresh();
  };

  protected request() {
    return tenQuestions(this.all, this.param.rank_id!);
  }

  /**
   * The length is checked on the text as typed, before stripping, so surrounding blanks may count
   * towards the limit.
   */
  onSubmit = async (): Promise<void> => {
    dismissKeyboard();
    // Some keyboards let more in than the field may hold.
    if (this.answers.descContent.length > MOST.content) {
      this.showMsg(TOO_LONG);
      return;
    }
    // `answer` assigns the field at once, so `this.all` in the next line already holds the
    // stripped texts, and so does the later `request`.
    this.answer(stripped(this.all));
    const open = openQuestions(this.all);
    if (open.length) this.error.current?.show(open);
    else await this.confirm();
  };

  private onFamily(id: number) {
    const { family } = this.answers;
    // Toggles one id: a member stays if it was chosen and isn't the one tapped, or if it wasn't
    // and is. With ids 1, 2, 3 and `family` [1, 3], tapping 2 gives [1, 2, 3] and tapping 3 gives
    // [1]. The result follows the order of `FAMILY_MEMBER`, not that of the taps.
    const chosen = Relation.FAMILY_MEMBER.map((one) => one.id).filter(
      (one) => family.includes(one) !== (one === id),
    );
    // Without SEVERAL_CHILDREN its note is cleared, so no text is sent for a choice that was taken
    // back. When it is chosen, the spread of `false` adds nothing and the note stays.
    this.answer({
      family: chosen,
      ...(!chosen.includes(SEVERAL_CHILDREN) && { family_member_summary: '' }),
    });
  }

  showExample = (question: number): void => this.example.current?.show(question);

  override renderPage() {
    this.statusBarBlackWhite();
    // With `handled`, a tap on a choice works while the keyboard is up instead of merely closing
    // it.
    return (
      <View style={styles.page}>
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
        >
          <ChildQuestions parent={this} answers={this.all} onAnswer={this.answer} />
          {this.renderFamily()}
          {this.renderWorry()}
          {this.renderTexts()}
          <View style={styles.end}>
            <QuestionFormFooter isSending={this.isSending} onPressFooter={this.onSubmit} />
          </View>
        </ScrollView>
        <AskConfirmModal ref={this.confirmation} parent={this} onSubmit={this.onAgainSubmit} />
        <ExampleModal ref={this.example} parent={this} />
        <ErrorModal ref={this.error} parent={this} />
      </View>
    );
  }

  private renderFamily() {
    // The note is written straight into `answers` without a redraw, as its input keeps its own
    // text. This can't touch NO_ANSWERS: the input appears only after a member was chosen, and by
    // then `answer` has made a copy.
    const { family } = this.answers;
    return (
      <>
        <QuestionTitle title="04. 家庭成员情况（多选）" />
        <View style={cardStyle}>
          {Relation.FAMILY_MEMBER.map(({ name, id }) => (
            <View key={id}>
              <ChoiceRow
                name={name}
                isChosen={family.includes(id)}
                isOneOfMany
                onPress={() => this.onFamily(id)}
              />
              {id === SEVERAL_CHILDREN && family.includes(id) && (
                <TextInput
                  style={styles.note}
                  maxLength={MOST.note}
                  placeholder="例：弟弟9个月、双胞胎、姐姐10岁"
                  placeholderTextColor={Colour.hint}
                  onChangeText={(note) => (this.answers.family_member_summary = note)}
                />
              )}
            </View>
          ))}
        </View>
      </>
    );
  }

  private renderWorry() {
    const { childStage, tag_ids } = this.answers;
    // Until the options have loaded both lists are undefined, and the card stays empty.
    const { zero, six } = this.data?.options_two ?? {};
    return (
      <>
        <QuestionTitle title="05. 您的困扰主要是哪个方面？（单选）" />
        <View style={cardStyle}>
          {(childStage === SCHOOL ? six : zero)?.map(({ id, name }) => (
            <ChoiceRow
              key={id}
              name={name}
              isChosen={id === tag_ids}
              onPress={() => this.answer({ tag_ids: id })}
            />
          ))}
        </View>
      </>
    );
  }

  private renderTexts() {
    return (
      <>
        <QuestionTitle title="06. 请用一句话描述您最想解决的" middle="一个困扰" end="是什么？" />
        <Hint text="为了保证答疑质量，如果描述问题过多，我们默认第一个困扰为您最关心的。" />
        {this.dese('summaryContent', MOST.summary, 80)}
        <QuestionTitle title="07. 请您描述一件事情（包括时间、地点、人物、发生了什么事）展示出您的困扰，可以模仿以下案例，描述一件事的开始到结束。" />
        {this.dese('descContent', MOST.content, 160, 7)}
        <QuestionTitle
          title="08. 这件事发生的时候，周围的”"
          middle="物理环境"
          end="”是什么样的呢？"
        />
        <Hint text="物理环境包括：孩子行为首次发生的时间、发生频率如何（偶尔/经常）、持续多久了；孩子会在哪些场合，做出该行为？" />
        {this.dese('physical_environment', MOST.environment, 160, 8)}
        <QuestionTitle
          title="09. 这件事发生的时候，周围的“"
          middle="人文环境"
          end="”是什么样的呢？"
        />
        <Hint text="人文环境包括：孩子行为发生时，周围都有哪些人；这些人说了什么、做了什么；是否有规则、人际关系怎么样；" />
        {this.dese('cultural_environment', MOST.environment, 160, 9)}
        <QuestionTitle
          title="10. 这件事发生的时候，孩子及其他人的“"
          middle="心理环境"
          end="”是什么样的呢？"
        />
        <Hint text="心理环境包括：孩子的感受、需求；周围人的感受、需求对孩子的影响；" />
        {this.dese('psychological_environment', MOST.environment, 160, 10)}
      </>
    );
  }

  /**
   * Draws the field for one text answer. The computed key writes to the same field whose length is
   * shown, and TextAnswer receives that length but not the text. `example` is the question's
   * number for `showExample`; question 06 passes none and so gets no example handler.
   */
  private dese(field: TextField, most: number, height: number, example?: number) {
    return (
      <View style={[cardStyle, styles.text]}>
        <TextAnswer
          length={this.answers[field].length}
          most={most}
          height={height}
          onChange={(text) => this.answer({ [field]: text })}
          onExample={example ? () => this.showExample(example) : undefined}
        />
      </View>
    );
  }
}

const Hint = ({ text }: { text: string }) => <Text style={styles.hint}>{text}</Text>;

/**
 * The negative margin of `end` cancels the 12 of padding in `content`, so the footer reaches both
 * edges.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colour.page },
  content: { paddingHorizontal: 12 },
  hint: { marginTop: 6, fontSize: Variable.font14, lineHeight: 21, color: Variable.basalt_grey },
  text: { paddingVertical: 14 },
  end: { marginTop: 24, marginHorizontal: -12 },
  note: {
    height: 35,
    marginLeft: 30,
    marginBottom: 8,
    paddingHorizontal: 10,
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: '#ddd',
    borderRadius: 6,
    fontSize: Variable.font14,
    color: Variable.black_five,
  },
});
