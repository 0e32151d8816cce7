/*
 * Draws the weekly course poster, the row of task steps and the shop's pictures as SVG fragments.
 * The poster and the steps get their text through the caller's `words`, while the pictures are
 * built once, when the module loads. Each drawing lays its ground first and its details on top.
 */
import {
  at,
  bear,
  blocks,
  books,
  Chance,
  circle,
  heart,
  ink,
  kite,
  lamp,
  line,
  openBook,
  rect,
  shape,
  star,
} from './drawing';

type Words = (y: number, size: number, more: string, text: string, colour?: string) => string;

/**
 * The two colours are the top and the bottom of the poster's gradient.
 */
const POSTERS: Record<
  number,
  [title: string, about: string, from: string, to: string] | undefined
> = {
  1: ['不催不吼', '孩子自己会写作业', '#FF9A5C', '#F0764C'],
  2: ['睡前十分钟', '读进心里的亲子时光', '#6FC3F2', '#4A92DD'],
  3: ['会说情绪', '的孩子，不容易发脾气', '#6FCFA0', '#3FA97C'],
};

/** The week's course as a poster, 268 × 476. The app writes on its white foot. */
export function weekPoster(id: number, words: Words, scene: string): string | undefined {
  // An unknown id destructures an empty list, so title and about are undefined and no poster is
  // made.
  const [title, about, from, to] = POSTERS[id] ?? [];
  if (!title || !about) return undefined;
  // The clip path cuts the scene to a window of 236 × 168 with round corners. Scaled by 1.69,
  // about 140 × 99 units of the scene fit into it, and what reaches further is cut off. The white
  // foot is painted last and ends at 392 + 84 = 476, the poster's full height.
  return (
    `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
    rect(0, 0, 268, 476, 'url(#ground)') +
    circle(244, 56, 84, ink.white, 'opacity="0.12"') +
    circle(10, 250, 66, ink.white, 'opacity="0.1"') +
    words(42, 11, '', 'Venlora 本周好课', ink.white) +
    words(84, 36, 'font-weight="bold"', title, ink.white) +
    words(112, 16, '', about, ink.white) +
    at(236, 36, 0.9, heart(ink.white)) +
    `<clipPath id="scene"><rect x="16" y="134" width="236" height="168" rx="12"/></clipPath><g clip-path="url(#scene)">${at(16, 134, 1.69, scene)}</g>` +
    ['专家带着做，一学就会', '每天十五分钟，随时能听', '学完还有家长一起练']
      .map((point, row) => {
        // Baselines fall on 328, 351 and 374, above the foot that begins at 392.
        const y = 328 + row * 23;
        // The tick is drawn relative to the baseline, so it moves with its row.
        const mark = line(`M18 ${y - 4}L21 ${y - 1}L26 ${y - 7}`, ink.white, 2);
        return mark + words(y, 12, 'transform="translate(18)"', point, ink.white);
      })
      .join('') +
    rect(0, 392, 268, 84, ink.white)
  );
}

/** The three steps of the weekly task, 351 × 116. */
export function weekSteps(words: Words): string {
  // Each sign is drawn around 0,0 so that one shift centres it in its circle. Their order must
  // match the labels below, since both are placed by index.
  const signs = [
    rect(-9, -13, 18, 26, ink.white, 3) +
      circle(0, -4, 5, ink.orange) +
      rect(-5, 5, 10, 3, ink.orange),
    rect(-13, -10, 26, 20, ink.white, 3) + shape('M-10 7L-3 -2L2 3L5 0L10 7Z', ink.orange),
    rect(-11, -3, 22, 15, ink.white, 2) +
      rect(-13, -7, 26, 6, ink.white, 2) +
      rect(-2, -7, 4, 19, ink.orange) +
      at(0, -11, 0.6, heart(ink.white)),
  ];
  // The width splits into thirds of 117, which puts the circles at 58.5, 175.5 and 292.5. With a
  // radius of 24 they end at 82.5 and begin again at 151.5, so the dotted line from 84 to 144
  // stays between them.
  return (
    rect(0, 0, 351, 116, ink.white) +
    line('M84 46H144M207 46H267', '#FFD9B8', 2, 'stroke-dasharray="2 6"') +
    signs
      .map(
        (sign, step) =>
          circle(58.5 + step * 117, 46, 24, ink.orange) + at(58.5 + step * 117, 46, 1, sign),
      )
      .join('') +
    ['分享海报', '上传截图', '积分换礼']
      .map((text, step) =>
        words(
          96,
          14,
          `font-weight="bold" text-anchor="middle" transform="translate(${42.5 + step * 117})"`,
          text,
          '#353857',
        ),
      )
      .join('')
  );
}

/**
 * Puts a pale disc between the ground and the thing, which is painted last.
 */
const on = (ground: string, thing: string) =>
  rect(0, 0, 100, 100, ground) + circle(50, 52, 36, ink.white, 'opacity="0.55"') + thing;

/** What the shop sells, 100 wide. */
export const GOODS_PICTURES: Record<string, string | undefined> = {
  notebook: on('#FFE3CC', at(50, 54, 1.4, openBook(ink.orange)) + at(74, 28, 0.8, star(ink.gold))),
  blocks: on('#D5EFD0', at(50, 74, 1.5, blocks())),
  bear: on('#FFE9AE', at(50, 78, 1.75, bear(ink.apricot))),
  lamp: on('#CDE9FB', at(50, 78, 1.55, lamp(ink.gold))),
  kite: on('#DCE4F7', at(50, 40, 1.35, kite(ink.coral, ink.gold))),
  books: on('#FFD3CB', at(50, 74, 1.7, books(new Chance(4), 5))),
};
