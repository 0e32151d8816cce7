/*
 * Draws short videos as SVG fragments without a root element: a cover, an invitation poster and a
 * frame of the film. An id leads to a tip and its theme, and the theme leads to colours, sign and
 * scenes in LOOKS and to steps and lecturer in FILMS. Callers hand in the functions that set text
 * and draw the bust. Pieces are joined in painting order, so what comes later covers what came
 * before.
 */
import { FILMS, type TipTheme, TIPS } from '../content/tips';
import { lecturerOf } from '../content/people';
import { at, balloon, circle, heart, ink, line, openBook, rect, star } from './drawing';

/**
 * It takes no x, so text is moved sideways by a `translate` in `more`.
 */
type Words = (y: number, size: number, more: string, text: string, colour?: string) => string;
type Bust = (id: number) => string;

/**
 * A kind of scene listed twice, such as 2 under study, comes up for two of three ids in a row.
 */
const LOOKS: Record<TipTheme, { ground: string; glow: string; sign: string; scenes: number[] }> = {
  calm: { ground: '#FFD9CF', glow: '#FFEDE6', sign: heart(ink.coral), scenes: [3, 5, 7] },
  talk: { ground: '#CDE9FB', glow: '#E9F6FF', sign: balloon(ink.blue), scenes: [1, 3, 7] },
  study: { ground: '#FFE4B0', glow: '#FFF4DA', sign: openBook(ink.orange), scenes: [2, 6, 2] },
  evening: { ground: '#C9D3EE', glow: '#E6EBF9', sign: star('#FFD27A'), scenes: [4, 0, 4] },
};

const tipOf = (id: number) => TIPS.find((tip) => tip.id === id);

/** The number of a scene that suits a short video; `scenes` is how many kinds there are. */
export function sceneOf(id: number, scenes: number): number {
  // An unknown id falls back on the first tip, so a number still comes out, where the cover and
  // the poster give undefined.
  const { theme } = tipOf(id) ?? TIPS[0]!;
  const suitable = LOOKS[theme].scenes;
  // Adding a multiple of `scenes` keeps the kind readable as the remainder and still gives each id
  // its own number. Id 4 under calm with 8 kinds: 4 % 3 picks 5, 5 + 32 = 37, and 37 % 8 is 5
  // again. This needs `scenes` to be above the largest kind listed, 7.
  return suitable[id % suitable.length]! + id * scenes;
}

/** What the video is about, and in a round who speaks. */
export function tipCover(id: number, scene: string, bust: Bust): string | undefined {
  const tip = tipOf(id);
  if (!tip) return undefined;
  const { ground } = LOOKS[tip.theme];
  return (
    scene +
    circle(153, 75, 18.5, ink.white) +
    '<clipPath id="speaker"><circle cx="153" cy="75" r="16.8"/></clipPath>' +
    `<g clip-path="url(#speaker)">${rect(130, 55, 46, 45, ground)}${at(153, 74, 0.82, bust(FILMS[tip.theme].lecturer))}</g>`
  );
}

/** Invites to a short video, 243 × 194. */
export function tipPoster(
  id: number,
  words: Words,
  lines: (title: string) => string[],
  bust: Bust,
): string | undefined {
  const tip = tipOf(id);
  if (!tip) return undefined;
  const { ground, glow, sign } = LOOKS[tip.theme];
  const { steps, lecturer } = FILMS[tip.theme];
  const title = lines(tip.name);
  // Title rows stand 21 apart from 56 and steps 18 apart from 136, so a third title row at 98
  // still clears the steps.
  return (
    rect(0, 0, 243, 194, ground) +
    circle(190, 136, 74, glow) +
    at(214, 34, 1, sign) +
    at(190, 128, 2, bust(lecturer)) +
    rect(16, 16, 60, 16, ink.orange, 8) +
    words(27.5, 9, 'font-weight="bold" transform="translate(7.5)"', '育儿小知识', ink.white) +
    title.map((text, row) => words(56 + row * 21, 16, 'font-weight="bold"', text)).join('') +
    steps
      .map(
        (step, row) =>
          at(21, 136 + row * 18, 0.42, star(ink.orange)) +
          words(139.5 + row * 18, 10, 'transform="translate(13)"', step),
      )
      .join('')
  );
}

