/*
 * Pins down what an order's row says and offers for combinations of payment, questionnaire and
 * acceptance, and the short texts beside it. The table goes through row, which turns the result of
 * rowOf into a flat list.
 */
import { channelOf, countdownText, dayText, paidText, questionnaireLabel, rowOf } from './rules';

/**
 * The list holds notice, state and then the buttons, so toEqual checks the order of the buttons
 * too. An undefined result passes through for orders that have no row.
 */
const row = (p_status: number, q_id: number, q_status: number, z_status: number) => {
  const found = rowOf({ p_status, q_id, q_status, z_status });
  return found && [found.notice, found.state, ...found.buttons];
};

test.each([
  // payment, questionnaire, whether it is filled in (0), acceptance
  [-1, 0, 0, -1, [undefined, '', '取消订单', '去支付']],
  [-1, 9, 1, -1, [undefined, '', '填写问卷', '取消订单', '去支付']],
  [0, 0, 1, -1, ['questionnaire', '待接受', '填写问卷']],
  [0, 9, 0, -1, [undefined, '待接受', '查看问卷']],
  [0, 9, 0, 0, [undefined, '已接受', '查看问卷', '获取咨询室']],
  [0, 9, 0, -2, ['refused', '']],
  [0, 9, 0, 1, [undefined, '']],
  [0, 9, 1, -1, [undefined, '待接受', '填写问卷']],
  [0, 9, 1, 0, [undefined, '已接受', '填写问卷', '获取咨询室']],
  [0, 9, 1, -2, ['refused', '', '填写问卷']],
  [-3, 0, 0, -1, [undefined, '', '删除订单']],
  [-3, 9, 1, -1, [undefined, '', '填写问卷', '删除订单']],
  [-4, 9, 0, 0, [undefined, '']],
  [1, 9, 1, 0, undefined],
  [-2, 0, 1, 0, undefined],
])('payment %i, questionnaire %i (%i), acceptance %i', (paid, id, filled, accepted, shown) => {
  expect(row(paid, id, filled, accepted)).toEqual(shown);
});

// For dayText, a phone on UTC has offset 0, so 480 * 60 = 28800 seconds are added before
// formatting; a phone in Beijing adds nothing. Both read the same day.
test('small texts', () => {
  expect(paidText({ p_status: 0, p_amount: 1234 })).toBe('￥1.234');
  expect(paidText({ p_status: -3, p_amount: 1234 })).toBe('--');
  expect([2, '6', 1, '5', 3].map(channelOf)).toEqual([
    'weixin',
    'weixin',
    'alipay',
    'alipay',
    undefined,
  ]);
  // 29 * 60 + 5 = 1745; the 5 is padded.
  expect(countdownText(1745)).toBe('29分05秒');
  expect(questionnaireLabel({ q_id: 0, q_status: 0 })).toBe('填写问卷');
  expect(questionnaireLabel({ q_id: 5, q_status: 0 })).toBe('查看问卷');
  // Midnight in Beijing.
  expect(dayText(1_790_006_400)).toBe('2026.09.22');
});
