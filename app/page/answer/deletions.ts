/*
 * Builds the request path, the parameters and the two result messages for deleting a question, an
 * answer or a reply; nothing is sent from here.
 */
import type { Deletion } from '@/common/util/deleteOwn';

const TEXTS = { done: '删除成功', refused: '删除评论失败' };

export const questionDeletion = (ask_id: number): Deletion => ({
  path: '/qanda/askDel',
  params: { ask_id },
  done: '删除成功',
  refused: '删除失败',
});

export const answerDeletion = (ask_id: number, ans_id: number): Deletion => ({
  path: '/qanda/ansDel',
  params: { ask_id, ans_id },
  ...TEXTS,
});

export const replyDeletion = (reply_id: number): Deletion => ({
  path: '/qanda/replyDel',
  params: { reply_id },
  ...TEXTS,
});
