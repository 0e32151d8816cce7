import { ALL_PACKS } from '../content/memberPacks';
import { coursesOfPack, type PackPlan } from '../content/packs';
import { MODULES } from '../content/plans';
import { at, circle, heart, ink, line, rect, star } from './drawing';

type Words = (y: number, size: number, more: string, text: string, colour?: string) => string;
type Lines = (title: string) => string[];

const COLOURS: [string, string][] = [
  ['#FF9A5C', '#F0764C'],
  ['#6FC3F2', '#4A92DD'],
  ['#6FCFA0', '#3FA97C'],
];

/** The pack and the page or look that a name like "2-1" asks for. */
const read = (name: string): [pack: PackPlan | undefined, number: number] => {
  const [id, number] = name.split('-').map(Number);
  return [ALL_PACKS.find((pack) => pack.id === id), number ?? 1];
};

const heading = (y: number, words: Words, text: string) =>
  rect(24, y - 17, 5, 20, ink.orange, 2.5) +
  words(y, 20, 'font-weight="bold" transform="translate(22)"', text);

type Introduced = Pick<PackPlan, 'id' | 'name' | 'desc' | 'points'>;

function introduction(
  { id, name, desc, points }: Introduced,
  words: Words,
  lines: Lines,
  scene: (id: number) => string,
) {
  const title = lines(name);
  const top = 300 + title.length * 34;
  const height = top + 104 + points.length * 62;
  const rows = points.map((point, row) => {
    const y = top + 72 + row * 62;
    return (
      rect(20, y, 335, 50, ink.white, 12) +
      circle(46, y + 25, 12, '#FFE7D6') +
      line(`M41 ${y + 25}L45 ${y + 29}L52 ${y + 20}`, ink.orange, 3) +
      words(y + 31, 15, 'transform="translate(56)"', point)
    );
  });
  return {
    width: 375,
    height,
    svg:
      rect(0, 0, 375, height, '#FFF5EC') +
      at(0, 0, 2.6, scene(id + 60)) +
      title
        .map((text, row) =>
          words(308 + row * 34, 26, 'font-weight="bold" transform="translate(8)"', text),
        )
        .join('') +
      words(top + 8, 15, 'transform="translate(8)"', desc, '#936A45') +
      heading(top + 52, words, '会聊到这些') +
      rows.join(''),
  };
}

/** A module of the study plan, for a name like "module-3". */
function moduleOf(name: string): Introduced | undefined {
  const module = MODULES.find(({ id }) => name === `module-${id}`);
  return (
    module && {
      id: module.id,
      name: module.name,
      desc: '每周两门课、两场讲座，一次小测验',
      points: module.weeks.map(({ title }, week) => `第${week + 1}周：${title}`),
    }
  );
}

/**
 * Introduces a pack in two pictures, 375 wide: what it is about, and what its lessons are. A module of the
 * study plan has one.
 */
export function packPage(name: string, words: Words, lines: Lines, scene: (id: number) => string) {
  const module = moduleOf(name);
  if (module) return introduction(module, words, lines, scene);
  const [pack, page] = read(name);
  if (!pack) return undefined;
  if (page === 1) return introduction(pack, words, lines, scene);
  const courses = coursesOfPack(pack).slice(0, 6);
  const height = 120 + courses.length * 64;
  return {
    width: 375,
    height,
    svg:
      rect(0, 0, 375, height, '#FFF5EC') +
      heading(46, words, '先睹为快') +
      courses
        .map((course, row) => {
          const y = 68 + row * 64;
          return (
            rect(20, y, 335, 54, ink.white, 12) +
            words(
              y + 35,
              22,
              'font-weight="bold" transform="translate(20)"',
              `${row + 1}`,
              ink.orange,
            ) +
            words(y + 24, 15, 'font-weight="bold" transform="translate(52)"', course.name) +
            words(y + 43, 11, 'transform="translate(52)"', course.points[0]!, '#909090')
          );
        })
        .join(''),
  };
}

/** Invites to a pack, 240 × 420, with room for a QR code at the bottom right. */
export function packPoster(
  name: string,
  words: Words,
  lines: Lines,
  scene: (id: number) => string,
) {
  const [pack, look] = read(name);
  if (!pack) return undefined;
  const [from, to] = COLOURS[look % COLOURS.length]!;
  const title = lines(pack.name).slice(0, 3);
  return {
    width: 240,
    height: 420,
    svg:
      `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
      rect(0, 0, 240, 420, 'url(#ground)') +
      circle(214, 50, 76, ink.white, 'opacity="0.12"') +
      at(214, 34, 0.8, look === 2 ? heart(ink.white) : star('#FFE08A')) +
      words(34, 11, '', '我在学，邀你一起', ink.white) +
      title
        .map((text, row) => words(64 + row * 27, 20, 'font-weight="bold"', text, ink.white))
        .join('') +
      words(64 + title.length * 27, 11, '', pack.desc, ink.white) +
      `<clipPath id="scene"><rect x="16" y="176" width="208" height="140" rx="10"/></clipPath><g clip-path="url(#scene)">${at(16, 176, 1.4, scene(pack.id * 3 + look))}</g>` +
      rect(0, 332, 240, 88, ink.white) +
      words(366, 13, 'font-weight="bold"', `共${coursesOfPack(pack).length}讲 · 随时学`) +
      words(386, 10, '', '长按识别，加入学习', '#909090'),
  };
}
