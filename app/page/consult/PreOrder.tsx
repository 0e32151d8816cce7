/*
 * Shows a chosen booking for a last check and pays it. The booking arrives in the `data`
 * parameter; the request merely adds the consultant's profile and the payment methods on offer.
 * Payment method and consent are plain fields, not React state, so changes go through onSelect and
 * agree, which redraw the page with _refresh. The pay button runs onPay, which insists on consent
 * and then hands the order over to book, inherited from ConsultPay.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import { knownPayTypes, PayMethod } from '@/common/pay/PayMethod';
import type { PayType } from '@/common/pay/records';
import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import { PAY_METHODS } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { Pattern, patternText } from './codes';
import { ConsultAgreementAlert } from './orders/ConsultAgreementAlert';
import { ConsultPay } from './orders/ConsultPay';
import type { BookingChoice, ConsultantProfile } from './records';
import { AGREEMENT_PAGE, ASSISTANT_PAGE, dayText } from './rules';
import { Card } from './sections/Card';
import { ConsultantLine } from './sections/ConsultantLine';
import { FaceNotice } from './sections/Notice';

/** Checks a booking and pays it. */
export class PreOrder extends ConsultPay<{ data: BookingChoice }, ConsultantProfile> {
  static override navigationOptions = Page.SubNaviHeader('咨询服务购买');

  /**
   * Stays undefined until a method is picked, which lets the `method` getter tell a choice from
   * its own default.
   */
  private payType?: PayType;
  private checked = false;
  private agreement = createRef<ConsultAgreementAlert>();

  /**
   * The request and the rendering read fields of `data` without a check, so a missing value or a
   * plain string, as a link might carry, counts as lacking.
   */
  protected override lacksParams() {
    return typeof this.param.data !== 'object';
  }

  protected override didMount() {
    this.noticePageRefresh('ConsultantDetail');
  }

  override loadRemoteData() {
    const params = { consult_id: this.param.data.id };
    return { req: this.query<ConsultantProfile>('/consult/v1/detail', params), need: true };
  }

  /** WeChat, unless it isn't on offer. */
  private get methods(): PayType[] {
    // The answer may come without `pay`; knownPayTypes then gets undefined and has to cope with
    // it.
    return knownPayTypes(this.data.pay?.method);
  }

  private get method(): PayType {
    const offered = this.methods;
    // A method picked by hand wins. Otherwise it is WeChat if offered, else the first one offered;
    // for an empty offer it is 'weixin' again, so the result is never undefined and PAY_METHODS
    // can be indexed with it.
    return this.payType ?? (offered.includes('weixin') ? 'weixin' : (offered[0] ?? 'weixin'));
  }

  private onSelect = (method: PayType) => {
    this.payType = method;
    this._refresh();
  };

  private agree(checked: boolean) {
    this.checked = checked;
    this._refresh();
  }

