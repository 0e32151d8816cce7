import type { QaTag } from '../records';
import { lengthOf } from '../rules';

export const MOST_TITLE = 40;
export const MOST_TEXT = 800;

const hasLength = (text: string, least: number, most: number) =>
  lengthOf(text) >= least && lengthOf(text) <= most;

const validTitle = (title: string) => hasLength(title, 2, MOST_TITLE);
const validContentNULL = (content: string) => hasLength(content, 10, Infinity);
const validContentMax = (content: string) => hasLength(content, 0, MOST_TEXT);

/** The first thing that keeps a question from being posted. */
export function whyNot(title: string, content: string, tags: readonly unknown[]) {
  if (!validTitle(title)) return '请填写标题，2~40字';
  if (!validContentNULL(content)) return '请输入不少于10个字的内容';
  if (!validContentMax(content)) return '已超出最大字数限制，请删减不必要的内容后重新发布！';
  return tags.length ? undefined : '请至少添加一个问题标签';
}

/** All above six years have the same ones. */
export const tagsFor = (tags: QaTag[] = [], age = 0) =>
  tags.filter(({ age_group }) => age_group === Math.min(age, 2));

/** A question as the service keeps it: the text, then its pictures. */
export const withPictures = (text: string, pictures: string[]) =>
  text + pictures.map((url) => `<img src="${url}">`).join('');
