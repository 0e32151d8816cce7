import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { plainText } from '@/common/util/plainText';
import { MultilineTextInput } from '@/common/widgets/forms/MultilineTextInput';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { AnswerRecord, AskDetailReply, ReplyRecord } from '../records';
import { confirm } from './confirm';
import { ReplyItem } from './ReplyItem';
import { UserAvatar } from './UserAvatar';

type Props = {
  data: AnswerRecord;
  question: AskDetailReply;
  onDeleted: () => void;
};

const ADOPTED = 0;
const NOT_ADOPTED = 1;

/**
 * An answer and what the user may do with it. What they did is kept in the record: the list builds its
 * rows anew when they come into sight again.
 */
export class AnswerItem extends Area<Props> {
  private isLiking = false;

  private get facts() {
    const { data, question } = this.props;
    const isAdopted = data.is_adopted === ADOPTED;
    return { answer: data, ask: question.ask, ut: question.ut, isAdopted };
  }

  private onReply = (reply?: ReplyRecord) => {
    const { answer, ask } = this.facts;
    this.naviTo('AnswerReplyAnswer', {
      ask_id: ask.id,
      ans_id: answer.id,
      reply_id: reply?.id ?? -1,
      name: reply?.user_nick ?? answer.auth.name,
    });
  };

  private onAdopt = () => {
    const { answer, ask, isAdopted } = this.facts;
    confirm(isAdopted ? '是否取消采纳该回答？' : '是否确认采纳该回答？', async () => {
      const ids = { ans_id: answer.id };
      const { result } = isAdopted
        ? await this.queryOnce('/qanda/abandon', ids)
        : await this.queryOnce('/qanda/adopt', {
            ...ids,
            ask_id: ask.id,
            auth_user_id: answer.auth.id,
          });
      if (result?.error !== 0) return;
      answer.is_adopted = isAdopted ? NOT_ADOPTED : ADOPTED;
      this._refresh();
    });
  };

  private onDelete = () =>
    confirm('确定要删除吗？', async () => {
      const { answer, ask } = this.facts;
      const ids = { ask_id: ask.id, ans_id: answer.id };
      const { result } = await this.queryOnce('/qanda/ansDel', ids);
      const isDeleted = result?.error === 0;
      if (isDeleted) this.props.onDeleted();
      this.showMsg(isDeleted ? '删除成功' : '删除评论失败');
    });

  private onDeleteReply = (reply: ReplyRecord) =>
    confirm('确定要删除吗？', async () => {
      const { answer } = this.facts;
      const { result } = await this.queryOnce('/qanda/replyDel', { reply_id: reply.id });
      const isDeleted = result?.error === 0;
      if (isDeleted) answer.reply = answer.reply?.filter((one) => one !== reply);
      this._refresh();
      this.showMsg(isDeleted ? '删除成功' : '删除评论失败');
    });

  private async toggleLike() {
    if (this.isLiking) return;
    this.isLiking = true;
    const { answer, ask } = this.facts;
    GA.multiKeyAndValveEvent('EVENT_CLICK_POST_LIKE', { post: ask.title, answer: answer.content });
    const { result, data } = await this.queryOnce<{ active?: boolean }>('/qanda/like', {
      ask_id: ask.id,
      ans_id: answer.id,
      auth_user_id: answer.auth.id,
    });
    this.isLiking = false;
    if (result?.error !== 0) return;
    answer.liked = data?.active;
    answer.like_num = Math.max(0, answer.like_num + (data?.active ? 1 : -1));
    this._refresh();
  }

  private onLike = MultilineTextInput.debounce(() => void this.toggleLike(), 100);

  private openCourse({ id: courseID, name: course }: AnswerRecord['course'][number]) {
    GA.multiKeyAndValveEvent('EVENT_CLICK_POST_COURSE', { post: this.facts.ask.title, course });
    this.naviTo('LearnDetail', { courseID });
  }

  override renderArea() {
    const { answer, isAdopted } = this.facts;
    return (
      <View style={styles.answer}>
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
            onDelete={this.onDeleteReply}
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
