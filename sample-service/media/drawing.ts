/** The colours of the app's design, as its pictures use them. */
export const ink = {
  orange: '#FF904D',
  deepOrange: '#F0764C',
  apricot: '#F39E67',
  coral: '#FF8578',
  rose: '#EDA8AB',
  cream: '#FFF5DA',
  blush: '#FFEFEB',
  peach: '#F7DBD4',
  sky: '#9DDEFF',
  mist: '#DBEDFF',
  blue: '#6CCEFF',
  denim: '#3B5B7B',
  green: '#57BE6A',
  gold: '#DBB249',
  earth: '#936A45',
  white: '#FFFFFF',
};

/** Answers the same "random" choices for the same seed. */
export class Chance {
  /**
   * Kept as an unsigned 32-bit integer by the >>> 0 after each change.
   */
  private state: number;

  constructor(seed: number) {
    // Seed 2 gives 5308883867, which wraps to 1013916571. The product is exact up to seeds of
    // about 3.3 million; above that its low bits are rounded, though the same seed still gives the
    // same state.
    this.state = (seed * 2654435761 + 12345) >>> 0;
    // Neighbouring seeds start a fixed step apart, so three draws are thrown away to mix the state
    // first. Another number of rounds would change every picture that is drawn from a seed.
    for (let warm = 0; warm < 3; warm++) this.next();
  }

  /**
   * Moves the state on and answers a number from 0 up to, but not including, 1. Callers share one
   * sequence, so an added, dropped or reordered call changes all the choices after it.
   */
  next(): number {
    // Math.imul keeps the low 32 bits of the product, which a plain * would round away.
    this.state = (Math.imul(this.state ^ (this.state >>> 15), 2246822519) + 374761393) >>> 0;
    // XOR yields a signed number; without the inner >>> 0 about half of the answers would be
    // negative.
    return ((this.state ^ (this.state >>> 13)) >>> 0) / 2 ** 32;
  }

  between = (low: number, high: number) => low + this.next() * (high - low);

  /**
   * next() stays below 1, so the index stays inside the list: 0.74 with four choices gives 2. An
   * empty list gives undefined in spite of the type.
   */
  pick = <T>(choices: readonly T[]): T => choices[Math.floor(this.next() * choices.length)]!;
}

/**
 * Two decimals keep the SVG short. at() rounds its scale this way too, so a size below 0.005 would
 * vanish.
 */
const round = (value: number) => Math.round(value * 100) / 100;

/** Puts a drawing that stands on its own origin somewhere else. */
export const at = (x: number, y: number, size: number, drawing: string, flip = false) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${round(flip ? -size : size)} ${round(size)})">${drawing}</g>`;

export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${fill}" ${more}/>`;

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  corner = 0,
  more = '',
) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${corner}" fill="${fill}" ${more}/>`;

export const shape = (path: string, fill: string, more = '') =>
  `<path d="${path}" fill="${fill}" ${more}/>`;

/**
 * The width is in the drawing's own units, so at() scales the stroke along with the rest.
 */
export const line = (path: string, colour: string, width: number, more = '') =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

// People stand on y 0; a grown-up is 56 high.

const SKINS = ['#FFD9BF', '#F9CDAE', '#F3C09C'];
const HAIRS = ['#4A3A35', '#5B4334', '#3B3F52', '#7A5238'];
const CLOTHES = [ink.orange, ink.coral, ink.blue, ink.green, ink.gold, ink.rose, '#7FA7D6'];

/**
 * What head(), person() and reader() need to draw the same somebody in different poses.
 */
type Look = {
  skin: string;
  hair: string;
  top: string;
  legs: string;
  long: boolean;
  glasses: boolean;
};

/**
 * Given another look, this one differs from it in top colour and has the opposite hair length. The
 * draws happen in the order top, skin, hair, legs, long, glasses, and long takes none when there
 * is a look to differ from. Reordering the properties would therefore change how people look for a
 * given seed.
 */
