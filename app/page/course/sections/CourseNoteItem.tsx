/*
 * Draws one note of a course and lets the user like it. A press goes through the Toggle, which is
 * given the request to send and the way to show the new state. That state lives in the note's
 * record, shared with the list that passed it in, and not in the component.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { recount, Toggle } from '@/common/util/Toggle';
import { Avatar } from '@/common/widgets/media/Avatar';
import { PictureRow } from '@/common/widgets/media/PictureRow';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { CourseNoteRow } from '../records';

/** What somebody noted about the course, with pictures and likes. */
export class CourseNoteItem extends Area<{ data: CourseNoteRow }> {
  /**
   * A note without a user loses the author's line. Empty content gives null, because React Native
   * can't draw a bare string outside a Text.
   */
  override renderArea() {
    const { user, note } = this.props.data;
    return (
      <View style={styles.row}>
        {user && (
          <View style={styles.author}>
            <Avatar uri={user.avatar} style={styles.avatar} />
            <Text style={styles.nick} numberOfLines={1}>
              {user.nick}
            </Text>
          </View>
        )}
        {note.content ? <Text style={styles.content}>{note.content}</Text> : null}
        <PictureRow pictures={note.thumbs} />
        {this.renderLike()}
      </View>
    );
  }

  private renderLike() {
    const { like, note } = this.props.data;
    const color = like ? Variable.light_oragge : '#979797';
    return (
      <TouchableOpacity
        style={styles.like}
        hitSlop={10}
        accessibilityRole="button"
        accessibilityLabel={like ? '取消点赞' : '赞'}
        onPress={this.onPressLike}
      >
        <IconFont name={like ? 'Liked' : 'Like'} size={16} color={color} />
        <Text style={[styles.likes, { color }]}>{note.like_num}</Text>
      </TouchableOpacity>
    );
  }

  /**
   * `this.like` is the Toggle, `data.like` the state shown now; the press asks for its opposite.
   */
  private onPressLike = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else void this.like.turn(!this.props.data.like);
  };

  private like = new Toggle({
    owner: this,
    quietMs: 300,
    // The request carries the note's id and not the state wished for.
    send: () =>
      this.queryOnce<{ active?: boolean }>('/column/v1/notes_like', {
        id: this.props.data.note.id,
      }),
    // Kept in the record: the row is made anew when it comes into sight again.
    show: (isLiked) => {
      // The count comes first because it needs the old flag. For a first like on 4 likes recount
      // gets 4, false and true; with the flag set before, it would get true twice and see no
      // change.
      const row = this.props.data;
      row.note.like_num = recount(row.note.like_num, row.like, isLiked);
      row.like = isLiked;
    },
    refused: '操作失败，请稍后再试',
  });
}

/**
 * The author's line starts at 54 - 38 = 16. Avatar and gap add 32 + 6, which brings the nick back
 * to 54, in line with the content.
 */
const styles = StyleSheet.create({
  row: { paddingTop: 16, paddingLeft: 54, paddingRight: 10 },
  author: { flexDirection: 'row', alignItems: 'center', marginLeft: -38 },
  avatar: { width: 32, height: 32, borderRadius: 16 },
  nick: { flex: 1, marginLeft: 6, fontSize: Variable.font13, color: Variable.dark_grey },
  content: {
    marginTop: 8,
    marginRight: 6,
    fontSize: Variable.font15,
    lineHeight: 24,
    color: Variable.black_five,
  },
  like: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    paddingVertical: 6,
    paddingRight: 6,
  },
  likes: { marginLeft: 4, fontSize: Variable.font12 },
});
