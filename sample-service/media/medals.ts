import { at, circle, ink, line, rect, shape, star } from './drawing';
import { GROWTH } from './growth';

type Metal = { rim: string; face: string; glow: string; ribbon: string };

/** From bronze to amethyst: what the five levels of a medal are made of. */
const METALS: Metal[] = [
  { rim: '#C98455', face: '#EFB48C', glow: '#FBDCC4', ribbon: ink.coral },
  { rim: '#93A6BD', face: '#CFDAE6', glow: '#F1F5F9', ribbon: '#5F8FC7' },
  { rim: '#E5A023', face: '#FFD467', glow: '#FFF0BE', ribbon: ink.deepOrange },
  { rim: '#3E9FDB', face: '#8FD3FA', glow: '#DFF4FF', ribbon: '#5B6FD0' },
  { rim: '#7C5BD6', face: '#BFA4FA', glow: '#EEE5FF', ribbon: '#E5609A' },
];
const SPECIAL: Metal = { rim: '#E8604F', face: '#FFA38F', glow: '#FFE7DF', ribbon: ink.gold };

const around = (count: number, draw: (angle: number) => string) =>
  Array.from({ length: count }, (_, place) => draw((place / count) * 2 * Math.PI)).join('');

function ribbons(colour: string): string {
  const tail = shape('M0 0L15 4L8 36L1 29L-7 34Z', colour) + line('M4 3L0 28', ink.white, 1.2);
  return (
    at(33, 64, 1, `<g transform="rotate(14)">${tail}</g>`) +
    at(67, 64, 1, `<g transform="rotate(14)">${tail}</g>`, true)
  );
}

/** One star a level, on an arc under the sign. */
const stars = (level: number) =>
  Array.from({ length: level }, (_, place) => {
    const angle = Math.PI / 2 - (place - (level - 1) / 2) * 0.36;
    return at(50 + 33.5 * Math.cos(angle), 45 + 33.5 * Math.sin(angle), 0.46, star(ink.white));
  }).join('');

/** Sits on the highest level. */
const crown =
  shape('M35 9L34 -3L42 3L50 -7L58 3L66 -3L65 9Z', '#FFC94F') + rect(35, 8, 30, 4, '#E5A023', 1.5);

/**
 * A medal of 100 × 100 from its name: "reading-3" is the third level with the sign of reading,
 * "reading-0" has no levels, and "-off" behind either is how it looks before it is earned.
 */
export function medal(name: string): string | undefined {
  const [, sign = '', digit, isOff] = /^([a-z]+)-([0-5])(-off)?$/.exec(name) ?? [];
  const drawing = GROWTH[sign];
  if (!drawing) return undefined;
  const level = Number(digit);
  const { rim, face, glow, ribbon } = METALS[level - 1] ?? SPECIAL;
  const svg =
    ribbons(ribbon) +
    around(level ? 16 : 10, (angle) =>
      circle(50 + 36 * Math.cos(angle), 45 + 36 * Math.sin(angle), level ? 7.6 : 12, rim),
    ) +
    circle(50, 45, 39, face) +
    circle(50, 45, 28, glow) +
    line('M24 30A30 30 0 0 1 40 17', ink.white, 2.6, 'opacity="0.8"') +
    stars(level) +
    at(28, 22, 1.1, drawing) +
    (level === 5 ? crown : '');
  const drawn = at(4, 8, 0.92, svg);
  if (!isOff) return drawn;
  return (
    '<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter>' +
    `<g filter="url(#grey)" opacity="0.55">${drawn}</g>`
  );
}
