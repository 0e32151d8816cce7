import { expect, test, type Client } from './harness';

const COURSE = '孩子发脾气时，先做这三件事';
const LESSON = '三句能让孩子停下来的话';

const play = (app: Client) => app.page.getByRole('button', { name: '播放' }).last().tap();

test('a parent watches, changes the lesson and later goes on where that was left', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap(COURSE);
  await play(app);
  await app.sees('00:02');
  await app.tap(LESSON);
  await app.sees('00:05');
  await app.page.getByRole('button', { name: '全屏' }).tap();
  await app.back();
  await app.sees('课程列表');
  await app.back();
  await app.sees('家长都在看');

  await app.page.reload();
  await app.tap(COURSE);
  await app.tap(LESSON);
  await app.sees('已为您继续上次播放');

  const started = await app.requests('/newlearn/course');
  expect(started.map(({ params }) => params.scene_id)).toEqual(['-1', '2']);
  const [first, second] = await app.requests('/video/v1/report');
  expect([first?.params.v_id, second?.params.v_id]).toEqual(['0', '2']);
});

test('who may only try a course is led to the membership', async ({ app }) => {
  await app.openSignedIn();
  await app.tap(COURSE);
  await play(app);
  await app.sees('试看中', /^可试看/);
  await app.tap(LESSON);
  await app.sees('完整课程需购买观看');
  await app.page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 1;
  });
  await app.tap('每天1元畅学，立即开通 →');
  await app.sees('VipHome');
  await app.back();
  await app.back();

  await app.tap('入园不哭：分离焦虑这样陪');
  await play(app);
  await app.tap('立即开通 →');
  await app.sees('VipHome');
  await app.back();
  await app.sees('课程列表');
});

test('a course that fails to load can be asked for again or left', async ({ app }) => {
  await app.openSignedIn();
  await app.trouble({ path: '/newcourse/detail', code: 2000, msg: '课程已下架', times: 2 });
  await app.tap(COURSE);
  await app.sees('课程已下架');
  await app.page.getByRole('button', { name: '返回' }).tap();
  await app.tap(COURSE);
  await app.tap('点击重新加载');
  await app.sees('课程列表');
});
