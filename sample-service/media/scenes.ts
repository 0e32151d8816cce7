/*
 * Draws the nine compositions that serve as covers and as backgrounds of banners and posters. Each
 * takes a width and a Chance and returns an SVG fragment 100 high, painted from back to front. The
 * main things are placed by their distance from the middle, while sky, hills and floor stretch
 * with the width, so one scene fits narrow and wide pictures. Shared helpers paint the
 * surroundings, and the list at the end gives each scene the position by which it is chosen.
 */
import {
  at,
  balloon,
  bear,
  blocks,
  boat,
  books,
  cat,
  Chance,
  circle,
  cloud,
  heart,
  house,
  ink,
  kite,
  lamp,
  line,
  look,
  openBook,
  person,
  plant,
  reader,
  rect,
  shape,
  star,
  tree,
} from './drawing';

/**
 * The same Chance is used up step by step during a scene. Adding or moving a call to it changes
 * what the later calls receive, and so the look of existing pictures.
 */
type Scene = (width: number, chance: Chance) => string;

/** Where the things of a scene stand: it is 100 high and drawn around its middle. */
const FLOOR = 84;

/**
 * The gradient's id is fixed, so a picture can contain one backdrop. Callers that add gradients of
 * their own use other ids.
 */
const backdrop = (width: number, top: string, bottom: string) =>
  `<defs><linearGradient id="back" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>` +
  rect(0, 0, width, 100, 'url(#back)');

function hills(width: number, colours: [string, string]): string {
  // Positive rise lifts the left part and lets the ground dip further right; a negative one does
  // the reverse. With 72 and 14 the curve is pulled up towards 58 on the left and ends at 65 on
  // the right edge. The shape is closed along the bottom at 100.
  const wave = (y: number, rise: number) =>
    `M0 ${y}C${width * 0.2} ${y - rise} ${width * 0.35} ${y - rise} ${width * 0.55} ${y}S${width * 0.85} ${y + rise * 0.5} ${width} ${y - rise * 0.5}L${width} 100L0 100Z`;
  // The nearer hill dips where the farther one swells, so both stay visible. It has to be painted
  // second.
  return shape(wave(72, 14), colours[0]) + shape(wave(82, -5), colours[1]);
}

/**
 * Divides the width into equal strips and puts one thing in the middle 60 percent of each, so
 * things look random without piling up. With 3 things on 178, the second stands between about 71
 * and 107. The draw function is called anew for each, so it may pick another colour every time.
 */
const scatter = (
  width: number,
  chance: Chance,
  count: number,
  [low, high]: [number, number],
  draw: () => string,
) =>
  Array.from({ length: count }, (_, index) =>
    at(
      ((index + chance.between(0.2, 0.8)) / count) * width,
      chance.between(low, high),
      chance.between(0.5, 1),
      draw(),
    ),
  ).join('');

const skies: [string, string][] = [
  ['#BFE9FF', '#FFF5DA'],
  ['#FFE3CF', '#FFF5DA'],
  ['#CFEBFF', '#FFEFEB'],
  ['#FFD9C7', '#FFF3E4'],
];
/**
 * Farther hill first, then the nearer one, as hills expects them.
 */
const lawns: [string, string][] = [
  ['#BFE3B4', '#8FD09A'],
  ['#FFD9A8', '#FFC58A'],
  ['#CDE8C3', '#A3D9A5'],
];

const park: Scene = (width, chance) => {
  const grownUp = look(chance);
  // Made after the grown-up, whose look it is given.
  const child = look(chance, grownUp);
  const middle = width / 2;
  // The string starts where the child's raised hand ends: 13 + 15 × 0.68 is about 23 from the
  // middle, and 89 - 44 × 0.68 is about 59, which is FLOOR - 25. Moving or scaling the child means
  // working this out again. The kite is painted after the string and covers its upper end.
  return (
    backdrop(width, ...chance.pick(skies)) +
    circle(width * 0.82, 24, 10, '#FFD27A') +
    circle(width * 0.82, 24, 15, '#FFD27A', 'opacity="0.3"') +
    scatter(width, chance, 3, [16, 34], () => cloud('#FFFFFFCC')) +
    hills(width, chance.pick(lawns)) +
    at(middle - 44, FLOOR - 4, 0.95, tree(chance.pick([ink.green, '#7CCB86', ink.apricot]))) +
    at(middle + 46, FLOOR - 5, 0.72, tree(chance.pick(['#6FC27C', ink.gold]), true)) +
    at(middle - 10, FLOOR + 4, 0.95, person(grownUp, { left: [-12, -20], right: [13, -19] })) +
    at(middle + 13, FLOOR + 5, 0.68, person(child, { left: [-16, -27], right: [15, -44] })) +
    line(`M${middle + 23} ${FLOOR - 25}Q${middle + 30} 40 ${middle + 25} 31`, '#C9B29B', 0.5) +
    at(middle + 25, 19, 0.8, kite(ink.coral, ink.orange))
  );
};

