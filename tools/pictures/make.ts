/**
 * Draws the SVGs of this folder as PNGs into app/res/image/ and lists them in app/res/images.ts,
 * and those of launcher/ into app/res/launcher/. With names behind the command, draws only those.
 */
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { outlineWords } from './outlineWords';
import { encodePng } from './png';

const PIXELS_A_POINT = 3;

/** Pictures that show a part of another one: left, top, width and height of that part. */
const cuts: Record<string, { of: string; part: string }> = {
  guide1: { of: 'guide1_x', part: '0 30 390 760' },
  guide2: { of: 'guide2_x', part: '0 30 390 760' },
  guide3: { of: 'guide3_x', part: '0 30 390 760' },
};

const resources = join(__dirname, '../../app/res');
const target = join(resources, 'image');
/**
 * Gives the names without their ending; other files and folders drop out through the empty array.
 */
const svgsIn = (folder: string) =>
  readdirSync(folder).flatMap((file) => file.match(/^(.+)\.svg$/)?.[1] ?? []);
const drawn = svgsIn(__dirname);
/**
 * This list stays complete even when only some names are asked for: the removal of old PNGs and
 * images.ts below both rely on it.
 */
const names = [...drawn, ...Object.keys(cuts)].sort();

/**
 * A cut is the SVG of the whole picture with its opening tag exchanged, so that only what lies in
 * the new viewBox shows. For guide1, '0 30 390 760' gives a size of 390 by 760 points, drawn as
 * 1170 by 2280 pixels.
 */
function source(name: string): string {
  if (!cuts[name]) return withParts(outlineWords(join(__dirname, `${name}.svg`)));
  const { of, part } = cuts[name];
  const [, , width, height] = part.split(' ');
  return source(of).replace(
    /<svg[^>]*>/,
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${part}">`,
  );
}

/** Takes in what the SVG uses of the files in parts/. */
function withParts(svg: string): string {
  // The set holds a file once however often the SVG uses it, so its ids aren't defined twice.
  const files = new Set([...svg.matchAll(/parts\/(\w+\.svg)#/g)].map(([, file]) => file!));
  const parts = [...files].map(
    (file) => readFileSync(join(__dirname, 'parts', file), 'utf8').match(/<defs>.*<\/defs>/s)![0],
  );
  // References become local ones, and the definitions go right behind the opening tag, which `$&`
  // keeps. Parts used together need distinct ids, since the file name no longer tells them apart.
  return svg.replace(/parts\/\w+\.svg#/g, '#').replace(/<svg[^>]*>/, `$&${parts.join('')}`);
}

function draw(svg: string, file: string, zoom = 1) {
  const picture = new Resvg(svg, { fitTo: { mode: 'zoom', value: zoom } });
  writeFileSync(file, encodePng(picture.render()));
}

mkdirSync(target, { recursive: true });
mkdirSync(join(resources, 'launcher'), { recursive: true });
const asked = process.argv.slice(2);
const isAsked = (name: string) => !asked.length || asked.includes(name);
for (const name of names.filter(isAsked)) {
  draw(source(name), join(target, `${name}.png`), PIXELS_A_POINT);
}
for (const name of svgsIn(join(__dirname, 'launcher')).filter(isAsked)) {
  const svg = outlineWords(join(__dirname, 'launcher', `${name}.svg`));
  // Without a zoom, the PNG gets as many pixels as the SVG has units.
  draw(svg, join(resources, 'launcher', `${name}.png`));
}
// Compares with all names, not with those asked for, so a partial run leaves the other pictures in
// place.
for (const file of readdirSync(target)) {
  if (!names.includes(file.replace(/\.png$/, ''))) rmSync(join(target, file));
}

/**
 * A name with a hyphen, for example, must be quoted to be a key.
 */
const isPlain = (name: string) => /^\w+$/.test(name);
writeFileSync(
  join(resources, 'images.ts'),
  `// Made by \`npm run pictures\` from the SVGs in tools/pictures/.
import type { ImageSourcePropType } from 'react-native';

type Picture = Exclude<ImageSourcePropType, readonly unknown[]>;

/** The app's own pictures. They hold three pixels a point: give each its size where it is drawn. */
export const Images = {
${names
  .map((name) => {
    const key = isPlain(name) ? name : `'${name}'`;
    return `  ${key}: require('./image/${name}.png') as Picture,\n`;
  })
  .join('')}};
`,
);
