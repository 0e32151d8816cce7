/*
 * Checks the tags drawn from a question, the tags of an age group and the joining of name and
 * rank.
 */
import type { ExpertQuestionDetailRecord, ExpertTopData } from './records';
import { questionTags, tagsFor, titleOf } from './rules';

const asked = { child_age: 6, tags: ['睡眠'] } as ExpertQuestionDetailRecord;

// Stage 0 is a real id and must not be taken for a missing one. Ids match as numbers or as texts,
// and unknown ones, such as stage 3 or member 99, drop out.
test.each([
  [{ child_stage: 0 }, ['6岁', '未入园', '睡眠']],
  [
    { child_stage: '2', family_member: ['1', 5, 99] },
    ['6岁', '学前教育阶段', '睡眠', '独生子女', '单亲家庭'],
  ],
  [{ child_stage: 3 }, ['6岁', '睡眠']],
  [{}, ['6岁', '睡眠']],
])('tags of %j', (told, tags) => expect(questionTags({ ...asked, ...told })).toEqual(tags));

test('each age group has its own tags', () => {
  const sleep = { id: 3, name: '睡眠' };
  const top: ExpertTopData = { options: [{ id: 1, key: 'zero' }], options_two: { zero: [sleep] } };
  expect(tagsFor(top, 1)).toEqual([sleep]);
  expect(tagsFor(top, 2)).toEqual([]);
  expect(tagsFor({}, 1)).toEqual([]);
});

test('an expert without a rank has a name only', () => {
  expect(titleOf({ name: '苏禾', level: '首席专家' })).toBe('苏禾·首席专家');
  expect(titleOf({ name: '苏禾', level: '' })).toBe('苏禾');
});
