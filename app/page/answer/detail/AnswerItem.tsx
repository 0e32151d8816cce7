/*
 * Draws one answer with its author, suggested courses, buttons and replies, and carries out the
 * taps on them. Handlers and render methods reach the answer and the question through one getter
 * that looks at the props anew. Adopting and liking each run through a Toggle, whose send makes
 * the request and whose show writes the state into the shared answer record. Deleting the answer
 * asks first and then tells the owner of the row, while a deleted reply is cut out of the record
 * here.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { deleteOwn, restOf } from '@/common/util/deleteOwn';
import { plainText } from '@/common/util/plainText';
import { recount, Toggle } from '@/common/util/Toggle';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { answerDeletion } from '../deletions';
import type { AnswerRecord, AskDetailReply, ReplyRecord } from '../records';
import { confirm } from './confirm';
import { ReplyItem } from './ReplyItem';
import { UserAvatar } from './UserAvatar';

type Props = {
  /**
   * Shared with the list and written to by this row: adoption, likes and the replies are changed
   * on this very object.
   */
  data: AnswerRecord;
  question: AskDetailReply;
  onDeleted: () => void;
};

/**
 * Zero means adopted, so the field has to be compared with these constants. A plain truth test
 * would read an adopted answer as not adopted.
 */
const ADOPTED = 0;
const NOT_ADOPTED = 1;

/**
 * An answer and what the user may do with it. What they did is kept in the record: the list builds its
 * rows anew when they come into sight again.
 */
export class AnswerItem extends Area<Props> {
  /**
   * Read at the moment of use, so a callback that runs after a dialog or a request sees the props
   * of that moment. The object is new each time, but answer and ask in it are the records
   * themselves, which is why writing to them lasts.
   */
  private get facts() {
    const { data, question } = this.props;
    const isAdopted = data.is_adopted === ADOPTED;
    return { answer: data, ask: question.ask, ut: question.ut, isAdopted };
  }

  /**
   * Without a reply the answer itself is addressed: reply_id becomes -1 and the name is that of
   * its author. The button for this case therefore calls it through an arrow function, as a bare
   * handler would receive the press event as its reply.
   */
  private onReply = (reply?: ReplyRecord) => {
    const { answer, ask } = this.facts;
    this.naviTo('AnswerReplyAnswer', {
      ask_id: ask.id,
      ans_id: answer.id,
      reply_id: reply?.id ?? -1,
      name: reply?.user_nick ?? answer.auth.name,
    });
  };

  /**
   * The wanted state is settled when the dialog opens, so confirming does what the question said:
   * for an adopted answer it turns to false, for another one to true.
   */
  private onAdopt = () => {
    const { isAdopted } = this.facts;
    confirm(isAdopted ? '是否取消采纳该回答？' : '是否确认采纳该回答？', () =>
      this.adoption.turn(!isAdopted),
    );
  };

  private adoption = new Toggle({
    owner: this,
    // Taking an adoption back needs the answer's id alone; adopting also names the question and
    // the author of the answer.
    send: (isWanted) => {
      const { answer, ask } = this.facts;
      const ids = { ans_id: answer.id };
      if (!isWanted) return this.queryOnce('/qanda/abandon', ids);
      const question = { ask_id: ask.id, auth_user_id: answer.auth.id };
      return this.queryOnce('/qanda/adopt', { ...ids, ...question });
    },
    show: (isAdopted) => {
      this.facts.answer.is_adopted = isAdopted ? ADOPTED : NOT_ADOPTED;
    },
  });

  /**
   * Put together from the current ids on each read, so drawing and deleting describe the same
   * request although they hold separate objects.
   */
  private get deletion() {
    const { answer, ask } = this.facts;
    return answerDeletion(ask.id, answer.id);
  }

  private onDelete = () =>
    confirm('确定要删除吗？', () => deleteOwn(this, this.deletion, () => this.props.onDeleted()));

  /**
   * Compares by identity, so it must be given the very object that renderReplies mapped over. The
   * filter makes a new array; once the last reply is gone it is empty and the whole block of
   * replies disappears.
   */
  private dropReply = (reply: ReplyRecord) => {
    const { answer } = this.facts;
    answer.reply = answer.reply?.filter((one) => one !== reply);
    this._refresh();
    this.renewScreen(true);
  };

  private like = new Toggle({
    owner: this,
    // Takes no wanted state: the same request goes out for a like and for taking it back.
    send: () => {
      const { answer, ask } = this.facts;
      const { title: post } = ask;
      GA.multiKeyAndValveEvent('EVENT_CLICK_POST_LIKE', { post, answer: answer.content });
      return this.queryOnce<{ active?: boolean }>('/qanda/like', {
        ask_id: ask.id,
        ans_id: answer.id,
        auth_user_id: answer.auth.id,
      });
    },
    show: (isLiked) => {
      const { answer } = this.facts;
      // The count has to be worked out before liked is overwritten, because recount is given the
      // old state next to the new one. Swapped, both would be equal and the change could not be
      // told.
      answer.like_num = recount(answer.like_num, answer.liked, isLiked);
      answer.liked = isLiked;
    },
  });

