import dayjs from 'dayjs';

import type { QaMessage, SystemMessage } from '@/page/personal/messages/records';

import { type Account, dayOf, inDays, perAccount } from '../accounts';
import { couponsFor } from '../bank';
import { type CoursePlan, NEW_COURSES, OLDER_COURSES } from '../content/courses';
import { LECTURES } from '../content/lectures';
import { privateAnswersFor } from '../content/memberQuestions';
import { lecturerOf } from '../content/people';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { deedsOf } from '../history';
import { earningsOf } from '../referral';
import { type Author, isAccount, writerOf } from './authors';
import { reserved, startOf, whenText } from './lectures';

/** What others can do with what an account wrote, as the client numbers it. */
export const News = { answer: 1, reply: 2, expertAnswer: 3, adoption: 4 } as const;

type Told = {
  type: (typeof News)[keyof typeof News];
  by: Author;
  question: { id: number; title: string };
  /** It was taken back since. */
  isGone?: () => boolean;
};
type Message = Told & Pick<QaMessage, 'message_id' | 'create_time'> & { read: boolean };

/** Above the ids of all notices. */
let lastID = 1_000_000;

/** The newest first. */
const messagesOf = perAccount((account): Message[] =>
  privateAnswersFor(account).map(({ id, summary: title, expert, days }) => ({
    type: News.expertAnswer,
    by: lecturerOf(expert),
    question: { id, title },
    message_id: ++lastID,
    create_time: inDays(-days),
    read: true,
  })),
);

/** Tells an account what somebody else did. */
export function tell(author: Author, told: Told) {
  if (!isAccount(author) || author === told.by) return;
  const message = { ...told, message_id: ++lastID, create_time: inDays(0), read: false };
  messagesOf(author).unshift(message);
}

/** Notes that the message which led to a request is read, and tells what has become of it, as the client numbers that. */
export function readMessage(call: Call): number {
  const id = call.number('message_id', 0);
  const message = messagesOf(call.account).find(({ message_id }) => message_id === id);
  if (!message) return 0;
  message.read = true;
  return message.isGone?.() ? message.type : 0;
}

/** The lists of messages by the `type` that asks for them, the newest first. */
const listOf = (account: Account, type: number) =>
  messagesOf(account).filter((message) => (message.type === News.adoption) === (type === 1));

/** The day on which the service was started; whatever came before is read. */
const today = dayjs().startOf('day').unix();

/** A notification; the picture as a path. */
type Notice = {
  id: number;
  time: number;
  title: string;
  desc: string;
  link: string;
  picture?: string;
  read?: boolean;
};

/** The latest message of a list stands for all of them. */
function aboutMessages(call: Call, type: 1 | 2, link: string): Notice[] {
  const messages = listOf(call.account, type);
  const [latest] = messages;
  if (!latest) return [];
  const { name } = writerOf(call, latest.by);
  const title = {
    [News.answer]: `${name}回答了您的问题`,
    [News.reply]: `${name}回复了您`,
    [News.expertAnswer]: `${name}回答了您的问题`,
    [News.adoption]: '您的回答被采纳了',
  }[latest.type];
  const read = messages.every((message) => message.read);
  return [{ id: type, time: latest.create_time, title, desc: latest.question.title, link, read }];
}

const aboutLectures = (account: Account): Notice[] =>
  LECTURES.filter(({ id }) => reserved(account).has(id)).map((lecture) => ({
    id: 100 + lecture.id,
    time: inDays(0),
    title: `您预约了直播：${lecture.name}`,
    desc: `${whenText(startOf(lecture))}开始，主讲人：${lecturerOf(lecture.lecturer).name}`,
    link: `LiveDetailHome?liveID=${lecture.id}`,
    picture: `/media/lecture/${lecture.id}.png`,
  }));

/** Who has told of the family once gets credits for it. */
const aboutFamily = (account: Account): Notice[] =>
  deedsOf(account, 'profile').length
    ? []
    : [
        {
          ...{ id: 10, time: today, title: '请完善个人信息' },
          desc: '您和孩子的信息填写完整后，会得到一次积分。',
          link: 'PersonalAndChildInfo?needLogin=1',
        },
      ];

