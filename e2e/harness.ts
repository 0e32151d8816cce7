import { randomInt } from 'node:crypto';

import { setTimeout as wait } from 'node:timers/promises';

import { test as base, expect, type Locator, type Page, type Request } from '@playwright/test';

import type { Order } from '../sample-service/bank';
import type { Entry } from '../sample-service/journal';
import type { Trouble } from '../sample-service/troubles';
import { openedBefore, signedIn, store } from './storage';

export { expect };

/** What the client did to the phone and to vendors, as `window.__phone` records it. */
export type Deed = { what: string } & Record<string, unknown>;

/** The running client as its user sees it. */
export class Client {
  /** A phone number that no other journey uses; sample-service/accounts.ts tells whose it is. */
  phone = phoneOf('150');
  readonly errors: string[] = [];
  private tolerated: RegExp[] = [];

  private unanswered = new Set<Request>();

  constructor(readonly page: Page) {
    const isAnswered = (request: Request) => void this.unanswered.delete(request);
    page.on('request', (request) => {
      if (request.resourceType() === 'fetch') this.unanswered.add(request);
    });
    page.on('requestfinished', isAnswered);
    page.on('requestfailed', isAnswered);
    page.on('pageerror', (error) => this.errors.push(error.stack ?? String(error)));
    page.on('console', (message) => {
      if (message.type() === 'error') this.errors.push(message.text());
    });
  }

  /** The first start after the installation. A link like "orlesk://ArticleList" leads to any screen. */
  async open(link = '', os = '') {
    await this.page.goto(`/?${new URLSearchParams({ ...(link && { link }), ...(os && { os }) })}`);
  }

  /** Opened before, policy agreed to, never signed in. */
  async openAsVisitor(link?: string) {
    await store(this.page, openedBefore);
    await this.open(link);
  }

  /** Signed in as an ordinary parent, or as `kind`, the first three digits of a phone number. */
  async openSignedIn({ kind, link, os }: { kind?: string; link?: string; os?: 'ios' } = {}) {
    if (kind) this.phone = phoneOf(kind);
    await store(this.page, signedIn(this.phone));
    await this.open(link, os);
  }

  /** Fills in the sign-in screen that is open. */
  async signIn() {
    await this.page.getByRole('checkbox').tap();
    await this.page.getByPlaceholder('请输入手机号').fill(this.phone);
    await this.page.getByPlaceholder('输入验证码').fill('2468');
    await this.tap('登 录');
    await this.sees('登录成功');
  }

  /** The text on the topmost screen that shows it. */
  text(text: string | RegExp): Locator {
    return this.page.getByText(text, { exact: true }).filter({ visible: true }).last();
  }

  async tap(text: string | RegExp) {
    await this.text(text).tap();
  }

  /** Chooses how a visit to WeChat or Alipay ends; see app/platform/standInSheet.tsx. */
  async vendorSays(outcome: string) {
    const sheet = this.page.getByRole('dialog', { name: '模拟' });
    await sheet.getByRole('button', { name: outcome, exact: true }).tap();
  }

  /** How the orders of this parent stand at the service, oldest first. */
  async orders(): Promise<Pick<Order, 'id' | 'goods_id' | 'state'>[]> {
    await this.comesToRest();
    const params = { phone: this.phone };
    return (await this.page.request.get('/control/orders', { params })).json();
  }

  /** The payment of the newest order is through, or "refunded": the service hears of it. */
  async paymentArrives(fate = 'paid') {
    await this.asksNoMore();
    const order = (await this.orders()).at(-1)?.id;
    await this.page.request.post('/bank', { data: { order, fate } });
  }

  /** Behind the parent, the client goes on asking about a payment for some seconds: every 2 s. */
  async asksNoMore() {
    const count = async () => (await this.requests()).length;
    for (let before = -1; before !== (await count()); await wait(2500)) before = await count();
  }

  /** A long press. */
  async hold(text: string | RegExp) {
    await this.text(text).click({ delay: 800 });
  }

  async sees(...texts: (string | RegExp)[]) {
    for (const text of texts) await expect(this.text(text)).toBeVisible();
  }

