import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

const fontFiles = ['Regular', 'Bold'].map(
  (weight) => `/usr/share/fonts/opentype/noto/NotoSansCJK-${weight}.ttc`,
);

/**
 * Replaces the words in an SVG file by their outlines, so that it looks the same on every machine,
 * and returns the SVG. A text must carry all its attributes itself: it inherits none.
 */
export function outlineWords(file: string): string {
  const svg = readFileSync(file, 'utf8');
  if (!svg.includes('<text')) return svg;
  const outlined = outline(svg);
  writeFileSync(file, outlined);
  return outlined;
}

/** The same for a drawing that is in no file. */
export function outline(svg: string): string {
  if (!fontFiles.every(existsSync)) {
    throw new Error('The drawing holds words: install the font first (apt install fonts-noto-cjk)');
  }
  const [frame] = svg.match(/<svg[^>]*>/)!;
  return svg.replace(/<text[^>]*>([^<]*)<\/text>/g, (text, words) => {
    const known = outlines.get(frame + text);
    if (known) return known;
    const alone = new Resvg(`${frame}${text}</svg>`, {
      font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Noto Sans CJK SC' },
    }).toString();
    const paths = alone.match(/<path[^>]*>/g) ?? [];
    const outlined = `<g aria-label="${words}">${paths.map(shorten).join('')}</g>`;
    outlines.set(frame + text, outlined);
    return outlined;
  });
}

/** The frames of a film hold the same words over and over. */
const outlines = new Map<string, string>();

const shorten = (path: string): string =>
  path
    .replace(/\d+\.\d+/g, (number) => String(Math.round(Number(number) * 100) / 100))
    .replace(/ ?([A-Z]) ?/g, '$1')
    .replace(/fill="([^"]*)" stroke="none" d=/, 'fill="$1" d=');