  private onPay = async () => {
    // Both are read once at the start, so the method that is tracked is also the one ordered with,
    // even if another is picked while the payment runs.
    const { checked, method } = this;
    if (!checked) {
      // The agreement's submit just sets the tick through agree(true). It doesn't resume the
      // payment, so the button has to be pressed again.
      this.agreement.current?.show();
      return;
    }
    const { id, name, selectTimeID, selectTimeText, duration, pattern, level_price } =
      this.param.data;
    Analytics.track('chick_consultant_details_page_pay_button', {
      consultant_id: id,
      consultant_name: name,
      consultant_time: selectTimeText,
      consultants_the_length: duration,
      method_of_payment: `${PAY_METHODS[method].name}支付`,
    });
    // The booking is boiled down to two strings: id 12 with time 345 gives goods '12,345', and
    // pattern 1 at a price of 300000 gives terms '1,300000'. Another time changes goods, another
    // pattern or price changes terms.
    await this.book(method, {
      goods: [id, selectTimeID].join(),
      terms: [pattern, level_price].join(),
      // Passed as a function, so that book decides when the order is placed. The price is divided
      // by 1000 here, 300000 becoming 300, whereas terms keeps the undivided figure.
      order: () => this.order(id, selectTimeID, pattern, level_price / 1000, method),
    });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          {this.renderOrder()}
          <Card title="支付方式">
            <PayMethod offered={this.methods} chosen={this.method} onChoose={this.onSelect} />
          </Card>
          <Card title="下单须知">
            <Text style={styles.text}>1. 请在30分钟内完成付款，逾期未支付将取消订单；</Text>
            <Text style={styles.text}>
              2. 支付遇到问题？点击添加
              <Text
                style={styles.link}
                accessibilityRole="link"
                onPress={() => this.naviTo('Browser', { url: ASSISTANT_PAGE })}
              >
                咨询助理
              </Text>
              企业微信为您提供解答服务；
            </Text>
          </Card>
        </ScrollView>
        {this.renderFooter()}
        <ConsultAgreementAlert
          ref={this.agreement}
          parent={this}
          onSubmit={() => this.agree(true)}
        />
        <Cashier ref={this.cashier} parent={this} />
      </View>
    );
  }

  private renderOrder() {
    const { selectDateID, selectTimeText, pattern, duration } = this.param.data;
    // The profile may lack `info`; the empty object keeps the destructuring from throwing, and
    // level becomes 0. Date, time, pattern and duration come from the booking instead.
    const { avatar, name, level = 0, level_name } = this.data.info ?? {};
    // Whatever isn't video counts as meeting in person, just as in patternText, so both face (2)
    // and both (3) bring up the notice about the address.
    const isFace = pattern !== Pattern.video;
    return (
      <Card title="订单信息">
        <ConsultantLine
          {...{ avatar, name, level, level_name }}
          time={`${dayText(selectDateID)} ${selectTimeText}`}
        />
        <View style={styles.line}>
          <Text style={styles.label}>咨询方式</Text>
          <Text style={styles.text}>{patternText(pattern)}</Text>
        </View>
        {isFace && (
          <FaceNotice text="预约成功后可见详细线下咨询室地址，需要您安排好时间准时前往。" />
        )}
        <View style={styles.line}>
          <Text style={styles.label}>咨询时长</Text>
          <Text style={styles.text}>{`${duration}分钟`}</Text>
        </View>
      </Card>
    );
  }

  /**
   * The button stays enabled without the tick, because onPay answers that case with the agreement.
   * The price comes from the same level_price that onPay orders with, not from the loaded profile.
   * Where isIPhoneX() holds, the bottom padding is 30 instead of 10.
   */
  private renderFooter() {
    const { checked } = this;
    return (
      <View style={[styles.footer, this.isIPhoneX() && styles.notch]}>
        <View style={styles.consent}>
          <TouchableOpacity
            hitSlop={10}
            accessibilityRole="checkbox"
            accessibilityLabel="同意协议"
            aria-checked={checked}
            onPress={() => this.agree(!checked)}
          >
            <IconFont
              name={checked ? 'PrivacyChecked' : 'PrivacyCheck'}
              size={20}
              color={checked ? '#42D25A' : '#D6D6D6'}
            />
          </TouchableOpacity>
          <Text style={styles.consentText}>
            我已阅读并同意
            <Text
              style={styles.link}
              accessibilityRole="link"
              onPress={() => this.naviTo('Browser', { url: AGREEMENT_PAGE })}
            >
              《家庭教育咨询协议》
            </Text>
          </Text>
        </View>
        <Button
          text={`￥${Money.plain(Number(this.param.data.level_price))}立即支付`}
          onPress={this.onPay}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colour.page },
  content: { padding: 12, gap: 12 },
  text: { fontSize: Variable.font14, lineHeight: 22, color: Variable.black_five },
  link: { color: Colour.link },
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 10,
  },
  label: { fontSize: Variable.font14, lineHeight: 22, color: Variable.basalt_grey },
  footer: { paddingHorizontal: 16, paddingVertical: 10, gap: 8, backgroundColor: Variable.white },
  notch: { paddingBottom: 30 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  consentText: { fontSize: Variable.font12, color: Variable.dark_grey },
});
