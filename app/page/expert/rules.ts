import { Relation, type Option } from '@/common/util/Relation';
import type { AgeGroupCode } from '@/core/stores/AgeGroup';

import type {
  ExpertAnswerEntry,
  ExpertProfile,
  ExpertQuestionDetailRecord,
  ExpertQuestionRecord,
  ExpertTag,
  ExpertTopData,
} from './records';

/** Older records keep ids as texts. */
const namesOf = (options: Option[], ids: unknown[] = []) =>
  ids.flatMap((id) => options.find((option) => String(option.id) === String(id))?.name ?? []);

/** The age of the child, and the stage if the record knows it. */
export const childTags = ({
  child_age,
  child_stage,
}: Pick<ExpertQuestionRecord, 'child_age' | 'child_stage'>) => [
  `${child_age}岁`,
  ...namesOf(Relation.CHILD_STAGE, [child_stage]),
];

/** All that is told of the child and its family. */
export const questionTags = (question: ExpertQuestionDetailRecord) => [
  ...childTags(question),
  ...(question.tags ?? []),
  ...namesOf(Relation.FAMILY_MEMBER, question.family_member),
];

/** The tags that questions of an age group can be chosen by. */
export function tagsFor({ options, options_two }: ExpertTopData, age: AgeGroupCode): ExpertTag[] {
  const group = options?.find(({ id }) => Number(id) === age);
  return (group && options_two?.[group.key]) ?? [];
}

export const answerIcon = (isAudio: boolean) => (isAudio ? 'AudioPause' : 'ExpertWord');

/** An expert's name and rank. */
export const titleOf = ({ name, level }: Pick<ExpertProfile, 'name' | 'level'>) =>
  level ? `${name}·${level}` : name;

/** An entry of an expert's answers as the feed's lists bring it. */
export const asQuestion = ({ qes, ask, auth, ans }: ExpertAnswerEntry): ExpertQuestionRecord => ({
  ...qes,
  ...auth,
  qus_content: qes.content,
  questioner_info: ask,
  expert_name: ans.name,
});

/** The first three fields of expertise; more than these are not shown. */
export const fieldsOf = (expertise: string[] = []) => expertise.slice(0, 3);
