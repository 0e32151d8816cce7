/*
 * Journeys around a course: watching, trying, giving, sharing and reading its notes. The helpers
 * press() and counted() stand for what a user taps and for what the service accepted. Journeys
 * often leave the course and open it again, since progress and used-up gifts must hold beyond the
 * screen. Several end by comparing the order of requests with the steps taken.
 */
import { expect, test, type Client } from './harness';

const COURSE = '孩子发脾气时，先做这三件事';
const LESSON = '三句能让孩子停下来的话';

/**
 * Takes the last match, as a screen opened later comes later in the page. The exact name keeps 分享
 * from matching a longer name that contains it. Unlike app.text(), it doesn't filter out hidden
 * buttons.
 */
const press = (app: Client, label: string) =>
  app.page.getByRole('button', { name: label, exact: true }).last().tap();

/** A report that is sent again counts once. */
const counted = async (app: Client, path: string) =>
  (await app.requests(path)).filter(({ error }) => error === 0);

test('a parent watches, changes the lesson and later goes on where that was left', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap(COURSE);
  await press(app, '播放');
  await app.sees(/^00:0[2-9]$/);
  await app.tap(LESSON);
  // Starts at 00:05, so a clock still at 00:02 from the first lesson doesn't pass.
  await app.sees(/^00:0[5-9]$/);
  await press(app, '全屏');
  // The first back only ends the full screen; the second one leaves the course.
  await app.back();
  await app.sees('课程列表');
  await app.back();
  await app.sees('家长都在看');

  // Clears what the page held in memory, so the place to go on from must have been kept elsewhere.
  await app.page.reload();
  await app.tap(COURSE);
  await app.tap(LESSON);
  await app.sees('已为您继续上次播放');

  const started = await app.requests('/newlearn/course');
  // Asked again when the service is slow to answer.
  expect([...new Set(started.map(({ params }) => params.scene_id))]).toEqual(['-1', '2']);
  const [first, second] = await counted(app, '/video/v1/report');
  expect([first?.params.v_id, second?.params.v_id]).toEqual(['0', '2']);
});

test('who may only try a course is led to the membership', async ({ app }) => {
  await app.openSignedIn();
  await app.tap(COURSE);
  await press(app, '播放');
  await app.sees(/^可试看/);
  await app.tap(LESSON);
  await app.sees('完整课程需购买观看');
  // Jumps to one second before the end, so the journey needn't sit through the trial. The video
  // must have loaded its length by now: before that, duration is NaN and can't be set as the time.
  await app.page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 1;
  });
  await app.tap('每天1元畅学，立即开通 →');
  await app.sees('购买须知：');
  await app.back();
  await app.back();

  await app.tap('入园不哭：分离焦虑这样陪');
  await press(app, '播放');
  await app.tap('立即开通 →');
  await app.sees('购买须知：');
  await app.back();
  await app.sees('课程列表');
});

test('a course that fails to load can be asked for again or left', async ({ app }) => {
  await app.openSignedIn();
  // Two failures, one for each way out: the first opening is left by 返回, the second is loaded
  // again, and that third request succeeds.
  await app.trouble({ path: '/newcourse/detail', code: 2000, msg: '课程已下架', times: 2 });
  await app.tap(COURSE);
  await app.sees('课程已下架');
  await press(app, '返回');
  await app.tap(COURSE);
  await app.tap('点击重新加载');
  await app.sees('课程列表');
});

test('a member gives a course to friends until no gift is left @submits', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap(COURSE);
  await press(app, '赠课');
  await app.trouble({ path: '/report/invite', code: 2000, msg: '暂时不能赠课', times: 1 });
  await app.tap('微信好友');
  // A refused invitation must use up no gift, so three are still left, and WeChat must not have
  // been opened.
  await app.sees('暂时不能赠课', '3次');
  expect(await app.deeds('WeChat.share')).toEqual([]);
  // Three rounds use up the three gifts; the notice that none is left may only come after the
  // last.
  for (const target of ['微信好友', '朋友圈', '微信好友']) {
    await app.tap(target);
    await app.vendorSays('已发送');
    await app.sees('分享成功');
  }
  await app.sees('本月剩余赠送权益已用完');
  await app.tap('赠送记录');
  await app.sees(`赠送课程：${COURSE}`);
  await app.back();
  await app.sees('赠课给好友免费听');
  await app.back();
  await app.back();
  // Opened anew, so that the used-up gifts are read again and not just remembered by the sheet.
  await app.tap(COURSE);
  await press(app, '赠课');
  await app.sees('本月剩余赠送权益已用完');

  const [card] = await app.deeds('WeChat.share');
  expect(card).toMatchObject({ content: { title: `好友送你免费课程《${COURSE}》` } });
});

test('a poster of the course is saved, and shared once the user has decided', async ({ app }) => {
  await app.openSignedIn();
  await app.tap(COURSE);
  await press(app, '分享');
  await app.tap('保存图片');
  await app.sees('海报已保存到相册，快去分享给好友吧');
  for (const outcome of ['取消', '已发送']) {
    await press(app, '分享');
    await app.tap('微信好友');
    await app.vendorSays(outcome);
    await expect(app.text('分享至')).toBeHidden();
  }
  const shares = await counted(app, '/newshare/course');
  // The sheet was opened three times, once to save and twice to share, which gives three times
  // info. Only the share that was sent adds success; the cancelled one reports nothing.
  expect(shares.map(({ params }) => params.action)).toEqual(['info', 'info', 'info', 'success']);
});

test('a parent reads and likes what others noted, and keeps the worksheets', async ({ app }) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://LearnDetail?courseID=1' });
  await app.tap('精选笔记');
  await press(app, '赞');
  await expect(app.page.getByRole('button', { name: '取消点赞' })).toBeVisible();
  // The wheel turns what lies under the mouse, so the mouse has to be over the list first.
  await app.page.mouse.move(195, 500);
  // Repeated because the end moves away whenever further notes are loaded.
  await expect(async () => {
    await app.page.mouse.wheel(0, 10_000);
    await expect(app.text('~~我是有底线的~~')).toBeInViewport({ timeout: 250 });
  }).toPass();
  const pages = await app.requests('/column/v1/notes_related');
  // The first request takes 200 notes at once, later ones 15. Counted from page 0, page 13 begins
  // at note 13 × 15 = 195, the last page start within those 200, so no note is skipped; notes 195
  // to 199 come twice.
  expect(pages.map(({ params }) => `${params.page}/${params.per}`)).toEqual([
    '0/200',
    '13/15',
    '14/15',
    '15/15',
  ]);
  await app.tap('介绍');
  await app.page.mouse.wheel(0, -50_000);
  await press(app, '教具');
  await app.hold('亲子练习表');
  await app.sees('资料保存成功~');
});