export function look(chance: Chance, not?: Look): Look {
  // Leaving out the other's colour still leaves six to pick from; without another look, nothing is
  // filtered out.
  const top = chance.pick(CLOTHES.filter((colour) => colour !== not?.top));
  return {
    skin: chance.pick(SKINS),
    hair: chance.pick(HAIRS),
    top,
    legs: chance.pick([ink.denim, '#5F7C9C', '#6B5A55']),
    long: not ? !not.long : chance.next() < 0.55,
    glasses: chance.next() < 0.2,
  };
}

/** A head around the origin, 20 across. */
export function head({ skin, hair, long, glasses }: Look, asleep = false): string {
  // Painted before the face, which covers its middle and leaves the hair showing around the edge.
  const back = long
    ? shape(
        'M-10.5 -1C-11 -13 11 -13 10.5 -1L11.5 10C11.5 13 7 13 6 11L-6 11C-7 13 -11.5 13 -11.5 10Z',
        hair,
      )
    : circle(0, -2, 10.4, hair);
  // Goes over the face, so its lower edge forms the hairline; it has to match the back chosen
  // above.
  const fringe = long
    ? 'M-9.6 -1C-9.5 -11 9.5 -11 9.6 -1C6 -2 3 -4.5 1 -7C-1.5 -4 -5.5 -2 -9.6 -1Z'
    : 'M-9.8 -2C-9 -12.5 9 -12.5 9.8 -2C7.5 -3 6.5 -5 5.8 -6.2C2 -4.6 -5 -4.6 -7 -5.6C-8 -4.6 -8.6 -3.4 -9.8 -2Z';
  // reader() asks for the curved lids as well, for eyes lowered to the book.
  const eyes = asleep
    ? line('M-5.2 1.6Q-3.6 2.8 -2 1.6M2 1.6Q3.6 2.8 5.2 1.6', '#4A3A35', 0.8)
    : circle(-3.6, 1.2, 0.95, '#4A3A35') + circle(3.6, 1.2, 0.95, '#4A3A35');
  return (
    back +
    circle(-9.2, 1.4, 1.8, skin) +
    circle(9.2, 1.4, 1.8, skin) +
    circle(0, 0.6, 9.2, skin) +
    shape(fringe, hair) +
    eyes +
    (glasses
      ? line(
          'M-1.2 1.2A2.4 2.4 0 1 1 -6 1.2A2.4 2.4 0 1 1 -1.2 1.2M1.2 1.2A2.4 2.4 0 1 0 6 1.2A2.4 2.4 0 1 0 1.2 1.2M-1.2 1.2L1.2 1.2',
          '#6B5A55',
          0.6,
        )
      : '') +
    circle(-5.6, 4, 1.5, ink.coral, 'opacity="0.35"') +
    circle(5.6, 4, 1.5, ink.coral, 'opacity="0.35"') +
    line('M-2 4.2Q0 6.2 2 4.2', '#B4553F', 0.8)
  );
}

/**
 * Where the hands are, in the person's own units: feet at y 0 and up is negative, so -20 hangs at
 * the side and -44 is level with the face.
 */
type Arms = { left: [number, number]; right: [number, number] };

/**
 * Layers legs, shoes, trunk, neck, head and arms from back to front, so that the hands stay
 * visible in front of the body.
 */
