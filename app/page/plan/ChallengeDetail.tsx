/*
 * Runs the learning challenge in two faces. Visitors and users whose Activity entry is unset see
 * an introduction with a join button; the others see the courses and a button for the reward.
 * Joining updates Activity and reloads, which moves the page from the first face to the second.
 * Claiming asks the server, and its answer decides whether the reward screen opens.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Button } from '@/common/widgets/parts/Button';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { Activity } from '@/core/stores/Activity';
import { LoginState } from '@/core/stores/LoginState';
import { MembershipLevel } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { ChallengeItem } from './challenge/ChallengeItem';
import type { ChallengeInfo, ChallengeReward } from './challenge/records';

/** A few courses to be learned for a reward. */
export class ChallengeDetail extends Page<object, ChallengeInfo | null> {
  static override navigationOptions = Page.SubNaviHeader('学习挑战赛');

  /**
   * Gives false for a visitor, so no request is built for someone who would see the introduction
   * anyway.
   */
  override loadRemoteData() {
    return (
      !LoginState.getVisitorState() && {
        req: this.query<ChallengeInfo>('/course/v1/challenge_list'),
      }
    );
  }

  /**
   * A visitor is sent to the login and nothing is recorded. Otherwise Activity must be updated
   * before the refresh, because renderPage reads it to choose between introduction and course
   * list.
   */
  private onJoin = () => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    Activity.update('false');
    this.refreshNoLoading();
  };

  private onClaim = async () => {
    // The empty object covers a page without data: both flags are then undefined and the hint to
    // finish learning appears. A reward already received passes this check, so it can be viewed
    // again.
    const { is_done, received } = this.data ?? {};
    if (!is_done && !received) {
      this.showMsg('学完后才能领取哦，快去学习吧！');
      return;
    }
    const { result, data } = await this.queryOnce<ChallengeReward>('/course/v1/challenge_recv');
    // A missing result fails this test as well as an error code does, and the page stays as it is.
    if (result?.error !== 0 || !data) return;
    // The server has the last word: a status other than 0 refuses even when is_done was set here.
    // The user may have left during the request, hence the isOnTop check before moving on.
    if (data.status !== 0) this.showMsg('课程尚未挑战完毕！');
    else if (this.isOnTop())
      this.naviTo('ChallengeSuccess', {
        isVip: data.user.vip !== MembershipLevel.none,
        url: data.gift_link,
      });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    if (!Activity.get() || LoginState.getVisitorState()) return this.renderIntroduction();
    const { courses, is_done, received } = this.data ?? {};
    if (!courses?.length) return <Empty desc="挑战正在准备中" />;
    return (
      <LinearGradient colors={['#94D9FF', '#3CC9E4']} style={styles.page}>
        <PullRefreshScrollView
          parent={this}
          contentContainerStyle={styles.content}
          onRefresh={(done) => this.refreshNoLoading({}, done)}
        >
          <Image source={Images.Challeng_banner2} style={styles.banner} />
          {courses.map((course) => (
            <ChallengeItem key={course.id} parent={this} data={course} />
          ))}
        </PullRefreshScrollView>
        <Button
          text={received ? '查看奖励' : '领取奖励'}
          color={is_done || received ? '#FF7A3D' : '#B9C6CF'}
          style={styles.button}
          onPress={this.onClaim}
        />
      </LinearGradient>
    );
  }

  private renderIntroduction() {
    return (
      <View style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Image source={Images.Challeng_main1} style={styles.main1} />
          <Image source={Images.Challeng_main2} style={styles.main2} />
          <Image source={Images.Challeng_main3} style={styles.main3} />
        </ScrollView>
        <Button text="立即参加挑战" color="#FF7A3D" style={styles.button} onPress={this.onJoin} />
      </View>
    );
  }
}

const WIDTH = Variable.wWdith;
/**
 * Keeps a picture's proportions at full screen width, its height being given for a width of 750:
 * on a 375-point screen, wide(362) is 375 by 181.
 */
const wide = (height: number) => ({ width: WIDTH, height: (WIDTH * height) / 750 });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#3CC9E4' },
  content: { paddingBottom: 80 },
  banner: { ...wide(362), marginBottom: 4 },
  main1: wide(514),
  main2: wide(440),
  main3: wide(912),
  button: { position: 'absolute', left: 16, right: 16, bottom: 14 },
});
