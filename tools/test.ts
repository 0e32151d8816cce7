import { run, type Outcome } from './run';

type Step = {
  name: string;
  command: string;
  /** Steps that must have passed before this one starts. */
  after?: string[];
  /** Keeps all processors busy: of these steps one runs at a time, lest they run out of patience. */
  isHeavy?: true;
};

/** Everything that must hold before a change lands. What doesn't wait for another runs beside it. */
const STEPS: Step[] = [
  { name: 'browser client', command: 'tsx tools/build.ts' },
  { name: 'chromium', command: 'tsx tools/chromium.ts' },
  { name: 'types', command: 'tsc --noEmit' },
  { name: 'lint', command: 'eslint . && prettier --check .' },
  { name: 'unit tests', command: 'jest', isHeavy: true },
  {
    name: 'phone bundles',
    command: 'expo export -p android -p ios --output-dir build/phones',
    isHeavy: true,
  },
  {
    name: 'journeys',
    command: 'playwright test',
    after: ['browser client', 'chromium'],
    isHeavy: true,
  },
];

/** What a step has to tell: why it failed or, when it passed, which journeys did so at their second try only. */
function findings({ passed, output }: Outcome): string | undefined {
  return passed
    ? output.match(/^ +\d+ flaky\n( {4}.*\n)+/m)?.[0]
    : output.replace(/^PASS .*\n/gm, '').trim();
}

/** Counts the tests that jest and Playwright name in their closing lines; a plain step is one test. */
function count({ passed, output }: Outcome): { passed: number; failed: number } {
  const closing = output.match(/^Tests: .*$|^ {2}\d+ (passed|flaky|failed)\b/gm)?.join() ?? '';
  const named = (word: string) => Number(closing.match(new RegExp(`(\\d+) ${word}\\b`))?.[1] ?? 0);
  const tests = { passed: named('passed') + named('flaky'), failed: named('failed') };
  if (passed) return { passed: tests.passed || 1, failed: 0 };
  return { passed: tests.passed, failed: tests.failed || 1 };
}

async function main() {
  const start = Date.now();
  console.log(
    `${STEPS.length} steps, 13 to 22 minutes on 8 processors. Each is named when it ends.`,
  );
  const running = new Map<string, Promise<Outcome>>();

  let lastHeavy: Promise<unknown> = Promise.resolve();

  const perform = async (step: Step, turn: Promise<unknown>): Promise<Outcome> => {
    const { name, command, after = [] } = step;
    await turn;
    const before = await Promise.all(after.map((other) => running.get(other)!));
    if (before.some((outcome) => !outcome.passed))
      return { passed: false, output: `Not run: it needs ${after.join(' and ')}.`, seconds: 0 };
    const outcome = await run(command);
    console.log(`${outcome.passed ? '✓' : '✗'} ${name} (${outcome.seconds.toFixed(0)} s)`);
    return outcome;
  };
  for (const step of STEPS) {
    const end = perform(step, step.isHeavy ? lastHeavy : Promise.resolve());
    running.set(step.name, end);
    if (step.isHeavy) lastHeavy = end;
  }

  await Promise.all(running.values());
  const total = { passed: 0, failed: 0 };
  for (const [name, pending] of running) {
    const outcome = await pending;
    const tests = count(outcome);
    total.passed += tests.passed;
    total.failed += tests.failed;
    const found = findings(outcome);
    if (found) console.log(`\n──── ${name} ────\n${found}`);
  }
  console.log(`\nAll steps took ${((Date.now() - start) / 1000).toFixed(0)} s.`);
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed ? 1 : 0);
}

void main();
