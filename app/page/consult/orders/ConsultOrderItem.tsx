/*
 * Draws one order as a card that opens its details when tapped. The upper lines come straight from
 * the order, whereas the notice, the state and the button labels below are decided by `rowOf`;
 * each label is then looked up in `press` for its action. Paying, cancelling and dropping the row
 * are left to the parent through the props, while the card itself opens the other pages and sends
 * the deletion.
 */
import dayjs from 'dayjs';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { deleteOwn, restOf } from '@/common/util/deleteOwn';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { Paid, patternText } from '../codes';
import type { ConsultOrder } from '../records';
import {
  ASSISTANT_PAGE,
  paidText,
  payStateText,
  questionnairePage,
  rowOf,
  type RowButton,
} from '../rules';
import { confirmChange } from './confirmChange';
import { CHANGE, forgetOrder } from './ConsultPay';
import { CounterDown } from './CounterDown';

type Props = {
  data: ConsultOrder;
  onPay: (order: ConsultOrder) => Promise<void>;
  onCancel: (order: ConsultOrder) => void;
  onDeleted: () => void;
};

/**
 * Buttons with these labels are drawn filled and in orange, the others outlined and in grey.
 */
const FILLED: readonly RowButton[] = ['填写问卷', '去支付', '获取咨询室'];

/** An order with what it waits for. */
export class ConsultOrderItem extends Area<Props> {
  /**
   * Takes the questionnaire's id; the order's own id is added here. Filling one in passes 0, and
   * so does viewing when the order has no `q_id`.
   */
  private openQuestionnaire(id: number) {
    this.naviTo('Browser', { url: questionnairePage(id, this.props.data.id) });
  }

  /**
   * One object for the life of the card, because `remove` and the card's style must both be given
   * the same one. Its order id is fixed when the card is created, so a card must not be reused for
   * another order.
   */
  private deletion = { path: CHANGE, params: { order_id: this.props.data.id, action: 2 } };
  /**
   * The checkout forgets the order before the deletion is asked for, and thus whatever the answer
   * to it is.
   */
  private remove = () => {
    forgetOrder(this.props.data.id);
    return deleteOwn(this, this.deletion, () => this.props.onDeleted());
  };

  /**
   * Typed by `RowButton`, so a new label does not compile until it has an action here. The
   * functions read the props at the press and so work on the current order. Some return a promise
   * and others nothing, hence `unknown`.
   */
  private press: Record<RowButton, () => unknown> = {
    填写问卷: () => {
      Analytics.track('chick_questionnaire_button', {
        questionnaire_page_entry: '我的--我的咨询列表页',
      });
      this.openQuestionnaire(0);
    },
    查看问卷: () => this.openQuestionnaire(this.props.data.q_id ?? 0),
    取消订单: () => this.props.onCancel(this.props.data),
    // Asks first and deletes only on consent. Cancelling, one entry above, goes to the parent
    // without a question from here.
    删除订单: () => confirmChange('删除', () => void this.remove()),
    去支付: () => this.props.onPay(this.props.data),
    获取咨询室: () => this.naviTo('GetConsultant'),
  };

  /**
   * The countdown fixes its end when it is created, so it is keyed by `p_duration`: a reload that
   * brings another number of seconds starts a fresh one. `create_time` is in seconds, as
   * `dayjs.unix` expects. `after` is compared with 0 itself, because a plain truth test would take
   * the 0 that marks a running after-sales case for nothing.
   */
  override renderArea() {
    const { data } = this.props;
    const { id, c_name, pattern, date, s_time, e_time, create_time, after } = data;
    return (
      <Pressable
        style={[styles.card, restOf(this.deletion)]}
        onPress={() => this.naviTo('OrderDetail', { id })}
      >
        <View style={styles.line}>
          <Text style={styles.small}>
            {`下单时间：${dayjs.unix(create_time).format('YYYY.MM.DD HH:mm:ss')}`}
          </Text>
          {data.p_status === Paid.unpaid ? (
            <Text style={styles.due}>
              待支付：
              <CounterDown
                key={data.p_duration}
                parent={this}
                time={data.p_duration}
                style={styles.due}
              />
            </Text>
          ) : (
            <Text style={styles.grey}>{payStateText(data)}</Text>
          )}
        </View>
        <View style={styles.line}>
          <Text style={styles.name}>{`${c_name}丨${patternText(pattern)}`}</Text>
          <Text style={styles.small}>
            实付金额：<Text style={styles.orange}>{paidText(data)}</Text>
          </Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.grey}>{`${date} ${s_time}-${e_time}`}</Text>
          {after === 0 && <Text style={styles.orange}>售后中</Text>}
        </View>
        {this.renderState()}
      </Pressable>
    );
  }

  private renderState() {
    const row = rowOf(this.props.data);
    // Without a row the card ends after its three upper lines.
    if (!row) return null;
    const { notice, state, isAccepted, buttons } = row;
    // Any notice other than `questionnaire` shows the text that leads to the assistant. The foot
    // is tested with `!!`, since a bare length of 0 would be drawn as text outside a `Text`, which
    // React Native does not allow.
    return (
      <>
        {notice && (
          <View style={styles.notice}>
            <Text style={styles.mark}>!</Text>
            <Text style={styles.noticeText}>
              {notice === 'questionnaire' ? (
                '为保证您的正常咨询请您务必尽快填写问卷'
              ) : (
                <>
                  咨询师当前无法受理，请联系
                  <Text
                    style={styles.link}
                    accessibilityRole="link"
                    onPress={() => this.naviTo('Browser', { url: ASSISTANT_PAGE })}
                  >
                    咨询助理
                  </Text>
                  企业微信，为您安排其他咨询师
                </>
              )}
            </Text>
          </View>
        )}
        {(!!state || !!buttons.length) && (
          <View style={styles.foot}>
            <Text style={[styles.state, isAccepted && styles.accepted]}>{state}</Text>
            {buttons.map((label) => (
              <Button
                key={label}
                small
                outlined={!FILLED.includes(label)}
                text={label}
                color={FILLED.includes(label) ? Variable.light_oragge : Variable.dark_grey}
                onPress={this.press[label]}
              />
            ))}
          </View>
        )}
      </>
    );
  }
}

/**
 * `state` takes the free width of the foot, so the buttons sit at the right even when its text is
 * empty.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 12,
    padding: 14,
    gap: 10,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  small: { fontSize: Variable.font12, color: Variable.black_five },
  grey: { fontSize: Variable.font12, color: Variable.basalt_grey },
  due: { fontSize: Variable.font12, color: Colour.alert },
  orange: { fontSize: Variable.font12, color: Variable.light_oragge },
  name: { flexShrink: 1, fontSize: Variable.font15, fontWeight: '500', color: Variable.black_five },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 8,
    borderRadius: 6,
    backgroundColor: Colour.page,
  },
  mark: {
    width: 14,
    lineHeight: 14,
    textAlign: 'center',
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: Variable.font10,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
  noticeText: { flex: 1, fontSize: Variable.font12, lineHeight: 18, color: Variable.light_oragge },
  link: { color: Colour.link },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  state: { flex: 1, fontSize: Variable.font12, color: Variable.light_oragge },
  accepted: { color: Colour.link },
});
