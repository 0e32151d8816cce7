/*
 * Shows one of the user's notes with its author, pictures and course, and lets it be shared or
 * deleted. loadRemoteData fetches the note by the id in the page's parameters, and the render
 * methods and handlers read it from this.data. Deleting goes from the glyph to the confirm modal
 * and from there to onDelete; sharing first fetches the poster's data and then opens NoteShare.
 */
import dayjs from 'dayjs';
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { deleteOwn } from '@/common/util/deleteOwn';
import { ShareTitleBar } from '@/common/widgets/bars/ShareTitleBar';
import { Avatar } from '@/common/widgets/media/Avatar';
import { PictureRow } from '@/common/widgets/media/PictureRow';
import { DeleteConfirmModal } from '@/common/widgets/popups/DeleteConfirmModal';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import type { NoteInfo, NoteShareData } from './records';
import { DELETE_QUESTION, DeleteGlyph, deletionOf, NoteCourse } from './sections/noteParts';

/** One of the user's notes, to be read again, shared or deleted. */
export class NoteDetail extends Page<{ noteID: number | string }, NoteInfo> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['noteID'];
  private question = createRef<DeleteConfirmModal>();
  /**
   * A plain field and no state, so changing it draws nothing anew.
   */
  private isSharing = false;

  override loadRemoteData() {
    const { noteID } = this.param;
    return { req: this.query<NoteInfo>('/column/v1/notes_info', { id: noteID }), need: true };
  }

  /**
   * Only asks the question; the deletion itself waits for the modal's onSubmit.
   */
  private onShowAlert = () => this.question.current?.show(this.data.note.id);

  /**
   * The course comes from the loaded note, since the page itself is opened with no more than the
   * note's id.
   */
  private onNaviCourse = () => this.naviTo('LearnDetail', { courseID: this.data.note.course_id });

  private onDelete = async (): Promise<void> => {
    // Closing is handed over as a callback, so it is deleteOwn that decides when the page goes.
    await deleteOwn(this, deletionOf(this.param.noteID), () => this.closeScreen());
    // The outcome is not looked at: the list is told to refresh whether or not the note was
    // deleted.
    this.noticePageRefresh('NoteList');
  };

  private onShare = async (): Promise<void> => {
    // Taps during a running request are dropped; otherwise each would open a poster page of its
    // own.
    if (this.isSharing) return;
    this.isSharing = true;
    const { noteID } = this.param;
    const { result, data } = await this.query<NoteShareData>('/column/v1/notes_share', {
      id: noteID,
    });
    // Reset after a failure as well, so that sharing can be tried again.
    this.isSharing = false;
    // The user may have left or opened another page during the wait, and a late reply must not
    // push the posters over it. With hideAlert, NoteShare closes without offering its tip.
    if (result.error === 0 && !this.hasLeft && this.isOnTop())
      this.naviTo('NoteShare', { data: data!, hideAlert: true });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // A note of pictures only has an empty content; the null drawn for it below also spares the
    // text's top margin of 12.
    const { note } = this.data;
    return (
      <View style={styles.page}>
        <ShareTitleBar parent={this} title="笔记详情" onShare={this.onShare} />
        <ScrollView>
          <View style={styles.block}>
            {this.renderHeader()}
            {note.content ? <Text style={styles.content}>{note.content}</Text> : null}
            <PictureRow pictures={note.thumbs} />
            <NoteCourse note={note} onPress={this.onNaviCourse} />
          </View>
        </ScrollView>
        <DeleteConfirmModal
          ref={this.question}
          question={DELETE_QUESTION}
          onSubmit={this.onDelete}
        />
      </View>
    );
  }

  private renderHeader() {
    // create_time is in seconds, hence dayjs.unix: the plain dayjs call would take the number as
    // milliseconds. The date is in the device's time zone and leaves out the year.
    const { note, user } = this.data;
    return (
      <View style={styles.header}>
        <Avatar uri={user.avatar} style={styles.avatar} />
        <View style={styles.who}>
          <Text style={styles.nick} numberOfLines={1}>
            {user.nick}
          </Text>
          <Text style={styles.date}>{dayjs.unix(note.create_time).format('MM月DD日')}</Text>
        </View>
        <DeleteGlyph onPress={this.onShowAlert} />
      </View>
    );
  }
}

/**
 * The name's column takes the free width, which pushes the delete glyph to the right edge and cuts
 * a long name to one line.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  block: { padding: 16, paddingBottom: 20, backgroundColor: Variable.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { width: 32, height: 32, borderRadius: 16 },
  who: { flex: 1 },
  nick: {
    fontSize: Variable.font14,
    lineHeight: 20,
    fontWeight: '600',
    color: Variable.black_five,
  },
  date: { fontSize: Variable.font11, lineHeight: 16, color: Variable.basalt_grey },
  content: {
    marginTop: 12,
    fontSize: Variable.font16,
    lineHeight: 26,
    color: Variable.black_five,
  },
});
