/**
 * Makes the files of files/, which are committed: `npx tsx sample-service/media/makeClip.ts`, followed by
 * the name of one, such as tip-study, to make only that. Needs ffmpeg; the service itself doesn't.
 */
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { outline } from '../../tools/pictures/outlineWords';
import { FILMS, TIP_SECONDS, type TipTheme } from '../content/tips';
import {
  at,
  balloon,
  boat,
  cat,
  Chance,
  circle,
  cloud,
  heart,
  house,
  ink,
  kite,
  line,
  look,
  person,
  reader,
  rect,
  shape,
  star,
  tree,
} from './drawing';
import { bust } from './pictures';
import { CLIP_SECONDS, SEGMENT_SECONDS } from './stream';
import { filmFrame } from './tips';

/**
 * The width of a scene in its own units; 178 to 100.125 is 16:9, the shape of the 640 × 360 film.
 */
const WIDTH = 178;
const FRAMES_PER_SECOND = 15;
/**
 * Both use seed 3, so skin, hair colour and legs, the second to fourth draws, come out the same
 * for the two. Passing the grown-up's look makes the child differ in top and hair length.
 */
const [grownUp, child] = [look(new Chance(3)), look(new Chance(3), look(new Chance(3)))];

/**
 * Swings between -reach and reach once in the given seconds: sway(1.25, 5, 1.5) is a quarter of
 * the way round and gives 1.5.
 */
const sway = (time: number, seconds: number, reach: number) =>
  Math.sin((time / seconds) * 2 * Math.PI) * reach;
const turned = (degrees: number, drawing: string) =>
  `<g transform="rotate(${degrees})">${drawing}</g>`;
/**
 * Wraps from 208 back to -30, both far enough outside the picture that the jump of a cloud isn't
 * seen.
 */
const drift = (time: number, start: number, speed: number) =>
  ((start + time * speed + 30) % (WIDTH + 60)) - 30;

/**
 * The string starts in the child's raised hand: 97 + 15 × 0.68 is about 107, and 91 - 44 × 0.68
 * about 61. Its far end repeats the sways of the kite, so hand, string and kite have to be changed
 * together.
 */
const meadow = (time: number) =>
  rect(0, 0, WIDTH, 100, '#CDEBFF') +
  circle(138, 34 - time, 10, '#FFD27A') +
  at(drift(time, 20, 1.5), 22, 0.9, cloud('#FFFFFF')) +
  at(drift(time, 100, 1), 34, 0.6, cloud('#FFFFFF')) +
  shape('M0 74C40 58 70 60 100 72S150 74 178 64L178 100L0 100Z', '#BFE3B4') +
  shape('M0 84C50 88 90 80 178 84L178 100L0 100Z', '#8FD09A') +
  at(34, 82, 1, turned(sway(time, 5, 1.5), tree(ink.green))) +
  at(150, 80, 0.7, turned(sway(time, 4, 2), tree('#6FC27C', true))) +
  at(74, 90, 0.95, person(grownUp, { left: [-12, -20], right: [13, -19] })) +
  at(97, 91, 0.68, person(child, { left: [-16, -27], right: [15, -44] })) +
  line(
    `M107 61Q${116 + sway(time, 3, 3)} 46 ${118 + sway(time, 4, 5)} ${36 + sway(time, 3, 3)}`,
    '#C9B29B',
    0.5,
  ) +
  at(
    118 + sway(time, 4, 5),
    24 + sway(time, 3, 3),
    0.8,
    turned(sway(time, 3, 8), kite(ink.coral, ink.orange)),
  );

/**
 * One wave is 16 wide, so shifting by the remainder of 16 runs on without a visible jump. Fourteen
 * waves make 224, which still covers the 178 when a negative speed moves them almost 32 to the
 * left.
 */
const water = (time: number, y: number, colour: string, speed: number) =>
  `<g transform="translate(${((time * speed) % 16) - 16} ${sway(time, 4, 0.6)})">${shape(
    `M0 ${y}${'q4 -5 8 0t8 0'.repeat(14)}L224 100L0 100Z`,
    colour,
  )}</g>`;

/**
 * Each boat is painted between two waves, and the nearer one hides the bottom of its hull.
 */
const voyage = (time: number) =>
  rect(0, 0, WIDTH, 100, '#FFE3CF') +
  circle(124, 34, 13, '#FFC46B') +
  at(drift(time, 50, 1.6), 24, 0.9, cloud('#FFFFFF')) +
  at(drift(time, 150, 1), 18, 0.6, cloud('#FFFFFF')) +
  water(time, 62, '#A9DEF7', 3) +
  at(52 + time * 4, 71 + sway(time, 4, 1), 1.2, turned(sway(time, 4, 3), boat(ink.orange))) +
  water(time, 74, '#7FCBF0', -4) +
  at(140 - time * 2, 80 + sway(time, 3, 0.8), 0.5, turned(sway(time, 3, 4), boat(ink.denim))) +
  water(time, 86, '#5DB6E4', 5);

