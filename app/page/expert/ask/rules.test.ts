/*
 * Checks the rules of both question forms: which of the ten questions count as open, what keeps
 * the short form back, and what each form sends.
 */
import { openQuestions, shortForm, stripped, tenQuestions, whyNot, type TenAnswers } from './rules';

/**
 * Sex is set from the start, so question 1 is never reported as open. The description holds only
 * white space, including a full-width space, and must count as empty once stripped.
 */
const blank: TenAnswers = {
  sex: 1,
  childStageSummary: 0,
  family: [],
  family_member_summary: '',
  tag_ids: '',
  summaryContent: '',
  descContent: ' \n　',
  physical_environment: '',
  cultural_environment: '',
  psychological_environment: '',
};
/**
 * Stage 0 needs no class, so childStageSummary may stay 0 here.
 */
const full: TenAnswers = {
  ...blank,
  birth: '2020-02-03',
  childStage: 0,
  family: [1, 3],
  tag_ids: 4,
  summaryContent: '总是 拖拉',
  descContent: '昨晚\n洗澡',
  physical_environment: '客厅',
  cultural_environment: '妈妈',
  psychological_environment: '着急',
};

// Each row changes one thing in the full form, so just that question's number may come back.
test.each([
  ['a new form', blank, [2, 3, 4, 5, 6, 7, 8, 9, 10]],
  ['a full one of a child at home', full, []],
  ['a kindergarten child without a class', { ...full, childStage: 1 }, [3]],
  ['several children without a note', { ...full, family: [2] }, [4]],
])('%s', (_name, answers, open) => {
  expect(openQuestions(stripped(answers))).toEqual(open);
});

test('the ten answers travel without white space', () => {
  expect(tenQuestions(stripped(full), 36)).toMatchObject({
    child_stage: 0,
    child_stage_summary: 0,
    family_member: '1,3',
    summary: '总是拖拉',
    content: '昨晚洗澡',
  });
});

/**
 * The description has exactly 300 characters, the most that still passes.
 */
const short = {
  sex: 2,
  birth: '2021-01-01',
  address: '110108',
  descContent: '字'.repeat(300),
  summaryContent: ' ',
  tags: ['', 12, '', 14] as const,
};

// The second row breaks two rules at once, and the length is reported because it is checked before
// the address.
test.each([
  [{}, ''],
  [{ descContent: '字'.repeat(301), address: -1 as const }, '您的问题描述已超过300字，请修改'],
  [{ descContent: '', address: -1 as const }, '请选择所在地区'],
  [{ summaryContent: '字'.repeat(31) }, '您的问题总结已超过30字，请修改'],
  [{ tags: ['', ''] as const }, '请选择至少一个问题标签'],
])('%j of the short form', (change, reason) => {
  expect(whyNot({ ...short, ...change })).toBe(reason);
});

test('the chosen tags are sent in their order', () => {
  expect(shortForm(short, '7')).toMatchObject({ tag_ids: '12,14', loc: '110108', rank_id: '7' });
});