export function person(who: Look, arms: Arms = { left: [-12, -20], right: [12, -20] }): string {
  const { skin, top, legs } = who;
  // Side is -1 for left and 1 for right. The elbow follows the hand by 0.4 sideways and 0.3 up or
  // down: a right hand at 12 -20 bends the arm at 10.8 -27, one raised to 15 -44 bends it at 12
  // -34.2.
  const arm = ([x, y]: [number, number], side: number) =>
    line(
      `M${side * 7} -34Q${side * 10 + (x - side * 10) * 0.4} ${-27 + (y + 20) * 0.3} ${x} ${y}`,
      top,
      5,
    ) + circle(x, y, 2.5, skin);
  return (
    line('M-4 -13L-4 -2M4 -13L4 -2', legs, 6) +
    line('M-4.5 -0.8L-6.5 -0.8M4.5 -0.8L6.5 -0.8', '#6B4A3C', 3) +
    shape(
      'M-9 -35C-6 -39 6 -39 9 -35C11 -28 11.5 -18 11 -11C6 -9 -6 -9 -11 -11C-11.5 -18 -11 -28 -9 -35Z',
      top,
    ) +
    rect(-2.6, -40, 5.2, 5, skin, 2) +
    at(0, -46.5, 1, head(who)) +
    arm(arms.left, -1) +
    arm(arms.right, 1)
  );
}

/** Somebody sitting on the floor with an open book, 40 high. */
export function reader(who: Look, cover: string): string {
  // The book comes after the arms and the hands after the book, so that the hands seem to hold it.
  // Neck and head sit 6 lower than in person().
  return (
    shape('M-17 0C-19 -7 -8 -11 0 -11C8 -11 19 -7 17 0Z', who.legs) +
    shape(
      'M-9 -29C-6 -33 6 -33 9 -29C11.5 -22 11 -12 10 -6C5 -4 -5 -4 -10 -6C-11 -12 -11.5 -22 -9 -29Z',
      who.top,
    ) +
    rect(-2.6, -34, 5.2, 5, who.skin, 2) +
    at(0, -40.5, 1, head(who, true)) +
    line('M-7.5 -27Q-13 -20 -8 -13M7.5 -27Q13 -20 8 -13', who.top, 4.8) +
    at(0, -9, 0.62, openBook(cover)) +
    circle(-8.5, -11.5, 2.3, who.skin) +
    circle(8.5, -11.5, 2.3, who.skin)
  );
}

// Things stand on y 0 as well.

export const openBook = (cover: string) =>
  shape(
    'M0 -3C-6 -8 -16 -8 -21 -5L-21 8C-16 5 -6 5 0 10C6 5 16 5 21 8L21 -5C16 -8 6 -8 0 -3Z',
    cover,
  ) +
  shape('M0 -5C-6 -10 -14 -10 -19 -7L-19 5C-14 2 -6 2 0 7Z', ink.white) +
  shape('M0 -5C6 -10 14 -10 19 -7L19 5C14 2 6 2 0 7Z', '#FFF9EC') +
  line(
    'M-15 -3.6Q-9 -5.4 -4 -2.6M-15 -0.2Q-9 -2 -4 0.8M4 -2.6Q9 -5.4 15 -3.6M4 0.8Q9 -2 15 -0.2',
    '#E6CFB8',
    0.9,
  );

/**
 * Piles the books upwards from y 0. Each takes two draws from chance, first its width and then its
 * shift to the side.
 */
export function books(chance: Chance, count: number): string {
  const colours = [ink.orange, ink.blue, ink.gold, ink.coral, ink.green, ink.denim];
  return Array.from({ length: count }, (_, index) => {
    // The lowest book is 26 to 30 wide, the fifth 20 to 24. From the nineteenth on the width could
    // drop below zero.
    const width = 30 - index * 1.5 - chance.between(0, 4);
    const x = -width / 2 + chance.between(-2, 2);
    // Books are 6 thick and 6.4 apart, which leaves a thin gap between them.
    const y = -6.4 * (index + 1);
    // The colour comes from place and width without another draw: the lowest book at a width of
    // 28.3 takes 28 % 6 = 4, green.
    return (
      rect(x, y, width, 6, colours[(index + Math.floor(width)) % colours.length]!, 1.2) +
      rect(x + width - 4, y + 1, 4, 4, '#FFF9EC', 0.6) +
      rect(x + 4, y, 1.6, 6, ink.white, 0, 'opacity="0.5"')
    );
  }).join('');
}