/** When each step is named, in seconds. */
const STEPS_AT = [1.5, 8.5, 15.5];

/**
 * A sine that starts at 0 and repeats after `seconds`: sway(1, 4, 1.5) is a quarter of the way
 * round and gives the full 1.5.
 */
const sway = (time: number, seconds: number, reach: number) =>
  Math.sin((time / seconds) * 2 * Math.PI) * reach;

const written = (x: number, y: number, size: number, text: string, colour: string, bold = false) =>
  `<text x="${x}" y="${y}" font-family="Noto Sans CJK SC" font-size="${size}" fill="${colour}"${bold ? ' font-weight="bold"' : ''}>${text}</text>`;

/** A moment of the film, 178 × 100: an expert talks, and beside her the steps are written down. */
export function filmFrame(theme: TipTheme, time: number, bust: Bust): string {
  const { ground, glow, sign } = LOOKS[theme];
  const { steps, lecturer } = FILMS[theme];
  const { name, title } = lecturerOf(lecturer);
  // Two sines of unequal periods keep the mouth from opening to an even beat; its radius stays
  // between 0.3 and 1.8, so it never vanishes.
  const opening = 0.3 + Math.abs(sway(time, 0.9, 1) * sway(time, 2.3, 1)) * 1.5;
  const mouth = `<ellipse cx="0" cy="5" rx="1.9" ry="${opening.toFixed(2)}" fill="#B4553F"/>`;
  const board = steps.map((step, row) => {
    // Fades in over 0.6 seconds: at 8.8 the second step has 0.3 / 0.6 = 0.5, so it is half opaque
    // and still 4 units right of its place.
    const shown = Math.min(1, Math.max(0, (time - STEPS_AT[row]!) / 0.6));
    if (!shown) return '';
    // A step is the current one until the next begins; the last has no successor, and Infinity
    // keeps it current to the end.
    const isNow = time < (STEPS_AT[row + 1] ?? Infinity);
    const y = 47.5 + row * 12.8;
    return (
      `<g opacity="${shown.toFixed(2)}" transform="translate(${((1 - shown) * 8).toFixed(2)} 0)">` +
      circle(97, y - 2.6, 4.4, isNow ? ink.orange : '#FFD2B3') +
      written(95.3, y, 6.4, String(row + 1), ink.white, true) +
      written(105, y, 7.6, step, isNow ? ink.deepOrange : '#6B5A55', isNow) +
      '</g>'
    );
  });
  // Sign, body and tilt sway with different periods, and the mouth sits inside the tilted group so
  // that it follows the head.
  return (
    rect(0, 0, 178, 101, ground) +
    circle(44, 58, 46, glow) +
    at(163, 16 + sway(time, 4, 1.5), 0.62, sign) +
    at(
      44 + sway(time, 5, 0.8),
      52 + sway(time, 2.5, 0.5),
      1.65,
      `<g transform="rotate(${sway(time, 4, 1.8).toFixed(2)})">${bust(lecturer)}${mouth}</g>`,
    ) +
    rect(86, 24, 84, 57, ink.white, 6, 'opacity="0.94"') +
    written(93, 34, 5.6, '跟着做，三步就好', '#A08C80') +
    line('M93 37L163 37', '#F4E7DC', 0.6) +
    board.join('') +
    rect(8, 86, 72, 10, '#FFFFFF', 5, 'opacity="0.88"') +
    written(13, 93.2, 5.6, `${name} · ${title}`, ink.denim, true)
  );
}
