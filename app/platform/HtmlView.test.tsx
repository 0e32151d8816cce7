/*
 * Renders small pieces of HTML through HtmlView and checks what comes out: which content is
 * dropped, which inline styles survive, which addresses reach onLink, and what onPicture is told.
 * The helper hands back the container, so that a test can look at the drawn markup as well as at
 * the text. In the samples 好 marks what must stay and 坏 what must go.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { HtmlView } from './HtmlView';

const text = (html: string, rest = {}) =>
  render(<HtmlView html={html} width={358} {...rest} />).container;

test.each([
  ['scripts', '<p>好</p><script>alert("坏")</script>'],
  ['style sheets', '<style>.坏{display:none}</style><p>好</p>'],
  ['frames', '<iframe src="https://example.com">坏</iframe><p>好</p>'],
  [
    'drawings that may hold scripts',
    '<svg onload="坏()"><script>坏()</script><text>坏</text></svg><p>好</p>',
  ],
  ['embedded objects', '<object data="x.swf"><b>坏</b></object><embed src="x.swf"><p>好</p>'],
  ['scripts inside a paragraph', '<p>好<script>坏()</script></p>'],
  ['event handlers', '<p onclick="坏()">好</p>'],
])('%s are dropped', (_, html) => {
  const container = text(html);
  // The text alone would not show an attribute or an empty element that came through, so the
  // markup is searched as well.
  expect(container.textContent).toBe('好');
  expect(container.innerHTML).not.toMatch(/坏|<(script|style|iframe|svg|object|embed)|\son\w+=/);
});

test('a text can take neither another place nor another size than its own', () => {
  const container = text(
    '<div style="position:fixed;top:0;z-index:99;width:2000px;margin:-999px;color:red">好</div>',
  );
  // Computed styles also catch a position that comes from a class. The red must survive: styles
  // are sorted out one by one, not thrown away whole.
  const styles = [...container.querySelectorAll('*')].map((element) => getComputedStyle(element));
  expect(styles.map(({ position }) => position)).not.toContain('fixed');
  expect(container.innerHTML).not.toMatch(/2000px|999px/);
  expect(container.innerHTML).toContain('rgb(255, 0, 0)');
});

test.each([
  ['https://example.com/a?b=1&amp;c=2', 'https://example.com/a?b=1&c=2'],
  ['HTTP://example.com/', 'http://example.com/'],
  ['javascript:alert(1)', null],
  [' java&#10;script:alert(1)', null],
  ['orlesk://VipHome', null],
  ['file:///etc/passwd', null],
  ['/relative', null],
])('the link %s leads to %s', (href, expected) => {
  const onLink = jest.fn();
  text(`<a href="${href}">这里</a>`, { onLink });
  fireEvent.click(screen.getByText('这里'));
  // A null stands for no call at all, since flat() makes an empty list only when onLink was never
  // called.
  expect(onLink.mock.calls.flat()).toEqual(expected ? [expected] : []);
});

test('a tapped picture is told with all that can be shown beside it', () => {
  const onPicture = jest.fn();
  text(
    '<p><img src="//example.com/1.png" alt="一"></p><img src="javascript:alert(1)" alt="坏">' +
      '<ul><li><img src="https://example.com/2.png" alt="二"></li></ul>',
    { onPicture },
  );
  expect(screen.queryByLabelText('坏')).toBeNull();
  fireEvent.click(screen.getByLabelText('二'));
  const all = ['https://example.com/1.png', 'https://example.com/2.png'];
  expect(onPicture.mock.calls).toEqual([[all[1], all]]);
});
