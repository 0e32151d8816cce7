/*
 * Lets members put questions to the experts in a fixed period, and sells a month of expert help.
 * The questions are kept per account in memory, newest first. That one list decides how many
 * chances remain, whether the form reports an earlier question, and what waitingFor shows among
 * the user's own questions. Buying goes through the bank and does not touch the list.
 */
import dayjs from 'dayjs';

import type {
  ExpertAskResult,
  ExpertQuestionRecord,
  ExpertRound,
  QuestionerInfo,
} from '@/page/expert/records';

import { type Account, inDays, perAccount } from '../accounts';
import { Goods, isMember, payString, placeOrder, purseOf } from '../bank';
import { EXPERT_TAGS } from '../content/experts';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { childrenOf, myselfOf } from './personal';

const RANK = 36;
/**
 * Worked out once, when the module loads, and fixed from then on. Loaded at noon on a Wednesday,
 * the period opens on Monday at midnight, and the answers fall due a week after that.
 */
const OPENED = dayjs().startOf('day').subtract(2, 'day');
const CHANCES = 2;
const MONTH_PRICE = 99_000;

type Asked = { id: number; content: string; age: number; time: number };
/** What an account has asked in this period; none of it is answered yet. */
const asked = perAccount((): Asked[] => []);
/**
 * A member who has asked once has 2 - 1 = 1 chance left; without membership it is 0, whatever was
 * asked.
 */
const chancesOf = (account: Account) => (isMember(account) ? CHANCES - asked(account).length : 0);

/** The period in which the experts can be asked. */
export const roundFor = ({ account, address }: Call): ExpertRound => ({
  is_show: true,
  remain_num: chancesOf(account),
  curr_status: 2,
  qus_time: OPENED.unix(),
  ans_time: OPENED.add(1, 'week').unix(),
  num: RANK,
  rank_id: RANK,
  desc_link: address('/wap/article?id=3'),
});

/**
 * The fields that each form must bring besides the common ones. A request with 'loc' is taken for
 * the short form, one without it for the long form.
 */
const forms = {
  short: ['loc'],
  long: [
    'child_stage',
    'child_stage_summary',
    'family_member',
    'family_member_summary',
    'physical_environment',
    'cultural_environment',
    'psychological_environment',
  ],
};

function put(call: Call): ExpertAskResult {
  const { account } = call;
  for (const name of forms[call.optional('loc') === undefined ? 'long' : 'short']) call.text(name);
  const summary = call.text('summary');
  // A form with gaps throws here, before the checks that answer with a negative status. Sex has to
  // be 1 or 2.
  if (
    !summary ||
    !call.text('content') ||
    !call.text('tag_ids') ||
    ![1, 2].includes(call.number('sex'))
  )
    throw new Fault('the question isn’t whole');
  const none = { batch_nums: '', expected_ans_time: 0 };
  // Membership comes first because chancesOf gives 0 to non-members too: checked later, they would
  // get -3 in place of -1.
  if (!isMember(account)) return { status: -1, ...none };
  if (call.number('rank_id') !== RANK) return { status: -2, ...none };
  if (chancesOf(account) < 1) return { status: -3, ...none };
  // Full years of 365 days, in milliseconds: a child born 3000 days ago is 8.
  const age = Math.floor((Date.now() - Date.parse(call.text('birth'))) / 31_536_000_000);
  const own = asked(account);
  // The id is taken before the question goes in, so the first gets 9000 and the second 9001. The
  // batch number below is taken after it, so it starts at 129.
  own.unshift({ id: 9000 + own.length, content: call.text('content'), age, time: inDays(7) });
  return { status: 0, batch_nums: 128 + own.length, expected_ans_time: inDays(7) };
}

/**
 * Describes the first child only. With no child the sex is undefined and the birth 0.
 */
function questioner(call: Call): QuestionerInfo {
  const [child] = childrenOf(call);
  return {
    child_sex: child?.sex,
    birth: child ? dayjs(child.birth).unix() : 0,
    options_two: EXPERT_TAGS,
    srv_tip: '每次提问会使用1次机会。把一件事说清楚，专家才能更准确地帮到您。',
    curr_rank_asked: asked(call.account).length > 0,
  };
}

/** The user's own questions that wait for an answer. */
export const waitingFor = (call: Call): ExpertQuestionRecord[] =>
  asked(call.account).map(({ id, content, age, time }) => ({
    id,
    qus_content: content,
    summary: '',
    child_age: age,
    questioner_info: myselfOf(call),
    link: '',
    expert_name: '',
    status: 1,
    rank_ans_time: time,
  }));

function buyMonth(call: Call) {
  const { account } = call;
  const pay_type = call.text('pay_type');
  // Coins pay as much as the balance allows: with 30,000 of them, 69,000 remain to be paid.
  const coins = Math.min(MONTH_PRICE, purseOf(account).balance);
  // A way of paying may be left out only if the coins cover the whole price.
  if (!pay_type && coins < MONTH_PRICE) throw new Refusal('请选择支付方式');
  const order = placeOrder(account, {
    goods_type: Goods.expertMonth,
    goods_id: 1,
    goods_name: '专家陪伴一个月',
    goods_price: MONTH_PRICE,
    pay_price: MONTH_PRICE - coins,
    coins,
  });
  // Without a way of paying the coins have covered everything, so the client gets no payment to
  // start.
  return pay_type ? { recharge_id: order.id, pay_str: payString(order, pay_type) } : {};
}

export const replies: Replies = {
  '/expert/v1/questioner_info': questioner,
  '/expert/v1/put_question': put,
  '/wallet/buy_expert_month': buyMonth,
};
