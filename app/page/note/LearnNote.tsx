import { createRef } from 'react';
import { StyleSheet } from 'react-native';

import { PostEditor, type PostOwner } from '@/common/widgets/forms/PostEditor';
import { PostForm } from '@/common/widgets/forms/PostForm';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';

import type { NoteShareData } from './records';
import { composeNote, refusalText } from './rules';
import { Advice } from './sections/Advice';

/** What may be posted; more can be typed, to be shortened. */
const MAX_LENGTH = 1000;

/** Where a parent writes down what a course has brought. The note becomes a poster at once. */
export class LearnNote extends Page<{ courseID: number | string }> implements PostOwner {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['courseID'];
  content = '';
  imageArray: string[] = [];
  isUploading = false;
  private form = createRef<PostForm>();
  /** What was published last. It is still here when its poster could not be had. */
  private published?: { id: number; content: string };

  /** Text or pictures have changed. */
  refreshBtn = (): void => this.form.current?._refresh();

  onSubmit = async (): Promise<void> => {
    GA.event('EVENT_CLICK_NOTE');
    GA.event('EVENT_CLICK_NOTE_POST');
    if (this.content.length > MAX_LENGTH) {
      this.showMsg('已超出最大字数限制，请删减不必要的内容后重新发布！');
      return;
    }
    const content = composeNote(this.content, this.imageArray);
    if (this.published?.content !== content && !(await this.publish(content))) return;
    await this.openPoster(this.published!.id);
  };

  private async publish(content: string): Promise<boolean> {
    const { result, data } = await this.queryOnce<{ result: number }>('/column/v1/notes_submit', {
      c_id: this.param.courseID,
      content,
    });
    if (result.error !== 0) return false;
    const id = data?.result ?? 0;
    if (id <= 0) {
      this.showMsg(refusalText(id));
      return false;
    }
    this.published = { id, content };
    this.noticePageRefresh('NoteList');
    return true;
  }

  private async openPoster(id: number): Promise<void> {
    const { result, data } = await this.query<NoteShareData>('/column/v1/notes_share', { id });
    if (result.error === 0 && !this.hasLeft && this.isOnTop())
      this.replaceScreen('NoteShare', { data: data! });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <PostForm
        ref={this.form}
        parent={this}
        title="心得笔记"
        owner={this}
        onSubmit={this.onSubmit}
        style={styles.content}
      >
        <PostEditor
          parent={this}
          owner={this}
          placeholder="记录心得，记录爱～"
          mostCharacters={MAX_LENGTH}
          mostTyped={1500}
          mostPictures={3}
          target="notes"
          quality={0.8}
          onChange={this.refreshBtn}
        />
        <Advice parent={this} courseID={this.param.courseID} />
      </PostForm>
    );
  }
}

const styles = StyleSheet.create({ content: { gap: 24, padding: 16, paddingBottom: 40 } });
