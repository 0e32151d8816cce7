/*
 * Shows the one button that fits the gift's stage and carries out what it stands for. While the
 * gift is open, the button only brings up the page's chooser, and the request follows when the
 * chooser's button calls onPress() through the page. In the later stages the buttons call
 * onPress() themselves, to unlock the award or to look at it. After a successful change the page
 * is asked to renew, and the new gift brings the next button.
 */
import dayjs from 'dayjs';
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import type { RequiredCourseGift } from '../records';
import type { ZezOdudovHome } from '../ZezOdudovHome';
import { isLearned, receivedCourses, Stage } from './rules';

/**
 * These two are values of the status in the answer to receiving, not stages of the gift.
 */
const RECEIVED_NOW = 0;
const NOT_ELIGIBLE = -1;

/** Leads from the gift over learning to the award. */
export class ZezOdudovFooter extends Area<{ parent: ZezOdudovHome; gift: RequiredCourseGift }> {
  /** A request is on its way: a second tap sends none. */
  private isSending = false;

  /**
   * The stage comes from the caller and not from the gift. Each stage other than received and
   * unlocked ends in receive().
   */
  async onPress(stage: number): Promise<void> {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    // Any empty value counts as no pick, so a group must never have the number 0.
    if (stage === Stage.open && !this.props.parent.ageGroup) {
      // Above the button of the chooser.
      this.showMsg({ msg: '请先选择课程年龄段哦', position: 'bottom', positionValue: 200 });
      return;
    }
    if (this.isSending) return;
    // Set with no await since the check above, so two quick taps can't both get through. The
    // finally block frees it after a failure too; otherwise the button would stay dead.
    this.isSending = true;
    Analytics.track('get_learning_bag', { get_learning_bag_page: '新人礼包详情页' });
    try {
      if (stage === Stage.received) await this.unlockAward();
      else if (stage === Stage.unlocked) this.showAward();
      else await this.receive();
    } finally {
      this.isSending = false;
    }
  }

  private async unlockAward() {
    // Judged by the gift as last loaded, so progress made since then counts only after the page
    // has been renewed.
    if (!isLearned(receivedCourses(this.props.gift))) {
      this.showMsg('课程都学完才能解锁，一定要用心学哦');
      return;
    }
    const { result } = await this.queryOnce('/course/v1/required_course_unlock');
    // The user may have left during the request; opening the award then would pull them out of
    // another screen.
    if (result?.error !== 0 || this.hasLeft) return;
    this.props.parent.renew();
    this.showAward();
  }

  private showAward() {
    this.props.parent.hideChooser();
    this.naviTo('MyAward');
  }

  private async receive() {
    const params = { age_group: this.props.parent.ageGroup };
    const path = '/course/v1/required_course_recv';
    const { result, data } = await this.queryOnce<{ status: number }>(path, params);
    // After an error the chooser stays as it is, with the pick kept for another try.
    if (result?.error !== 0 || this.hasLeft) return;
    this.props.parent.hideChooser();
    // Comes before renew(), since nothing was received and the gift hasn't changed.
    if (data?.status === NOT_ELIGIBLE) {
      this.showMsg('活动仅针对7天内注册新用户哦');
      return;
    }
    this.props.parent.renew();
    // Any status besides these two, a missing one included, is reported as already received.
    const isNew = data?.status === RECEIVED_NOW;
    this.showMsg(isNew ? '领取成功啦，快去学习吧' : '您已经领取过课程啦');
  }

  private onFree = () => {
    // Asked here as well as in onPress(), so a visitor signs in before choosing an age and not
    // after.
    if (LoginState.getVisitorState()) this.showLogin();
    else this.props.parent.showChooser();
  };

  override renderArea() {
    const { status } = this.props.gift.status;
    return (
      <View style={styles.bar}>
        {status === Stage.received
          ? this.renderunLock()
          : status === Stage.unlocked
            ? this.renderWatch()
            : this.renderFree()}
      </View>
    );
  }

  private renderFree() {
    return (
      <Button
        text="免费领取课程"
        note="学完可领取四大神秘奖励！"
        color="#FF8A3D"
        style={styles.free}
        onPress={this.onFree}
      />
    );
  }

  private renderunLock() {
    // The time is in seconds, as dayjs.unix() expects; milliseconds would give a date far in the
    // future. The day is that of the device's time zone.
    const until = dayjs.unix(this.props.gift.status.end_time).format('M月D日');
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => void this.onPress(Stage.received)}
      >
        <ImageBackground source={Images.btn_obl_girlbg} style={[styles.button, styles.unlock]}>
          <Text style={styles.text}>立即解锁神秘奖励</Text>
          <Text style={styles.line}>{`最晚领取截止${until}`}</Text>
        </ImageBackground>
      </TouchableOpacity>
    );
  }

  private renderWatch() {
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel="查看我的奖励"
        onPress={() => void this.onPress(Stage.unlocked)}
      >
        <ImageBackground source={Images.btn_obl_watch} style={[styles.button, styles.watch]} />
      </TouchableOpacity>
    );
  }
}

const WIDTH = Variable.wWdith - 32;
/**
 * In a window 375 wide, WIDTH is 343 and this is 68. The margin of 60 - 68 = -8 lifts the picture
 * over the edge, and height and margin together take up 60 at any width, which fits the bar's 66.
 */
const UNLOCK = (WIDTH * 136) / 686;

const styles = StyleSheet.create({
  bar: {
    height: 66,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Variable.white,
  },
  button: { width: WIDTH, alignItems: 'center', justifyContent: 'center' },
  free: { width: WIDTH, height: 50 },
  /** The girl in the picture looks over the edge of the bar. */
  unlock: { height: UNLOCK, marginTop: 60 - UNLOCK, paddingTop: UNLOCK * 0.2 },
  watch: { height: (WIDTH * 104) / 686 },
  text: { fontSize: Variable.font17, fontWeight: '600', color: Variable.white },
  line: { marginTop: 1, fontSize: Variable.font11, color: Variable.white },
});
