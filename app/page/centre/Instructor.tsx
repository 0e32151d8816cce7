/*
 * Shows the instructor trainee's card and, below it, the ways into the lessons. The exam state
 * from the base class decides the result line, whether id_card is shown and whether the lessons of
 * the whole year are open. The reply decides whether there are lessons at all and whether they
 * come as one entry or as two subjects. Both modals are mounted beside the column and opened
 * through their refs when an entry is pressed.
 */
import { createRef } from 'react';
import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Page } from '@/core/Page';
import { InstructorDate } from '@/core/stores/scoreFlags';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { ExamPage } from './ExamPage';
import type { InstructorProfile } from './records';
import { classLine } from './rules';
import { AnnualSurveyNew } from './sections/AnnualSurveyNew';
import { CreditsAlert } from './sections/CreditsAlert';
import { TipsModal } from './sections/TipsModal';

/** The subjects with the lessons before the exam and with those of the year after it. */
const BEFORE_EXAM = 68;
const WHOLE_YEAR = 69;

/**
 * Keyed by the states that examOf returns, since renderCard uses the state as the index; a new
 * state in ExamState needs its wording here.
 */
const RESULTS = {
  passed: '恭喜你已通过家庭教育指导师认证考核',
  failed: '很遗憾，您未通过家庭教育指导师认证考核',
  awaited: '欢迎参加家庭教育指导师培训',
  hidden: '',
};

/** The centre of who is trained as a family-education instructor. */
export class Instructor extends ExamPage<InstructorProfile> {
  static override navigationOptions = Page.SubNaviHeader('指导师职业成长中心');

  protected override readonly revealed = InstructorDate;
  private tips = createRef<TipsModal>();
  private locked = createRef<CreditsAlert>();

  override loadRemoteData() {
    return { req: this.query<InstructorProfile>('/qanda/instructor'), need: true };
  }

  /**
   * Both subjects share one page, which tells them apart by the id it is given.
   */
  onNaviCourse(id: number): void {
    this.naviToPush('SubjectDetail', { id });
  }

  onNaviNewCourse = (): void => {
    // The order of the checks counts: an overdue course gives only the message, even if days is
    // above 0. Otherwise a limit of 3 shows the modal with 3, and 0 or a missing limit opens the
    // lesson plan.
    const { learn_overdue, learn_limit_days: days = 0 } = this.data;
    if (learn_overdue) this.showMsg('课程已到期，无法观看哦~');
    else if (days > 0) this.tips.current?.show(days);
    else this.naviToPush('SubjectDetailNew');
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // co_work has to be exactly -1 for lessons to appear; 0 or 1 leaves that part out. With -1, a
    // missing show_learn_entry falls to the two subjects of renderBottom.
    const { show_practice, co_work, show_learn_entry } = this.data;
    return (
      <>
        {this.renderColumn(
          <>
            {this.renderCard()}
            {show_practice && <AnnualSurveyNew parent={this} />}
            {co_work === -1 && (show_learn_entry ? this.renderNewBottom() : this.renderBottom())}
          </>,
        )}
        <TipsModal ref={this.tips} parent={this} />
        <CreditsAlert ref={this.locked} parent={this} />
      </>
    );
  }

  /**
   * classLine skips what is missing, so a trainee with only num 12 reads 第12期. The result line is
   * dropped when its state has no wording, while the class line is always mounted.
   */
  private renderCard() {
    const { avatar, score } = this.data;
    const exam = this.examOf(score);
    const result = RESULTS[exam];
    return (
      <ImageBackground source={Images.instructor_bg_new} style={styles.card}>
        {this.renderPhoto(avatar)}
        {this.renderUserInfo()}
        {result ? (
          <Text style={[styles.result, exam === 'passed' && styles.passed]}>{result}</Text>
        ) : null}
        <Text style={styles.class}>{classLine(this.data)}</Text>
      </ImageBackground>
    );
  }

  /**
   * id_card appears as soon as there is a score, even one that the trainee hasn't asked for yet.
   * In that case renderScore puts the button beside it instead of the number.
   */
  protected renderUserInfo() {
    const { name, id_card, score } = this.data;
    return (
      <View style={styles.row}>
        <View style={styles.who}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          {this.examOf(score) !== 'awaited' && (
            <Text style={styles.papers} numberOfLines={1}>
              {id_card}
            </Text>
          )}
        </View>
        {this.renderScore(score)}
      </View>
    );
  }

  /**
   * The entry looks the same when the lessons are overdue or not open yet; onNaviNewCourse tells
   * these cases apart on the press.
   */
  protected renderNewBottom() {
    return (
      <>
        {this.renderHeading('线上学习中心')}
        {this.renderEntry('线上学习中心', 'pic_tutor_entry', this.onNaviNewCourse)}
      </>
    );
  }

  protected renderBottom() {
    // Having a score is what unlocks the year, not passing: 45 opens it, revealed or not, while
    // undefined or '0.5' leaves it locked. The locked entry stays pressable and opens the alert.
    const isLocked = this.examOf(this.data.score) === 'awaited';
    return (
      <>
        <View style={styles.band} />
        {this.renderEntry('考前预习课', 'annual_instructor_pre', () =>
          this.onNaviCourse(BEFORE_EXAM),
        )}
        {isLocked
          ? this.renderEntry('全年持续学习，未解锁', 'annual_instructor_review_lock', () =>
              this.locked.current?.show(),
            )
          : this.renderEntry('全年持续学习', 'annual_instructor_review', () =>
              this.onNaviCourse(WHOLE_YEAR),
            )}
      </>
    );
  }

  /**
   * The label isn't drawn: it serves screen readers, and the picture is all that is seen.
   */
  private renderEntry(label: string, picture: keyof typeof Images, onPress: () => void) {
    return (
      <TouchableOpacity
        style={styles.entry}
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={onPress}
      >
        <Image source={Images[picture]} style={styles.picture} />
      </TouchableOpacity>
    );
  }
}

/**
 * A width of 375 gives 343, a card 285 high and entry pictures 120 high. The heights are derived
 * from WIDTH so that the pictures keep their shape on other screens.
 */
const WIDTH = Variable.wWdith - 32;

const styles = StyleSheet.create({
  card: { width: WIDTH, height: (WIDTH * 570) / 686, alignSelf: 'center', padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 18 },
  who: { flex: 1 },
  name: {
    fontSize: Variable.font22,
    lineHeight: 30,
    fontWeight: '600',
    color: Variable.black_three,
  },
  papers: { fontSize: Variable.font13, lineHeight: 20, color: Variable.dark_grey },
  result: {
    marginTop: 14,
    fontSize: Variable.font14,
    lineHeight: 22,
    color: Variable.dark_grey,
  },
  passed: { fontSize: Variable.font15, fontWeight: '500', color: Variable.dusty_orange_three },
  class: {
    marginTop: 'auto',
    fontSize: Variable.font13,
    lineHeight: 20,
    color: Variable.dirt,
  },
  band: { height: 10, marginTop: 20, marginBottom: 6, backgroundColor: Variable.background_new },
  entry: { alignSelf: 'center', marginBottom: 14 },
  picture: { width: WIDTH, height: (WIDTH * 120) / 343 },
});