/**
 * The trunk is painted first and runs up into the crown. Tall gives one pointed crown up to -62,
 * otherwise three circles reach -53.5, and the light spots move to suit.
 */
export const tree = (leaf: string, tall = false) =>
  line('M0 0L0 -26M0 -14L7 -21M0 -18L-6 -25', ink.earth, 3) +
  (tall
    ? shape('M0 -62C14 -56 15 -26 9 -21C4 -17 -4 -17 -9 -21C-15 -26 -14 -56 0 -62Z', leaf)
    : circle(-9, -30, 11, leaf) + circle(9, -31, 11, leaf) + circle(0, -40, 13.5, leaf)) +
  circle(-5, tall ? -40 : -42, 2, ink.white, 'opacity="0.25"') +
  circle(5, tall ? -32 : -34, 1.4, ink.white, 'opacity="0.25"');

/**
 * The chimney has to come before the roof, which hides its foot.
 */
export const house = (wall: string, roof: string, lit: string) =>
  rect(-15, -22, 30, 22, wall, 1.5) +
  rect(6, -39, 5, 12, roof, 1) +
  shape(
    'M-19 -21L0 -39L19 -21Q19 -19 17 -19L-17 -19Q-19 -19 -19 -21Z',
    roof,
    'stroke-linejoin="round"',
  ) +
  rect(-4, -13, 8, 13, ink.earth, 3) +
  circle(2, -6, 0.8, ink.cream) +
  rect(-12.5, -15, 6, 6, lit, 1.2) +
  rect(6.5, -15, 6, 6, lit, 1.2);

/**
 * Lies around its origin rather than standing on y 0, so at() places it by its middle; heart()
 * does the same.
 */
export const star = (colour: string) =>
  shape(
    'M0 -8.4Q0.9 -8.4 1.3 -7.4L2.9 -3.4L7.2 -3.1Q9 -2.8 7.7 -1.5L4.4 1.3L5.4 5.5Q5.7 7.3 4.1 6.4L0 4.1L-4.1 6.4Q-5.7 7.3 -5.4 5.5L-4.4 1.3L-7.7 -1.5Q-9 -2.8 -7.2 -3.1L-2.9 -3.4L-1.3 -7.4Q-0.9 -8.4 0 -8.4Z',
    colour,
  );

export const cloud = (colour: string) =>
  shape(
    'M-15 0C-20 0 -20 -8 -14 -8C-13 -15 -3 -16 0 -11C4 -15 12 -13 12 -7C18 -8 19 0 14 0Z',
    colour,
  );

export const heart = (colour: string) => shape('M0 7C-14 -2 -8 -11 0 -5C8 -11 14 -2 0 7Z', colour);

/**
 * The pot is painted last and covers the lower ends of the stems.
 */
export const plant = (pot: string, leaf: string) =>
  line('M0 -11L0 -24M0 -13L-7 -22M0 -13L7 -22', leaf, 1.6) +
  shape('M0 -36C6 -31 5 -22 0 -20C-5 -22 -6 -31 0 -36Z', leaf) +
  shape('M-15 -29C-7 -30 -3 -24 -4 -18C-11 -17 -15 -22 -15 -29Z', leaf) +
  shape('M15 -29C7 -30 3 -24 4 -18C11 -17 15 -22 15 -29Z', leaf) +
  shape('M-8 -12L8 -12L6 0L-6 0Z', pot) +
  rect(-9.5, -14, 19, 4, pot, 1.6);

export const lamp = (colour: string) =>
  rect(-7, -2.4, 14, 2.4, ink.denim, 1.2) +
  line('M0 -2L0 -24', ink.denim, 1.8) +
  shape('M-6 -36L6 -36L11 -23Q0 -20 -11 -23Z', colour);

/**
 * The origin is the knot: the body rises to -22 and the string hangs to 32, so a rotation swings
 * both around the knot.
 */
