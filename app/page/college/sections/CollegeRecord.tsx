/*
 * Shows a card with the minutes learned today, a slogan for the weekday and a button to the
 * learning record. Visitors see the card too, but with no minutes, and the button asks them to log
 * in first. For users who are logged in, stat decides whether the card appears.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { Colleges } from '../records';
import { sloganOf } from '../rules';
import { WeekCourseCarousel } from './WeekCourseCarousel';

/** What the user has learned today, and the way to all that they have learned. */
export class CollegeRecord extends Area<Pick<Colleges, 'stat'>> {
  /** Stays when midnight passes. */
  private slogans = [sloganOf(new Date())];

  /**
   * Asks for the login state at the press, so a login since the last render already counts.
   */
  private openRecord = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else this.naviTo('LearnRecord');
  };

  override renderArea() {
    const isVisitor = LoginState.getVisitorState();
    const { stat } = this.props;
    // A visitor gets past this without a stat. Anyone else needs one with is_show, which is why
    // stat! below can't meet undefined.
    if (!isVisitor && !stat?.is_show) return null;
    return (
      <View style={styles.card}>
        <Image source={Images.pic_college_record} style={styles.picture} />
        <View style={styles.texts}>
          {this.renderToday(isVisitor ? 0 : stat!.video_time)}
          <View style={styles.row}>
            <View style={styles.slogan}>
              <WeekCourseCarousel parent={this} data={this.slogans} />
            </View>
            <Button
              text="学习记录"
              small
              outlined
              style={styles.button}
              textStyle={styles.buttonText}
              onPress={this.openRecord}
            />
          </View>
        </View>
      </View>
    );
  }

  /**
   * Written as a negation so that NaN and a missing number fall in with 0 and get the invitation,
   * where minutes <= 0 would let them through.
   */
  private renderToday(minutes: number) {
    if (!(minutes > 0)) return <Text style={styles.today}>今日还没有学习课程，快去学习吧</Text>;
    return (
      <Text style={styles.today}>
        今日学习 <Text style={styles.minutes}>{minutes}</Text>分钟
      </Text>
    );
  }
}

/**
 * Screens narrower than 360 get a smaller font, as the line shares its width with the picture.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  picture: { width: 62, height: 62 },
  texts: { flex: 1, marginLeft: 10 },
  today: {
    fontSize: Variable.wWdith < 360 ? Variable.font13 : Variable.font14,
    lineHeight: 20,
    fontWeight: '600',
    color: Variable.black_five,
  },
  minutes: { color: Variable.light_oragge },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  slogan: { flex: 1, marginRight: 8 },
  button: { height: 26, paddingHorizontal: 10 },
  buttonText: { fontSize: Variable.font12 },
});