/**
 * Balloons start at 116, below the picture, and rise by 7 a second until they wrap after 130. The
 * 23 between neighbours spreads them out: at time 0 the third is at 116 - 46 = 70.
 */
const party = (time: number) =>
  rect(0, 0, WIDTH, 100, '#FFF3E4') +
  shape('M0 78C60 70 120 84 178 74L178 100L0 100Z', '#FFD9A8') +
  at(36, 84, 0.95, house('#FFF8EC', ink.coral, ink.sky)) +
  at(150, 84, 0.9, turned(sway(time, 5, 1.5), tree(ink.apricot))) +
  [ink.orange, ink.blue, ink.gold, ink.coral, ink.green]
    .map((colour, index) =>
      at(
        64 + index * 17 + sway(time + index, 5, 2),
        96 - ((time * 7 + index * 23) % 130) + 20,
        0.8,
        turned(sway(time + index, 4, 5), balloon(colour)),
      ),
    )
    .join('') +
  at(92, 94, 0.9, person(child, { left: [-14, -38], right: [14, -38 + sway(time, 1.5, 4)] }));

/**
 * The second circle cuts the moon to a crescent, so it must keep the colour of the sky.
 */
const evening = (time: number) =>
  rect(0, 0, WIDTH, 100, '#46668F') +
  [14, 34, 58, 80, 104, 128, 150, 168]
    .map((x, index) =>
      at(x, 12 + ((index * 17) % 30), 0.34 + sway(time + index, 3, 0.1), star('#FFE9B0')),
    )
    .join('') +
  circle(142, 26, 10, '#FFE9B0') +
  circle(147, 23, 8.5, '#46668F') +
  shape('M0 80C60 72 120 84 178 76L178 100L0 100Z', '#5C7FA8') +
  at(32, 84, 1, house('#FFF1DC', ink.deepOrange, '#FFD27A')) +
  at(88, 94, 1.1, reader(grownUp, ink.orange)) +
  at(119, 95, 0.8, reader(child, ink.blue)) +
  at(150, 94, 0.8, cat('#F6E7D3')) +
  at(104, 44 - ((time * 2) % 10), 0.5, heart(ink.coral));

const scenes = [meadow, voyage, party, evening];
const each = CLIP_SECONDS / scenes.length;

/**
 * Time has to stay below CLIP_SECONDS, or there is no scene at the index.
 */
function frame(time: number): string {
  const index = Math.floor(time / each);
  const within = time - index * each;
  // The remainder lets the last scene fade into the first, so the clip can loop.
  const next = scenes[(index + 1) % scenes.length]!;
  // Blends over the last 0.6 seconds of a scene: with 10 seconds each, 9.7 gives 0.5. The next
  // scene is drawn at -0.3 then, so it arrives at 0 just at the change and moves on without a
  // jump.
  const fade = Math.max(0, within - (each - 0.6)) / 0.6;
  return (
    scenes[index]!(within) +
    (fade ? `<g opacity="${fade.toFixed(2)}">${next(within - each)}</g>` : '')
  );
}

/** A small tune on soft bells over slow chords, as 16-bit samples. */
function tune(rate: number): Buffer {
  const samples = new Float32Array(CLIP_SECONDS * rate);
  // Adds one note to what is already in samples. It runs for five times the fade, by when less
  // than 1% of its loudness is left.
  const play = (start: number, note: number, loud: number, fade: number) => {
    // Notes are MIDI numbers: 69 is 440 Hz, and 12 more doubles it, so 81 is 880 Hz.
    const pitch = 440 * 2 ** ((note - 69) / 12);
    for (let i = 0; i < rate * fade * 5; i++) {
      const time = i / rate;
      // The two overtones die away sooner than the base tone, which gives the sound of a bell.
      const tone =
        Math.sin(2 * Math.PI * pitch * time) +
        0.35 * Math.sin(4 * Math.PI * pitch * time) * Math.exp(-time * 4) +
        0.12 * Math.sin(8 * Math.PI * pitch * time) * Math.exp(-time * 9);
      // What rings on at the end is heard at the start again, so that the clip can be repeated.
      const place = (Math.floor(start * rate) + i) % samples.length;
      // The rise over the first 5 milliseconds avoids a click at the start of a note.
      samples[place]! += tone * loud * Math.min(1, time * 200) * Math.exp(-time / fade);
    }
  };
  const beat = 0.5;
  const chords = [
    [48, 55, 64],
    [45, 52, 60],
    [53, 57, 60],
    [43, 55, 59],
  ];
  // A 0 is a rest. The 32 steps last 16 seconds, as long as one round of the four chords, so the
  // two stay together.
  const melody = [
    76, 0, 79, 76, 72, 0, 74, 0, 76, 79, 81, 0, 79, 0, 76, 0, 81, 0, 79, 76, 74, 72, 74, 0, 71, 0,
    74, 0, 79, 0, 0, 0,
  ];
  // A chord starts every 8 steps. Halfway between the beats of 4, its middle note sounds an octave
  // higher: step 10 takes 52 from the second chord and plays 64.
  for (let step = 0; step < CLIP_SECONDS / beat; step++) {
    const note = melody[step % melody.length]!;
    if (note) play(step * beat, note, 0.2, 0.55);
    if (step % 8 === 0)
      for (const tone of chords[(step / 8) % 4]!) play(step * beat, tone, 0.1, 1.6);
    if (step % 4 === 2) play(step * beat, chords[Math.floor(step / 8) % 4]![1]! + 12, 0.06, 0.5);
  }
  const bytes = Buffer.alloc(samples.length * 2);
  // Notes add up beyond 1 where they overlap; tanh bends the sum back below 1, so samples stay
  // within 26,000 and fit 16 bits. writeInt16LE throws on anything larger.
  samples.forEach((value, index) =>
    bytes.writeInt16LE(Math.round(Math.tanh(value) * 26_000), index * 2),
  );
  return bytes;
}

