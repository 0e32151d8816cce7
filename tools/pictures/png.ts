/*
 * Turns raw pixels into a PNG with a palette. The pixels are first counted by shade, then the
 * shades are split into at most 256 groups, and the average of each group becomes a palette
 * colour. Every pixel is then written as the number of its group. Averages are taken on the
 * multiplied values and divided by alpha only for the palette, so that faint pixels weigh little
 * in the colour.
 */
import { crc32, deflateSync } from 'node:zlib';

/** Four bytes a pixel: red, green and blue, already multiplied by the last, alpha. */
type Picture = { width: number; height: number; pixels: Buffer };

type Shade = { rgba: number[]; count: number };

/** A small PNG: 256 colours are enough for flat drawings. */
export function encodePng({ width, height, pixels }: Picture): Buffer {
  const shades = new Map<number, Shade>();
  for (let i = 0; i < pixels.length; i += 4) {
    // All four bytes as one number, so shades that differ only in alpha stay apart.
    const key = pixels.readUInt32BE(i);
    const shade = shades.get(key);
    if (shade) shade.count++;
    else shades.set(key, { rgba: [...pixels.subarray(i, i + 4)], count: 1 });
  }
  const groups = group([...shades.values()], 256);
  const palette = groups.map(colourOf);
  // The keys are the shade objects themselves: grouping must pass them on uncopied, or the lookup
  // below finds nothing.
  const places = new Map<Shade, number>();
  groups.forEach((shadesOfGroup, place) => shadesOfGroup.forEach((s) => places.set(s, place)));

  // With a width of 3 a row takes 4 bytes, so the pixel at x 1, y 2 lands at 2 * 4 + 1 + 1 = 10. A
  // place is at most 255 and fits its byte.
  const rows = Buffer.alloc((width + 1) * height); // each row starts with its filter, 0 = none
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const shade = shades.get(pixels.readUInt32BE((y * width + x) * 4))!;
      rows[y * (width + 1) + 1 + x] = places.get(shade)!;
    }
  }

  const size = Buffer.alloc(13);
  size.writeUInt32BE(width, 0);
  size.writeUInt32BE(height, 4);
  size.set([8, 3, 0, 0, 0], 8); // 8 bits a pixel, by palette
  const alphas = palette.map(([, , , alpha]) => alpha);
  // A PNG without a tRNS chunk counts as opaque throughout.
  const isOpaque = alphas.every((alpha) => alpha === 255); // as app stores want the launcher's icon
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', size),
    chunk('PLTE', Buffer.from(palette.flatMap(([r, g, b]) => [r, g, b]))),
    ...(isOpaque ? [] : [chunk('tRNS', Buffer.from(alphas))]),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** Splits the shades where they differ most, until there are enough groups. */
function group(shades: Shade[], most: number): Shade[][] {
  const groups = [spreadOf(shades)];
  while (groups.length < most) {
    const widest = groups.reduce((a, b) => (b.spread > a.spread ? b : a));
    // Every group is down to one shade: a picture with 256 shades or fewer keeps each of them.
    if (widest.spread === 0) break;
    const { channel, mean } = widest;
    // The mean lies between the lowest and the highest value, so neither half is empty.
    const low = widest.shades.filter((s) => s.rgba[channel] <= mean);
    const high = widest.shades.filter((s) => s.rgba[channel] > mean);
    groups.splice(groups.indexOf(widest), 1, spreadOf(low), spreadOf(high));
  }
  return groups.map((g) => g.shades);
}

function spreadOf(shades: Shade[]) {
  const centre = average(shades);
  // Squared distance from the mean, weighted by pixels: three pixels of 0 and one of 200 have mean
  // 50 and spread 3 * 2500 + 22500 = 30000.
  const spreads = centre.map((mean, channel) =>
    shades.reduce((sum, s) => sum + s.count * (s.rgba[channel] - mean) ** 2, 0),
  );
  const spread = shades.length > 1 ? Math.max(...spreads) : 0;
  const channel = Math.max(0, spreads.indexOf(spread));
  return { shades, spread, channel, mean: centre[channel] };
}

function colourOf(shades: Shade[]): number[] {
  const [red, green, blue, alpha] = average(shades);
  // Undoes the multiplication: 40 at alpha 100 becomes 102. Where alpha is 0, dividing by 1 avoids
  // NaN.
  const full = (part: number) => Math.min(255, Math.round((part * 255) / (alpha || 1)));
  return [full(red), full(green), full(blue), Math.round(alpha)];
}

function average(shades: Shade[]): number[] {
  const count = shades.reduce((sum, s) => sum + s.count, 0);
  return [0, 1, 2, 3].map(
    (channel) => shades.reduce((sum, s) => sum + s.count * s.rgba[channel], 0) / count,
  );
}

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const check = Buffer.alloc(4);
  // The checksum covers type and data, while the length counts the data alone.
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
}
