import type { QaMessage, SystemMessage } from '@/page/personal/messages/records';

import { type Account, inDays, perAccount } from '../accounts';
import { COURSES } from '../content/courses';
import { LECTURERS, PARENTS } from '../content/people';
import { QUESTIONS } from '../content/questions';
import { type Call, Fault, Refusal, type Replies } from '../frame';

/** The picture as a path. */
type Notice = [title: string, desc: string, link: string, picture?: string];

/** The newest first. */
const NOTICES: Notice[] = [
  [
    '果果妈回答了您的问题',
    '“先别急着讲道理，等他喝口水再说。”还有几位家长也写了自己的办法。',
    'PersonalAskMessage',
  ],
  [
    '今晚八点直播：孩子输不起，父母怎么陪',
    '您预约的讲座就要开始了，顾南乔老师会留二十分钟回答提问。',
    'LiveDetailHome?liveID=5',
    '/media/lecture/5.png',
  ],
  ['您的回答被采纳了', '您写的办法帮到了另一位家长，去看看吧。', 'PersonalAdoptMessage'],
  ['优惠券提醒', '您的账户里有优惠券，记得在到期前使用。', 'MyCoupon?needLogin=1'],
  ['请完善孩子的信息', '有了孩子的生日，推荐的课程会更合适。', 'PersonalAndChildInfo?needLogin=1'],
  ...COURSES.slice(0, 20).map(({ id, name, about }, place): Notice => [
    `新课上架：${name}`,
    about,
    `LearnDetail?courseID=${id}`,
    place % 3 ? `/media/cover/${id}.png` : '',
  ]),
];

const earned = (days: number): Notice => [
  '您有新的权益值',
  '好友通过您的邀请报名了训练营，看看您得到了多少。',
  `BlueSpiritHome?needLogin=1&registerDay=${days}`,
];

const noticesOf = perAccount(({ kind }) => {
  if (kind.fresh) return [];
  const notices = kind.referral ? [earned(kind.days), ...NOTICES] : NOTICES;
  return notices.map((notice, place) => ({ notice, read: !kind.unread || place > 2 }));
});

const EXPERT_ANSWER = 3;

const messages = (count: number, lastId: number, { kind }: Account): QaMessage[] =>
  Array.from({ length: kind.fresh ? 0 : count }, (_none, place) => {
    const type = [1, 2, 1, EXPERT_ANSWER][place % 4]!;
    const names = type === EXPERT_ANSWER ? LECTURERS.map(({ name }) => name) : PARENTS;
    return {
      message_id: lastId - place,
      id: QUESTIONS[place % QUESTIONS.length]!.id,
      create_time: inDays(-0.1 - place * 1.7) | 0,
      name: names[(place * 5 + 6) % names.length]!,
      title: QUESTIONS[place % QUESTIONS.length]!.title,
      type,
      read: !kind.unread || place > 1,
    };
  });

/** By the `type` that asks for them. */
const answersOf = perAccount((account): Record<number, QaMessage[]> => ({
  1: messages(4, 2100, account),
  2: messages(23, 2900, account),
}));

const systemMessages = (call: Call): SystemMessage[] =>
  noticesOf(call.account).map(({ notice: [title, desc, link, picture], read }, place) => ({
    message_id: 1900 - place,
    read,
    content: {
      title,
      desc,
      img: picture && call.address(picture),
      action: `orlesk://${link}`,
    },
  }));

export const replies: Replies = {
  // The message that was opened last comes along, and so becomes read.
  '/msg/pull': (call): { self: SystemMessage[] } => {
    call.number('max_id');
    const opened = noticesOf(call.account)[1900 - call.number('message_id')];
    if (opened) opened.read = true;
    return { self: call.pageOf(systemMessages(call)) };
  },

  '/msg/qalist': (call): { list: QaMessage[] } => {
    const list = answersOf(call.account)[call.number('type')];
    if (!list) throw new Fault(`there is no type ${call.text('type')}`);
    const avatar = ({ message_id }: QaMessage) => call.address(`/media/avatar/${message_id}.png`);
    return { list: call.pageOf(list).map((message) => ({ ...message, avatar: avatar(message) })) };
  },

  '/msg/delete': (call) => {
    const id = call.number('message_id');
    const lists = Object.values(answersOf(call.account));
    const list = lists.find((one) => one.some(({ message_id }) => message_id === id));
    if (!list) throw new Refusal('这条消息已经不在了');
    list.splice(
      list.findIndex(({ message_id }) => message_id === id),
      1,
    );
  },
};
