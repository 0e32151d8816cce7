/*
 * Runs the prompt rules against a fixed local noon on 6 March 2024, so the results don't depend on
 * the day of the run.
 */
import { isPromptDue, snoozeEnd } from './upgradeRules';

const now = new Date(2024, 2, 6, 12).getTime();
const newer = { update: true, version: '2.1.0' };
/**
 * This snooze ends twelve hours after `now`; the one below ended twelve hours before it.
 */
const snoozed = { version: '2.0.2.187', expireAt: '2024-3-7 0:0:0' };
const awake = { version: '2.0.2.187', expireAt: '2024-3-6 0:0:0' };

// The last two columns are mustShow and the expected answer.
test.each([
  ['a newer version, never prompted', newer, { version: '2.0.2.187', expireAt: 0 }, false, true],
  ['inside the snooze', newer, snoozed, false, false],
  ['after the snooze', newer, awake, false, true],
  ['the version the record names', { ...newer, version: '2.0.2.187' }, awake, false, false],
  ['forced, inside the snooze', { ...newer, must_update: true }, snoozed, false, true],
  ['asked for in the settings', newer, snoozed, true, true],
  ['nothing newer, though asked for', { ...newer, update: false }, awake, true, false],
])('the upgrade prompt: %s', (_case, info, record, mustShow, due) => {
  expect(isPromptDue(info, record, mustShow, now)).toBe(due);
});

test('the snooze ends at local midnight', () => {
  // Date counts months from 0, so the stored 12 has to become 11.
  expect(snoozeEnd('2024-12-31 0:0:0')).toBe(new Date(2024, 11, 31).getTime());
});
