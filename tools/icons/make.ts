/** Builds the icon font, app/res/iconfont.ttf, and the map of its characters for the app. */
import { existsSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';

import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

import { outlineWords } from '../pictures/outlineWords';
import { glyphs } from './glyphs';

const app = join(__dirname, '../../app');
const remixIcons = join(__dirname, '../../node_modules/remixicon/icons');
/**
 * It lies in Unicode's private use area, so no icon takes the place of a real character.
 */
const FIRST_CHARACTER = 0xe601;

function drawingOf(glyph: string): string {
  // This folder comes first, so a drawing here wins over a Remix icon of the same name.
  const folders = [__dirname, ...readdirSync(remixIcons).map((folder) => join(remixIcons, folder))];
  const file = folders.map((folder) => join(folder, `${glyph}.svg`)).find(existsSync);
  if (!file) throw new Error(`There is no icon "${glyph}".`);
  return outlineWords(file);
}

async function main() {
  const characters: Record<string, string> = {};
  const font = new SVGIcons2SVGFontStream({
    fontName: 'iconfont',
    fontHeight: 1024,
    descent: 128,
    normalize: true,
  });
  let next = FIRST_CHARACTER;
  for (const [name, glyph] of Object.entries(glyphs)) {
    // A value such as "=left" shares the character of the entry named left and adds no drawing.
    // That entry has to stand earlier in glyphs; otherwise its character is still undefined and
    // charCodeAt fails below.
    if (glyph.startsWith('=')) {
      characters[name] = characters[glyph.slice(1)];
      continue;
    }
    // Characters are given out in order, so an icon added in the middle moves all later ones. The
    // font and the map therefore belong together and must come from the same run.
    characters[name] = String.fromCharCode(next++);
    const drawing = Readable.from([drawingOf(glyph)]);
    font.write(Object.assign(drawing, { metadata: { name, unicode: [characters[name]] } }));
  }
  // Without the end, text(font) below would wait forever.
  font.end();

  const { buffer } = svg2ttf(await text(font), {
    copyright: 'Icons by Remix Icon (https://remixicon.com), Remix Icon License 1.0',
    description: 'The icons of the Venlora app',
    url: 'https://remixicon.com',
    ts: 0, // the same icons make the same file
  });
  writeFileSync(join(app, 'res/iconfont.ttf'), buffer);

  const rows = Object.entries(characters).map(([name, character]) => {
    // A name that is no plain identifier, such as arrow-left, needs quotes as a key.
    const key = /^[A-Za-z]\w*$/.test(name) ? name : `'${name}'`;
    return `  ${key}: '\\u${character.charCodeAt(0).toString(16)}',\n`;
  });
  writeFileSync(
    join(app, 'design/glyphMap.ts'),
    `// Made by \`npm run icons\` from tools/icons/glyphs.ts.

/** The character of each icon in the icon font. */
export const glyphMap = {
${rows.join('')}} as const;
`,
  );
}

void main();
