/*
 * Collects text and pictures for a note on one special course and posts them. The page itself
 * holds the draft in `content`, `imageArray` and `isUploading`; `PostForm` and `PostEditor` get
 * the page as `owner` and work on those fields. Since they are plain fields, a change shows in the
 * form when `refreshBtn` redraws it. A successful post announces itself by an event, which the
 * course's detail page listens for.
 */
import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PostEditor, type PostOwner } from '@/common/widgets/forms/PostEditor';
import { PostForm } from '@/common/widgets/forms/PostForm';
import { nestedFields } from '@/core/nestedFields';
import { Page } from '@/core/Page';
import { isRefused } from '@/core/replies';
import { Variable } from '@/design/Variable';
import { emit } from '@/platform/events';

import type { SpecialCourseRecord } from './records';

/** What may be posted; more can be typed, to be shortened. */
const MAX_LENGTH = 500;

/** Where a learner writes what a special course has moved. */
export class PostStudyFell extends Page<{ data: SpecialCourseRecord }> implements PostOwner {
  static override navigationOptions = Page.NoneNaviHeader();

  content = '';
  imageArray: string[] = [];
  isUploading = false;
  private form = createRef<PostForm>();

  /**
   * The page cannot work without a course id, as the post is filed under it.
   */
  protected override lacksParams() {
    return !this.param.data?.id;
  }

  /**
   * One character or one picture is enough to count as begun.
   */
  override get hasBegun() {
    return Boolean(this.content || this.imageArray.length);
  }

  /** Text or pictures have changed. */
  refreshBtn = (): void => this.form.current?._refresh();

  onSubmit = async (): Promise<void> => {
    const { content, imageArray } = this;
    // The editor lets 1500 characters in, so the limit is checked here: 500 pass, 501 are turned
    // away with the draft untouched.
    if (content.length > MAX_LENGTH) {
      this.showMsg('已超出最大字数限制，请删减不必要的内容后重新发布！');
      return;
    }
    const reply = await this.submit('/course_pack/v2/specialCourseNoteCommit', {
      cp_id: this.param.data.id,
      content,
      ...nestedFields({ thumb: imageArray }),
    });
    // A refusal leaves the page open with text and pictures still in their fields, so the user can
    // try again.
    if (isRefused(reply)) {
      this.showMsg('发布失败！');
      return;
    }
    // Registered before `finish`, so that the event is already in place when the page is left.
    this.whenLeaving(() => emit('RefreshStudyFell', 1));
    this.finish(reply, '恭喜，学后感受发表成功啦！');
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { title, date_format } = this.param.data;
    return (
      <PostForm
        ref={this.form}
        parent={this}
        title="学后感受"
        owner={this}
        onSubmit={this.onSubmit}
        style={styles.content}
      >
        <Text style={styles.label}>
          专项课名称：<Text style={styles.fact}>{title}</Text>
        </Text>
        {date_format ? (
          <Text style={styles.label}>
            开班日期：<Text style={styles.fact}>{date_format}</Text>
          </Text>
        ) : null}
        <View style={styles.editor}>
          <PostEditor
            parent={this}
            owner={this}
            placeholder="请发表您的学后感受"
            mostCharacters={MAX_LENGTH}
            mostTyped={1500}
            mostPictures={3}
            target="notes"
            quality={0.8}
            onChange={this.refreshBtn}
          />
        </View>
      </PostForm>
    );
  }
}

const styles = StyleSheet.create({
  content: { gap: 6, padding: 16 },
  editor: { marginTop: 10 },
  label: { fontSize: Variable.font14, lineHeight: 22, color: Variable.basalt_grey },
  fact: { color: Variable.black_five },
});
