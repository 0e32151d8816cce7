import { QUESTIONS } from './questions';

/** What a question can be tagged with, by the child's age. */
const tags: Record<1 | 2, string[]> = {
  1: ['情绪管理', '吃饭睡觉', '入园适应', '二胎相处', '语言表达', '亲子陪伴', '习惯养成'],
  2: ['学习习惯', '写作业', '同伴交往', '手机与网络', '青春期', '亲子沟通', '零花钱'],
};

export const TAGS = ([1, 2] as const).flatMap((age_group) =>
  tags[age_group].map((name, place) => ({ id: (age_group - 1) * 10 + place + 1, name, age_group })),
);

/** Those that are much asked about just now. */
export const HOT_TAGS = [11, 1, 16, 2, 13, 12].map((id) => TAGS.find((tag) => tag.id === id)!);

/** The tags of a sample question. */
export const tagsOf = (question: number) =>
  QUESTIONS[question - 1]!.tags.map((name) => TAGS.find((tag) => tag.name === name)!);
