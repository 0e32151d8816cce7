/*
 * Lets the user write a new question or change one that was passed in as `data`. The fields start
 * from that question, while age and tags wait for the settings that loadRemoteData fetches, since
 * tags are looked up among those offered. Title, age and tags come back through callbacks that
 * store them and redraw; PostEditor works on this screen as its owner. Submitting checks the
 * question, sends it, has the list of questions refreshed and then finishes the screen.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { PostEditor, type PostOwner } from '@/common/widgets/forms/PostEditor';
import { PostForm } from '@/common/widgets/forms/PostForm';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';
import { dismissKeyboard } from '@/platform/keyboard';

import { AskAgeChoice } from './ask/AskAgeChoice';
import { AskPopup } from './ask/AskPopup';
import { AskTagSection } from './ask/AskTagSection';
import { MOST_TEXT, MOST_TITLE, tagsFor, whyNot, withPictures } from './ask/rules';
import { FEEDS } from './feed/FEEDS';
import type { AskDetailReply, AskSettings, QaTag } from './records';
import { ownText } from './rules';

/** The question to change; none for a new one. */
type Param = { data?: AskDetailReply };

/** Where a parent asks the others. */
export class AnswerAsk extends Page<Param, AskSettings> implements PostOwner {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Must stay above the title, content and pictures, whose initial values read it.
   */
  private asked = this.param.data?.ask;
  private title = this.asked?.title ?? '';
  content = this.asked ? ownText(this.asked) : '';
  /**
   * A copy, so that adding or removing pictures doesn't change the question held by the screen
   * that passed it.
   */
  imageArray = [...(this.asked?.thumbs ?? [])];
  isUploading = false;
  /** 1 up to six years, 2 older. */
  age?: number;
  tags: QaTag[] = [];
  private popup = createRef<AskPopup>();

  override loadRemoteData() {
    return { req: this.query<AskSettings>('/qanda/v1/toAsk'), need: true, callback: this.preset };
  }

  /** A question that is changed keeps its age and its tags, of which it has the names alone. */
  private preset = () => {
    const { tag: names = [], age } = this.asked ?? {};
    // An age of 0 counts as none, like a missing one, and the age from the settings is taken.
    this.age = age || this.data.age;
    // Turns names into whole tags, because submitting needs their ids. A name that is not among
    // the tags of this age is dropped.
    this.tags = tagsFor(this.data.tag, this.age).filter(({ name }) => names.includes(name));
  };

  protected override didMount() {
    this.listenBack(() => {
      // Going back only asks; the screen closes when the user chooses 退出.
      alert(
        this.leavingQuestion,
        '',
        [
          { text: '取消', style: 'cancel' },
          { text: '退出', onPress: () => this.closeScreen() },
        ],
        { dismissable: false },
      );
      return true;
    });
  }

  /**
   * Age and tags don't count: the age is preset by the settings, so it says nothing about what the
   * user has done.
   */
  override get hasBegun() {
    return Boolean(this.title || this.content || this.imageArray.length);
  }

  private onTitle = (title: string) => {
    this.title = title;
    this._refresh();
  };

  /** The tags are those of an age: another one starts without. */
  private onAge = (age: number) => {
    this.age = age;
    this.tags = [];
    this._refresh();
  };

  private onTags = (tags: QaTag[]) => {
    this.tags = tags;
    this._refresh();
  };

  private openTags = () => {
    dismissKeyboard();
    // The popup gets the tags of the age chosen now, along with those already picked, and hands
    // its choice to onTags.
    this.popup.current?.show(tagsFor(this.data.tag, this.age), this.tags);
  };

  private onSubmitCallback = async () => {
    GA.event('EVENT_CLICK_NOTE');
    const { title, content, imageArray, tags, asked } = this;
    // A reason ends the attempt before anything is sent, and before the submit event is counted.
    const reason = whyNot(title, content, tags);
    if (reason) {
      this.showMsg(reason);
      return;
    }
    GA.event('EVENT_CLICK_POST_SUBMIT');
    // The tags travel as bracketed ids: 3 and 7 become "[3,7]", none becomes "[]". The question's
    // own id is sent only for a change, and its absence marks a new question.
    const reply = await this.submit('/qanda/ask', {
      title,
      content: withPictures(content, imageArray),
      age: this.age,
      tag: `[${tags.map(({ id }) => id).join(',')}]`,
      ...(asked ? { id: asked.id } : {}),
    });
    // Reached only when submit has not thrown, so a failed attempt leaves the screen and its
    // fields as they are.
    this.noticeAskAnswerPageRefresh('AskHome');
    this.finish(reply, '发布成功！', 'AnswerDetail', ...FEEDS);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <>
        <PostForm
          parent={this}
          title="提问"
          owner={this}
          mayBeEmpty
          onSubmit={this.onSubmitCallback}
          style={styles.content}
          keyboardDismissMode="on-drag"
        >
          <Text style={styles.label}>问题标题</Text>
          {this.renderTitle()}
          <Text style={styles.label}>问题描述</Text>
          <PostEditor
            parent={this}
            owner={this}
            placeholder="在此填写问题。（请描述清楚您的育儿问题，方便进行正确分析与回答，800字以内）"
            mostCharacters={MOST_TEXT}
            mostPictures={2}
            target="qanda"
            quality={0.5}
            minHeight={150}
            onChange={this.redraw}
          />
          <AskAgeChoice age={this.age} onChoose={this.onAge} />
          <AskTagSection tags={this.tags} onAdd={this.openTags} onChange={this.onTags} />
        </PostForm>
        <AskPopup ref={this.popup} parent={this} onFinish={this.onTags} />
      </>
    );
  }

  /**
   * The fields of this screen are plain properties, not React state, so a change in the editor
   * shows only after a refresh.
   */
  private redraw = () => this._refresh();

  private renderTitle() {
    // The input stops at 100 characters, not at MOST_TITLE, so a title that is too long can be
    // entered and then shortened while the count warns in its own colour. As defaultValue only
    // sets the first text, later refreshes don't write into the input.
    const { length } = this.title;
    return (
      <View style={styles.box}>
        <TextInput
          style={styles.title}
          defaultValue={this.title}
          maxLength={100}
          placeholder="标题（必填，2-40字）"
          placeholderTextColor={Variable.basalt_grey}
          onChangeText={this.onTitle}
        />
        <Text style={[styles.count, length > MOST_TITLE && styles.tooMany]}>
          {`${length}/${MOST_TITLE}`}
        </Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 50 },
  label: {
    marginTop: 20,
    marginBottom: 10,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  box: { padding: 12, borderRadius: 12, backgroundColor: Variable.background_new },
  title: { height: 26, padding: 0, fontSize: Variable.font15, color: Variable.black_five },
  count: {
    marginTop: 6,
    textAlign: 'right',
    fontSize: Variable.font12,
    color: Variable.pinkish_grey,
  },
  tooMany: { color: '#FF5A48' },
});
