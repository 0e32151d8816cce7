/*
 * Checks that markup goes before signs are decoded, and that decoding runs once: a doubly escaped
 * sign keeps one escape.
 */
import { plainText } from './plainText';

test.each([
  ['<p>写作业<b class="x">拖拉</b></p>', '写作业拖拉'],
  ['3 &LT; 5&nbsp;&amp;&nbsp;&quot;好&QUOT;&gt;', '3 < 5 & "好">'],
  ['1 <> 2', '1 <> 2'],
  ['每天<1小时，户外活动><br/>多多益善<!-- 编辑 -->', '每天<1小时，户外活动>多多益善'],
  ['&amp;lt;p&amp;gt; &copy;', '&lt;p&gt; &copy;'],
])('%s reads as %s', (html, text) => expect(plainText(html)).toBe(text));
