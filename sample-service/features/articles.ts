/*
 * Lists the articles page by page and counts how often each is opened, so the number shown for an
 * article grows with every call to /article/stats.
 */
import type { ArticleEntry } from '@/page/home/records';

import { inDays } from '../accounts';
import { type ArticlePlan, ARTICLES } from '../content/articles';
import { type Call, Refusal, type Replies } from '../frame';

/** How often each article was opened since the service has started. */
const reads = new Map<number, number>();

/**
 * Date and readers follow from the id, so they look varied but stay repeatable: article 2 is dated
 * 6 days back and starts at 800 + 15838 % 9000 = 7638 readers.
 */
const articleEntry = (call: Call, { id, name, course }: ArticlePlan): ArticleEntry => ({
  id,
  name,
  thumb: call.address(`/media/cover/${course}.png`),
  content: call.address(`/wap/article?id=${course}`),
  create_time: inDays(-3 * id),
  stats_learned: 800 + ((id * 7919) % 9000) + (reads.get(id) ?? 0),
});

export const replies: Replies = {
  '/article/list': (call) => ({
    articles: call.pageOf(ARTICLES).map((article) => articleEntry(call, article)),
  }),

  '/article/stats': (call) => {
    const id = call.number('article_id');
    if (!ARTICLES.some((article) => article.id === id)) throw new Refusal('文章不存在');
    reads.set(id, (reads.get(id) ?? 0) + 1);
  },
};
