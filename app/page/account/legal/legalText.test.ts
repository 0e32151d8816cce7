/*
 * Checks the two ways a legal text is shown, as rows and as a web page, first with a small sample
 * and then with the real texts.
 */
import { pageOf, rowsOf } from './legalText';
import { privacyPolicy } from './privacyPolicy';
import { userTerms } from './userTerms';
import { vipTerms } from './vipTerms';

const text = `
# 协议

## 一、总则
甲方<乙方
官网：[打开](https://example.com/?a=1&b=2)
`;

test('lines become rows by their marks', () => {
  expect(rowsOf(text)).toEqual([
    { kind: 'title', text: '协议' },
    { kind: 'spacer', text: '' },
    { kind: 'heading', text: '一、总则' },
    { kind: 'paragraph', text: '甲方<乙方' },
    {
      kind: 'paragraph',
      text: '官网：',
      link: { text: '打开', address: 'https://example.com/?a=1&b=2' },
    },
  ]);
});

test('the page shows the same text', () => {
  const page = new DOMParser().parseFromString(pageOf(text), 'text/html');
  expect(page.querySelector('.header')?.textContent).toBe('协议');
  expect(page.querySelector('h4')?.textContent).toBe('一、总则');
  // Both paragraph lines share one <p>; the <br> between them adds nothing to textContent.
  expect(page.querySelector('h4 + p')?.textContent).toBe('甲方<乙方官网：打开');
  expect(page.querySelector('a')?.href).toBe('https://example.com/?a=1&b=2');
});

// The number is how many links the text must yield, so adding or removing a link means changing it
// here.
test.each([
  ['user terms', userTerms, 0],
  ['membership terms', vipTerms, 0],
  ['privacy policy', privacyPolicy({ isPage: false }), 11],
  ['privacy policy as a page', privacyPolicy({ isPage: true }), 10],
])('every mark and link of the %s is understood', (_name, whole, links) => {
  const rows = rowsOf(whole);
  expect(rows.filter(({ kind }) => kind === 'title')).toHaveLength(1);
  expect(rows.filter(({ link }) => link)).toHaveLength(links);
  // A mark left in a row was not understood, and "undefined" would come from a gap in a template.
  expect(rows.map((row) => row.text).join('')).not.toMatch(/[#[\]]|undefined/);
});
