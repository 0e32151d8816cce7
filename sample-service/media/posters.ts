/*
 * Composes tall posters as SVG fragments, each on a coloured ground with words, small drawings and
 * sometimes a scene in a rounded frame. Text is not made here: the caller passes a function for
 * it, and likewise finished scenes, a line breaker or a bust. Fragments are joined from back to
 * front, so the order of the strings decides what covers what. Where an id must be found in a list
 * and isn't, the result is undefined, which the caller passes on.
 */
import { ABILITIES } from '../content/abilities';
import { LECTURES } from '../content/lectures';
import { lecturerOf } from '../content/people';
import {
  at,
  Chance,
  circle,
  cloud,
  heart,
  ink,
  line,
  look,
  person,
  rect,
  shape,
  star,
  tree,
} from './drawing';

/**
 * There is no x because the function passed in sets a fixed left margin, 16 in pictures.ts. A
 * translate in the third argument moves the words from there, so translate(22) starts them at 38.
 */
type Words = (y: number, size: number, more: string, text: string, colour?: string) => string;

/**
 * Opaque over the whole poster, so it must be painted first. The two pale circles scale with the
 * size given. The gradient's id is fixed, so a picture can hold one ground only.
 */
const ground = (from: string, to: string, width: number, height: number) =>
  `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
  rect(0, 0, width, height, 'url(#ground)') +
  circle(width * 0.9, height * 0.14, width * 0.32, ink.white, 'opacity="0.12"') +
  circle(width * 0.04, height * 0.5, width * 0.24, ink.white, 'opacity="0.1"');

/**
 * Top and bottom colour of a ground. Most posters choose by the remainder of the id, but the
 * campaign refers to the first two by position, so their order matters.
 */
const COLOURS: [string, string][] = [
  ['#FF9A5C', '#F0764C'],
  ['#6FC3F2', '#4A92DD'],
  ['#6FCFA0', '#3FA97C'],
];

/** Invites to a hot topic, 268 × 477. Top left it is left to the user, bottom right to a QR code. */
export function abilityPoster(id: number, words: Words, scene: string): string | undefined {
  const ability = ABILITIES.find((plan) => plan.id === id);
  if (!ability) return undefined;
  const points = ability.points.slice(0, 3).map((point, row) => {
    // Three points at most, at 322, 346 and 370; a fourth would run into the dividing line at 384.
    const y = 322 + row * 24;
    return (
      line(`M24 ${y - 4}L27 ${y - 1}L32 ${y - 7}`, ink.orange, 2) +
      words(y, 9.5, 'transform="translate(22)"', point)
    );
  });
  // The scene is expected to be 160 × 100, which 1.35 enlarges to exactly the 216 × 135 of the
  // clip. The clip rounds its corners and cuts whatever reaches past its edges.
  return (
    ground(...COLOURS[id % COLOURS.length]!, 268, 477) +
    words(104, 30, 'font-weight="bold"', ability.name, ink.white) +
    words(128, 11.5, '', ability.desc, ink.white) +
    at(238, 92, 0.9, star('#FFE08A')) +
    rect(16, 146, 236, 314, ink.white, 12) +
    `<clipPath id="scene"><rect x="26" y="156" width="216" height="135" rx="8"/></clipPath><g clip-path="url(#scene)">${at(26, 156, 1.35, scene)}</g>` +
    points.join('') +
    line('M26 384L242 384', '#F1E4D8', 1) +
    words(418, 13, 'font-weight="bold" transform="translate(10)"', '长按识别二维码') +
    words(437, 10, 'transform="translate(10)"', '和我一起，学着做父母')
  );
}

/** Invites to a lecture, 192 × 336, with room for a QR code at the bottom right. */
export function lecturePoster(
  id: number,
  words: Words,
  lines: (title: string) => string[],
  bust: (id: number) => string,
): string | undefined {
  const lecture = LECTURES.find((one) => one.id === id);
  if (!lecture) return undefined;
  const { name, title } = lecturerOf(lecture.lecturer);
  // The white band must come after the bust: at scale 2.2 the shoulders end at 184 + 88 = 272, and
  // the band from 262 down hides that edge. Title lines are 23 apart from 62, so three end at 108.
  return (
    ground(...COLOURS[id % COLOURS.length]!, 192, 336) +
    words(34, 11, '', '专家直播讲座', ink.white) +
    lines(lecture.name)
      .map((text, row) => words(62 + row * 23, 17, 'font-weight="bold"', text, ink.white))
      .join('') +
    circle(96, 192, 62, ink.white, 'opacity="0.25"') +
    at(96, 184, 2.2, bust(lecture.lecturer)) +
    rect(0, 262, 192, 74, ink.white) +
    at(172, 40, 0.7, heart(ink.white)) +
    words(288, 13, 'font-weight="bold"', `主讲人：${name}`) +
    words(304, 9, '', title) +
    words(321, 8, '', '扫码查看讲座', ink.orange)
  );
}

/** Behind the cup of who has passed the test after a course, 268 × 476. The app writes on its lower half. */
export const testPoster = (id: number, words: Words): string =>
  ground(...COLOURS[id % COLOURS.length]!, 268, 476) +
  words(70, 30, 'font-weight="bold"', '又学会了一课', ink.white) +
  words(98, 12.5, '', '好父母，是一点一点学出来的', ink.white) +
  at(48, 200, 1, star('#FFE08A')) +
  at(226, 168, 1.4, star('#FFE08A')) +
  at(218, 246, 0.8, heart(ink.white));

/** The campaign for new parents, 236 × 420: 1 invites, 2 shows what was learned. The app adds the QR code. */
export function campaignPoster(id: number, words: Words, scene: string): string | undefined {
  // Only 2 is the award; every other id gives the invitation, so this poster exists for any
  // number.
  const isAward = id === 2;
  const [from, to] = isAward ? COLOURS[1]! : COLOURS[0]!;
  const [title, about, call] = isAward
    ? ['我学完啦！', '新父母必修课，一节不落', '扫码看看我学了什么']
    : ['新父母必修课', '新用户七天内免费领成长礼包', '扫码免费领取'];
  // Left edge of the space for a code 50 wide; the beige square drawn below adds 3 on each side.
  // The award has it at the left, from 35 to 91, with the words starting at 96. The invitation has
  // it at the right and the words at 26.
  const code = isAward ? 38 : 158;
  return (
    ground(from, to, 236, 420) +
    words(54, 25, 'font-weight="bold"', title, ink.white) +
    words(76, 11, '', about, ink.white) +
    rect(14, 94, 208, 312, ink.white, 12) +
    `<clipPath id="scene"><rect x="24" y="104" width="188" height="118" rx="8"/></clipPath><g clip-path="url(#scene)">${at(24, 104, 1.18, scene)}</g>` +
    ['听懂孩子的情绪', '说清楚，不靠吼', '陪他养成好习惯']
      .map((point, row) => {
        // Baselines at 248, 270 and 292, with the tick drawn relative to each.
        const y = 248 + row * 22;
        const mark = line(`M28 ${y - 4}L31 ${y - 1}L36 ${y - 7}`, ink.orange, 2);
        return mark + words(y, 11, 'transform="translate(28)"', point);
      })
      .join('') +
    rect(code - 3, (isAward ? 330 : 345) - 3, 56, 56, '#F1E4D8', 6) +
    words(isAward ? 352 : 368, 11, `transform="translate(${isAward ? 80 : 10})"`, call) +
    words(
      isAward ? 368 : 384,
      9,
      `transform="translate(${isAward ? 80 : 10})"`,
      'Venlora 家庭教育',
      ink.orange,
    )
  );
}

const FRIENDS: Record<number, [title: string, about: string] | undefined> = {
  1: ['一起做好父母', '每天十五分钟，养娃不焦虑'],
  2: ['别一个人扛', '专家在线，有问必答'],
  3: ['陪孩子慢慢来', '和别的家长一起学习'],
};

/** Invites friends to the service, 240 × 420, with room for a QR code at the bottom right. */
export function friendPoster(id: number, words: Words, scene: string): string | undefined {
  const [title, about] = FRIENDS[id] ?? [];
  if (!title || !about) return undefined;
  // Ids start at 1, hence the subtraction; the lookup above has already turned away 0 and negative
  // ids, which would miss the colours.
  return (
    ground(...COLOURS[(id - 1) % COLOURS.length]!, 240, 420) +
    words(44, 11, '', '送你一份成长礼', ink.white) +
    words(80, 27, 'font-weight="bold"', title, ink.white) +
    words(104, 12, '', about, ink.white) +
    at(214, 40, 0.8, heart(ink.white)) +
    `<clipPath id="scene"><rect x="16" y="128" width="208" height="170" rx="12"/></clipPath><g clip-path="url(#scene)">${at(16, 128, 1.7, scene)}</g>` +
    rect(0, 320, 240, 100, ink.white) +
    words(362, 14, 'font-weight="bold"', '长按识别二维码') +
    words(384, 10.5, '', '送给新用户', ink.orange)
  );
}

/**
 * The hill lies behind the walkers and the meadow in front of them.
 */
const EVENINGS: [top: string, bottom: string, hill: string, meadow: string][] = [
  ['#5D6FA8', '#F3A27C', '#8A6F8E', '#5F5F86'],
  ['#3F7C95', '#F2C08A', '#5E8C86', '#3F6F72'],
  ['#7A5C96', '#F58F80', '#86608C', '#5E4B78'],
];

/** Behind a note, 268 × 477: a walk at the end of the day. The app writes on its lower two thirds. */
export function notePoster(id: number): string {
  const [top, bottom, hill, meadow] = EVENINGS[id % EVENINGS.length]!;
  const chance = new Chance(id + 3);
  // The grown-up comes first because the smaller figure's look is made from it and from the same
  // Chance.
  const grownUp = look(chance);
  // The sky reaches its lower colour at 42 percent of the height, about y 200, and stays so below.
  // The walkers stand at y 94, close to the crest of the hill at 92, so hill and figures have to
  // move together. The meadow comes last and fills everything below them.
  return (
    `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="0.42" stop-color="${bottom}"/></linearGradient>` +
    rect(0, 0, 268, 477, 'url(#ground)') +
    circle(206, 60, 36, ink.white, 'opacity="0.14"') +
    circle(206, 60, 21, '#FFE6B0') +
    at(118, 30, 0.8, cloud('rgba(255,255,255,0.3)')) +
    at(246, 26, 0.6, cloud('rgba(255,255,255,0.26)')) +
    at(150, 16, 0.35, star('#FFE9AE')) +
    at(96, 56, 0.28, star('#FFE9AE')) +
    shape('M0 138C64 128 112 92 168 92C208 92 240 100 268 108L268 477L0 477Z', hill) +
    at(248, 104, 0.8, tree('#7FA98C', true)) +
    at(158, 94, 0.78, person(grownUp, { left: [-12, -20], right: [14, -17] })) +
    at(180, 94, 0.54, person(look(chance, grownUp), { left: [-17, -25], right: [12, -20] })) +
    shape('M0 190C70 166 150 170 268 188L268 477L0 477Z', meadow)
  );
}
