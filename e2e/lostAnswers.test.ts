/*
 * Makes three tests out of each entry of `DEEDS`: no answer at all, two taps with a late answer,
 * and an answer that comes under another screen. `beforeEach` brings the page to the point just
 * before sending, the test itself spoils the answer and sends, and `afterEach` checks what the
 * parent sees and that the service carried out the deed exactly once. The two tests at the end
 * stand apart, because one report is sent without a button and shares are meant to count each
 * time.
 */
import { expect, test, type Client } from './harness';

// What a parent does runs once at the service, and the parent reads the truth: each kind of deed, with each way in
// which its answer can fail to come.

type Deed = {
  /** The kind of parent who does it. */
  as?: string;
  link: string;
  path: string;
  /** The taps up to the button that sends it. */
  prepare?(app: Client): Promise<void>;
  send: string;
  /** The button to press again when nobody has answered; without it the screen itself brings the truth. */
  again?: string;
  /**
   * Runs after each of the three tests, so it has to hold whichever way the answer got lost.
   */
  shows(app: Client): Promise<void>;
};

const NOTE = '今天轮到他读给我听。';
const ANSWER = '我们家是先定好时间的，很管用。';

const DEEDS: Record<string, Deed> = {
  'a child is added': {
    link: 'orlesk://PersonalAndChildInfo',
    path: '/personal/child',
    // The two rows open a picker each, and 确定 accepts what it offers at first.
    async prepare(app) {
      await app.tap('添加孩子');
      await app.page.getByLabel('孩子昵称').fill('豆豆');
      for (const row of ['孩子性别', '孩子生日']) {
        await app.tap(row);
        await app.tap('确定');
      }
    },
    send: '完成',
    again: '完成',
    shows: (app) => app.sees('我的孩子', '豆豆'),
  },
  'an answer is posted': {
    link: 'orlesk://AnswerDetail?ask_id=11',
    path: '/qanda/ans',
    async prepare(app) {
      await app.tap('回答');
      await app.page.getByPlaceholder(/填写回答内容/).fill(ANSWER + app.phone);
    },
    send: '发布',
    again: '发布',
    shows: (app) => app.sees('详情', ANSWER + app.phone),
  },
  'a note becomes a poster': {
    link: 'orlesk://LearnNote?courseID=5',
    path: '/column/v1/notes_submit',
    prepare: (app) => app.page.getByPlaceholder('记录心得，记录爱～').fill(NOTE),
    send: '发布',
    again: '发布',
    shows: (app) => app.sees(NOTE, '我的第 9 条育儿笔记'),
  },
  'the experts get a question': {
    as: '101',
    link: 'orlesk://ExpertQuestion?rank_id=36',
    path: '/expert/v1/put_question',
    // 确认提交 on the form opens a question whose own button, 确定提交, does the sending. That is why
    // `send` and `again` differ here: after a failure the parent starts again from the form.
    async prepare(app) {
      await app.tap('所在地区');
      await app.tap('确定');
      const texts = app.page.getByRole('textbox');
      await texts.first().fill('昨晚八点，他去客厅玩积木了。');
      await texts.last().fill('一洗澡就拖拉');
      await app.tap('学习习惯');
      await app.tap('确认提交');
    },
    send: '确定提交',
    again: '确认提交',
    shows: (app) => app.sees('恭喜，您的育儿难题已提交'),
  },
  'a note is deleted': {
    link: 'orlesk://NoteList',
    path: '/column/v1/notes_delete',
    // There is no `again` here: once the trouble is over, the list has to show by itself that the
    // note is gone.
    prepare: (app) => app.page.getByRole('button', { name: '删除笔记' }).first().tap(),
    send: '确认',
    // The neighbouring note must still be there, which shows that a single note was deleted.
    async shows(app) {
      await app.sees('我的笔记', /^把计划交给小满自己写/);
      await expect(app.text(/^安静的家/)).toBeHidden();
    },
  },
  'a question is cared about': {
    as: '100',
    link: 'orlesk://AnswerDetail?ask_id=12',
    path: '/qanda/care',
    send: '关心',
    shows: (app) =>
      expect(app.page.getByRole('button', { name: '关心', pressed: true })).toBeVisible(),
  },
  'a share unlocks an answer': {
    link: 'orlesk://ExpertQuestionDetail?id=1',
    path: '/expert/v1/share_count_incr',
    async prepare(app) {
      await app.tap('分享可解锁');
      await app.tap('微信好友');
    },
    send: '已发送',
    shows: (app) => app.sees('没有用'),
  },
};

