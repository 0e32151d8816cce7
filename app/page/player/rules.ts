import type { NetType } from '@/core/Net';
import type { CourseInfo, Lesson } from '@/page/course/records';
import { isOnTrial } from '@/page/course/rules';
import type { PlaybackError } from '@/platform/playbackError';

import type { DefinitionOption } from './records';

export const isWatched = (position: number, total: number, from: number): boolean =>
  total > 0 && position / total >= from;

/** The watched part as reports write it: "0.50". */
export const watchedPart = (position: number, total: number): string =>
  (total > 0 ? Math.min(position / total, 1) : 0).toFixed(2);

/** With this error of an iPhone's player a new one can go on. */
const NEEDS_NEW_PLAYER = '-12312';

export function answerToError({ code, message }: PlaybackError): 'ignore' | 'newPlayer' | 'tell' {
  if (!code && !message) return 'ignore';
  return code === NEEDS_NEW_PLAYER ? 'newPlayer' : 'tell';
}

type PlayState = {
  playing: boolean;
  /** The network took away what the user was watching. */
  heldByNetwork: boolean;
};

/** For which videos the user has agreed to mobile data: for this one, or for all of today. */
export type MobileConsent = 'video' | 'today' | undefined;

/**
 * What a network means for a video, in full screen or not:
 *
 * | the video              | may be used: wifi, or mobile data with consent | may not, or none |
 * | ---------------------- | ---------------------------------------------- | ---------------- |
 * | plays                  | plays on                                       | is held          |
 * | is held by a network   | plays with consent for today, else is paused   | is held          |
 * | was paused by the user | stays paused                                   | stays paused     |
 */
export function onNetwork(type: NetType, now: PlayState, consent: MobileConsent): PlayState {
  const { playing, heldByNetwork } = now;
  if (type === 'none' || (type === 'mobile' && !consent))
    return { playing: false, heldByNetwork: playing || heldByNetwork };
  return { playing: playing || (heldByNetwork && consent === 'today'), heldByNetwork: false };
}

/** What the rest of a video of that size will cost the user's data plan; the whole until its length is known. */
export const megabytesLeft = (size: number, position: number, duration: number): number =>
  Math.ceil(duration > 0 ? size * (1 - position / duration) : size);

const NAME_WIDTH = 24;
const widthOf = (character: string) => (character.charCodeAt(0) > 255 ? 2 : 1);

/** A video's name, cut to the width of twelve Chinese characters. */
export function shortName(name: string): string {
  let width = 0;
  const kept = [...name].filter((character) => (width += widthOf(character)) <= NAME_WIDTH);
  return width > NAME_WIDTH ? `${kept.join('')}...` : name;
}

const RATE_LABELS: Record<string, string> = {
  '0.75X': '0.75X',
  '1.25X': '1.25X',
  '1.5X': '1.5X',
  '2.0X': '2.0X',
  '2X': '2.0X',
};

/** A speed as the bar and the row of speeds write it. */
export const rateLabel = (id: string): string => RATE_LABELS[id] ?? '1.0X';

/** Who only tries a course has no choice. */
export const qualitiesOf = (info: CourseInfo, lesson: Lesson | undefined): DefinitionOption[] =>
  isOnTrial(info) ? [{ id: 'SD', name: '标清' }] : (lesson?.defi ?? []);

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** How long the trial lasts: "可试看03分00秒". */
export function trialNotice(duration: number): string {
  const seconds = Math.round(duration);
  return `可试看${twoDigits(Math.floor(seconds / 60))}分${twoDigits(seconds % 60)}秒`;
}

/** The direction of a swipe over the picture; undefined as long as it isn't clear. */
export function swipeOf(dx: number, dy: number): 'upDown' | 'sideways' | undefined {
  if (Math.abs(dy) <= 20 && Math.abs(dx) <= 40) return undefined;
  const slope = Math.abs(dx / dy);
  if (slope < 0.8) return 'upDown';
  return slope > 3 ? 'sideways' : undefined;
}
