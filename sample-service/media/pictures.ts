/*
 * Turns a kind and a name into a PNG for the service. A table gives each kind its width in pixels
 * and a function that composes an SVG fragment, which is then wrapped in a root element, rendered
 * with Resvg and kept in a shared map. Random choices come from a Chance built from the id. Text
 * goes through one helper that is handed to the imported poster functions as an argument, so that
 * posters.ts needs no import from here. An undefined drawing means there is no such picture, and
 * that result travels unchanged to the caller.
 */
import { Resvg } from '@resvg/resvg-js';
import { toQR } from 'toqr';

import { TAGS } from '../content/forum';
import { LECTURES } from '../content/lectures';
import { SPECIALS } from '../content/specials';
import { benefit } from './benefits';
import {
  at,
  Chance,
  circle,
  head,
  heart,
  ink,
  line,
  look,
  openBook,
  reader,
  rect,
  shape,
  star,
} from './drawing';
import { GROWTH, invitation, readingCamp } from './growth';
import { medal } from './medals';
import { packPage, packPoster } from './packs';
import {
  abilityPoster,
  campaignPoster,
  friendPoster,
  lecturePoster,
  notePoster,
  testPoster,
} from './posters';
import { SCENES } from './scenes';
import { sceneOf, tipCover, tipPoster } from './tips';
import { GOODS_PICTURES, weekPoster, weekSteps } from './weekly';
import { chart } from './worksheet';

/**
 * Width and height are SVG units, not pixels, and become the viewBox. The svg is only the inside
 * of the root element, so fragments can be joined as strings, but their gradient and clip ids then
 * share one document and must differ.
 */
type Drawing = { width: number; height: number; svg: string };

/** A scene as wide as asked; the narrow ones show the middle of a wider one. */
function scene(id: number, width: number): Drawing {
  const chance = new Chance(id);
  // The remainder chooses the composition while the full id seeds the details: with nine scenes,
  // ids 3 and 12 both give the playroom, each with its own Chance. The id must be a whole number
  // from 0 up to hit an entry.
  return { width, height: 100, svg: SCENES[id % SCENES.length]!(width, chance) };
}

/**
 * The undefined in the type makes callers handle ids that have no headline.
 */
const HEADLINES: Record<number, [title: string, line: string] | undefined> = {
  1: ['别催了', '孩子自己会写作业'],
  2: ['亲子共读季', '每天十五分钟就够'],
  3: ['专家直播答疑', '晚上八点，一起听'],
  4: ['陪孩子长大', '从听懂他开始'],
};

/** Words at the left of a picture; on a machine without a Chinese font the picture goes without. */
const text = (y: number, size: number, more: string, content = '', colour = ink.denim) =>
  `<text x="16" y="${y}" font-family="Noto Sans CJK SC, PingFang SC, Microsoft YaHei, sans-serif" font-size="${size}" fill="${colour}" ${more}>${content}</text>`;

/** A scene with room for words at its left: the middle of a wider one. */
const besideWords = (id: number, width: number) =>
  scene(id, width + 85).svg +
  '<linearGradient id="veil"><stop stop-color="#fff" stop-opacity="0.85"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>' +
  rect(0, 0, width * 0.53, 100, 'url(#veil)');

/** A scene with its headline. */
function banner(id: number): Drawing {
  const [title, words] = HEADLINES[id] ?? [];
  // Without a headline the same scene is drawn at plain width, unshifted and without the veil.
  // Headline 1 uses scene 3 and headline 4 uses scene 9, which wraps round to the first
  // composition.
  if (!title) return scene(id * 2 + 1, 285);
  // The scene behind is 370 wide but only 285 are shown, so its middle lies at 185 instead of
  // 142.5 and the figures move to the right, clear of the words.
  return {
    width: 285,
    height: 100,
    svg:
      besideWords(id * 2 + 1, 285) +
      text(46, 17, 'font-weight="bold"', title) +
      text(64, 9.5, '', words),
  };
}

/** The scenes that leave most room. */
const ROOMY = [3, 5, 7];