export const balloon = (colour: string) =>
  line('M0 0Q4 8 0 16Q-4 24 0 32', '#C9B29B', 0.7) +
  shape('M0 -22C12 -22 12 -6 0 0C-12 -6 -12 -22 0 -22Z', colour) +
  shape('M-1.8 1.6L0 -0.6L1.8 1.6Z', colour) +
  shape(
    'M-5.5 -14C-5.5 -18 -3 -19.5 -1.5 -19.5',
    'none',
    `stroke="${ink.white}" stroke-width="1.4" stroke-linecap="round" opacity="0.6"`,
  );

/**
 * The origin is where the four corners' diagonals cross, so the kite tilts around its middle and
 * the tail swings below.
 */
export const kite = (colour: string, other: string) =>
  line('M0 13Q6 20 0 26Q-6 32 0 38', '#C9B29B', 0.7) +
  shape('M0 -14L10 0L0 13L-10 0Z', colour) +
  shape('M0 -14L10 0L0 0Z', other) +
  shape('M0 13L-10 0L0 0Z', other) +
  shape('M-3.4 20L0.8 18L3.4 21.6ZM-4 30L0.4 28.6L3 32Z', colour);

/**
 * The order hides the joins: the head covers the lower part of the ears and the top of the body,
 * and the feet lie over the body.
 */
export const bear = (fur: string) =>
  circle(-7, -26, 3.6, fur) +
  circle(7, -26, 3.6, fur) +
  shape('M-9 -14C-13 -4 -8 0 0 0C8 0 13 -4 9 -14Z', fur) +
  circle(0, -19, 9.4, fur) +
  circle(0, -16.4, 3.6, ink.cream) +
  circle(0, -7, 4.4, ink.cream, 'opacity="0.6"') +
  circle(-3.6, -20.6, 0.95, '#4A3A35') +
  circle(3.6, -20.6, 0.95, '#4A3A35') +
  circle(0, -17.6, 1.1, '#4A3A35') +
  circle(-6.5, -2.8, 3.6, fur) +
  circle(6.5, -2.8, 3.6, fur);

/** A tower of toy blocks. */
export const blocks = () =>
  rect(-18, -11, 11, 11, ink.orange, 1.4) +
  rect(-5.5, -11, 11, 11, ink.blue, 1.4) +
  rect(7, -11, 11, 11, ink.gold, 1.4) +
  rect(-12, -23, 11, 11, ink.green, 1.4) +
  rect(1, -23, 11, 11, ink.coral, 1.4) +
  shape('M-7 -24L0 -35L7 -24Z', ink.denim, 'stroke-linejoin="round"') +
  circle(0, -5.5, 2.6, ink.white, 'opacity="0.7"') +
  at(-12.5, -5.5, 0.35, star(ink.white)) +
  at(6.5, -17.5, 0.3, heart(ink.white));

export const cat = (fur: string) =>
  line('M8 -3Q16 -4 14 -13', fur, 2.6) +
  shape('M-7 0C-9 -10 -5 -14 0 -14C6 -14 10 -9 9 0Z', fur) +
  shape('M-9.4 -26L-7 -18L-1 -21ZM5.4 -26L3 -18L-3 -21Z', fur, 'stroke-linejoin="round"') +
  circle(-2, -17.4, 7, fur) +
  line('M-5.6 -17.4Q-4.6 -16.4 -3.6 -17.4M-0.4 -17.4Q0.6 -16.4 1.6 -17.4', '#4A3A35', 0.8) +
  circle(-2, -15, 0.8, ink.coral);

/**
 * The hull reaches a little below y 0, so a wave painted afterwards near that height makes the
 * boat sit in the water.
 */
export const boat = (hull: string) =>
  shape('M-20 -8L20 -8L13 3Q0 5 -13 3Z', hull) +
  shape('M-1 -34L-1 -10L-16 -10Z', ink.white) +
  shape('M2 -30L2 -10L14 -10Z', ink.cream);
