/*
 * Shows the benefit value earned from invitations and lets the user exchange it for a membership
 * or go on to withdraw it. An exchange takes two steps: onVip fetches the current offer and opens
 * the confirmation, and onExchangeVip, run from its right button, makes the exchange. The flag
 * isExchanging belongs to the module, not to an instance, so it blocks a second exchange even from
 * a newly opened screen. Once an exchange is done, or may be, the records replace this screen.
 */
import { createRef } from 'react';
import { ImageBackground, ScrollView, StyleSheet, Text, View } from 'react-native';

import { renewPurchases } from '@/common/pay/renewPurchases';
import { mayBeDone } from '@/common/pay/requests';
import { Money } from '@/common/util/Money';
import { Hr } from '@/common/widgets/forms/Hr';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { emit } from '@/platform/events';
import { Images } from '@/res/images';

import { ExchangeType, type BlueRights, type ExchangeOffer } from './records';
import { BALANCE_SCREENS, UNANSWERED } from './rules';
import { BenefitButton } from './sections/BenefitButton';
import { ExchangeConfirmAlert } from './sections/ExchangeConfirmAlert';

/** The service hasn't answered an exchange yet: whoever leaves and returns waits for that as well. */
let isExchanging = false;

/** What invitations earned, and what it can be turned into: a year of membership, or money. */
export class ExchangeBenefits extends Page<Params, BlueRights> {
  static override navigationOptions = Page.CustomIconNaviHeader('权益兑换');

  private confirmation = createRef<ExchangeConfirmAlert>();
  /** The membership that was tapped last. */
  private wanted?: ExchangeType;

  protected override didMount() {
    this.setHeader({ text: '兑换记录', onPress: this.onButtonPress });
  }

  override loadRemoteData() {
    return { req: this.query<BlueRights>('/blue/rights'), need: true };
  }

  private onButtonPress = () => this.naviTo('DepositRecord');

  private onDeposit = () => {
    GA.event('EVENT_CLICK_BLUE_EXCHANGE_MONEY');
    this.naviTo('DepositHome');
  };

  /** Asks what the exchange will take, for the user to confirm. */
  private async onVip(type: ExchangeType) {
    // Noted before the request, so that each answer can be compared with the latest tap. If senior
    // is tapped and then course, a late answer for senior finds course here and is dropped.
    this.wanted = type;
    const { result, data } = await this.query<ExchangeOffer>('/blue/exconfirm', { type });
    // An answer that arrives after the user moved on to another screen mustn't open a confirmation
    // either.
    if (this.wanted !== type || !this.isOnTop()) return;
    // The type is added to the offer, so the confirmation knows which membership it is about.
    if (result?.error === 0 && data) this.confirmation.current?.show({ ...data, type });
  }

  private onExchangeVip = async (type: ExchangeType) => {
    // Catches a second confirmation that comes before the buttons are drawn as busy. The flag is
    // set before anything is awaited, so two calls can't both pass.
    if (isExchanging) return;
    isExchanging = true;
    this._refresh();
    const { result } = await this.queryOnce('/blue/exchange', { type });
    // Cleared after a refusal too; otherwise the buttons would stay busy on every later visit.
    isExchanging = false;
    this._refresh();
    // Whatever the answer: it may be another of these screens by now that waits for it.
    for (const screen of BALANCE_SCREENS) this.noticePageRefresh(screen);
    const isDone = result?.error === 0;
    // Without an answer it may be done all the same: the records tell, and nobody pays for it twice.
    if (!isDone && !mayBeDone(result?.error)) return;
    // Runs for an unanswered exchange as well, since the membership may have begun.
    renewPurchases();
    emit('MembershipBegan');
    this.giveWayTo('DepositRecord');
    // Only a confirmed exchange is congratulated on and counted in the analytics below.
    if (!isDone) {
      this.showMsg(UNANSWERED);
      return;
    }
    const isSenior = type === ExchangeType.senior;
    GA.event(`EVENT_CLICK_BLUE_EXCHANGE_${isSenior ? 'VIP' : 'COURSE'}`);
    this.showMsg(`恭喜您，成功兑换${isSenior ? '高级' : '课程'}会员`);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { income, value, vip_price, course_vip_price } = this.data;
    const { ex_vip_year, ex_course_vip_year, tx_cash } = this.data;
    // All three buttons share the busy flag. The withdrawal waits as well, because it draws on the
    // same value that the running exchange may be reducing.
    return (
      <ScrollView style={styles.page}>
        <ImageBackground source={Images.pic_benefits_header} style={styles.header}>
          {renderFigure('累计获得权益值', income)}
          {renderFigure('待提现权益值', value)}
        </ImageBackground>
        <View style={styles.card}>
          {renderTexts('兑换高级会员', `需${Money.short(vip_price)}权益值`)}
          <BenefitButton
            enable={ex_vip_year}
            busy={isExchanging}
            text="立即兑换"
            onPress={() => this.onVip(ExchangeType.senior)}
          />
        </View>
        <View style={styles.card}>
          {renderTexts('兑换课程会员', `需${Money.short(course_vip_price)}权益值`)}
          <BenefitButton
            enable={ex_course_vip_year}
            busy={isExchanging}
            text="立即兑换"
            onPress={() => this.onVip(ExchangeType.course)}
          />
        </View>
        <View style={styles.card}>
          {renderTexts('可提现权益值', `${value ? Money.exact(value) : 0} (1 权益值 = 1 元)`)}
          <BenefitButton
            enable={tx_cash}
            busy={isExchanging}
            text="立即提现"
            momenyExchange
            onPress={this.onDeposit}
          />
        </View>
        <Hr
          text="更多权益 敬请期待"
          textStyle={styles.more}
          marginLeft={0.2 * Variable.wWdith}
          marginRight={0.2 * Variable.wWdith}
        />
        <ExchangeConfirmAlert
          ref={this.confirmation}
          parent={this}
          rightPress={this.onExchangeVip}
        />
      </ScrollView>
    );
  }
}

/**
 * The header's two figures share its width equally through flex: 1, whatever the length of their
 * numbers.
 */
const renderFigure = (label: string, amount?: number) => (
  <View style={styles.figure}>
    <Text style={styles.number}>{Money.short(amount)}</Text>
    <Text style={styles.caption}>{label}</Text>
  </View>
);

const renderTexts = (title: string, text: string) => (
  <View style={styles.texts}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The header keeps the proportions 375 to 140 on every screen: a width of 750 gives a height of
 * 280. The texts of a card take the room that its button leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  header: {
    flexDirection: 'row',
    width: Variable.wWdith,
    height: (Variable.wWdith * 140) / 375,
    marginBottom: 4,
    paddingTop: 26,
  },
  figure: { flex: 1, alignItems: 'center' },
  number: { fontSize: Variable.font28, fontWeight: '600', color: Variable.white },
  caption: { marginTop: 4, fontSize: Variable.font13, color: Variable.white },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 15,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  texts: { flex: 1 },
  title: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  text: { marginTop: 6, fontSize: Variable.font12, color: Variable.basalt_grey },
  more: {
    marginVertical: 24,
    marginHorizontal: 12,
    fontSize: Variable.font12,
    color: Variable.basalt_grey,
  },
});
