import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The clips are cut where a picture stands on its own. */
export const SEGMENT_SECONDS = 4;
export const CLIP_SECONDS = 40;

type Box = { type: string; start: number; end: number };

/** The boxes of an MP4 file, or of one box when `from` and `to` are its inside. */
function boxes(file: Buffer, from = 0, to = file.length): Box[] {
  const found: Box[] = [];
  for (let start = from; start < to;) {
    const end = start + file.readUInt32BE(start);
    found.push({ type: file.toString('latin1', start + 4, start + 8), start, end });
    start = end;
  }
  return found;
}

/** All boxes of a type at the end of a path such as moov, trak, mdia. */
function inside(file: Buffer, path: string[], from = 0, to = file.length): Box[] {
  const [type, ...deeper] = path;
  const found = boxes(file, from, to).filter((box) => box.type === type);
  return deeper.length
    ? found.flatMap((box) => inside(file, deeper, box.start + 8, box.end))
    : found;
}

function load(name: string) {
  const file = readFileSync(join(__dirname, `files/${name}.mp4`));
  const all = boxes(file);
  const part = (type: string) => all.filter((box) => box.type === type);
  const [fileType, movie] = [part('ftyp')[0]!, part('moov')[0]!];
  const data = part('mdat');
  return {
    start: Buffer.concat([fileType, movie].map(({ start, end }) => file.subarray(start, end))),
    segments: part('moof').map(({ start }, index) => file.subarray(start, data[index]!.end)),
    // Ticks a second of each track, in the order of their ids.
    scales: inside(file, ['moov', 'trak', 'mdia', 'mdhd']).map(({ start }) =>
      file.readUInt32BE(start + (file[start + 8] === 1 ? 28 : 20)),
    ),
  };
}

const loaded = new Map<string, ReturnType<typeof load>>();

function clipOf(name: string) {
  const clip = loaded.get(name) ?? load(name);
  loaded.set(name, clip);
  return clip;
}

/** What a player needs before the first segment. */
export const streamStart = (name: string) => clipOf(name).start;

/** One segment of an endless stream: the clip over and over, with the time running on. */
export function segment(name: string, index: number): Buffer {
  const clip = clipOf(name);
  const perClip = clip.segments.length;
  const made = Buffer.from(clip.segments[index % perClip]!);
  const passed = Math.floor(index / perClip) * perClip * SEGMENT_SECONDS;
  inside(made, ['moof', 'traf', 'tfdt']).forEach(({ start }, track) => {
    const time = start + 12;
    const shift = BigInt(passed * clip.scales[track]!);
    if (made[start + 8] === 1) made.writeBigUInt64BE(made.readBigUInt64BE(time) + shift, time);
    else made.writeUInt32BE(made.readUInt32BE(time) + Number(shift), time);
  });
  return made;
}

/** In which every stream can be had. */
export const QUALITIES = [
  { id: 'HD', name: '高清' },
  { id: 'SD', name: '标清' },
  { id: 'LD', name: '流畅' },
];

/** The HLS list of a video of that length. */
export function playlist(
  seconds: number,
  address: (path: string) => string,
  clip = 'clip',
): string {
  const parts = Array.from(
    { length: Math.ceil(seconds / SEGMENT_SECONDS) },
    (_, index) => `#EXTINF:${SEGMENT_SECONDS}.0,\n${address(`/media/stream/${clip}/${index}.m4s`)}`,
  );
  return [
    '#EXTM3U',
    '#EXT-X-VERSION:7',
    `#EXT-X-TARGETDURATION:${SEGMENT_SECONDS}`,
    '#EXT-X-PLAYLIST-TYPE:VOD',
    `#EXT-X-MAP:URI="${address(`/media/stream/${clip}/start.mp4`)}"`,
    ...parts,
    '#EXT-X-ENDLIST',
    '',
  ].join('\n');
}
