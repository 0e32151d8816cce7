import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { routeNames } from '../app/core/routes';
import type { Trouble } from '../sample-service/troubles';
import { expect, test, type Client } from './harness';

// Every route of the client is opened here by its link, without a line for any of them. A screen must show
// something, close or lead on, end its loads and report no error. SCREEN=ArticleList,MyAward visits only these.

const SCREENS = process.env.SCREEN?.split(',') ?? routeNames;

/** How long a screen may load. */
const PATIENCE = 8_000;

const APP = join(__dirname, '../app');
const sources = readdirSync(APP, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => readFileSync(join(APP, file), 'utf8'));

/** Whatever the client's code calls an id is 1, so that a link leads to content, whichever id its screen reads. */
const IDS = [...new Set(sources.join('\n').match(/\b(id|\w+(ID|Id|_id))\b/g))].map(
  (name) => `${name}=1`,
);

type Run = { isVisitor?: boolean; withoutIds?: boolean; allData?: Trouble['allData'] };
const runs: Record<string, Run> = {
  'for a parent': {},
  'for a parent whose link names no record': { withoutIds: true },
  'for a parent when all records are empty': { allData: {} },
  'for a parent when replies carry no data': { allData: null },
  'for a visitor': { isVisitor: true },
  'for a visitor when all records are empty': { isVisitor: true, allData: {} },
};

test.use({ trace: 'off', screenshot: 'off' }); // a trace takes longer than the visits

for (const [title, run] of Object.entries(runs))
  test(`every screen opens ${title}`, async ({ app }, info) => {
    test.setTimeout(60_000 + SCREENS.length * 2_000);
    await (run.isVisitor ? app.openAsVisitor() : app.openSignedIn());
    await begin(app, run);
    const faults: string[] = [];
    const visits: { name: string; at: number }[] = [];
    for (const name of SCREENS) {
      visits.push({ name, at: Date.now() });
      const link = `orlesk://${name}?${run.withoutIds ? '' : IDS.join('&')}`;
      const { fault, isSignIn } = await app.page.evaluate(visit, { link, patience: PATIENCE });
      const found = app.errors.splice(0).map(inShort);
      if (fault) found.push(fault);
      if (isSignIn && !run.isVisitor && name !== 'AccountLogin')
        found.push('leads a parent who is signed in to the sign-in');
      if (!found.length) continue;
      faults.push(...found.map((text) => `${name}: ${text}`));
      await app.page.screenshot({ path: info.outputPath(`${name}.png`) });
      await beginAnew(app, run);
    }
    // Without ids or records a client can't ask rightly.
    if (!run.withoutIds && run.allData === undefined)
      for (const { at, path, complaint } of await app.requests())
        if (complaint) {
          const visited = visits.findLast((visit) => visit.at <= at);
          faults.push(`${visited?.name}: the service complains at ${path}: ${complaint}`);
        }
    app.tolerate(/^/); // all are told here, with their screens
    expect(faults, `screens with faults; their pictures are in ${info.outputPath()}`).toEqual([]);
  });

/** Waits for Home, with the replies in order, and then lets them go wrong as the run wants it. */
async function begin(app: Client, { allData }: Run) {
  await expect(app.text('直播预告')).toBeVisible({ timeout: 30_000 });
  if (allData !== undefined) await app.trouble({ allData });
  app.errors.length = 0;
}

/** What broke a screen must not cost the next ones: the phone is as it was at first. */
async function beginAnew(app: Client, run: Run) {
  await app.endTrouble();
  await app.page.evaluate(() => [localStorage, sessionStorage].forEach((kept) => kept.clear()));
  await app.page.reload();
  await begin(app, run);
}

/** An error with the first steps of its way, which name the screen's file. */
const inShort = (error: string) =>
  error
    .split('\n')
    .slice(0, 4)
    .map((line) => line.trim())
    .join(' ')
    .replace(/https?:\S*\/([\w.]+)-\w+\.js[\d:]*/g, '$1');

/**
 * Runs in the page: opens a link over one of the tabs, where whatever was open before it closes, and
 * waits until the screen has come to rest.
 */
async function visit({ link, patience }: { link: string; patience: number }) {
  const client = window as unknown as {
    __phone: { openLink(link: string): void };
    requestsUnderWay?: number;
  };
  if (client.requestsUnderWay === undefined) {
    client.requestsUnderWay = 0;
    const { fetch } = window;
    window.fetch = (...request) => {
      client.requestsUnderWay!++;
      return fetch(...request).finally(() => client.requestsUnderWay!--);
    };
  }

  /** Title bar and tabs are there whatever becomes of the screen. */
  const isSeen = (element: Element | null) => {
    if (!element?.checkVisibility({ visibilityProperty: true })) return false;
    const { left, width, top, height } = element.getBoundingClientRect();
    const x = left + width / 2;
    const y = top + height / 2;
    return width * height > 0 && x > 0 && x < innerWidth && y > 90 && y < innerHeight - 70;
  };
  const sees = (selector: string) => [...document.querySelectorAll(selector)].some(isSeen);
  const seesText = (wanted?: string) => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { data, parentElement: place } = texts.currentNode as Text;
      const isMeant = wanted ? data === wanted : data.trim();
      const isToast = place?.closest('[role=status]');
      if (isMeant && !isToast && isSeen(place)) return true;
    }
    return false;
  };
  const faultNow = () => {
    if (sees('[role=progressbar]:not([aria-valuenow])')) return 'loads for ever';
    const isDrawn = seesText() || sees('img, video, iframe, canvas, svg, input, textarea');
    return isDrawn ? undefined : 'draws nothing';
  };

  client.__phone.openLink('orlesk://Knowledge');
  client.__phone.openLink(link);
  const end = Date.now() + patience;
  let fault: string | undefined;
  for (let calmLooks = 0; calmLooks < 2 && Date.now() < end;) {
    await new Promise((resolve) => setTimeout(resolve, 40));
    fault = faultNow();
    calmLooks = fault || client.requestsUnderWay ? 0 : calmLooks + 1;
  }
  return { fault, isSignIn: seesText('快捷登录/注册') };
}
