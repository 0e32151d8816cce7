/*
 * Shows one note and, for its writer, a way to delete it. The delete button opens a question
 * through a ref; a yes runs `deleteOwn` with the prepared `deletion`, and `onDeleted` then tells
 * the parent to drop the row. The parent owns the list, so nothing is removed here.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { deleteOwn, restOf } from '@/common/util/deleteOwn';
import { Avatar } from '@/common/widgets/media/Avatar';
import { PictureRow } from '@/common/widgets/media/PictureRow';
import { DeleteConfirmModal } from '@/common/widgets/popups/DeleteConfirmModal';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { StudyFeelNote } from './records';

type Props = {
  data: StudyFeelNote;
  /** The note is gone. */
  onDeleted: () => void;
};

/** What somebody wrote about the course. Who wrote it may delete it. */
export class StudyFeelItem extends Area<Props> {
  private question = createRef<DeleteConfirmModal>();
  /**
   * Built once, with the id the item was mounted with, so an item must not be reused for another
   * note. `deleteOwn` and `restOf` get this same object; building it anew on each draw would break
   * that link.
   */
  private deletion = {
    path: '/course_pack/v2/specialCourseNoteDelete',
    params: { id: this.props.data.id },
    done: '删除成功',
    refused: '操作失败，请稍后再试',
  };

  private onPressDel = () => this.question.current?.show(this.props.data.id);

  /**
   * The id comes from `deletion`, not from the question. `onDeleted` is read from the props when
   * it is called, so the latest one runs.
   */
  private _delMsg = () => deleteOwn(this, this.deletion, () => this.props.onDeleted());

  /**
   * The delete footer needs `is_self` to be the number 1; a string "1" would not bring it up. A
   * note without text shows just its pictures.
   */
  override renderArea() {
    const { avatar, user_name, date, content, thumb, is_self } = this.props.data;
    return (
      <View style={[styles.row, restOf(this.deletion)]}>
        <View style={styles.author}>
          <Avatar uri={avatar} style={styles.avatar} />
          <Text style={styles.name} numberOfLines={1}>
            {user_name}
          </Text>
          <Text style={styles.date}>{date}</Text>
        </View>
        {content ? <Text style={styles.content}>{content}</Text> : null}
        <PictureRow pictures={thumb} />
        {is_self === 1 && this.renderDelFooter()}
      </View>
    );
  }

  /**
   * The question is mounted together with the button, so the ref is filled whenever the button can
   * be tapped.
   */
  private renderDelFooter() {
    return (
      <>
        <TouchableOpacity
          style={styles.delete}
          hitSlop={10}
          accessibilityRole="button"
          onPress={this.onPressDel}
        >
          <Text style={styles.deleteText}>删除</Text>
        </TouchableOpacity>
        <DeleteConfirmModal
          ref={this.question}
          question="确定要删除您的学后感受吗？"
          onSubmit={this._delMsg}
        />
      </>
    );
  }
}

/**
 * The author line is pulled back by 38 from the padding of 54 and starts at 16. Avatar 32 plus gap
 * 6 brings the name to 54 again, in line with the text below.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: 16,
    paddingLeft: 54,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: -38 },
  avatar: { width: 32, height: 32, borderRadius: 16 },
  name: { flex: 1, fontSize: Variable.font13, fontWeight: '600', color: Variable.dark_grey },
  date: { fontSize: Variable.font12, color: Variable.basalt_grey },
  content: {
    marginTop: 8,
    fontSize: Variable.font15,
    lineHeight: 24,
    color: Variable.black_five,
  },
  delete: { alignSelf: 'flex-end', marginTop: 8 },
  deleteText: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
