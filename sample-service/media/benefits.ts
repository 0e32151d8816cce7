/*
 * Puts together the inner SVG of one benefit card as a string. The signs are drawn once, when the
 * module loads; benefit() then picks an entry and layers ground, disc, sign, title and text bars,
 * where later parts cover earlier ones. The caller passes in words(), which turns a text and its
 * position into SVG.
 */
import { at, bear, blocks, circle, heart, ink, openBook, plant, rect, star } from './drawing';

type Words = (y: number, size: number, more: string, text: string) => string;

const BENEFITS = [
  {
    title: '好课随心学',
    sign: at(165, 235, 4, openBook(ink.orange)) + at(165, 165, 2, heart(ink.coral)),
    lines: ['会员课程免费看', '0 到 18 岁，每个阶段都有', '学习记录随时查看'],
  },
  {
    title: '专家为你答疑',
    sign: at(165, 215, 6, star(ink.gold)) + at(235, 165, 2, star(ink.orange)),
    lines: ['育儿难题随时提问', '直播讲座可以看回放', '往期回答全部可看'],
  },
  {
    title: '老师陪你坚持',
    sign: at(165, 285, 3.6, plant(ink.orange, ink.green)),
    lines: ['陪跑老师微信指导', '为你的家庭定制学习计划', '和同龄孩子的家长一起打卡'],
  },
  {
    title: '会员礼包寄到家',
    sign: at(125, 285, 3, bear(ink.apricot)) + at(220, 285, 2.4, blocks()),
    lines: ['亲子教具和绘本', '开通后填写地址即可领取', '全国包邮'],
  },
];

/** A card of the membership's benefits, 330 × 680; its foot is left to the button. */
export function benefit(id: number, words: Words): string | undefined {
  // Ids count from 1, so 1 to 4 find a card, while 0 or 5 gives undefined.
  const shown = BENEFITS[id - 1];
  if (!shown) return undefined;
  const centred = 'text-anchor="middle" transform="translate(149)"';
  return (
    rect(0, 0, 330, 680, ink.white) +
    circle(165, 215, 105, '#FFF0CF') +
    shown.sign +
    words(72, 28, `font-weight="bold" ${centred}`, shown.title) +
    shown.lines
      .map((line, row) => {
        // Bars start at 372, 430 and 488; the last ends at 534, which leaves 146 free at the foot.
        const y = 372 + row * 58;
        return rect(28, y, 274, 46, '#FFF8E8', 23) + words(y + 29, 16, centred, line);
      })
      .join('')
  );
}