/**
 * The thin white strip goes on last because it covers the seam between wall and floor, from 77 to
 * 78.6.
 */
const room = (width: number, wall: string, floor: string) =>
  rect(0, 0, width, 100, wall) +
  rect(0, 78, width, 22, floor) +
  rect(0, 77, width, 1.6, ink.white, 0, 'opacity="0.7"');

/**
 * x and y are the centre of the window, but the view inside is given in coordinates of the whole
 * scene and isn't clipped, so it must fit the pane of 25 × 29 by itself. The bars come after it so
 * that it appears to be outside.
 */
const windowTo = (x: number, y: number, outside: string, inside: string) =>
  rect(x - 15, y - 17, 30, 34, ink.white, 3) +
  rect(x - 12.5, y - 14.5, 25, 29, outside, 1.5) +
  inside +
  rect(x - 0.8, y - 14.5, 1.6, 29, ink.white) +
  rect(x - 12.5, y - 0.8, 25, 1.6, ink.white);

/**
 * Wall and floor, in the order that room takes them.
 */
const walls: [string, string][] = [
  ['#FFE9D6', '#F6CFA9'],
  ['#E4F1FF', '#F3D3B3'],
  ['#FFF0D2', '#EFC79A'],
  ['#E7F4E4', '#EBCBA4'],
  ['#FFE4E0', '#F2C9AC'],
];

const reading: Scene = (width, chance) => {
  const grownUp = look(chance);
  const child = look(chance, grownUp);
  const middle = width / 2;
  // Decided once, since both the colour of the pane and the things seen through it depend on it.
  const evening = chance.next() < 0.5;
  // The pale oval is a rug, painted before the two readers so that they sit on it. The star and
  // moon, or else the cloud, are placed to stay within the pane around middle - 36.
  return (
    room(width, ...chance.pick(walls)) +
    windowTo(
      middle - 36,
      34,
      evening ? '#4E6C93' : ink.sky,
      evening
        ? at(middle - 30, 27, 0.4, star('#FFE08A')) + circle(middle - 41, 30, 3, '#FFE9B0')
        : at(middle - 36, 40, 0.45, cloud(ink.white)),
    ) +
    rect(middle + 22, 22, 30, 2.2, ink.earth, 1) +
    at(middle + 32, 22, 0.42, books(chance, 3)) +
    at(middle + 45, 22, 0.36, plant(ink.coral, ink.green)) +
    shape(
      `M${middle - 34} 91C${middle - 34} 84 ${middle + 36} 84 ${middle + 36} 91S${middle - 34} 98 ${middle - 34} 91Z`,
      ink.white,
      'opacity="0.55"',
    ) +
    at(middle - 12, 91, 1.12, reader(grownUp, ink.orange)) +
    at(middle + 19, 92, 0.82, reader(child, ink.blue)) +
    at(middle + 46, 88, 0.9, lamp('#FFD27A')) +
    at(middle - 46, 90, 0.85, cat(chance.pick([ink.apricot, '#8D7B74', '#F6E7D3'])))
  );
};

const desk: Scene = (width, chance) => {
  const child = look(chance);
  const middle = width / 2;
  // The child is painted before the table, which then hides the lower body. The hands come to
  // about 96 - 27 × 1.1 = 66, just above the table top at 70, where the open book lies. The tree's
  // foot at 46.5 is the lower edge of the pane, 32 + 14.5.
  return (
    room(width, ...chance.pick(walls)) +
    windowTo(middle + 34, 32, ink.sky, at(middle + 34, 46.5, 0.42, tree('#8FD09A'))) +
    rect(middle - 50, 20, 26, 20, ink.white, 2) +
    at(middle - 43, 30, 0.5, star(ink.gold)) +
    at(middle - 31, 30, 0.5, star(ink.coral)) +
    at(middle - 2, 96, 1.1, person(child, { left: [-13, -27], right: [13, -27] })) +
    rect(middle - 52, 70, 104, 5, ink.earth, 2) +
    rect(middle - 46, 75, 4, 25, ink.earth) +
    rect(middle + 42, 75, 4, 25, ink.earth) +
    at(middle - 2, 67, 0.62, openBook(ink.orange)) +
    at(middle - 36, 70, 0.85, books(chance, 4)) +
    at(middle + 26, 70, 0.72, plant(ink.blue, ink.green)) +
    at(middle + 43, 70, 0.85, lamp(ink.orange))
  );
};

