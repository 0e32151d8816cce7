/*
 * Searches a small fixed list of answered questions and turns the hits into records for the
 * client.
 */
import type { ExpertQuestionRecord } from '@/page/expert/searchRecords';

import { PARENTS } from '../content/people';
import type { Call, Replies } from '../frame';

// prettier-ignore
const ANSWERED: [content: string, age: number, tags: string[], expert: string][] = [
  ['孩子二年级，写作业离不开人，我坐在旁边就写得很快，一走开就停下来玩橡皮。每天写到九点半，两个人都很累，周末也没有时间出去玩。怎么才能让他自己写呢？', 8, ['学习习惯', '专注力', '亲子沟通'], '周明'],
  ['孩子写作业粗心，会做的题总是做错。我让他检查，他看一眼就说好了。', 10, ['学习习惯'], '林若溪'],
  ['说好写完作业玩半小时手机，时间到了就说“马上”，一收就吵架。', 11, ['手机与游戏'], '周明'],
];

export const replies: Replies = {
  '/expert/v1/search': (call: Call): { list: ExpertQuestionRecord[] } => {
    const wanted = call.text('keyword');
    // Only the text of the question is searched, not its tags or expert. An empty keyword matches
    // everything.
    const found = ANSWERED.filter(([content]) => content.includes(wanted));
    return {
      list: call.pageOf(found).map((one) => {
        const [qus_content, child_age, tags, expert_name] = one;
        // The id is the place in the full list, not among the hits, so it stays the same for every
        // keyword. The lookup goes by identity, so the tuples must not be copied on the way. The
        // second entry gets id 2, hence avatar 22, no link, and is free.
        const id = ANSWERED.indexOf(one) + 1;
        return {
          id,
          qus_content,
          child_age,
          tags,
          questioner_info: {
            avatar: call.address(`/media/avatar/${id + 20}.png`),
            name: PARENTS[id]!,
          },
          link: id % 2 ? call.address('/media/files/melody.m4a') : '',
          status: 0,
          expert_name,
          is_free: id === 2,
        };
      }),
    };
  },
};
