/*
 * The bar below a question, with buttons to care about it, answer it and share it. Answering and
 * sharing are left to the owner through callbacks; caring is handled here by a Toggle. Its send
 * makes the request, and its show changes the question record and notifies the pages that list
 * questions. The record is shared through the props, so the bar draws the count and the state
 * straight from it.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { recount, Toggle } from '@/common/util/Toggle';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';

import { FEEDS } from '../feed/FEEDS';
import type { AskRecord } from '../records';

type Props = { ask: AskRecord; onAnswer: () => void; onShare: () => Promise<void> };

/** Cares about the question, answers it or shares it. */
export class QuestionFooter extends Area<Props> {
  private toggle = new Toggle({
    owner: this,
    quietMs: 300,
    // One request serves both directions and does not carry the wanted state; that only picks
    // which event is logged.
    send: (isWanted) => {
      const { ask } = this.props;
      GA.event('post', isWanted ? 'EVENT_CLICK_POST_CARE' : 'EVENT_CLICK_POST_CARE_CANCEL');
      return this.queryOnce<{ active?: boolean }>('/qanda/care', {
        ask_id: ask.id,
        ask_user_id: ask.user_id,
      });
    },
    show: (isCaring) => {
      const { ask } = this.props;
      // Must run before cared is overwritten: recount compares the old state with the new one, and
      // needs the old one still in the record.
      ask.num_care = recount(ask.num_care, ask.cared, isCaring);
      ask.cared = isCaring;
      // The feeds and the user's favourites show this question too, so each is told to refresh
      // when the state changes.
      for (const list of [...FEEDS, 'PersonalMyFavorite'] as const) this.noticePageRefresh(list);
    },
    refused: '操作失败，请稍后再试',
  });

  /** A visitor wanted to care about the question and has signed in for it: a care of before stays. */
  care(): void {
    // Only ever turns caring on. Going through onCare instead would flip the state, and somebody
    // who already cared would lose it by signing in.
    if (!this.props.ask.cared) void this.toggle.turn(true);
  }

  /**
   * Flips whatever the record says at the time of the tap; a missing flag counts as not caring.
   */
  private onCare = () => void this.toggle.turn(!this.props.ask.cared);

  override renderArea() {
    const { ask, onAnswer, onShare } = this.props;
    return (
      <View style={styles.bar}>
        {this.renderButton('Favorite', '关心', this.onCare, ask.num_care, !!ask.cared)}
        <View style={styles.line} />
        {this.renderButton('ExpertMyAsk', '回答', onAnswer, ask.num_ans)}
        <View style={styles.line} />
        {this.renderButton('ShareNew', '分享', () => void onShare())}
      </View>
    );
  }

  /**
   * Without a count, or with 0, the badge is left out, so sharing never shows one. Only caring
   * passes isOn; the other two buttons keep the plain colour and are announced as not pressed.
   */
  private renderButton(
    icon: IconName,
    label: string,
    onPress: () => void,
    count = 0,
    isOn = false,
  ) {
    return (
      <TouchableOpacity
        style={styles.button}
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-pressed={isOn}
        onPress={onPress}
      >
        <IconFont name={icon} size={20} color={isOn ? Variable.light_oragge : '#93979F'} />
        <Text style={styles.label}>{label}</Text>
        {count > 0 && <Text style={styles.count}>{count}</Text>}
      </TouchableOpacity>
    );
  }
}

/**
 * With a notch the bar is 70 high and 20 of that is bottom padding, which leaves the same 50 for
 * the buttons as on other screens. Height and padding must therefore change together. Both are
 * settled once, when the module is loaded.
 */
const styles = StyleSheet.create({
  bar: {
    height: hasNotch() ? 70 : 50,
    paddingBottom: hasNotch() ? 20 : 0,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.06)',
  },
  button: {
    flex: 1,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  label: { fontSize: Variable.font14, color: Variable.dark_grey },
  count: {
    minWidth: 18,
    paddingHorizontal: 5,
    marginLeft: -2,
    marginTop: -12,
    lineHeight: 16,
    textAlign: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: Variable.font10,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
  line: { width: StyleSheet.hairlineWidth, height: 20, backgroundColor: Variable.pinkish_grey },
});