const night: Scene = (width, chance) => {
  const middle = width / 2;
  // The crescent is a full disc partly covered by a second one close to the colour of the sky at
  // that height, so a change of backdrop needs a change there too. Stars come earlier and are
  // hidden where the moon lies. Their scale of 0.34 is multiplied by that of scatter, which leaves
  // 0.17 to 0.34.
  return (
    backdrop(width, '#3F5F8A', '#8FA8CF') +
    scatter(width, chance, 9, [8, 44], () => at(0, 0, 0.34, star('#FFE9B0'))) +
    circle(middle + 30, 24, 11, '#FFE9B0') +
    circle(middle + 35, 20.5, 9.5, '#4A6A95') +
    hills(width, ['#6D8FB8', '#54779F']) +
    at(middle - 26, FLOOR - 6, 0.8, tree('#5C8F86', true)) +
    at(middle + 38, FLOOR - 4, 0.7, tree('#6AA08F')) +
    at(
      middle + 4,
      FLOOR,
      1.15,
      house('#FFF1DC', chance.pick([ink.deepOrange, ink.coral, ink.gold]), '#FFD27A'),
    ) +
    at(middle - 46, FLOOR + 2, 0.72, house('#FBE3CF', ink.denim, '#FFD27A')) +
    at(middle - 18, FLOOR + 8, 0.6, cat('#F6E7D3'))
  );
};

const shelf: Scene = (width, chance) => {
  const middle = width / 2;
  // Taken apart instead of passed to room, because the pale circle and the stars belong between
  // the wall and the floor.
  const [wall, floor] = chance.pick(walls);
  return (
    rect(0, 0, width, 100, wall) +
    circle(middle, 52, 44, ink.white, 'opacity="0.5"') +
    scatter(width, chance, 6, [12, 40], () =>
      at(0, 0, 0.5, star(chance.pick([ink.gold, ink.coral, ink.blue]))),
    ) +
    rect(0, 80, width, 20, floor) +
    at(middle - 22, 80, 1.15, books(chance, 5)) +
    at(
      middle + 24,
      80,
      1.15,
      chance.next() < 0.5 ? bear(ink.apricot) : plant(ink.coral, ink.green),
    ) +
    at(middle + 2, 92, 0.75, openBook(ink.blue)) +
    at(middle - 50, 80, 0.9, lamp(ink.orange)) +
    at(middle + 54, 80, 0.8, plant(ink.gold, '#6FC27C'))
  );
};

const balloons: Scene = (width, chance) => {
  const child = look(chance);
  const middle = width / 2;
  // All three strings start at the child's raised hand, 12 from the middle and at y 52, which
  // follows from its place, its scale of 0.86 and the arm's 13 and -44. The replace removes the
  // first path with the stroke #C9B29B from each balloon, so that it doesn't trail a string of its
  // own beside these. It depends on that exact colour.
  return (
    backdrop(width, ...chance.pick(skies)) +
    scatter(width, chance, 4, [14, 48], () => cloud('#FFFFFFD9')) +
    hills(width, chance.pick(lawns)) +
    at(middle - 42, FLOOR - 6, 0.75, house('#FFF6E6', ink.coral, ink.sky)) +
    at(middle + 48, FLOOR - 4, 0.8, tree('#7CCB86')) +
    at(middle + 1, FLOOR + 6, 0.86, person(child, { left: [-12, -20], right: [13, -44] })) +
    line(
      `M${middle + 12} ${FLOOR - 32}Q${middle + 16} 46 ${middle + 14} 40M${middle + 12} ${FLOOR - 32}Q${middle + 20} 48 ${middle + 27} 44M${middle + 12} ${FLOOR - 32}Q${middle + 8} 46 ${middle + 2} 42`,
      '#C9B29B',
      0.5,
    ) +
    [
      [14, 38, ink.orange],
      [28, 42, ink.blue],
      [1, 40, ink.gold],
    ]
      .map(([x, y, colour]) =>
        at(
          middle + Number(x),
          Number(y),
          0.95,
          balloon(String(colour)).replace(/<path[^>]*stroke="#C9B29B"[^>]*>/, ''),
        ),
      )
      .join('')
  );
};

