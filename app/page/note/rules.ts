import dayjs from 'dayjs';

const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sept Oct Nov Dec'.split(' ');

/** The day of a note as its posters show it: the number large, month and year small. */
export function posterDate(seconds: number): { day: string; month: string } {
  const date = dayjs.unix(seconds);
  return { day: date.format('D'), month: `${MONTHS[date.month()]}.${date.year()}` };
}

/** A note as the service takes it: the pictures follow the text. */
export const composeNote = (text: string, pictures: readonly string[]): string =>
  text + pictures.map((url) => `<img src="${url}">`).join('');

/** What "/column/v1/notes_submit" answers in place of the new note's id. */
const SENSITIVE = -3;

export const refusalText = (result?: number): string =>
  result === SENSITIVE
    ? '您所编辑的内容可能含有敏感词汇，请您检查确认并删除后，在继续发布！'
    : '发布失败！';
