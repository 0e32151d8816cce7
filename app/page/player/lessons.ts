/*
 * Works out which qualities a lesson offers and words the notice for a trial.
 */
import type { CourseInfo, Lesson } from '../course/records';
import { isOnTrial } from '../course/rules';
import type { DefinitionOption } from './records';

/**
 * A trial gets SD alone, whatever the lesson lists.
 */
export const qualitiesOf = (info: CourseInfo, lesson: Lesson | undefined): DefinitionOption[] =>
  isOnTrial(info) ? [{ id: 'SD', name: '标清' }] : (lesson?.defi ?? []);

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** How long the trial lasts: "可试看03分00秒". */
export function trialNotice(duration: number): string {
  // Rounded before it is split: 179.6 becomes 180 and gives 03分00秒, not 02分60秒.
  const seconds = Math.round(duration);
  return `可试看${twoDigits(Math.floor(seconds / 60))}分${twoDigits(seconds % 60)}秒`;
}