const playroom: Scene = (width, chance) => {
  const grownUp = look(chance);
  const child = look(chance, grownUp);
  const middle = width / 2;
  // The string of the garland sags to 22 in the middle, and the flags follow with a parabola of
  // their own: those at 9 hang from about 21.8, those at 44 from about 16.1, near the string's
  // 17.7. There must be as many colours as positions, since the index is used for both.
  return (
    room(width, ...chance.pick(walls)) +
    line(`M${middle - 60} 14Q${middle} 30 ${middle + 60} 14`, ink.earth, 0.7) +
    [-44, -26, -9, 9, 26, 44]
      .map((x, index) =>
        shape(
          `M${middle + x - 5} ${22 - (x * x) / 330}L${middle + x + 5} ${22 - (x * x) / 330}L${middle + x} ${32 - (x * x) / 330}Z`,
          [ink.orange, ink.blue, ink.gold, ink.coral, ink.green, ink.orange][index]!,
        ),
      )
      .join('') +
    shape(
      `M${middle - 56} 90C${middle - 56} 82 ${middle + 56} 82 ${middle + 56} 90S${middle - 56} 98 ${middle - 56} 90Z`,
      ink.white,
      'opacity="0.5"',
    ) +
    at(middle - 22, 90, 0.92, person(grownUp, { left: [-13, -20], right: [16, -26] })) +
    at(middle + 24, 91, 0.7, person(child, { left: [-15, -32], right: [13, -42] })) +
    at(middle + 2, 93, 0.8, blocks()) +
    at(middle + 48, 90, 0.85, bear(ink.apricot)) +
    circle(middle - 46, 87, 5, ink.coral) +
    line(`M${middle - 50} 86Q${middle - 46} 89 ${middle - 42} 86`, ink.white, 1)
  );
};

const sea: Scene = (width, chance) => {
  const middle = width / 2;
  // Each repeated piece is one crest and one trough, 16 wide, and rounding up covers the full
  // width: 178 needs 12 pieces, 192 units. The overshoot is less than 16, so the corner at width +
  // 20 always lies beyond the last wave.
  const waves = (y: number, colour: string) =>
    shape(
      `M0 ${y}${Array.from({ length: Math.ceil(width / 16) }, () => 'q4 -5 8 0t8 0').join('')}L${width + 20} 100L0 100Z`,
      colour,
    );
  // Boats go between the layers of water: the large one at 70 is painted before the wave at 74,
  // which covers what reaches below it, and the small one before the wave at 86.
  return (
    backdrop(width, ...chance.pick(skies)) +
    circle(middle + 30, 30, 12, '#FFD27A') +
    scatter(width, chance, 3, [16, 34], () => cloud('#FFFFFFD9')) +
    waves(62, '#A9DEF7') +
    at(middle - 6, 70, 1.2, boat(chance.pick([ink.orange, ink.coral, ink.gold]))) +
    waves(74, '#7FCBF0') +
    at(middle + 42, 78, 0.5, boat(ink.denim)) +
    waves(86, '#5DB6E4')
  );
};

const garden: Scene = (width, chance) => {
  const child = look(chance);
  const middle = width / 2;
  // Grows upwards from its foot at 0, 0, so scatter can plant it by its lowest point. Five petals
  // are turned in steps of 72 degrees around the top of the stem, and the yellow disc is painted
  // last over the place where they meet.
  const flower = (colour: string) =>
    line('M0 0L0 -18M0 -6Q6 -8 7 -12', '#6FB477', 1.4) +
    [0, 72, 144, 216, 288]
      .map(
        (turn) =>
          `<g transform="translate(0 -21) rotate(${turn})">${circle(0, -3.6, 3, colour)}</g>`,
      )
      .join('') +
    circle(0, -21, 2.4, '#FFD27A');
  // The number of flowers grows with the width, 14 on 178, to keep the bed equally dense. Their
  // feet lie between 92 and 99, below the child's 89, and they are painted later, so they stand in
  // front.
  return (
    backdrop(width, ...chance.pick(skies)) +
    circle(middle - 36, 22, 10, '#FFD27A') +
    scatter(width, chance, 3, [18, 30], () => cloud('#FFFFFFD9')) +
    hills(width, ['#BFE3B4', '#9AD6A2']) +
    at(middle + 40, FLOOR - 4, 1, tree(chance.pick(['#7CCB86', ink.apricot]))) +
    at(middle - 4, FLOOR + 5, 0.95, person(child, { left: [-15, -34], right: [14, -24] })) +
    scatter(width, chance, Math.round(width / 13), [92, 99], () =>
      flower(chance.pick([ink.coral, ink.orange, ink.white, ink.rose])),
    ) +
    at(middle - 24, 44, 0.5, heart(ink.coral)) +
    at(middle + 16, 36, 0.36, heart(ink.orange))
  );
};

/**
 * The order is part of how pictures are chosen: pictures.ts takes the id modulo the length and
 * names positions 3, 5 and 7, here playroom, balloons and garden, as the roomy ones. Reordering
 * changes existing pictures, and adding a scene also shifts the remainder for ids from 9 up.
 */
export const SCENES: readonly Scene[] = [
  reading,
  park,
  desk,
  playroom,
  night,
  balloons,
  shelf,
  garden,
  sea,
];