type Film = { seconds: number; frame: (time: number) => string };

/**
 * The key is both the file's name and what the command line can ask for.
 */
const films: Record<string, Film> = {
  clip: { seconds: CLIP_SECONDS, frame },
  ...Object.fromEntries(
    (Object.keys(FILMS) as TipTheme[]).map((theme): [string, Film] => [
      `tip-${theme}`,
      { seconds: TIP_SECONDS, frame: (time) => filmFrame(theme, time, bust) },
    ]),
  ),
};

const RATE = 48_000;
/**
 * An AAC frame holds 1024 samples, so 40 seconds make 1875 frames. The limit also ends the sound
 * of a film that is shorter than the tune.
 */
const aac = (seconds: number) =>
  `-c:a aac -b:a 56k -frames:a ${Math.floor((seconds * RATE) / 1024)}`.split(' ');
/**
 * Key frames fall exactly this far apart, since the greatest and least distance are equal and
 * scene changes add none. With frag_keyframe each one opens a fragment, so a fragment lasts
 * SEGMENT_SECONDS.
 */
const keyEvery = FRAMES_PER_SECOND * SEGMENT_SECONDS;
const h264 =
  `-c:v libx264 -preset veryslow -crf 27 -pix_fmt yuv420p -g ${keyEvery} -keyint_min ${keyEvery} -sc_threshold 0 -bf 0`.split(
    ' ',
  );
const fragments = ['-movflags', 'frag_keyframe+empty_moov+default_base_moof+global_sidx'];

/**
 * Draws the frames one at a time and pipes them as raw pixels into ffmpeg, which adds the sound
 * from its second input.
 */
async function makeFilm(name: string, { seconds, frame }: Film, sound: string[]) {
  const pictures = `-f rawvideo -pix_fmt rgba -s 640x360 -r ${FRAMES_PER_SECOND} -i -`.split(' ');
  const file = join(__dirname, `files/${name}.mp4`);
  const ffmpeg = spawn(
    'ffmpeg',
    ['-y', '-v', 'error', ...pictures, ...sound, ...h264, ...aac(seconds), ...fragments, file],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  for (let index = 0; index < seconds * FRAMES_PER_SECOND; index++) {
    const drawing = frame(index / FRAMES_PER_SECOND);
    // The height of 100.125 makes exactly 360 rows at a width of 640. Raw video has no frame
    // marks, so any other size would shift all the frames that follow.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} 100.125">${drawing}</svg>`;
    const { pixels } = new Resvg(outline(svg), { fitTo: { mode: 'width', value: 640 } }).render();
    // Waits when the pipe is full; otherwise frames of 921,600 bytes would pile up in memory.
    if (!ffmpeg.stdin.write(pixels)) await once(ffmpeg.stdin, 'drain');
  }
  ffmpeg.stdin.end();
  // The file is complete only once ffmpeg has closed, and make() deletes the tune after that.
  await once(ffmpeg, 'close');
}

function makeMelody(sound: string[]) {
  const file = join(__dirname, 'files/melody.m4a');
  const settings = [...aac(CLIP_SECONDS), '-movflags', '+faststart'];
  spawnSync('ffmpeg', ['-y', '-v', 'error', ...sound, ...settings, file], { stdio: 'inherit' });
}

/**
 * The tune goes through a temporary file because ffmpeg's standard input carries the pictures.
 * Without a name everything is made, one film after the other.
 */
async function make(wanted?: string) {
  const folder = mkdtempSync(join(tmpdir(), 'clip-'));
  const file = join(folder, 'tune.pcm');
  writeFileSync(file, tune(RATE));
  const sound = ['-f', 's16le', '-ar', `${RATE}`, '-ac', '1', '-i', file];
  for (const [name, film] of Object.entries(films))
    if (!wanted || wanted === name) await makeFilm(name, film, sound);
  if (!wanted || wanted === 'melody') makeMelody(sound);
  rmSync(folder, { recursive: true });
}

void make(process.argv[2]);
