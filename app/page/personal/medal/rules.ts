import type { MedalDetail } from './records';

/** Growth medals have five levels; a special one is either earned or not. */
export const isSpecial = ({ medals }: MedalDetail): boolean => medals.length < 4;

/** The place, from 0, of the level that a growth medal has reached: the first one before any. */
export const reachedStep = ({ level, medals }: MedalDetail): number =>
  Math.max(Math.min(level, medals.length), 1) - 1;
