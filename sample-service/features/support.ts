import type { AgentInfo, CampHome, SupportInfo } from '@/page/personal/service/records';

import type { Call, Replies } from '../frame';

const CAMPS: [title: string, subtitle: string, tag: string, cover: number][] = [
  ['21天不吼不叫训练营', '每天十五分钟，把火气换成办法', '报名中', 11],
  ['作业独立营', '四周时间，陪孩子把作业拿回自己手里', '已报名', 6],
  ['亲子共读营 · 冬季', '和三百个家庭一起读完十二本书', '报名结束', 7],
];
const ENDED: typeof CAMPS = [
  ['幼小衔接准备营', '从作息到书包，开学前的六件小事', '报名结束', 9],
  ['爸爸陪伴营', '十个周末，十个不用买玩具的游戏', '报名结束', 12],
];

/** Who has been here for a week has joined one. */
const tagFor = ({ account }: Call, tag: string) =>
  tag === '已报名' && (!account.phone || account.kind.days < 7) ? '报名中' : tag;

const camps = (call: Call, plans: typeof CAMPS, firstId: number) =>
  plans.map(([title, title_sub, tag, cover], index) => ({
    id: firstId + index,
    thumb: call.address(`/media/banner/${cover}.png`),
    tag: tagFor(call, tag),
    title,
    title_sub,
  }));

export const openCamps = (call: Call) => camps(call, CAMPS, 31);

export const replies: Replies = {
  '/feedback/v1/info': (): SupportInfo => ({
    support_url: '',
    support_detail: '客服在线时间：每天 9:00 - 21:00',
  }),

  '/agent/info': ({ account, address, avatar }): AgentInfo => ({
    avatar: avatar(),
    name: account.nick,
    agent: '向阳社区家长学校',
    qrcode: address(
      `/media/qr/agent.png?text=${encodeURIComponent(address(`/wap/?ut=${account.id}`))}`,
    ),
  }),

  '/camp/home': (call): CampHome => ({
    going: openCamps(call),
    gone: camps(call, ENDED, 21),
  }),
};