  /** Scrolls down until the text is in view; a list loads its further pages on the way. */
  async scrollTo(text: string | RegExp) {
    const { mouse } = this.page;
    await mouse.move(195, 500);
    const start = Date.now();
    await expect(async () => {
      // On a busy machine a row may be drawn when it has passed already: then it comes on the way back up.
      const isBelow = Math.floor((Date.now() - start) / 10_000) % 2 === 1;
      await mouse.wheel(0, isBelow ? -500 : 500);
      await expect(this.text(text)).toBeInViewport({ timeout: 250 });
    }).toPass({ intervals: [0], timeout: 40_000 });
  }

  /** Draws a finger over the screen that shows the text, from there or from another place. */
  async swipe(text: string | RegExp, { x = 0, y = 0 }, from?: { x: number; y: number }) {
    await this.text(text).tap({ trial: true }); // a screen that has just come up hears no touches
    const place = (await this.text(text).boundingBox())!;
    const start = from ?? { x: place.x + place.width / 2, y: place.y + place.height / 2 };
    const { mouse } = this.page;
    await mouse.move(start.x, start.y);
    await mouse.down();
    await mouse.move(start.x + x, start.y + y, { steps: 10 });
    await mouse.up();
  }

  /** Pulls a screen down by a text near its top, so that it loads anew. */
  async pullDown(text: string | RegExp) {
    await this.swipe(text, { y: 300 });
  }

  /** The phone's back key. A screen that loads doesn't heed it. */
  async back() {
    await this.comesToRest();
    await this.page.keyboard.press('Escape');
  }

  /** Waits for the answers that are under way, and for what they draw. Slow ones are left behind. */
  private async comesToRest() {
    const end = Date.now() + 3000;
    const isBusy = () => this.unanswered.size > 0 && Date.now() < end;
    do {
      while (isBusy()) await wait(20);
      await this.page.evaluate(() => new Promise((done) => requestIdleCallback(done)));
    } while (isBusy());
  }

  /** Lets something happen to the phone, as in `happens('openLink', url)`; see app/platform/standIns.ts. */
  async happens(what: 'openLink' | 'notify' | 'setAppState' | 'setNetwork', fact: unknown) {
    await this.page.evaluate(
      ([name, value]) => {
        type Phone = Record<string, (value: unknown) => void>;
        (window as unknown as { __phone: Phone }).__phone[name]!(value);
      },
      [what, fact] as const,
    );
  }

  /** What was shared, paid, tracked, saved …, oldest first. */
  deeds(what?: string): Promise<Deed[]> {
    return this.page.evaluate((wanted) => {
      const { deeds } = (window as unknown as { __phone: { deeds: Deed[] } }).__phone;
      return deeds.filter((deed) => !wanted || deed.what === wanted);
    }, what);
  }

  /** Lets the service fail for this client: `trouble({ path: '/home/v2/home', late: 5000 })`. */
  async trouble(trouble: Trouble) {
    this.tolerate(/Failed to load resource/);
    await this.page.request.post('/control/trouble', { data: trouble });
  }

  async endTrouble() {
    await this.page.request.delete('/control/trouble');
  }

  /** What the service received from this client, oldest first. */
  async requests(path?: string): Promise<Entry[]> {
    await this.comesToRest();
    return (await this.page.request.get('/control/requests', { params: path && { path } })).json();
  }

  /** Errors that a journey causes on purpose. */
  tolerate(...errors: RegExp[]) {
    this.tolerated.push(...errors);
  }

  /** What the browser reports and what the service finds wrong with the client's requests. */
  async unexpectedErrors(): Promise<string[]> {
    const complaints = (await this.requests()).flatMap(({ path, complaint }) =>
      complaint ? [`${path}: ${complaint}`] : [],
    );
    return [...this.errors, ...complaints].filter(
      (error) => !this.tolerated.some((known) => known.test(error)),
    );
  }
}

const phoneOf = (kind: string) => kind + String(randomInt(1e8)).padStart(8, '0');

/**
 * A journey: a test with a client of its own, which must not report an error on its way. One with "@submits" in its
 * name is repeated on a line that loses the first answer to every submission, and nobody may notice.
 */
export const test = base.extend<{ app: Client; losesAnswers: boolean }>({
  losesAnswers: [false, { option: true }],
  app: async ({ page, losesAnswers }, provide) => {
    const app = new Client(page);
    if (losesAnswers) await page.request.post('/control/trouble', { data: { lost: true } });
    await provide(app);
    expect(await app.unexpectedErrors(), 'errors on the way').toEqual([]);
  },
});
