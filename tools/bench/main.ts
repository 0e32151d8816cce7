/*
 * Builds and serves the client, then measures in a slowed-down Chromium how long it takes to
 * start, how fast its screens open and what memory they leave behind, and how evenly two long
 * lists scroll. The measures run one after another and open their pages through openPhone, so that
 * neither cache nor storage passes from one to the next. The functions of inPage run inside the
 * page through page.evaluate; findNavigation has to come before openScreen and closeScreen, which
 * use the navigator that it leaves on window.
 */
import { chromium, type Browser, type Page } from '@playwright/test';

import { routeNames, tabs } from '../../app/core/routes';
import { signedIn, store } from '../../e2e/storage';
import { buildClient } from '../build';
import { ensureChromium } from '../chromium';
import { closeScreen, findNavigation, openScreen, paintedAt, scrollToEnd } from './inPage';
import { serve, servePage } from './pages';

/** A phone's processor is about this much slower than a desk computer's. */
const SLOWER = 4;
const STARTS = 7;
const SCREENS = 50;
/** The first of the feed's ways into the service's offers. */
const FEED_TEXT = '全部课程';
/** How long a user looks at the first page before the first tap. */
const LOOKS_FIRST_MS = 2000;
/** One that lasts longer has missed its turn. */
const FRAME_MS = 20;
const POINTS_PER_FRAME = 120;

/**
 * Sorts a copy, as sort works in place. An even count gives the upper of the two middle values: 1,
 * 2, 3, 4 gives 3. An empty list gives NaN.
 */
