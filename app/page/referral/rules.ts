import { Money } from '@/common/util/Money';
import { maskPhone } from '@/common/util/phoneNumber';
import { BLUE_SPIRIT_ENCRYPTION_KEY } from '@/core/AppConfig';
import { encryptWithPhrase } from '@/core/cipher';

import type { BlueSpiritMember } from './records';

const LEVELS = [
  '一星传播大使',
  '二星传播大使',
  '三星传播大使',
  '四星传播大使',
  '五星传播大使',
  '超级传播大使',
];

export const levelName = (level: number): string => LEVELS[level - 1] ?? '';

/** How far it is to the next level. */
export function progress({ level, next_level_need }: BlueSpiritMember): string {
  const next = levelName(level + 1);
  if (!next) return '邀请更多好友赚取更多权益值';
  return `还差 ${Money.exact(next_level_need)} 权益值升级为${next}`;
}

const PURCHASES: Record<number, string> = { 2: '报名训练营', 3: '购买课程会员' };

export const purchaseText = (type: number): string =>
  `通过您的邀请${PURCHASES[type] ?? '购买高级会员'}`;

/** Whatever is no phone number stays readable. */
export const maskBuyer = (phone: string | number = ''): string =>
  String(phone).replace(/\d{11}/, maskPhone);

export type InvitationText = {
  /** The number by which the service knows who invites. */
  phone: number | string;
  /** Where it was made: "hb" on a poster. */
  blueShareSource: string;
  courseName?: string;
};

/** An invitation as a text, with the enciphered number of who sends it. */
export function blueShareCode({ phone, blueShareSource, courseName }: InvitationText): string {
  const title = `「${courseName || '邀您加入Venlora会员'}」`;
  const number = encryptWithPhrase(String(phone), BLUE_SPIRIT_ENCRYPTION_KEY);
  return `${title}复制本段后打开Venloraapp，Quillet送您50元优惠券#${number}#${blueShareSource}`;
}
