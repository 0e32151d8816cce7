/*
 * Journeys in which something arrives while the parent is busy elsewhere: a notification, a link
 * or a late answer. Screens opened on top must leave the one beneath intact, while a move to a
 * tab, which would give up a note or a test, has to ask first. answersLate() holds one request
 * back so that the parent can leave before its answer comes. The table of screens runs this same
 * check over many requests.
 */
import type { Response } from '@playwright/test';

import { expect, test, type Client } from './harness';

const COURSE = '好好说话：让孩子愿意听的沟通课';
const courseLink = 'orlesk://LearnDetail?courseID=3';

/**
 * Plays a tap on a system notification; the link to open travels in extras.action.
 */
const tapNotification = (app: Client, action: string) =>
  app.happens('notify', { notificationEventType: 'notificationOpened', extras: { action } });

test('a notification opens over a note that is being written, and a tab only when the parent agrees', async ({
  app,
}) => {
  await app.openSignedIn({ link: courseLink });
  await app.sees(COURSE);
  await app.happens('openLink', 'orlesk://LearnNote?courseID=3');
  const note = app.page.getByPlaceholder('记录心得，记录爱～');
  await note.fill('今天轮到他读给我听。');

  await tapNotification(app, courseLink);
  await app.sees(COURSE);
  await app.happens('openLink', 'orlesk://LearnNote?courseID=5');
  // Two note screens are in the page now, and last() is the upper one. Its field must be empty and
  // not show the draft for the other course.
  await expect(note.last()).toHaveValue('');
  await app.back();
  await app.sees(COURSE);
  await app.back();
  // Without last(), as the upper note screen must be gone: two matches would make this check fail.
  await expect(note).toHaveValue('今天轮到他读给我听。');

  await tapNotification(app, 'orlesk://PersonalHome');
  await app.sees('你确定退出此次编辑？');
  await app.tap('取消');
  await expect(note).toHaveValue('今天轮到他读给我听。');
  // The same question comes for a plain link to a tab; this time the parent agrees and the note is
  // given up.
  await app.happens('openLink', 'orlesk://Home');
  await app.tap('退出');
  await app.sees('直播预告');
});

test('a link takes no try from a test that is under way', async ({ app }) => {
  await app.openSignedIn({ link: courseLink });
  await app.sees(COURSE);
  await app.happens('openLink', 'orlesk://ExercisesHome?courseID=3&num=3&remainNum=5');
  await app.tap('开始答题');
  await app.sees(/^01/);
  await app.happens('openLink', courseLink);
  await app.sees(COURSE);
  // The test must still be at its first question, neither restarted nor ended by the visit to the
  // course.
  await app.back();
  await app.sees(/^01/);
  await app.happens('openLink', 'orlesk://Knowledge');
  await app.sees('现在退出会消耗今日此课程的答题次数哦');
});

test('a wheel goes with the screen that it belongs to', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalInfoIndex' });
  await app.tap('我的生日');
  await app.sees('确定');
  await tapNotification(app, courseLink);
  await app.sees(COURSE);
  await expect(app.text('确定')).toBeHidden();
});

/** Leaves time to go on; returns the way to wait for the answer and for what it brings. */
async function answersLate(app: Client, path: string) {
  await app.trouble({ path, late: 5000 });
  const isAnswer = (response: Response) => response.url().includes(path);
  // Begins to listen before the button is tapped, so that the answer can't slip by, and isn't
  // awaited here. A timeout of 0 lets it wait for as long as the journey takes.
  const answer = app.page.waitForResponse(isAnswer, { timeout: 0 });
  // Handed back as a function, since an async function that returned the promise itself would make
  // its caller wait for the answer right away.
  return async () => {
    await answer;
    // The list isn't needed; requests() is called because it waits until the client has drawn what
    // the answer brought.
    await app.requests();
  };
}

/** A screen, what a parent asks for there, the request that answers late, and what it must not bring. */
const asked = [
  ['BlueSpiritHome', '立即分享赚取收益', '/newshare/blue', '分享至'],
  ['LearnListDev?id=1', '分享', '/share/info', '保存图片'],
  ['ColumnDetail?columnID=1', '分享好友，得1天会员', '/newshare/column', '已发送'],
  ['LearnListFree', '开启通知', '/message/subscription', '模拟：系统设置'],
  ['LiveHome', '分享', '/promote/v1/wx_share_card', '分享至'],
  ['AnswerDetail?askID=1', '分享', '/newshare/score', '已发送'],
] as const;

test('what a parent asked for comes up on its own screen or not at all', async ({ app }) => {
  await app.openSignedIn({ kind: '107' });
  await app.sees('直播预告');
  for (const [screen, button, path, late] of asked) {
    await app.happens('openLink', `orlesk://${screen}`);
    // Has to come before the tap, or the request would be gone before it is slowed down.
    const answered = await answersLate(app, path);
    await app.page.getByRole('button', { name: button }).filter({ visible: true }).first().tap();
    await app.happens('openLink', courseLink);
    await app.sees(COURSE);
    // The checks for hidden text pass at once when nothing is there, so they mean something only
    // after the answer has come.
    await answered();
    await expect(app.text(late)).toBeHidden();
    await app.back();
    // Makes sure that the course is gone, so the next check looks at the screen that asked.
    await expect(app.text(COURSE)).toBeHidden();
    await expect(app.text(late)).toBeHidden();
  }
});

test('the question which child it is about stays in its tab', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap('家庭教育陪跑营');
  const answered = await answersLate(app, '/column/v1/qaUserChildren');
  await app.tap('去提问');
  await app.tap('课程会员');
  await answered();
  await expect(app.text('选择孩子')).toBeHidden();
});
