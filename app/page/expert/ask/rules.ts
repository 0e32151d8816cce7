import { RoundStatus, type ExpertAskRequest, type ExpertRound } from '../records';

export const MOST = { summary: 30, content: 300, environment: 200, note: 20 } as const;

/** Of the description. */
export const TOO_LONG = '您的问题描述已超过300字，请修改';

/** The family situation that needs a few words more. */
export const SEVERAL_CHILDREN = 2;
const NOT_IN_KINDERGARTEN = 0;

/** What a parent has answered of the ten questions. */
export type TenAnswers = {
  sex: number;
  /** YYYY-MM-DD */
  birth?: string;
  childStage?: number;
  /** The class within the stage; 0 for none. */
  childStageSummary: number;
  family: readonly number[];
  family_member_summary: string;
  tag_ids: number | '';
  summaryContent: string;
  descContent: string;
  physical_environment: string;
  cultural_environment: string;
  psychological_environment: string;
};

/** The texts, with the numbers of their questions. */
const TEXTS = [
  [6, 'summaryContent'],
  [7, 'descContent'],
  [8, 'physical_environment'],
  [9, 'cultural_environment'],
  [10, 'psychological_environment'],
] as const;

/** White space counts for nothing here, neither in an answer nor in what is sent. */
export function stripped(answers: TenAnswers): TenAnswers {
  const texts = TEXTS.map(([, field]) => [field, answers[field].replace(/\s/g, '')]);
  return { ...answers, ...Object.fromEntries(texts) };
}

/** The numbers of the questions that are still open. */
export function openQuestions(answers: TenAnswers): number[] {
  const { birth, childStage, childStageSummary, family, family_member_summary, tag_ids } = answers;
  const lacksClass = childStage !== NOT_IN_KINDERGARTEN && !childStageSummary;
  const lacksNote = family.includes(SEVERAL_CHILDREN) && !family_member_summary;
  const open: [number, boolean][] = [
    [2, !birth],
    [3, childStage === undefined || lacksClass],
    [4, !family.length || lacksNote],
    [5, tag_ids === ''],
    ...TEXTS.map(([number, field]): [number, boolean] => [number, !answers[field]]),
  ];
  return open.flatMap(([number, isOpen]) => (isOpen ? [number] : []));
}

export const tenQuestions = (
  answers: TenAnswers,
  rank_id: number | string,
): Partial<ExpertAskRequest> => ({
  rank_id,
  sex: answers.sex,
  birth: answers.birth,
  child_stage: answers.childStage,
  child_stage_summary: answers.childStageSummary,
  family_member: answers.family.join(','),
  family_member_summary: answers.family_member_summary,
  tag_ids: String(answers.tag_ids),
  summary: answers.summaryContent,
  content: answers.descContent,
  physical_environment: answers.physical_environment,
  cultural_environment: answers.cultural_environment,
  psychological_environment: answers.psychological_environment,
});

/** What a parent has filled in of the short form. */
export type ShortForm = {
  sex: number;
  birth: string;
  /** The county's code; -1 for none. */
  address: string | -1;
  descContent: string;
  summaryContent: string;
  /** By the place of the chip: its id, or nothing while it isn't chosen. */
  tags: readonly (number | '')[];
};

const chosen = ({ tags }: ShortForm) => tags.filter((id) => id !== '');

/** The first thing that keeps the short form from being sent. */
export function whyNot(form: ShortForm): string {
  const { descContent, summaryContent, address } = form;
  const checks: [boolean, string][] = [
    [descContent.length > MOST.content, TOO_LONG],
    [address === -1, '请选择所在地区'],
    [!descContent, '请填写完整的问题描述'],
    [summaryContent.length > MOST.summary, '您的问题总结已超过30字，请修改'],
    [!summaryContent, '请填写问题总结'],
    [!chosen(form).length, '请选择至少一个问题标签'],
  ];
  return checks.find(([fails]) => fails)?.[1] ?? '';
}

export const shortForm = (
  form: ShortForm,
  rank_id: number | string,
): Partial<ExpertAskRequest> => ({
  sex: form.sex,
  birth: form.birth,
  rank_id,
  summary: form.summaryContent,
  tag_ids: chosen(form).join(','),
  loc: String(form.address),
  content: form.descContent,
});

/** Why the service didn't take a question. */
export const REFUSALS: Record<number, string | undefined> = {
  [-1]: '无提问权限！',
  [-2]: '本期提问时间已结束，记得在每期提问时段内提问哦~',
  [-3]: '专家陪伴提问次数不足！',
};

/** Why the service takes no question in this period, where the period tells. */
export function refusalBy(round?: ExpertRound): string | undefined {
  if (round?.curr_status === RoundStatus.over) return REFUSALS[-2];
  return round && round.remain_num < 1 ? REFUSALS[-3] : undefined;
}
