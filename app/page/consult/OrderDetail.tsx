/*
 * Shows one order and the steps that its payment state allows: an unpaid one can be paid or
 * cancelled, a paid one offers the questionnaire and the assistant's code. The data comes from
 * askOrder, which loadRemoteData passes to the page, and a refreshV1OrderDetail event asks for it
 * again through renew. The buttons take the order from `this.data` when pressed and hand it to
 * payAgain or cancel of ConsultPay, which is why the Cashier is mounted here with the inherited
 * ref.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { setText } from '@/platform/clipboard';

import { Paid } from './codes';
import { confirmChange } from './orders/confirmChange';
import { ConsultPay } from './orders/ConsultPay';
import { CounterDown } from './orders/CounterDown';
import type { ConsultOrderDetail } from './records';
import { paidText, questionnaireLabel, questionnairePage, showsAddress, yuan } from './rules';
import { AssistantCode } from './sections/AssistantCode';
import { Card } from './sections/Card';
import { ConsultantLine } from './sections/ConsultantLine';

/**
 * The assistant's picture comes beside the order, not inside it, so renderPage has to take both
 * from the answer.
 */
type Reply = { info: ConsultOrderDetail; wx_img?: string };

/** One consultation: what was ordered, and what comes next. */
export class OrderDetail extends ConsultPay<{ id?: number | string }, Reply> {
  static override navigationOptions = Page.SubNaviHeader('订单详情');

  /**
   * Without an id askOrder would have no order to ask for.
   */
  protected override readonly neededParams = ['id'];

  protected override didMount() {
    this.listen('refreshV1OrderDetail', () => this.renew());
  }

  override loadRemoteData() {
    return { req: this.askOrder(), need: true };
  }

  /** The order also loads by itself, as when its time has run out: a failure then leaves it on screen. */
  private async askOrder() {
    const params = { order_id: this.param.id };
    const reply = await this.query<Reply>('/consult/v1/orderDetail', params);
    // A code other than 0 counts as a failure, and so does a missing result, since undefined !==
    // 0. If a renewal brings error 500, isKept is true and the old order stays; the same error on
    // the first load is passed on, as there is nothing to keep yet.
    const isKept = reply.result?.error !== 0 && this.__loaded;
    // Carries error 0 and the data already on screen, so the caller gets an ordinary successful
    // answer.
    return isKept ? { result: { error: 0, msg: '' }, data: this.data } : reply;
  }

  private copy = async () => {
    try {
      // The await matters: without it a rejected copy would miss the catch, and the success
      // message would show regardless.
      await setText(String(this.data.info.id));
      this.showMsg('复制成功');
    } catch {
      this.showMsg('复制失败，请重试');
    }
  };

  private onCancel = () => {
    const { id } = this.data.info; // a link may bring another order before the answer
    confirmChange('取消', () => void this.cancel(id));
  };

  private onPay = () => this.payAgain(this.data.info);

  override renderPage() {
    this.statusBarBlackWhite();
    const { info, wx_img } = this.data;
    // `info` can be missing although its type doesn't say so. The page stays blank then, because
    // the lines below read its fields unchecked.
    if (!info) return null;
    // The two flags don't cover every state: an order that is done (1), refunded (-2) or cancelled
    // (-3) is neither, so it shows the order card and perhaps the address, but no payment,
    // questionnaire or assistant.
    const isUnpaid = info.p_status === Paid.unpaid;
    const isPaid = info.p_status === Paid.paid;
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          {isUnpaid && this.renderDue(info)}
          {this.renderOrder(info)}
          {showsAddress(info) && (
            <Card title="咨询地址">
              <Text style={styles.text}>{info.z_address}</Text>
            </Card>
          )}
          {isPaid && (
            <Card title="问卷信息">
              <Button
                small
                outlined
                text={questionnaireLabel(info)}
                style={styles.left}
                onPress={() =>
                  this.naviTo('Browser', { url: questionnairePage(info.q_id ?? 0, info.id) })
                }
              />
            </Card>
          )}
          {isPaid && (
            <Card title="添加咨询助理">
              <AssistantCode help={{ result: { wx_img } }} />
            </Card>
          )}
          {isUnpaid && <Button text="去支付" style={styles.pay} onPress={this.onPay} />}
        </ScrollView>
        <Cashier ref={this.cashier} parent={this} />
      </View>
    );
  }

  /**
   * The countdown is keyed by its duration, so React mounts a fresh one when a renewal brings
   * another value, say 900 after 1200. With the same value the running one stays mounted.
   */
  private renderDue({ p_amount, p_duration }: ConsultOrderDetail) {
    return (
      <Card>
        <Text style={styles.text}>
          需付款：<Text style={styles.amount}>{yuan(p_amount)}</Text>
        </Text>
        <View style={styles.row}>
          <Text style={styles.text}>
            订单时效：<Text style={styles.remaining}> 剩余 </Text>
            <CounterDown key={p_duration} parent={this} time={p_duration} />
          </Text>
          <Button
            small
            outlined
            text="取消订单"
            color={Variable.dark_grey}
            onPress={this.onCancel}
          />
        </View>
      </Card>
    );
  }

  /**
   * Reads create_time as seconds, not milliseconds: 86400 prints as 1970.01.02 00:00:00 on a
   * device set to UTC, and other time zones shift it. The original price is always listed, the
   * paid amount for every state but unpaid, so a cancelled order has that line as well.
   */
  private renderOrder(info: ConsultOrderDetail) {
    const { id, create_time, duration, pattern_name, amount } = info;
    return (
      <Card title="订单信息">
        <ConsultantLine
          avatar={info.c_avatar}
          name={info.c_name}
          level={info.c_level}
          level_name={info.c_level_name}
          time={`${info.date} ${info.s_time}-${info.e_time}`}
        />
        {this.renderLine(
          '订单号',
          <View style={styles.row}>
            <Text style={styles.value}>{id}</Text>
            <Button small outlined text="复制" onPress={this.copy} />
          </View>,
        )}
        {this.renderLine('下单时间', dayjs.unix(create_time).format('YYYY.MM.DD HH:mm:ss'))}
        {this.renderLine('购买时长', `${duration}分钟`)}
        {this.renderLine('咨询方式', pattern_name)}
        {this.renderLine('订单原价', yuan(amount))}
        {info.p_status !== Paid.unpaid && this.renderLine('实付金额', paidText(info))}
      </Card>
    );
  }

  /**
   * A string is wrapped in Text because React Native can't render bare text inside a View. Other
   * nodes, such as the row with the copy button, are placed as they are, so a number has to be
   * made a string before it is passed in.
   */
  private renderLine(label: string, value: ReactNode) {
    return (
      <View style={styles.line}>
        <Text style={styles.label}>{label}</Text>
        {typeof value === 'string' ? <Text style={styles.value}>{value}</Text> : value}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colour.page },
  content: { padding: 12, gap: 12, paddingBottom: 40 },
  text: { fontSize: Variable.font14, lineHeight: 22, color: Variable.black_five },
  amount: { fontSize: Variable.font18, fontWeight: '600', color: Variable.light_oragge },
  remaining: { color: Colour.alert },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  label: { width: 80, fontSize: Variable.font14, color: Variable.basalt_grey },
  value: { flexShrink: 1, fontSize: Variable.font14, color: Variable.black_five },
  left: { alignSelf: 'flex-start' },
  pay: { width: '50%', marginTop: 33, alignSelf: 'center' },
});
