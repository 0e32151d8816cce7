/*
 * Loads and draws the centre of one training, leaving the path, the wording, the pictures and the
 * way to the lessons to subclasses. renderPage takes `info` out of the reply and passes it down,
 * so the other render methods needn't deal with a missing trainee. The score, its button and the
 * flag behind them come from ExamPage.
 */
import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { ExamPage } from './ExamPage';
import type { TraineeInfo, TraineeReply } from './records';

/** The centre of one training: the trainee with the exam, and the way to the online lessons. */
export abstract class TraineeHome extends ExamPage<TraineeReply> {
  /**
   * Subclasses set this as a field, which exists only after the base constructors are done, so
   * loadRemoteData can't be called from a constructor.
   */
  protected abstract readonly path: string;
  /** The profession that the training leads to. */
  protected abstract readonly profession: string;
  /**
   * A key of Images, so the compiler rejects a picture name that isn't there.
   */
  protected abstract readonly background: keyof typeof Images;
  protected abstract readonly banner: keyof typeof Images;

  /**
   * Gets the whole info so that a subclass can weigh learn_limit_days, as CounselorHome does;
   * TrainerHome ignores it.
   */
  abstract onNaviCourse(info: TraineeInfo): void;

  override loadRemoteData() {
    return { req: this.query<TraineeReply>(this.path) };
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // The reply and its info can each be missing; either way the error view replaces the whole
    // page, lessons included.
    const info = this.data?.info;
    if (!info) return this.renderErr();
    return this.renderColumn(
      <>
        <ImageBackground source={Images[this.background]} style={styles.card}>
          {this.renderPhoto(info.avatar)}
          {this.renderUserInfo(info)}
          {this.renderTips(info)}
        </ImageBackground>
        {this.renderBottom(info)}
      </>,
    );
  }

  /**
   * id_card is shown in every exam state here, whereas Instructor holds it back until there is a
   * score.
   */
  protected renderUserInfo({ name, id_card, score }: TraineeInfo) {
    return (
      <View style={styles.row}>
        <View style={styles.who}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.papers} numberOfLines={1}>
            {id_card}
          </Text>
        </View>
        {this.renderScore(score)}
      </View>
    );
  }

  protected renderTips({ score }: TraineeInfo) {
    const exam = this.examOf(score);
    if (exam === 'passed')
      return (
        <View style={styles.tips}>
          <Image source={Images.trainer_success} style={styles.mark} />
          <Text style={[styles.tip, styles.passed]}>恭喜您，顺利通过考核</Text>
        </View>
      );
    // 'hidden' shares the welcome with 'awaited', so the text doesn't give the result away. A
    // score of 45 reads as the welcome until the trainee asks for it, and as 很遗憾，您未通过考核
    // afterwards.
    const text =
      exam === 'failed' ? '很遗憾，您未通过考核' : `欢迎参加家庭教育${this.profession}认证培训`;
    return (
      <View style={styles.tips}>
        <Text style={styles.tip}>{text}</Text>
      </View>
    );
  }

  /**
   * The profession goes into the heading, so 咨询师 gives 咨询师线上学习. The press passes on the same info
   * that was drawn.
   */
  protected renderBottom(info: TraineeInfo) {
    return (
      <>
        {this.renderHeading(`${this.profession}线上学习`)}
        <TouchableOpacity
          style={styles.lessons}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={() => this.onNaviCourse(info)}
        >
          <Image source={Images[this.banner]} style={styles.banner} />
          <Text style={styles.enter}>进入学习 &gt;</Text>
        </TouchableOpacity>
      </>
    );
  }
}

/**
 * A width of 375 gives 343, a card 200 high and a banner 120 high; other widths scale both.
 */
const WIDTH = Variable.wWdith - 32;

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: (WIDTH * 200) / 343,
    alignSelf: 'center',
    padding: 16,
    justifyContent: 'space-between',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  who: { flex: 1 },
  name: {
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '600',
    color: Variable.black_three,
  },
  papers: { fontSize: Variable.font13, lineHeight: 20, color: Variable.dark_grey },
  tips: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 17, height: 17 },
  tip: { fontSize: Variable.font14, lineHeight: 20, color: Variable.brown_grey },
  passed: { color: '#ff7e4d' },
  lessons: {
    width: WIDTH,
    alignSelf: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Variable.background_new,
  },
  banner: { width: WIDTH, height: (WIDTH * 120) / 343 },
  enter: {
    paddingHorizontal: 16,
    fontSize: Variable.font14,
    lineHeight: 40,
    textAlign: 'right',
    color: Variable.clear_blue_two,
  },
});
