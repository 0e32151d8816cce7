import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { MultilineTextInput } from '@/common/widgets/forms/MultilineTextInput';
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
  private isSending = false;

  /** A visitor wanted to care about the question and has signed in for it: a care of before stays. */
  care(): void {
    if (!this.props.ask.cared) void this.toggleCare();
  }

  private async toggleCare() {
    if (this.isSending) return;
    this.isSending = true;
    const { ask } = this.props;
    GA.event('post', ask.cared ? 'EVENT_CLICK_POST_CARE_CANCEL' : 'EVENT_CLICK_POST_CARE');
    const { result, data } = await this.queryOnce<{ active?: boolean }>('/qanda/care', {
      ask_id: ask.id,
      ask_user_id: ask.user_id,
    });
    this.isSending = false;
    if (result?.error !== 0) {
      this.showMsg('操作失败，请稍后再试');
      return;
    }
    ask.cared = data?.active;
    ask.num_care = Math.max(0, ask.num_care + (data?.active ? 1 : -1));
    this._refresh();
    for (const list of [...FEEDS, 'PersonalMyFavorite'] as const) this.noticePageRefresh(list);
  }

  /** A burst of taps counts as one. */
  private onCare = MultilineTextInput.debounce(() => void this.toggleCare(), 300);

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