/** Those that expire within a week. */
const aboutCoupons = (account: Account): Notice[] =>
  couponsFor(account)
    .filter(({ expire_at }) => expire_at <= inDays(7))
    .map(({ id, name, expire_at }) => ({
      id: 1000 + Number(id),
      time: dayjs.unix(expire_at).subtract(1, 'week').unix(),
      title: '优惠券提醒',
      desc: `“${name}”${dayjs.unix(expire_at).format('M月D日')}到期，别忘了使用。`,
      link: 'MyCoupon?needLogin=1',
    }));

const aboutEarnings = (account: Account): Notice[] =>
  account.kind.referral
    ? earningsOf(account).incomes.map(({ id, create_time: time }) => ({
        ...{ id: 200 + id, time, title: '您有新的权益值' },
        desc: '好友通过您的推荐购买了会员或课程，看看您得到了多少。',
        link: `BlueSpiritHome?needLogin=1&registerDay=${dayOf(account)}`,
      }))
    : [];

/** What came out lately and, before that, two recommendations a month. */
const aboutCourses = ({ kind }: Account): Notice[] => {
  const notice = ({ id, name, about }: CoursePlan, days: number, what: string): Notice => ({
    ...{ id: 300 + id, time: inDays(-days), title: `${what}：${name}`, desc: about },
    ...{ link: `LearnDetail?courseID=${id}`, picture: id % 3 ? `/media/cover/${id}.png` : '' },
  });
  return [
    ...NEW_COURSES.map((course) => notice(course, 2, '新课上架')),
    ...OLDER_COURSES.slice(-20)
      .reverse()
      .map((course, place) => notice(course, 30 + Math.floor(place / 2) * 30, '好课推荐')),
  ].filter(({ time }) => time > inDays(-kind.days));
};

const opened = perAccount(() => new Set<number>());

/** The newest first. */
function noticesOf(call: Call): Notice[] {
  const { account } = call;
  if (!account.phone) return [];
  return [
    ...aboutMessages(call, 2, 'PersonalAskMessage'),
    ...aboutMessages(call, 1, 'PersonalAdoptMessage'),
    ...aboutLectures(account),
    ...aboutFamily(account),
    ...aboutCoupons(account),
    ...aboutEarnings(account),
    ...aboutCourses(account),
  ]
    .sort((one, other) => other.time - one.time)
    .map((notice) => ({ read: notice.time < today || opened(account).has(notice.id), ...notice }));
}

/** Whether the bells are marked. */
export const hasNews = (call: Call) => noticesOf(call).some(({ read }) => !read);

export const replies: Replies = {
  // The notification that was opened last comes along.
  '/msg/pull': (call): { self: SystemMessage[] } => {
    call.number('max_id');
    opened(call.account).add(call.number('message_id'));
    const self = call.pageOf(noticesOf(call)).map(({ id, read, title, desc, picture, link }) => ({
      message_id: id,
      read,
      content: {
        ...{ title, desc, action: `orlesk://${link}` },
        img: picture && call.address(picture),
      },
    }));
    return { self };
  },

  '/msg/qalist': (call): { list: QaMessage[] } => {
    const wanted = call.number('type');
    if (wanted !== 1 && wanted !== 2) throw new Fault(`there is no type ${wanted}`);
    const list = call.pageOf(listOf(call.account, wanted)).map((message) => {
      const { type, question, by, create_time, message_id, read } = message;
      const { id, title } = question;
      const { name, avatar } = writerOf(call, by);
      return { id, title, name, avatar, type, create_time, message_id, read };
    });
    return { list };
  },

  '/msg/delete': (call) => {
    const id = call.number('message_id');
    const messages = messagesOf(call.account);
    const place = messages.findIndex(({ message_id }) => message_id === id);
    if (place < 0) throw new Refusal('这条消息已经不在了');
    messages.splice(place, 1);
  },
};
