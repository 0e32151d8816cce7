/*
 * Draws a habit chart as SVG and packs it into a PDF written by hand. `worksheet` renders the
 * chart to pixels, compresses them and embeds them as the page's single image, so the PDF needs no
 * fonts or vector shapes.
 */
import { deflateSync } from 'node:zlib';

import { Resvg } from '@resvg/resvg-js';

import { at, bear, books, Chance, circle, heart, ink, plant, rect, star } from './drawing';

/** A week's chart for the fridge: a star to colour for every day and habit. */
export function chart(): string {
  const rows = [
    at(14, 62, 0.32, books(new Chance(1), 3)),
    at(14, 84, 0.34, plant(ink.coral, ink.green)),
    at(14, 105, 0.34, bear(ink.apricot)),
    at(14, 120.5, 0.6, heart(ink.coral)),
  ];
  // Gives 4 × 7 stars. Row centres at 57 + 21 per row are the middles of the bands, which start at
  // 47.5 and are 19 high.
  const stars = rows.flatMap((_, row) =>
    Array.from({ length: 7 }, (_, day) => at(29 + day * 11, 57 + row * 21, 0.5, star('#EFE6DA'))),
  );
  // Three colours take turns, so the first, fourth and seventh day are orange.
  const days = Array.from({ length: 7 }, (_, day) =>
    circle(29 + day * 11, 39, 3.6, [ink.orange, ink.blue, ink.gold][day % 3]!),
  );
  const bands = rows.map((_, row) => rect(5, 47.5 + row * 21, 96, 19, '#FFF9F0', 3));
  return [
    rect(0, 0, 106, 150, ink.white),
    rect(5, 6, 96, 24, ink.orange, 4),
    at(28, 18.5, 1, star(ink.white)),
    at(53, 18.5, 1.2, star(ink.white)),
    at(78, 18.5, 1, star(ink.white)),
    ...bands,
    ...days,
    ...rows,
    ...stars,
  ].join('');
}

/** The chart as a PDF of one page. */
export function worksheet(): Buffer {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 106 150">${chart()}</svg>`;
  // Ten pixels to a unit: 106 × 150 becomes 1060 × 1500.
  const image = new Resvg(svg, { fitTo: { mode: 'width', value: 1060 } }).render();
  const { width, height, pixels } = image;
  // Pixels come as RGBA, but DeviceRGB takes three bytes each, so every fourth byte is dropped.
  // The chart's white ground is opaque, so no transparency is lost.
  const colours = deflateSync(pixels.filter((_, place) => place % 4 !== 3));
  // An image fills a unit square in PDF; the matrix stretches it to the page, whose proportions
  // are nearly those of the chart.
  const page = 'q 595 0 0 842 0 0 cm /Chart Do Q';
  // An object's number is its position plus one, and references such as `5 0 R` rely on this
  // order.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</XObject<</Chart 5 0 R>>>>>>',
    `<</Length ${page.length}>>stream\n${page}\nendstream`,
    `<</Type/XObject/Subtype/Image/Width ${width}/Height ${height}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/FlateDecode/Length ${colours.length}>>stream\n${colours.toString('latin1')}\nendstream`,
  ];
  // Kept as a latin1 string, one character to a byte, so that `file.length` is also the byte
  // offset the PDF needs.
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Taken before the object is appended: the first one starts at 9, after the header line.
    // Entries in the table must be exactly 20 bytes long.
    const place = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 6\n0000000000 65535 f \n${places.join('')}trailer<</Size 6/Root 1 0 R>>\nstartxref\n${table}\n%%EOF`;
  return Buffer.from(file, 'latin1');
}
