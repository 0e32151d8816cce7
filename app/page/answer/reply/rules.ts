import { lengthOf } from '../rules';

export const MOST = 2000;
/** More can be typed, to be shortened. */
export const MOST_TYPED = 2500;

/** Instructors have more to say. */
export const leastFor = (isInstructor: unknown) => (isInstructor ? 50 : 10);

export function canAnswer(content: string, least: number): boolean {
  const length = lengthOf(content);
  return length >= least && length <= MOST;
}

/** What keeps a reply from being sent: it counts as typed. */
export function whyNotReply({ length }: string): string | undefined {
  if (length < 10) return '请输入不少于10字的回复内容';
  if (length > MOST) return '您的回复内容过于丰富，已超出最大字数限制，请精简一下重新发布！';
  return undefined;
}