const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;
const ms = (value: number) => `${value.toFixed(0)} ms`;
const mb = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`;
const report = (what: string, found: string) => console.log(`${what.padEnd(50)}${found}`);

/** A phone whose user signed in at an earlier start. */
async function openPhone(browser: Browser) {
  // A new context starts with its own empty cache and storage, which is what makes each start a
  // cold one.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'zh-CN',
  });
  const page = await context.newPage();
  // tsx wraps the functions that are sent to the page in calls of this helper.
  await page.addInitScript('window.__name = (named) => named');
  await store(page, signedIn('15012345678'));
  const devtools = await context.newCDPSession(page);
  // Set before the caller opens any address, so that the loading of the page is slowed down as
  // well.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  // Performance.getMetrics has no figures to give until this domain is enabled.
  await devtools.send('Performance.enable');
  const metric = async (name: string) => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find((entry) => entry.name === name)!.value;
  };
  /** What the page still holds when all that can go is gone. */
  const memory = async () => {
    // Without this the figure would include garbage that merely hasn't been collected yet.
    await devtools.send('HeapProfiler.collectGarbage');
    return metric('JSHeapUsedSize');
  };
  return { page, metric, memory, close: () => context.close() };
}

type Start = { drawn: number; script: number; loaded: number; feed: number };

/** Opens an address with nothing cached, up to the first paint and on to this text. */
async function start(browser: Browser, address: string, text: string): Promise<Start> {
  const { page, metric, close } = await openPhone(browser);
  await page.goto(address);
  const drawn = await page.evaluate(
    () =>
      new Promise<number>((resolve) =>
        new PerformanceObserver((list) => {
          // The paint has often happened before this observer exists; buffered hands it over all
          // the same, where the promise would otherwise never resolve.
          const paint = list.getEntriesByName('first-contentful-paint')[0];
          if (paint) resolve(paint.startTime);
        }).observe({ type: 'paint', buffered: true }),
      ),
  );
  // ScriptDuration comes in seconds. It is read before the wait for the feed, so that script run
  // for later drawing stays out as far as possible.
  const script = (await metric('ScriptDuration')) * 1000;
  const loaded = await page.evaluate(() => {
    // Not those that the client fetches later on, while it is idle.
    const scripts = [...document.scripts].filter(({ defer }) => defer).map(({ src }) => src);
    // decodedBodySize is the size after decompression: it tells how much script the browser has to
    // read, not how much was sent.
    return (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => scripts.includes(name))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  });
  const feed = await page.evaluate(paintedAt, text);
  await close();
  return { drawn, script, loaded, feed };
}

async function measureStarts(browser: Browser, client: string) {
  const empty = await servePage('EmptyPage');
  const starts = { client: [] as Start[], empty: [] as Start[] };
  // The two pages take turns, so that a passing load on the machine falls on both and not on one
  // side of the comparison.
  for (let round = 0; round < STARTS; round++) {
    starts.empty.push(await start(browser, empty.address, 'Venlora'));
    starts.client.push(await start(browser, client, FEED_TEXT));
  }
  // Medians of 900 ms for the client and 600 ms for the empty page are reported as "900 ms   empty
  // page 600 ms   × 1.50". With seven rounds the median is the fourth smallest value.
  const compare = (what: string, key: keyof Start, show: (value: number) => string) => {
    const own = median(starts.client.map((found) => found[key]));
    const least = median(starts.empty.map((found) => found[key]));
    report(what, `${show(own)}   empty page ${show(least)}   × ${(own / least).toFixed(2)}`);
  };
  compare('Address to first drawn screen (goal × 1.5)', 'drawn', ms);
  compare('Script run until then', 'script', ms);
  compare('Address to Home’s feed, 1200 ms of splash included', 'feed', ms);
  compare('Script that the page begins with', 'loaded', mb);
  await empty.close();
}

type Opening = { name: string; time: number };

async function openAndClose(page: Page, names: readonly string[]): Promise<Opening[]> {
  const openings: Opening[] = [];
  for (const name of names) {
    const time = await page.evaluate(openScreen, name);
    // A screen that painted nothing in time is left out of the figures, but still closed, so that
    // the next one starts from the same place.
    if (time !== null) openings.push({ name, time });
    await page.evaluate(closeScreen);
  }
  return openings;
}

async function measureScreens(browser: Browser, client: string) {
  const { page, memory, close } = await openPhone(browser);
  await page.goto(client);
  await page.getByText(tabs[0].Text).last().waitFor();
  await page.waitForTimeout(LOOKS_FIRST_MS);
  // openScreen and closeScreen read what this call stores in the page, so it has to succeed before
  // either of them runs.
  if (!(await page.evaluate(findNavigation))) throw new Error('The first page has no navigator');

  const ways = ['Boot', 'Guide', 'NotificationNavi', 'MiniApp']; // they only lead to others
  const entries = [...ways, ...tabs.map(({ Name }) => Name as string)];
  const names = routeNames.filter((name) => !entries.includes(name)).slice(0, SCREENS);
  const first = await openAndClose(page, names);
  // Taken after the first round, so that what the screens load once and keep is already counted.
  // The difference to the second figure then shows what opening them again adds.
  const before = await memory();
  const again = await openAndClose(page, names);
  const after = await memory();
  report('Tap to drawn screen, first time (goal 100 ms)', spread(first));
  report('Tap to drawn screen, opened before', spread(again));
  // The sign is printed apart from the amount: 50.0 MB before and 48.5 MB after end in "− 1.5 MB".
  report(
    `Memory after ${names.length} screens opened and closed`,
    `${mb(after)}   before ${mb(before)}   ${after > before ? '+' : '−'} ${mb(Math.abs(after - before))}`,
  );
  await close();
}

/**
 * Needs at least one opening, since reduce without a starting value throws on an empty list.
 */
function spread(openings: Opening[]): string {
  const slowest = openings.reduce((a, b) => (b.time > a.time ? b : a));
  const usual = median(openings.map(({ time }) => time));
  return `${ms(usual)}   slowest ${ms(slowest.time)}, ${slowest.name}`;
}

async function measureScrolling(browser: Browser) {
  for (const list of ['Courses', 'Answers']) {
    const site = await servePage(list);
    const { page, close } = await openPhone(browser);
    await page.goto(site.address);
    // getByText also finds parts of a text, so 第10课 matches as well as 第1课; without first() the
    // wait would fail on several matches.
    await page.getByText('第1').first().waitFor();
    const frames = await page.evaluate(scrollToEnd, POINTS_PER_FRAME);
    // At 60 frames a second a frame lasts 16.7 ms and one that missed its turn 33.3 ms, so the
    // limit of 20 ms parts the two.
    const late = frames.filter((frame) => frame > FRAME_MS);
    report(
      `${list} scrolled fast: frames over ${FRAME_MS} ms`,
      `${late.length} of ${frames.length}   slowest ${ms(Math.max(...frames))}`,
    );
    await close();
    await site.close();
  }
}

async function main() {
  // Comes before the build, so that a machine without a browser fails at once and not after
  // minutes of building.
  const executablePath = ensureChromium();
  await buildClient();
  const client = await serve('dist');
  const browser = await chromium.launch({ executablePath });
  console.log(`\nMeasured in Chromium on a processor slowed down ${SLOWER} times:\n`);
  // Awaited one by one, as measures running side by side would slow each other down. A failure is
  // printed and the next measure still runs.
  for (const measure of [measureStarts, measureScreens, measureScrolling])
    await measure(browser, client.address).catch((error: Error) =>
      console.error(`Not measured: ${error.message}`),
    );
  await browser.close();
  await client.close();
}

// Exiting explicitly also ends servers that a failed measure didn't get to close, which would keep
// the process alive.
main().then(
  () => process.exit(0),
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