/** The name of a special course, wide for lists or, as "page-1", for the top of its page. */
function special(name: string): Drawing | undefined {
  // Reversing puts the number first in both forms: "page-1" gives "1" and "page", while a plain
  // "1" leaves isPage undefined.
  const [number, isPage] = name.split('-').reverse();
  const course = SPECIALS.find(({ id }) => id === Number(number));
  if (!course) return undefined;
  const { id, title, sub_title } = course;
  const width = isPage ? 157.6 : 250.7;
  const size = isPage ? 11.5 : 15;
  const top = isPage ? 44 : 32;
  // A single character doesn't stand alone.
  const lines = titleLines(title, 5).reduce<string[]>(
    (rows, line) =>
      line.length > 1 ? [...rows, line] : [...rows.slice(0, -1), rows.at(-1) + line],
    [],
  );
  // Multiplying the id by the number of scenes leaves the remainder to ROOMY alone, yet gives
  // every course a different seed. Course 1 asks for scene 14, which is composition 5; course 2
  // for scene 25, which is composition 7. The subtitle follows the last title line: two lines at
  // size 15 put it at 32 + 39 - 3 = 68.
  return {
    width,
    height: 100,
    svg:
      besideWords(id * SCENES.length + ROOMY[id % ROOMY.length]!, width) +
      lines
        .map((line, row) => text(top + row * size * 1.3, size, 'font-weight="bold"', line))
        .join('') +
      (isPage ? '' : text(top + lines.length * size * 1.3 - 3, 7.5, '', sub_title)),
  };
}

/** Somebody who teaches, by number. */
export const bust = (id: number) => {
  // The seed depends on the id alone, so a person keeps one face in avatar, portrait, lecture and
  // poster. Changing the formula changes everybody's face.
  const who = look(new Chance(id * 13 + 5));
  // Drawn around the origin for the caller to place and scale. The shoulders end in a flat edge at
  // y 40, which callers push out of the frame or cover: in the avatar it lands at 29 + 40 × 1.35 =
  // 83, below the 60 that are visible.
  return (
    shape('M-21 40C-21 18 -12 11 0 11C12 11 21 18 21 40Z', who.top) +
    shape('M-5 7L5 7L5 13Q0 17 -5 13Z', who.skin) +
    head(who)
  );
};

const GROUNDS = ['#FFD9B8', '#CDE9FB', '#FFE9AE', '#D5EFD0', '#FFD3CB', '#DCE4F7'];

const avatar = (id: number): Drawing => ({
  width: 60,
  height: 60,
  svg: rect(0, 0, 60, 60, GROUNDS[id % GROUNDS.length]!) + at(30, 29, 1.35, bust(id)),
});

/** The same person upright, down to the belt. */
const portrait = (id: number): Drawing => ({
  width: 60,
  height: 80,
  svg:
    rect(0, 0, 60, 80, GROUNDS[id % GROUNDS.length]!) +
    circle(30, 36, 26, ink.white, 'opacity="0.4"') +
    at(30, 36, 1.35, bust(id)),
});

/**
 * Chinese has no spaces between words, so the segmenter finds the places where a title may break.
 * One instance serves all titles.
 */
const words = new Intl.Segmenter('zh', { granularity: 'word' });

/** Short lines of whole words. A comma or colon ends its line. */
function titleLines(title: string, length = 9): string[] {
  const lines: string[] = [];
  for (const { segment } of words.segment(title)) {
    const line = lines.at(-1);
    // A new line starts for the first word, after a full-width comma or colon, or when the word
    // would exceed the length: 8 characters plus 2 is over 9. A single word longer than the limit
    // is not cut and gets a line of its own. An empty title gives no lines.
    const isFull = !line || /[，：]$/.test(line) || line.length + segment.length > length;
    if (isFull) lines.push(segment);
    else lines[lines.length - 1] += segment;
  }
  return lines;
}

