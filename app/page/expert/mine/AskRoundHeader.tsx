/*
 * Shows a card with the period for asking the experts, a button that depends on the state of the
 * round, and a link to the explanation. Everything comes from `info` in the root data; without it,
 * or when mayAsk refuses, the card is left out. In an open round the button leads to the question
 * form, but a visitor is sent to the login first. In other rounds an inert label stands in its
 * place.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { RoundStatus, type ExpertTopData } from '../records';
import { NoChanceAlert } from './NoChanceAlert';
import { mayAsk, periodLines } from './rules';

/** The period in which the experts can be asked, and the way to ask them. */
export class AskRoundHeader extends Area<{ rootData: ExpertTopData }> {
  /**
   * The one place where the round is read, so the handlers see the present props too.
   */
  private get info() {
    return this.props.rootData.info;
  }

  /**
   * A visitor gets the login and nothing more: the event isn't counted and the form doesn't open
   * by itself afterwards. The form is given the id of the round the question belongs to.
   */
  private onPress = () => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    GA.event('EVENT_CLICK_EXPERTS_ASK');
    this.naviTo('NewQuestion', { rank_id: this.info?.rank_id });
  };

  /**
   * The assertion holds because the link is drawn on the card, and the card needs `info`.
   */
  private onNaviHelp = () => {
    GA.event('EVENT_CLICK_EXPERTS_INTRO');
    this.naviTo('Browser', { url: this.info!.desc_link });
  };

  /**
   * The check for `info` comes first, since mayAsk and periodLines both take it as given.
   * periodLines yields two texts, the period and the times, each on its own line.
   */
  override renderArea() {
    const { info } = this;
    if (!info || !mayAsk(info)) return null;
    const [period, times] = periodLines(info);
    return (
      <View style={styles.card}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text style={styles.title}>向专家团提问</Text>
            <Image source={Images.sns_vip} style={styles.badge} />
          </View>
          <Text style={styles.period}>{period}</Text>
          <Text style={styles.period}>{times}</Text>
          <View style={[styles.line, styles.foot]}>
            {this.renderButton()}
            <Text style={styles.help} accessibilityRole="button" onPress={this.onNaviHelp}>
              <IconFont name="ExpertHelp" size={13} color={Variable.warm_grey} /> 提问说明
            </Text>
          </View>
        </View>
        <Image source={Images.pic_expert_team} style={styles.team} />
        <NoChanceAlert parent={this} />
      </View>
    );
  }

  /**
   * An open round gives the button and one that is over gives its closing label. Every other
   * status, a missing one included, reads as not yet begun.
   */
  private renderButton() {
    const status = this.info?.curr_status;
    if (status === RoundStatus.open)
      return <Button small outlined text="去提问" onPress={this.onPress} />;
    return this.renderWhiteButton(status === RoundStatus.over ? '提问已结束' : '待开始');
  }

  /**
   * A plain text without a handler, so a press on it does nothing.
   */
  private renderWhiteButton(text: string) {
    return <Text style={styles.inert}>{text}</Text>;
  }
}

/** Narrow phones need the room for what stands beside it. */
const TEAM = Variable.wWdith < 375 ? 72 : 96;

/**
 * The inert label gets its height from the line height of 30, and a radius of half that rounds its
 * ends. The texts take the width that the picture leaves.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { fontSize: Variable.font17, fontWeight: '600', color: Variable.black_five },
  badge: { width: 16, height: 16 },
  period: { marginTop: 6, fontSize: Variable.font12, color: Variable.warm_grey },
  foot: { marginTop: 12, gap: 14 },
  help: { flexShrink: 0, fontSize: Variable.font12, color: Variable.warm_grey },
  inert: {
    flexShrink: 0,
    paddingHorizontal: 14,
    lineHeight: 30,
    borderRadius: 15,
    overflow: 'hidden',
    fontSize: Variable.font13,
    color: Variable.warm_grey,
    backgroundColor: Variable.background_new,
  },
  team: { width: TEAM, height: TEAM, marginLeft: 8 },
});
