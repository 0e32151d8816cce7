/*
 * Checks how PageTitle picks the text of the bar from a fixed title, announcements, navigation
 * events and steps back. Every row builds a fresh title, plays its steps in order and compares the
 * final `text`, while the last test looks at the name for sharing.
 */
import { PageTitle } from './PageTitle';

type Step = (title: PageTitle) => void;
/**
 * The helpers return a step instead of taking it, so a row can list its steps before its title
 * exists.
 */
const announce =
  (text: string): Step =>
  (title) =>
    title.announce(text);
const navigate =
  (text: string): Step =>
  (title) =>
    title.navigate(text);
const set =
  (text: string): Step =>
  (title) =>
    title.set(text);
const goBack: Step = (title) => title.goBack();

// In the last row the step back lets navigation set 一, the announcement of 三 ends that, and the
// second 一 is ignored.
test.each<[string, string | undefined, Step[], string]>([
  ['before the page speaks', undefined, [], 'Venlora'],
  ['an announced title', undefined, [announce('第一课')], '第一课'],
  ['an empty one', undefined, [announce('第一课'), announce('')], '第一课'],
  ['an address for a title', undefined, [announce('第一课'), announce('http://a.b')], '第一课'],
  ['a fixed title', '协议', [announce('第一课')], '协议'],
  ['a fixed title that the page names anew', '协议', [set('第一课')], '第一课'],
  ['an empty name', '协议', [set('')], 'Venlora'],
  ['navigation alone', undefined, [announce('第一课'), navigate('第二课')], '第一课'],
  ['a step back', undefined, [announce('二'), goBack, navigate('一')], '一'],
  ['a step back without a title', undefined, [announce('二'), goBack, navigate('undefined')], '二'],
  [
    'a new page after a step back',
    undefined,
    [announce('二'), goBack, navigate('一'), announce('三'), navigate('一')],
    '三',
  ],
])('%s', (_, fixed, steps, shown) => {
  const title = new PageTitle(fixed);
  steps.forEach((step) => step(title));
  expect(title.text).toBe(shown);
});

test('a name for the bar is not the name under which the page is shared', () => {
  const title = new PageTitle();
  title.announce('第一课');
  // `set` writes `text` alone, so `ofPage` keeps 第一课.
  title.set('课程');
  expect(title.ofPage).toBe('第一课');
});
