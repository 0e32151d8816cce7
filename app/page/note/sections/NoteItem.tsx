/*
 * Shows one note as a card with its date, text, pictures and course, and lets the user open the
 * note, open the course or delete the note. Deleting takes two steps: the glyph opens a confirm
 * dialog through a ref, and only the dialog's submit sends the request. The same deletion
 * description, built from the note's id, also feeds the style of the card.
 */
import dayjs from 'dayjs';
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { deleteOwn, restOf } from '@/common/util/deleteOwn';
import { PictureRow } from '@/common/widgets/media/PictureRow';
import { DeleteConfirmModal } from '@/common/widgets/popups/DeleteConfirmModal';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { NoteRecord } from '../records';
import { DELETE_QUESTION, DeleteGlyph, deletionOf, NoteCourse } from './noteParts';

/** A note among the user's own. */
export class NoteItem extends Area<{ data: NoteRecord; onDeleted: () => void }> {
  /**
   * Is null until the dialog is mounted, hence the optional call in onShowAlert.
   */
  private question = createRef<DeleteConfirmModal>();

  private onPressItem = () => this.naviTo('NoteDetail', { noteID: this.props.data.id });

  private onNaviCourse = () => this.naviTo('LearnDetail', { courseID: this.props.data.course_id });

  /**
   * Asks only; nothing is deleted before the dialog calls onDelete.
   */
  private onShowAlert = () => this.question.current?.show(this.props.data.id);

  /**
   * Takes the id from the props and not from the dialog. onDeleted is looked up when the callback
   * runs, so a parent that has rendered again in between gets its current handler called.
   */
  private onDelete = () =>
    deleteOwn(this, deletionOf(this.props.data.id), () => this.props.onDeleted());

  /**
   * The delete glyph comes after the touchable area that it overlaps, so it lies on top and
   * receives its own presses. A note without text leaves out the text element, margin included.
   */
  override renderArea() {
    const { data } = this.props;
    return (
      <View style={[styles.card, restOf(deletionOf(data.id))]}>
        <TouchableOpacity activeOpacity={0.8} accessibilityRole="button" onPress={this.onPressItem}>
          <Text style={styles.date}>{dayjs.unix(data.create_time).format('YYYY年M月D日')}</Text>
          {data.content ? <Text style={styles.content}>{data.content}</Text> : null}
          <PictureRow pictures={data.thumbs} isStill />
        </TouchableOpacity>
        <View style={styles.delete}>
          <DeleteGlyph onPress={this.onShowAlert} />
        </View>
        <NoteCourse note={data} onPress={this.onNaviCourse} />
        <DeleteConfirmModal
          ref={this.question}
          question={DELETE_QUESTION}
          onSubmit={this.onDelete}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  /** Beside what opens the note, not inside it: screen readers find no button in a button. */
  delete: { position: 'absolute', top: 18, right: 16 },
  date: {
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: Variable.black_five,
  },
  content: {
    marginTop: 8,
    fontSize: Variable.font15,
    lineHeight: 24,
    color: Variable.black_five,
  },
});
