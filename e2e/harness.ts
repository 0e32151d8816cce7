import { randomInt } from 'node:crypto';

import { test as base, expect, type Locator, type Page } from '@playwright/test';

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

  constructor(readonly page: Page) {
    page.on('pageerror', (error) => this.errors.push(error.stack ?? String(error)));
    page.on('console', (message) => {
      if (message.type() === 'error') this.errors.push(message.text());
    });
  }

  /** The first start after the installation. A link like "orlesk://ArticleList" leads to any screen. */
  async open(link?: string) {
    await this.page.goto(link ? `/?link=${encodeURIComponent(link)}` : '/');
  }

  /** Opened before, policy agreed to, never signed in. */
  async openAsVisitor(link?: string) {
    await store(this.page, openedBefore);
    await this.open(link);
  }

  /** Signed in as an ordinary parent, or as `kind`, the first three digits of a phone number. */
  async openSignedIn({ kind, link }: { kind?: string; link?: string } = {}) {
    if (kind) this.phone = phoneOf(kind);
    await store(this.page, signedIn(this.phone));
    await this.open(link);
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
    await expect(async () => {
      await mouse.wheel(0, 500);
      await expect(this.text(text)).toBeInViewport({ timeout: 250 });
    }).toPass({ intervals: [0], timeout: 20_000 });
  }

  /** Pulls a screen down from its top, so that it loads anew. */
  async pullDown() {
    const { mouse } = this.page;
    await mouse.move(195, 250);
    await mouse.down();
    await mouse.move(195, 550, { steps: 5 });
    await mouse.up();
  }

  /** The phone's back key. */
  async back() {
    await this.page.keyboard.press('Escape');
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

/** A journey: a test with a client of its own, which must not report an error on its way. */
export const test = base.extend<{ app: Client }>({
  app: async ({ page }, provide) => {
    const app = new Client(page);
    await provide(app);
    expect(await app.unexpectedErrors(), 'errors on the way').toEqual([]);
  },
});
