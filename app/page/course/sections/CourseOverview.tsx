/*
 * Shows a course's name, totals and labels, and offers a row of actions: favourite, notes and,
 * where the course has them, tests and teaching aids. The data belongs to the parent page and is
 * read afresh at each use. Notes, tests and aids pass through forLearners, which sends visitors to
 * the login, lets users with access on and tells the others why not. The favourite needs no more
 * than a login, and the camp banner leads straight to the membership page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Format } from '@/common/util/Format';
import { oneWish } from '@/common/util/oneWish';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { MembershipLevel } from '@/core/types';
import { Colour } from '@/design/Colour';
import { IconFont, type IconName } from '@/design/IconFont';
import { tellUserType } from '@/core/userType';
import { Variable } from '@/design/Variable';

import { isForParents, isOnTrial } from '../rules';
import type { SectionProps } from './SectionProps';

/**
 * `label` is what a screen reader says, `tag` the small text on the icon. The favourite is the one
 * action without a tag.
 */
type Action = { icon: IconName; label: string; tag?: string; color?: string; onPress: () => void };

const NO_NOTE_LEFT = '此课程发布笔记次数已达上限，可通过删除此课程的笔记内容数量获取发布次数！';

/** The course at a glance, right under the player, and what can be done with it besides watching. */
export class CourseOverview extends Area<SectionProps> {
  private get course() {
    return this.props.parent.data;
  }

  /**
   * Age labels are for parents' courses, so types 2 and 3 get none, and type 1 gets its category
   * besides. The px_button flag may come as 0, which Boolean turns into false; a bare 0 would be
   * drawn as text outside a Text and fail.
   */
  override renderArea() {
    const { info, style } = this.course;
    const { isHideAge } = this.props.parent.param;
    return (
      <View style={styles.block}>
        <Text style={styles.name} accessibilityRole="header">
          {info.name}
        </Text>
        <Text style={styles.totals}>
          总时长 {Format.formatTime(info.total_duration)} · {info.stats_learned}人学习 ·{' '}
          {info.stats_shared}人分享
        </Text>
        <View style={styles.row}>
          <View style={styles.labels}>
            {isForParents(info) && !isHideAge && renderLabel(info.age_group_new || info.age_group)}
            {info.ctype === 1 && renderLabel(info.ccate)}
          </View>
          <View style={styles.actions}>{this.actions().map(renderAction)}</View>
        </View>
        {Boolean(style?.px_button) && this.renderCamp()}
      </View>
    );
  }

  /**
   * Two actions are there for every course. Tests need show_eval and aids at least one file, so a
   * missing or empty courseware_urls adds no button.
   */
  private actions(): Action[] {
    const { info, collect_status } = this.course;
    const isFavorite = collect_status !== -1;
    const actions: Action[] = [
      {
        icon: isFavorite ? 'FavoritedNew' : 'FavoriteNew',
        label: isFavorite ? '取消收藏' : '收藏',
        color: isFavorite ? Variable.light_oragge : Variable.black_two,
        onPress: this.onFavorite,
      },
      { icon: 'Note', label: '写笔记', tag: '笔记', onPress: this.onWriteNote },
    ];
    if (info.show_eval) {
      actions.push({
        icon: 'Exercises',
        label: '课后习题',
        tag: '习题',
        onPress: this.onExercises,
      });
    }
    if (info.courseware_urls?.length) {
      const onPress = this.onDownloadData;
      actions.push({ icon: 'DownloadData', label: '教具', tag: '教具', onPress });
    }
    return actions;
  }

  private renderCamp() {
    return (
      <TouchableOpacity activeOpacity={0.8} accessibilityRole="button" onPress={this.onAnswer}>
        <LinearGradient colors={['#FFFAEA', '#FFF3D0']} style={styles.camp}>
          <Text style={styles.campText} numberOfLines={1}>
            加入家庭教育陪跑营，一起深度学习吧
          </Text>
          <IconFont name="RightArrow" size={14} color={Variable.sepia} />
        </LinearGradient>
      </TouchableOpacity>
    );
  }

  private onFavorite = async () => {
    const { parent } = this.props;
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    // The status is kept before the wait and read again after it through the getter. From -1 to
    // another value the course was added, back to -1 it was removed.
    const before = this.course.collect_status;
    await parent.changeFavorite();
    const now = this.course.collect_status;
    // An unchanged status means that nothing was switched, so no success is announced.
    if (now === before) return;
    this.showMsg(now === -1 ? '已取消收藏' : '收藏成功，在「我」-「收藏与关心」 中可查看');
  };

  /**
   * The video stops before access is checked, so it stops for visitors and refused users too. The
   * message is chosen beforehand but shown just to those refused: a course member reads of an
   * upgrade, others of joining.
   */
  private onWriteNote = () => {
    this.props.parent.stopPlay();
    const message = this.isCourseMember()
      ? '本课程只限于陪跑营学员，升级后可享更多权益，与数万名家长一起记录学习心得'
      : '加入陪跑营，享更多权益，与数万名家长一起记录学习心得';
    this.forLearners(message, () => void this.askForNote());
  };

