/*
 * Draws the weekly card and guides a press on its button through login, membership and, for a new
 * question, the choice of a child, to the question's web page. The tip property carries the issue
 * and its status, and questionButtons turns the status into a label and behaviour. Beside this
 * runs the unread dot: readStatus asks the storage whether this question was seen in this status,
 * and handleClick marks it as seen. The key of question and status ties the two together, so
 * further progress can bring the dot back.
 */
import { createRef } from 'react';
import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { MembershipLevel } from '@/core/types';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import { AlertTip } from './AlertTip';
import { ChildChooser } from './ChildChooser';
import { QuestionTip } from './QuestionTip';
import type { WeeklyQaTip } from './records';
import { getKeyValue, markedParts, questionButtons, questionPage } from './weeklyRules';

/**
 * Without a tip the card shrinks to its title row; a missing vip counts as not being a camp
 * member.
 */
type Props = {
  tip?: WeeklyQaTip;
  vip?: MembershipLevel;
  /** Makes Home build its tabs anew when the user comes back from the question's page. */
  refreshNum: number;
};

/** The experts' weekly answers: the current issue, and the user's own question for it. */
export class WeeklyQA extends Area<Props> {
  private joinTip = createRef<AlertTip>();
  private chooser = createRef<ChildChooser>();
  /** The answer is there and wasn't looked at yet. */
  private showTips = false;
  /**
   * The key that showTips belongs to, empty while there is no tip. Question 12 in status 3 gives
   * QUESTIOIN_TIP12_3_flag.
   */
  private knownStatus = '';

  protected override didMount() {
    this.readStatus();
  }

  /**
   * Runs after each redraw, including the one readStatus asks for itself; the comparison of keys
   * in there is what ends the circle.
   */
  override componentDidUpdate() {
    this.readStatus();
  }

  /** Again for another question, and when this one has come further. */
  private readStatus() {
    const { tip } = this.props;
    const key = tip ? QuestionTip.getStatusKey(tip.ID, tip.status) : '';
    if (key === this.knownStatus) return;
    // Set before the storage is asked, so redraws during the wait don't start a second read.
    this.knownStatus = key;
    // No dot until the storage has answered, and none if reading fails.
    this.showTips = false;
    if (!tip) return;
    QuestionTip.getStatus(tip.ID, tip.status).then(
      (isSeen) => {
        // The tip may have changed during the read; an answer for the former key must not set the
        // dot of the present one.
        if (key !== this.knownStatus) return;
        this.showTips = !isSeen;
        this._refresh();
      },
      () => undefined,
    );
  }

