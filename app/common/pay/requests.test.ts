/*
 * Feeds replies of the service to `readStatus` and checks which of them settle an order and which
 * leave it pending. `reply` wraps a process in a successful envelope, `failure` an error code with
 * its message.
 */
import type { ResponseEnvelope } from '@/core/types';

import { PENDING } from './records';
import { readStatus } from './requests';

const reply = (process: string) => ({ result: { error: 0 }, data: { process } });
const failure = (error: number, msg: string) => ({ result: { error, msg } });

// Code 2 means waiting and its own text gives way to `PENDING`, whereas the text of 2000 is kept
// for the user.
test.each([
  ['paid', reply('success'), { process: 'success' }],
  ['waiting', reply('waiting'), { msg: PENDING, pending: 'waiting' }],
  ['in processing', failure(2, '处理中'), { msg: PENDING, pending: 'waiting' }],
  ['cancelled', reply('canceled'), { msg: '交易取消' }],
  ['unknown', reply('odd'), { msg: '交易结果同步失败', pending: 'unanswered' }],
  ['refused', failure(2000, '系统繁忙'), { msg: '系统繁忙', pending: 'unanswered' }],
  ['unanswered', failure(-1001, '服务请求超时'), { msg: PENDING, pending: 'unanswered' }],
])('%s', (_case, answer, status) => {
  expect(readStatus(answer as ResponseEnvelope<object>)).toMatchObject(status);
});
