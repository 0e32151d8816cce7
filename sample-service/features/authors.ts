import { MembershipLevel } from '@/core/types';
import type { Writer } from '@/page/answer/records';

import type { Account } from '../accounts';
import { vipOf } from '../bank';
import { SPECIALS } from '../content/specials';
import type { Call } from '../frame';
import { joined } from './specialCourses';

/** Who writes to parents: an account, or somebody of the sample. */
export type Author = Account | { id: number; name: string; role?: number };

export const isAccount = (author: Author): author is Account => 'phone' in author;

/** What `Writer` calls them. */
const ROLES = { [MembershipLevel.none]: 0, [MembershipLevel.camp]: 2, [MembershipLevel.course]: 4 };
const INSTRUCTOR = 3;

export const isInstructor = (account: Account) =>
  SPECIALS.some((plan) => plan.training === 1 && joined(account, plan));

/** Accounts are shown as they are now, whenever they wrote. */
export function writerOf(call: Call, author: Author): Writer & { id: number } {
  const { id } = author;
  if (!isAccount(author))
    return { ...author, avatar: call.address(`/media/avatar/${id % 1000}.png`) };
  const role = isInstructor(author) ? INSTRUCTOR : ROLES[vipOf(author)];
  return { id, name: author.nick, role, avatar: call.avatar(author) };
}
