/*
 * Lets the user reply to an answer or to another reply below it. Typing updates `content` and
 * redraws, the button in the title bar sends the text through PostFields, and a valid reply is
 * posted before the screen finishes towards the question. Which of the two is answered depends on
 * reply_id alone; the rest runs the same way.
 */
import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { PostFields } from '@/common/widgets/forms/PostFields';
import { Button } from '@/common/widgets/parts/Button';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { FEEDS } from './feed/FEEDS';
import { whyNotReply } from './reply/rules';
import { WritingBox } from './reply/WritingBox';

type Param = {
  ask_id?: number | string;
  ans_id?: number | string;
  /** The reply that is answered; -1 for the answer itself. */
  reply_id?: number | string;
  /** Who is answered. */
  name?: string;
};

/** Where a parent replies to an answer, or to a reply under it. */
export class AnswerReplyAnswer extends Page<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * reply_id is required even for the answer itself, where it is -1, so a caller can't leave it
   * out. The name is only shown and may be missing.
   */
  protected override readonly neededParams = ['ask_id', 'ans_id', 'reply_id'];
  private content = '';
  private fields = createRef<PostFields>();

  override get hasBegun() {
    return this.content !== '';
  }

  private onChange = (content: string) => {
    this.content = content;
    // Needed because `content` is not React state: without it the writing box would keep the old
    // length.
    this._refresh();
  };

  private onSubmit = async () => {
    GA.event('EVENT_CLICK_NOTE');
    const { content } = this;
    // Gives the text to show when the reply can't be sent, and something empty when it can.
    const reason = whyNotReply(content);
    if (reason) {
      this.showMsg(reason);
      return;
    }
    const { ask_id, ans_id, reply_id } = this.param;
    const reply = await this.submit('/qanda/reply', { ask_id, ans_id, reply_id, content });
    // Not reached if submit throws, so the screen stays open with what was written.
    this.finish(reply, '回复成功！', 'AnswerDetail', ...FEEDS);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar
          title="回复"
          right={
            <Button
              small
              text="发布"
              style={styles.post}
              onPress={() => this.fields.current?.send(this.onSubmit)}
            />
          }
        />
        <PostFields ref={this.fields} contentContainerStyle={styles.content}>
          <Text style={styles.to}>{`回复：${this.param.name ?? ''}`}</Text>
          <WritingBox
            placeholder="填写回复内容（10~2000字）"
            length={this.content.length}
            onChange={this.onChange}
          />
        </PostFields>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  post: { marginRight: 15 },
  content: { padding: 16 },
  to: { marginBottom: 12, fontSize: Variable.font14, color: Variable.warm_grey },
});