  /**
   * The order of checks matters. The press is tracked first, then visitors and members of other
   * levels are turned away before anything is marked as seen, so their dot remains.
   */
  private handleClick = (tip: WeeklyQaTip) => {
    // The entry exists because renderStatus draws no button for a status without one.
    const { label, from = 0 } = questionButtons[tip.status]!;
    Analytics.track('click_the_card_area_button', { card_area_button_name: label });
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return undefined;
    }
    if (this.props.vip !== MembershipLevel.camp) {
      this.joinTip.current?.show();
      return undefined;
    }
    // The dot vanishes at once; the storage is written without waiting, and a failure there is
    // ignored.
    this.showTips = false;
    this._refresh();
    QuestionTip.updateStatus(tip.ID, tip.status, true);
    // In status 1 an id of '0' in the redirect means a child must be chosen first; the comparison
    // is with text, not a number. The chooser then continues in naviQuestion, while other cases go
    // straight to the page.
    if (tip.status === 1 && getKeyValue(tip.redirect).id === '0')
      return this.chooser.current?.open();
    this.openPage(`from=${from}`);
    return undefined;
  };

  /**
   * Called by the chooser with an intact child; child 7 gives from=0&cid=7.
   */
  private naviQuestion = (childID: number | string) => {
    Analytics.track('click_the_go_to_question_button');
    this.openPage(`from=0&cid=${childID}`);
  };

  /**
   * Reads the tip anew because time may pass while the chooser is open, and does nothing if it has
   * gone. With a refreshNum of 3 the source is week3.
   */
  private openPage(more: string) {
    const { tip, refreshNum } = this.props;
    if (tip) this.naviTo('Browser', { url: questionPage(tip, more), source: `week${refreshNum}` });
  }

  /**
   * Open to everybody: unlike the question button, it checks neither login nor membership.
   */
  private openKits = () => {
    Analytics.track('click_check_the_toolkit_button');
    this.naviTo('ParentingTip');
  };

  override renderArea() {
    const { tip } = this.props;
    // Status -1 hides the whole card, whereas a missing tip still leaves the title and the toolkit
    // link.
    if (tip?.status === -1) return null;
    return (
      <View style={styles.place}>
        <ImageBackground
          source={Images.pic_weekly_qa}
          style={[styles.card, { height: (tip ? 120 : 48) * SCALE }]}
          imageStyle={styles.back}
        >
          <View style={styles.titleRow}>
            <Text style={styles.title} accessibilityRole="header">
              每周答疑
            </Text>
            <Image source={Images.icon_weekly_qa} style={styles.sign} />
            <TouchableOpacity
              style={styles.link}
              accessibilityRole="link"
              hitSlop={8}
              onPress={this.openKits}
            >
              <Text style={styles.linkText}>查看 1300+ 育儿锦囊</Text>
              <IconFont name="RightArrow" size={Variable.font9} color={Variable.light_oragge} />
            </TouchableOpacity>
          </View>
          {tip && this.renderBottom(tip)}
        </ImageBackground>
        <AlertTip
          ref={this.joinTip}
          parent={this}
          title="是否加入陪跑营？"
          msg="加入陪跑营尊享每周答疑服务"
          cancleText="暂不加入"
          confirmText="去加入"
          onConfirm={() => this.naviTo('VipHome')}
        />
        <ChildChooser ref={this.chooser} parent={this} onAsk={this.naviQuestion} />
      </View>
    );
  }

  /**
   * Status 0 is the week of rest: a picture takes the button's place and the description stays in
   * one piece. In other statuses markedParts splits it so that the middle part can be orange.
   */
  private renderBottom(tip: WeeklyQaTip) {
    const { status, number, title, desc_s } = tip;
    // The single-element array leaves phrase and after undefined, which draw nothing.
    const [before, phrase, after] = status ? markedParts(desc_s) : [desc_s];
    return (
      <View style={styles.question}>
        <View style={styles.texts}>
          <Text style={styles.issue} numberOfLines={1}>
            第<Text style={styles.orange}>{` ${number} `}</Text>
            {`期  ${title}`}
          </Text>
          <Text style={styles.desc} numberOfLines={2}>
            {before}
            <Text style={styles.orange}>{phrase}</Text>
            {after}
          </Text>
        </View>
        {status ? (
          this.renderStatus(tip)
        ) : (
          <Image source={Images.pic_weekly_rest} style={styles.rest} />
        )}
      </View>
    );
  }

  /**
   * The dot needs both: a status that may carry one, and an answer not yet seen in it.
   */
  private renderStatus(tip: WeeklyQaTip) {
    const button = questionButtons[tip.status];
    if (!button) return null;
    const { label, outlined, isInert, hasDot } = button;
    return (
      <View>
        <Button
          small
          text={label}
          outlined={outlined}
          disabled={isInert}
          style={[styles.button, isInert && styles.inert]}
          textStyle={[styles.buttonText, isInert && styles.inertText]}
          onPress={() => this.handleClick(tip)}
        />
        {hasDot && this.showTips && <View style={styles.dot} />}
      </View>
    );
  }
}

/** The card was drawn 351 points wide. */
const SCALE = (Variable.wWdith - 24) / 351;

/**
 * The heights fit together at a width of 375, where SCALE is 1: title 24 and question 60 leave 36
 * of the card's 120, three gaps of 12, and without a question 24 of 48 leaves two gaps of 12. The
 * texts may take 211 of the 307 points inside the question, which keeps 88 for the button after
 * the gap of 8.
 */
const styles = StyleSheet.create({
  place: { paddingHorizontal: 12, paddingBottom: 12 },
  card: {
    width: Variable.wWdith - 24,
    justifyContent: 'space-evenly',
    paddingHorizontal: 12,
  },
  back: { borderRadius: 8 },
  titleRow: {
    height: 24 * SCALE,
    flexDirection: 'row',
    alignItems: 'center',
  },
  title: { fontSize: Variable.font17, fontWeight: 'bold', color: Variable.black_five },
  sign: { width: 44, height: 22, marginLeft: 6 },
  link: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: 3 },
  linkText: { fontSize: Variable.font12, color: Variable.light_oragge },
  question: {
    height: 60 * SCALE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  texts: { flexShrink: 1, maxWidth: Variable.wWdith - 164, gap: 2 },
  issue: { fontSize: Variable.font13, fontWeight: 'bold', color: Variable.black_five },
  desc: { fontSize: Variable.font11, lineHeight: 14, color: Variable.basalt_grey },
  orange: { color: Variable.light_oragge },
  rest: { width: 56, height: 48 },
  button: { height: 28, paddingHorizontal: 10 },
  buttonText: { fontSize: Variable.font12 },
  inert: { backgroundColor: '#cbcbcb' },
  inertText: { color: Variable.white },
  dot: {
    position: 'absolute',
    top: 0,
    right: 2,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colour.alert,
  },
});
