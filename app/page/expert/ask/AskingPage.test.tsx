/*
 * Checks what AskingPage tells the user after a submission, above all when the reply doesn't say
 * whether the question was taken. Each case sends once, may change the text, and presses again
 * unless the form has already given way. Toasts, dialog calls and screens opened are then compared
 * with the expected outcome.
 */
import { act, render } from '@testing-library/react';

import { Event } from '@/core/Event';
import type { ResponseEnvelope } from '@/core/types';

import { AskingPage } from './AskingPage';

const QUESTION = '昨晚八点，他去客厅玩积木了。';
/**
 * Called without `data` it makes a reply that reports success but says nothing of the question's
 * fate.
 */
const ok = (data?: object): ResponseEnvelope => ({ result: { error: 0 }, data });
const unanswered: ResponseEnvelope = { result: { error: -1001, msg: '服务请求超时' } };
/**
 * The trailing line break makes the listed text differ from the sent one, so the cases with `own`
 * pass only if the comparison ignores it.
 */
const own = ok({ list: [{ qus_content: `${QUESTION}\n` }] });
const nothing = ok({ list: [] });
const round = (remain_num: number, curr_status = 2) => ok({ info: { remain_num, curr_status } });

/**
 * `ask` must stay above `confirmation`: fields are initialised in order, and the fake dialog takes
 * the mock from it.
 */
class Form extends AskingPage {
  text = QUESTION;
  ask = jest.fn();
  protected override confirmation = { current: { show: this.ask } } as never;
  press = () => this.confirm();
  override giveWayTo = jest.fn();

  protected override request() {
    return { content: this.text };
  }
}

const toasts: string[] = [];
Event.addListener('test', Event.SHOW_APP_TOAST, ({ msg }) => toasts.push(String(msg)));

const TAKEN = '提交成功，请等待专家回答哦~';
const NO_CHANCE = '专家陪伴提问次数不足！';
const OVER = '本期提问时间已结束，记得在每期提问时段内提问哦~';
const first = { isAgain: false };
const again = { isAgain: true };

// Each row holds a name, the reply to the submission, the later query replies in order, the text
// at the second press and the outcome. In the last row the text has changed, so the listed
// question no longer matches it, and the dialog opens with `isAgain` true.
test.each([
  ['an answer leads on', ok({ status: 0 }), [], QUESTION, [TAKEN, 'ExpertSuccess']],
  ['a refusal is told', ok({ status: -3 }), [], QUESTION, [NO_CHANCE, first]],
  ['it was heard, and is there', ok(), [own], QUESTION, [TAKEN, 'ExpertSuccess']],
  ['no chance was left', ok(), [nothing, round(0)], QUESTION, [NO_CHANCE, first]],
  ['the period was over', ok(), [nothing, round(1, 3)], QUESTION, [OVER, first]],
  ['it was refused, nobody knows why', ok(), [nothing, round(1)], QUESTION, [first, first]],
  [
    'it was heard, and the list is late',
    ok(),
    [unanswered, own],
    QUESTION,
    [TAKEN, 'ExpertSuccess'],
  ],
  ['nobody knows, and it is there', unanswered, [own], QUESTION, [TAKEN, 'ExpertSuccess']],
  ['nobody knows, and it is not there', unanswered, [nothing], QUESTION, [first]],
  ['nobody knows, and it is another one by now', unanswered, [own], '现在好多了。', [again]],
])('a question to the experts: %s', async (_, reply, lists, text, outcome) => {
  // Emptied in place, because the one listener registered above keeps pushing into this same
  // array.
  toasts.length = 0;
  let form!: Form;
  const query = jest.spyOn(Form.prototype, 'query').mockResolvedValue(ok({}));
  // React calls the ref with null on unmounting; `made ?? form` then keeps the instance.
  await act(async () =>
    render(<Form ref={(made) => void (form = made ?? form)} {...{ rank_id: 36 }} />),
  );
  // Queued after mounting, so that queries made while mounting get the default reply and don't use
  // these up.
  lists.forEach((list) => query.mockResolvedValueOnce(list));
  jest.spyOn(form, 'submit').mockResolvedValue(reply);

  await act(() => form.onAgainSubmit());
  form.text = text;
  if (!form.giveWayTo.mock.calls.length) await act(() => form.press());
  // Grouped by kind rather than by time: toasts first, then dialog arguments, then screen names.
  expect([
    ...toasts,
    ...form.ask.mock.calls.flat(),
    ...form.giveWayTo.mock.calls.map(([screen]) => screen),
  ]).toEqual(outcome);
});