/** The lecturer before a bright round, and what the lecture is called. */
function lecture(id: number): Drawing {
  const chance = new Chance(id + 40);
  const [ground, glow] = chance.pick([
    ['#FFB27D', '#FFD9B8'],
    ['#7CC4EE', '#CDE9FB'],
    ['#F6C667', '#FFE9AE'],
    ['#86CC94', '#D5EFD0'],
    ['#F49A8C', '#FFD3CB'],
  ]);
  // An unknown lecture still gets a picture: it has no title, and its own id serves as the
  // lecturer's number.
  const { name = '', lecturer = id } = LECTURES.find((one) => one.id === id) ?? {};
  const lines = titleLines(name);
  // Starts higher the more lines there are, to keep the block centred: one line sits at 47, three
  // at 33, 48 and 63.
  const top = 54 - lines.length * 7;
  return {
    width: 178,
    height: 100,
    svg:
      rect(0, 0, 178, 100, ground!) +
      circle(138, 56, 48, glow!) +
      circle(138, 56, 39, ink.white, 'opacity="0.45"') +
      at(138, 48, 1.75, bust(lecturer)) +
      lines.map((line, row) => text(top + row * 15, 10.8, 'font-weight="bold"', line)).join(''),
  };
}

/** The campaign picture: a card that people want to touch. */
const campaign = (id: number): Drawing => {
  const chance = new Chance(id + 7);
  // Both people come from one Chance, and the second look is also given the first person. The
  // grown-up must therefore be made before the child.
  const grownUp = look(chance);
  // The base has rounded corners and nothing lies behind it, so the corners of the PNG stay
  // transparent. The Number and String calls below only satisfy the type checker, which sees mixed
  // rows as string or number.
  return {
    width: 110,
    height: 151,
    svg:
      rect(0, 0, 110, 151, '#FF9A5C', 8) +
      circle(55, 58, 60, '#FFB27D') +
      circle(55, 60, 44, '#FFE3C4') +
      [
        [18, 20, ink.white],
        [92, 26, '#FFE08A'],
        [14, 92, '#FFE08A'],
        [97, 94, ink.white],
      ]
        .map(([x, y, colour]) => at(Number(x), Number(y), 0.7, star(String(colour))))
        .join('') +
      at(40, 92, 1.05, reader(grownUp, ink.blue)) +
      at(73, 93, 0.8, reader(look(chance, grownUp), ink.gold)) +
      at(58, 36, 0.8, heart(ink.coral)) +
      rect(12, 104, 86, 36, '#FFF5DA', 7) +
      rect(27, 115, 56, 14, ink.deepOrange, 7) +
      line('M51 118.5L56 122L51 125.5M57 118.5L62 122L57 125.5', ink.white, 1.8),
  };
};

/**
 * Each sign is already placed on a 40 × 40 tile. The two colours run from top to bottom behind it.
 */
const SIGNS: Record<string, [from: string, to: string, sign: string]> = {
  course: ['#FFB27D', ink.orange, at(20, 19.5, 0.5, openBook('#FFE0C7'))],
  live: [
    '#8FD3FA',
    '#4FA9E8',
    rect(9.5, 13, 21, 15, ink.white, 3.5) + shape('M18 16.5L24 20.5L18 24.5Z', '#4FA9E8'),
  ],
  plan: [
    '#9BDCA6',
    ink.green,
    rect(11, 11, 18, 18, ink.white, 3) +
      line('M15.5 9.5L15.5 13M24.5 9.5L24.5 13', ink.white, 2) +
      line('M15.5 21L18.8 24L24.8 17.5', ink.green, 2.2),
  ],
  kit: [
    '#FFDC8C',
    '#F2B53C',
    shape('M20 9C12 9 10.5 18 15 22L16 25L24 25L25 22C29.5 18 28 9 20 9Z', ink.white) +
      line('M16.8 28L23.2 28M18.3 31L21.7 31', ink.white, 1.8),
  ],
  special: ['#FFB3A8', ink.coral, at(20, 20.5, 1.25, star(ink.white))],
};