  /**
   * The wanted state is the opposite of the recorded one; a record without the flag counts as not
   * liked.
   */
  private onLike = () => void this.like.turn(!this.facts.answer.liked);

  private openCourse({ id: courseID, name: course }: AnswerRecord['course'][number]) {
    GA.multiKeyAndValveEvent('EVENT_CLICK_POST_COURSE', { post: this.facts.ask.title, course });
    this.naviTo('LearnDetail', { courseID });
  }

  override renderArea() {
    const { answer, isAdopted } = this.facts;
    return (
      <View style={[styles.answer, restOf(this.deletion)]}>
        <UserAvatar auth={answer.auth} time={answer.format_time} isAdopted={isAdopted} />
        <Text selectable style={styles.text}>
          {plainText(answer.content)}
        </Text>
        {!!answer.course?.length && this.renderSuggestCourse()}
        {this.renderActions()}
        {this.renderReplies()}
      </View>
    );
  }

  /**
   * Called only when there is at least one course, so the list is mapped without a check. The
   * hairline stands between courses: with three of them, places 1 and 2 get one and place 0 does
   * not.
   */
  private renderSuggestCourse() {
    return (
      <View style={styles.courses}>
        <Text style={styles.suggestion}>建议学习的课程:</Text>
        {this.facts.answer.course.map((course, place) => (
          <TouchableOpacity
            key={course.id}
            style={[styles.course, place > 0 && styles.lined]}
            accessibilityRole="button"
            onPress={() => this.openCourse(course)}
          >
            <Text style={styles.courseName} numberOfLines={1}>
              {course.name}
            </Text>
            <IconFont name="RightArrow" size={12} color={Variable.warm_grey} />
          </TouchableOpacity>
        ))}
      </View>
    );
  }

  /** Who asked adopts and replies; others like. Everybody deletes what is their own, unless it was adopted. */
  private renderActions() {
    const { answer, ask, isAdopted } = this.facts;
    // True for the asker looking at somebody else's answer, who gets reply and adopt in place of
    // the like. An asker who answered their own question falls into the other branch: they see the
    // like and, while the answer is not adopted, the bin.
    const judges = ask.is_mine && !answer.is_mine;
    return (
      <View style={styles.actions}>
        {!!answer.is_mine && !isAdopted && (
          <TouchableOpacity
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel="删除回答"
            onPress={this.onDelete}
          >
            <IconFont name="DeleteHistory" size={17} color="#979797" />
          </TouchableOpacity>
        )}
        {judges ? (
          <>
            <Text style={styles.action} accessibilityRole="button" onPress={() => this.onReply()}>
              回复
            </Text>
            <Text style={styles.action} accessibilityRole="button" onPress={this.onAdopt}>
              {isAdopted ? '取消采纳' : '采纳'}
            </Text>
          </>
        ) : (
          <TouchableOpacity
            style={styles.like}
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel="赞同"
            aria-pressed={!!answer.liked}
            onPress={this.onLike}
          >
            <IconFont
              name={answer.liked ? 'Liked' : 'Like'}
              size={17}
              color={answer.liked ? Variable.light_oragge : '#979797'}
            />
            <Text style={styles.likes}>{answer.like_num}</Text>
          </TouchableOpacity>
        )}
      </View>
    );
  }

  private renderReplies() {
    // The reply links are shown to the author of this answer and to the asker, the two sides of
    // the exchange; other readers see the replies without them.
    const { answer, ask, ut } = this.facts;
    if (!answer.reply?.length) return null;
    return (
      <View style={styles.replies}>
        {answer.reply.map((reply, place) => (
          <ReplyItem
            key={reply.id}
            parent={this}
            data={reply}
            isFirst={!place}
            isAsker={reply.user_id === ask.auth?.id}
            showsLinks={ut === answer.auth.id || !!ask.is_mine}
            onReply={this.onReply}
            onDeleted={() => this.dropReply(reply)}
          />
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  answer: { padding: 15, backgroundColor: Variable.white },
  text: {
    marginTop: 12,
    fontSize: Variable.font15,
    lineHeight: 24,
    color: Variable.greyish_brown,
  },
  courses: {
    marginTop: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#FFF8F2',
  },
  suggestion: { marginTop: 12, fontSize: Variable.font13, color: Variable.warm_grey },
  course: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  lined: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#EAEAEA' },
  courseName: { flex: 1, fontSize: Variable.font14, color: Variable.light_oragge },
  actions: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 18,
    marginTop: 12,
  },
  action: { fontSize: Variable.font13, lineHeight: 24, color: Colour.link },
  like: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  likes: { fontSize: Variable.font13, color: Variable.warm_grey },
  replies: { marginTop: 12, padding: 12, borderRadius: 8, backgroundColor: Colour.page },
});