for (const [name, { as: kind, link, path, prepare, send, again, shows }] of Object.entries(DEEDS))
  test.describe(name, () => {
    test.beforeEach(async ({ app }) => {
      // The clock is replaced before the app loads, so that timers set from the start obey
      // `runFor` as well.
      await app.page.clock.install();
      await app.openSignedIn({ kind, link });
      await prepare?.(app);
    });

    test.afterEach(async ({ app }) => {
      // Waiting for the screen comes first; by then the deed has got through and the requests can
      // be counted.
      await shows(app);
      // Repeats may well have been sent. Those the service turned down have another `error` and
      // don't count, so exactly one success is required however many tries there were.
      const done = (await app.requests(path)).filter(({ error }) => error === 0);
      expect(done).toHaveLength(1);
    });

    test('and no try is answered', async ({ app }) => {
      // Silence means that the answer is lost, not the deed: the service may have carried it out
      // at the first try, and the press further down must not do it again.
      await app.trouble({ path, silent: true });
      await app.tap(send);
      await app.page.clock.runFor(9000); // of the 12 s for all tries: the toast mustn't pass, too
      await app.sees('服务请求超时');
      await expect(app.text(/失败/)).toBeHidden();
      await app.endTrouble();
      if (again) await app.tap(again);
    });

    test('by two taps, and the answer comes 5 s late', async ({ app }) => {
      await app.trouble({ path, late: 5000 });
      // Both clicks happen within one call inside the page, so no answer and no wait can come
      // between them.
      await app.text(send).evaluate((button: HTMLElement) => [button.click(), button.click()]);
    });

    test('and the answer comes under another screen', async ({ app }) => {
      await app.trouble({ path, late: 2000 });
      await app.tap(send);
      // The answer is still 2 s away when the other screen covers this one; after going back, the
      // screen below must show the outcome.
      await app.happens('openLink', 'orlesk://CreditsHome');
      await app.sees('我的积分');
      await app.back();
    });
  });

test('what was learned counts once, though no try to report it is answered', async ({ app }) => {
  const path = '/video/v1/report';
  await app.trouble({ path, silent: true });
  await app.openSignedIn({ kind: '101', link: 'orlesk://LearnDetail?courseID=1' });
  const play = app.page.getByRole('button', { name: '播放', exact: true });
  await play.last().tap();
  await app.sees(/^00:0[2-9]$/);
  await app.page.getByRole('button', { name: '暂停' }).tap();
  const outcomes = async () => (await app.requests(path)).map(({ error }) => error);
  // Four tries of one report: the first is booked with 0, and the three repeats are recognised and
  // get 1003.
  await expect.poll(outcomes).toEqual([0, 1003, 1003, 1003]);
});

test('each share earns a day of membership, whatever becomes of the last one', async ({ app }) => {
  const path = '/activity_share/vip';
  const share = async () => {
    await app.tap('分享好友，得1天会员');
    await app.vendorSays('已发送');
  };
  await app.openSignedIn({ link: 'orlesk://ColumnDetail?columnID=1' });
  await app.trouble({ path, silent: true });
  await share();
  await share(); // while the first is under way
  await app.sees('服务请求超时');
  await app.endTrouble();
  await share();
  await app.sees('赠送您的1天会员权益已生效');
  const earned = (await app.requests(path)).filter(({ error }) => error === 0);
  // Two of the three shares went unanswered, yet each has earned its day. Repeating one share must
  // not add a day, and a new share must not be taken for a repeat.
  expect(earned).toHaveLength(3);
});