function menuIcon(name: string): Drawing | undefined {
  const [from, to, sign] = SIGNS[name] ?? [];
  if (!sign) return undefined;
  const fill = `<linearGradient id="fill" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
  return { width: 40, height: 40, svg: fill + rect(0, 0, 40, 40, 'url(#fill)', 14) + sign };
}

/**
 * Passes a missing picture on as undefined; an empty fragment counts as missing too.
 */
const square = (width: number, svg: string | undefined): Drawing | undefined =>
  svg ? { width, height: width, svg } : undefined;

/**
 * The small wrapper fixes the colour to white, because the text helper would otherwise fall back
 * to denim.
 */
const inviteBanner = (): Drawing => ({
  width: 351,
  height: 72,
  svg: invitation((y, size, more, words) => text(y, size, more, words, ink.white)),
});

const advertisement = (): Drawing => ({
  width: 351,
  height: 60,
  svg: readingCamp((y, size, more, words) => text(y, size, more, words, ink.white)),
});

const benefitCard = (id: number): Drawing | undefined => {
  const svg = benefit(id, text);
  return svg ? { width: 330, height: 680, svg } : undefined;
};

const ability = (id: number): Drawing | undefined => {
  // The scene is 160 wide because the poster enlarges it by 1.35 to fill a frame of 216 × 135.
  // Change the width and the poster's scale together.
  const svg = abilityPoster(id, text, scene(id + 5, 160).svg);
  return svg ? { width: 268, height: 476.7, svg } : undefined;
};

/** What is much asked about, by its name. */
const hotTag = (id: number): Drawing | undefined => {
  const tag = TAGS.find((one) => one.id === id);
  if (!tag) return undefined;
  const [from, to] = [
    ['#FFB27D', '#F0764C'],
    ['#7CC4EE', '#4A92DD'],
    ['#86CC94', '#3FA97C'],
  ][id % 3] as [string, string];
  // The text helper always starts at x 16, so the translation by -6 is what brings these words to
  // 10.
  return {
    width: 106,
    height: 56,
    svg:
      `<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
      rect(0, 0, 106, 56, 'url(#ground)') +
      circle(92, 12, 22, ink.white, 'opacity="0.16"') +
      circle(80, 52, 14, ink.white, 'opacity="0.12"') +
      text(26, 13, 'font-weight="bold" transform="translate(-6)"', `#${tag.name}`, ink.white) +
      text(42, 8, 'transform="translate(-6)"', '大家都在问', ink.white),
  };
};

const welcome = (id: number): Drawing | undefined => {
  const svg = campaignPoster(id, text, scene(id + 2, 160).svg);
  return svg ? { width: 236, height: 420, svg } : undefined;
};

const passed = (id: number): Drawing => ({ width: 268, height: 476, svg: testPoster(id, text) });

const invitationOfFriends = (id: number): Drawing | undefined => {
  // 123 units enlarged 1.7 times make 209, just enough for the poster's frame of 208.
  const svg = friendPoster(id, text, scene(id * 2 + 1, 123).svg);
  return svg ? { width: 240, height: 420, svg } : undefined;
};

const invitationTo = (id: number): Drawing | undefined => {
  const svg = lecturePoster(id, text, titleLines, bust);
  return svg ? { width: 192, height: 336, svg } : undefined;
};

const appIcon = (): Drawing => ({
  width: 60,
  height: 60,
  svg:
    rect(0, 0, 60, 60, ink.orange) +
    at(30, 33, 1.1, openBook('#FFD9B8')) +
    at(30, 16, 0.7, heart(ink.white)),
});

/**
 * The parameter hides the module's text helper within this function.
 */
function qrCode(text: string): Drawing {
  const code = toQR(text);
  const size = Math.sqrt(code.length);
  // The code arrives as one flat list of cells, row by row. With 21 cells a side, cell 22 is
  // column 1 of row 1 and is drawn at 3, 3, since two cells are left free at each edge. All dark
  // cells become one path.
  const dots = Array.from(code, (dark, place) =>
    dark ? `M${(place % size) + 2} ${Math.floor(place / size) + 2}h1v1h-1z` : '',
  ).join('');
  // Two free cells on either side: 21 becomes 25.
  const side = size + 4;
  return {
    width: side,
    height: side,
    svg: rect(0, 0, side, side, ink.white) + shape(dots, '#282525'),
  };
}

const tip = (id: number): Drawing | undefined => {
  const svg = tipCover(id, scene(sceneOf(id, SCENES.length), 178).svg, bust);
  return svg ? { width: 178, height: 100, svg } : undefined;
};