  private askForNote = oneWish(async () => {
    // Taken before the request, so that the note is opened for the very course that was asked
    // about.
    const { course_id } = this.course.info;
    const { result, data } = await this.query<{ result: number }>('/column/v1/notes_click', {
      c_id: course_id,
    });
    // The user may have left or opened another page while the reply was under way; a message or a
    // page change would then come out of place. An error ends the attempt silently.
    if (result.error !== 0 || this.hasLeft || !this.isOnTop()) return;
    // Only -1 refuses. A reply without data passes this check and opens the note page.
    if (data?.result === -1) this.showMsg(NO_NOTE_LEFT);
    else this.naviTo('LearnNote', { courseID: course_id });
  });

  private onExercises = () => {
    const { info, user_nick } = this.course;
    this.props.parent.stopPlay();
    const message = this.isCourseMember()
      ? '本课程只限于陪跑营学员，请升级后，参加课程测试'
      : '加入陪跑营，可参与课程测试，与数万名家长一起成长';
    // The numbers come from the course data as loaded; unlike a note, a test asks the service
    // nothing before it opens.
    const test = {
      courseID: info.course_id,
      courseName: info.name,
      num: info.eval_num,
      name: user_nick,
      remainNum: info.eval_remain,
    };
    this.forLearners(message, () => this.naviTo('ExercisesHome', test), this.tellUserType);
  };

  /**
   * Handed to forLearners as onRefused, so it runs when a logged-in user is turned away from the
   * tests, not for visitors or those let in.
   */
  private tellUserType = () => {
    tellUserType(this.course.user_info?.vip, '陪跑营');
  };

  /**
   * Here the video stops inside `open`, so a refused user can go on watching.
   */
  private onDownloadData = () => {
    this.forLearners('加入陪跑营即可获得课程资料', () => {
      this.props.parent.stopPlay();
      this.naviTo('DataDownloadHome', { data: this.course.info.courseware_urls });
    });
  };

  /** Notes, tests and teaching aids go with the whole course: others are told what opens them. */
  private forLearners(message: string, open: () => void, onRefused?: () => void) {
    // The login comes before the question of access: a visitor is sent there even from a free
    // course. After that a course both on sale and free opens, since isOnTrial is false for it.
    if (LoginState.getVisitorState()) this.showLogin();
    else if (!isOnTrial(this.course.info)) open();
    else {
      onRefused?.();
      this.showMsg(message);
    }
  }

  /**
   * The banner invites to the camp, so it asks for the camp offer whatever only_senior says.
   */
  private onAnswer = () => {
    this.props.parent.stopPlay();
    this.naviTo('VipHome', { showCourseVip1: true, fromPage: '课程详情页-加入陪跑营' });
  };

  private isCourseMember = () => this.course.user_info?.vip === MembershipLevel.course;
}

/**
 * An empty text or an age group of 0 gives no label instead of an empty pill.
 */
const renderLabel = (text: string | number) =>
  text ? (
    <Text style={styles.label} numberOfLines={1}>
      {text}
    </Text>
  ) : null;

/**
 * The tag serves as key, so tags have to differ within the row; 'favorite' stands in for the one
 * action that has none.
 */
const renderAction = ({ icon, label, tag, color = Variable.black_two, onPress }: Action) => (
  <TouchableOpacity
    key={tag ?? 'favorite'}
    style={styles.action}
    hitSlop={{ top: 5, bottom: 5, left: 10, right: 10 }}
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
  >
    <IconFont name={icon} size={24} color={color} />
    {tag && <Text style={styles.tag}>{tag}</Text>}
  </TouchableOpacity>
);

/**
 * A tag starts 13 into its action and is 22 wide, so it ends at 35, which is 11 past an icon of
 * 24. The margins of 10 and 14 between two actions leave room for that.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16 },
  name: {
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_five,
  },
  totals: { marginTop: 6, fontSize: Variable.font12, color: Variable.basalt_grey },
  /** Where the labels leave no room, the buttons get a line of their own. */
  row: {
    minHeight: 34,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginTop: 6,
  },
  labels: { flexDirection: 'row', maxWidth: '100%' },
  actions: { height: 34, flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  label: {
    flexShrink: 1,
    height: 22,
    marginRight: 8,
    paddingHorizontal: 10,
    borderRadius: 11,
    fontSize: Variable.font11,
    lineHeight: 22,
    color: Variable.dark_grey,
    backgroundColor: '#F5F5F7',
  },
  action: { marginLeft: 14, marginRight: 10 },
  tag: {
    position: 'absolute',
    top: -6,
    left: 13,
    width: 22,
    textAlign: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 6,
    borderColor: Colour.gold,
    fontSize: Variable.font8,
    lineHeight: 12,
    color: Variable.black_five,
    backgroundColor: Variable.white,
  },
  camp: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  campText: { flex: 1, fontSize: Variable.font14, fontWeight: '500', color: Variable.sepia },
});
