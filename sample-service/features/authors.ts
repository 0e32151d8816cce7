import { MembershipLevel } from '@/core/types';
import type { Writer } from '@/page/answer/records';

import type { Account } from '../accounts';
import { vipOf } from '../bank';
import type { Call } from '../frame';
import { isTrainedFor } from './specialCourses';

/** Who writes to parents: an account, or somebody of the sample. */
export type Author = Account | { id: number; name: string; role?: number };

export const isAccount = (author: Author): author is Account => 'phone' in author;

/** What `Writer` calls them. */
const ROLES = { [MembershipLevel.none]: 0, [MembershipLevel.camp]: 2, [MembershipLevel.course]: 4 };
const INSTRUCTOR = 3;

export const isInstructor = (account: Account) => isTrainedFor(account, 1);

/** Accounts are shown as they are now, whenever they wrote. */
export function writerOf(call: Call, author: Author): Writer & { id: number } {
  const { id } = author;
  if (!isAccount(author))
    return { ...author, avatar: call.address(`/media/avatar/${id % 1000}.png`) };
  const role = isInstructor(author) ? INSTRUCTOR : ROLES[vipOf(author)];
  return { id, name: author.nick, role, avatar: call.avatar(author) };
}