const tipInvitation = (id: number): Drawing | undefined => {
  const svg = tipPoster(id, text, titleLines, bust);
  return svg ? { width: 243, height: 194, svg } : undefined;
};

const posterOfWeek = (id: number): Drawing | undefined => {
  const svg = weekPoster(id, text, scene(id * 3 + 1, 140).svg);
  return svg ? { width: 268, height: 476, svg } : undefined;
};

/** What can be asked for as /media/<kind>/<number or name>.png, and how many pixels it is wide. */
const KINDS: Record<string, [pixels: number, draw: (name: string) => Drawing | undefined]> = {
  cover: [640, (id) => scene(Number(id), 178)],
  wide: [1029, (id) => scene(Number(id), 245)],
  upright: [300, (id) => scene(Number(id), 84)],
  banner: [1053, (id) => banner(Number(id))],
  special: [1053, special],
  lecture: [640, (id) => lecture(Number(id))],
  avatar: [180, (id) => avatar(Number(id))],
  portrait: [360, (id) => portrait(Number(id))],
  window: [825, (id) => campaign(Number(id))],
  menu: [120, menuIcon],
  growth: [120, (name) => square(40, GROWTH[name])],
  medal: [480, (name) => square(100, medal(name))],
  invite: [1053, inviteBanner],
  ad: [1053, advertisement],
  benefit: [990, (id) => benefitCard(Number(id))],
  tip: [640, (id) => tip(Number(id))],
  tipPoster: [729, (id) => tipInvitation(Number(id))],
  ability: [750, (id) => ability(Number(id))],
  invitation: [720, (id) => invitationTo(Number(id))],
  friends: [720, (id) => invitationOfFriends(Number(id))],
  tag: [318, (id) => hotTag(Number(id))],
  welcome: [750, (id) => welcome(Number(id))],
  passed: [804, (id) => passed(Number(id))],
  week: [804, (id) => posterOfWeek(Number(id))],
  steps: [1053, () => ({ width: 351, height: 116, svg: weekSteps(text) })],
  goods: [480, (name) => square(100, GOODS_PICTURES[name])],
  note: [750, (id) => ({ width: 268, height: 477, svg: notePoster(Number(id)) })],
  pack: [1125, (name) => packPage(name, text, titleLines, (id) => scene(id, 145).svg)],
  packPoster: [720, (name) => packPoster(name, text, titleLines, (id) => scene(id, 150).svg)],
  app: [200, appIcon],
  sheet: [1060, () => ({ width: 106, height: 150, svg: chart() })],
  qr: [400, qrCode],
};

/**
 * Finished pictures by "kind/name". The same Buffer is handed to every caller that asks again, so
 * callers must not write to it.
 */
const drawn = new Map<string, Buffer>();

/** A PNG, drawn when it is first asked for. */
export function picture(kind: string, name: string): Buffer | undefined {
  const key = `${kind}/${name}`;
  const kept = drawn.get(key);
  if (kept) return kept;
  // For an unknown kind both values are undefined, and the optional call below then ends in
  // undefined instead of throwing.
  const [pixels, draw] = KINDS[kind] ?? [];
  const drawing = draw?.(name);
  if (!drawing) return undefined;
  const { width, height, svg } = drawing;
  // The viewBox also crops: scenes and busts that reach beyond width or height rely on being cut
  // off here.
  const source = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
  // Only the width is fixed and the height follows: a banner of 285 × 100 at 1053 pixels comes out
  // about 369 high. System fonts are loaded only when the fragment contains text, which spares the
  // other pictures that work.
  const png = new Resvg(source, {
    fitTo: { mode: 'width', value: pixels! },
    font: { loadSystemFonts: svg.includes('<text') },
  })
    .render()
    .asPng();
  // Bounds the memory by dropping everything at once rather than the oldest entry. The check comes
  // before the insert, so the map holds at most 501 pictures. Dropped ones are simply drawn again.
  if (drawn.size > 500) drawn.clear();
  drawn.set(key, png);
  return png;
}
