/*
 * Publishes a parent's note about a course and then gives way to its poster. onSubmit goes through
 * up to three steps: publish sends the note, findOwn looks up its id if the answer lacked one, and
 * openPoster fetches the poster's data. The field published links one tap to the next: while the
 * composed content is unchanged, a further tap skips what is already done.
 */
import { createRef } from 'react';
import { StyleSheet } from 'react-native';

import { trimAll } from '@/common/util/Format';
import { PostEditor, type PostOwner } from '@/common/widgets/forms/PostEditor';
import { PostForm } from '@/common/widgets/forms/PostForm';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';

import type { NoteRecord, NoteShareData } from './records';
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
  /** What was published last. It is still here when its poster could not be had, or the answer with its id. */
  private published?: { id?: number; content: string };

  override get hasBegun() {
    return Boolean(this.content || this.imageArray.length);
  }

  /** Text or pictures have changed. */
  refreshBtn = (): void => this.form.current?._refresh();

  onSubmit = async (): Promise<void> => {
    GA.event('EVENT_CLICK_NOTE');
    GA.event('EVENT_CLICK_NOTE_POST');
    // Only the typed text is measured, not the pictures. The editor takes up to 1500 characters,
    // so a text of 1200 gets this far and is stopped before anything is sent.
    if (this.content.length > MAX_LENGTH) {
      this.showMsg('已超出最大字数限制，请删减不必要的内容后重新发布！');
      return;
    }
    const content = composeNote(this.content, this.imageArray);
    // A content equal to the last published one is not sent again, which keeps a second tap from
    // posting a duplicate. Once edited, it is sent as a new note.
    if (this.published?.content !== content && !(await this.publish(content))) return;
    const id = this.published!.id ?? (await this.findOwn());
    if (id) await this.openPoster(id);
  };

  /**
   * Returns true once the service has answered without a refusal, even if the id is missing from
   * the answer.
   */
  private async publish(content: string): Promise<boolean> {
    const { result, data } = await this.submit<{ result: number }>('/column/v1/notes_submit', {
      c_id: this.param.courseID,
      content,
    });
    // Told before the result is checked, since a note may have been taken although its answer got
    // lost.
    this.noticePageRefresh('NoteList');
    if (result.error !== 0) return false;
    // A positive result is the id of the new note, as 8; zero or less is a refusal, as -1. Missing
    // data is neither and leaves the id open for findOwn.
    if (data && data.result <= 0) {
      this.showMsg(refusalText(data.result));
      return false;
    }
    this.published = { id: data?.result, content };
    return true;
  }

  /** The answer to the last note was lost: whether it was taken, the parent's own list tells. */
  private async findOwn(): Promise<number | undefined> {
    const { result, data } = await this.query<{ list?: NoteRecord[] }>('/column/v1/notes_list', {
      page: 0,
      per: 15,
    });
    // A failed lookup proves nothing, so published stays and the next tap asks the list again
    // instead of sending.
    if (result.error !== 0) return undefined;
    const { courseID } = this.param;
    // The course is compared as text, because the parameter may be "5" where the record has 5. The
    // first match wins.
    const own = data?.list?.find(
      ({ course_id, content }) =>
        String(course_id) === String(courseID) && trimAll(content) === trimAll(this.content),
    );
    // Keeping the id spares the next tap this lookup if the poster fails.
    if (own) return (this.published!.id = own.id);
    // The note is not in the list, so it is forgotten here and the next tap sends it again.
    this.published = undefined;
    this.showMsg(refusalText());
    return undefined;
  }

  private async openPoster(id: number): Promise<void> {
    const { result, data } = await this.query<NoteShareData>('/column/v1/notes_share', { id });
    // On failure the page stays, and another tap asks for the poster only.
    if (result.error === 0) this.giveWayTo('NoteShare', { data: data! });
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
