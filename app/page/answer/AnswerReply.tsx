/*
 * Lets the user answer a question, with suggested courses if wanted, and read the question again
 * in a popup while writing. The text lives in `content`, while the courses live in the static
 * AnswerCourseList, which this screen empties at the start and reads when submitting. The least
 * length depends on who answers and is used alike for the check, the hint and the look of the
 * button.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { PostFields } from '@/common/widgets/forms/PostFields';
import { Button } from '@/common/widgets/parts/Button';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import { AnswerCourseList } from './AnswerCourseList';
import { FEEDS } from './feed/FEEDS';
import { QuestionTextPopup } from './reply/QuestionTextPopup';
import { canAnswer, leastFor } from './reply/rules';
import { SuggestCourse } from './reply/SuggestCourse';
import { WritingBox } from './reply/WritingBox';

type Param = {
  askID?: number | string;
  askTitle?: string;
  /** The question, as HTML. */
  content?: string;
  /** Who answers is an instructor. */
  isInstructor?: unknown;
};

const WATCH_STYLE = { fontSize: Variable.font14, color: Variable.warm_grey };

/** Where a parent answers another one's question. */
export class AnswerReply extends Page<Param> {
  static override navigationOptions = Page.CustomNaviHeader('回答');

  /**
   * Only the id is required. Without `content` the popup gets an empty text, and the title serves
   * just the statistics.
   */
  protected override readonly neededParams = ['askID'];
  private content = '';
  private least = leastFor(this.param.isInstructor);
  private fields = createRef<PostFields>();
  private question = createRef<QuestionTextPopup>();

  /** Courses that were picked for an answer before don't go along with this one. */
  protected override willMount() {
    AnswerCourseList.clearAnswerCourseArray();
    super.willMount();
  }

  protected override didMount() {
    this.setHeader({ text: '查看问题', textStyle: WATCH_STYLE, onPress: this.onWatch });
  }

  private onWatch = () => {
    GA.event('EVENT_CLICK_ANSWER_POST', 'post', this.param.askTitle);
    dismissKeyboard();
    this.question.current?.show();
  };

  override get hasBegun() {
    // Spaces count as well: whatever has been typed is worth keeping.
    return this.content !== '';
  }

  private onChange = (content: string) => {
    // A plain property, so the refresh is what brings the new length to the writing box and the
    // button.
    this.content = content;
    this._refresh();
  };

  private onSubmit = async () => {
    GA.event('EVENT_CLICK_ANSWER_SUBMIT');
    const { content, least } = this;
    // Too short or too long gives the same message, and nothing is sent.
    if (!canAnswer(content, least)) {
      this.showMsg(`内容需在${least}-2000字内喔~`);
      return;
    }
    // Courses travel as ids joined by commas: 4 and 9 become "4,9", none an empty string.
    const reply = await this.submit<{ grade?: number }>('/qanda/ans', {
      content,
      coursesIDs: AnswerCourseList.getCourseID(),
      ask_id: this.param.askID,
    });
    const { grade } = reply.data ?? {};
    // A grade of 5 ends in "成长积分+5"; with 0, or with no data in the reply, the points are left
    // out.
    const praise = grade ? `发布成功！成长积分+${grade}` : '发布成功!';
    this.finish(reply, praise, 'AnswerDetail', ...FEEDS);
  };

  override renderPage() {
    const { least, content } = this;
    const placeholder = this.param.isInstructor
      ? `请关注提问者的感受，简单分析问题背后可能的原因，并给到1-2个方法或建议，非常建议您直接推荐相关视频课程。（必填，不少于${least}字）`
      : `填写回答内容（必填，${least}~2000字）`;
    // The button hands onSubmit to PostFields instead of calling it. A text below the least length
    // only makes it fainter, so pressing still explains the problem.
    return (
      <View style={styles.page}>
        <PostFields ref={this.fields} contentContainerStyle={styles.content}>
          <WritingBox placeholder={placeholder} length={content.length} onChange={this.onChange} />
          <SuggestCourse parent={this} />
        </PostFields>
        <View style={styles.footer}>
          <Button
            text="发布"
            style={content.length < least && styles.faint}
            onPress={() => this.fields.current?.send(this.onSubmit)}
          />
        </View>
        <QuestionTextPopup ref={this.question} parent={this} data={this.param.content ?? ''} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { padding: 16 },
  footer: { paddingHorizontal: 16, paddingVertical: 10 },
  /** It can be pressed, and then says what is missing. */
  faint: { opacity: 0.8 },
});
