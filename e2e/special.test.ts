/*
 * Uses special courses both as a learner who has joined and as a parent who has not: a feeling is
 * posted and deleted, lessons are played whole or as a trial, and a course page recovers from a
 * lost answer. The first two tests work on the joined course MINE. Pictures are added one after
 * another, each upload finishing before the next begins.
 */
import { expect, test, type Client } from './harness';

const MINE = 5;

test('a learner posts a feeling with three pictures and takes it back @submits', async ({
  app,
}) => {
  await app.openSignedIn({ link: `orlesk://SpecialDetail?id=${MINE}&tab=3` });
  await app.tap('发表学后感受');
  await app.page.getByPlaceholder('请发表您的学后感受').fill('今天没有催他，他自己写完了。');
  for (const name of ['pic_boy', 'pic_girl', 'pic_medal_bg']) await addPicture(app, name);
  await expect(app.page.getByRole('button', { name: '删除图片' })).toHaveCount(3);
  // Three pictures are the limit: the button that `addPicture` taps is gone, so a fourth call
  // would wait in vain.
  await expect(app.page.getByRole('button', { name: '添加图片' })).toBeHidden();

  // One commit is refused and the next goes through. Nothing is entered again in between, so text
  // and pictures have to survive the failure.
  await app.trouble({ path: '/course_pack/v2/specialCourseNoteCommit', code: 2000, times: 1 });
  await app.tap('发布');
  await app.sees('发布失败！');
  await app.tap('发布');
  await app.sees('恭喜，学后感受发表成功啦！', '今天没有催他，他自己写完了。');
  await expect(app.page.getByRole('radio', { name: '我的' })).toBeChecked();
  await expect(app.page.getByLabel('查看图片')).toHaveCount(3);

  await app.tap('删除');
  await app.tap('确认');
  await app.sees('删除成功', '暂无学后感受');
});

async function addPicture(app: Client, name: string) {
  // The wait has to begin before the tap, or the event could be missed. It is not awaited here,
  // since no chooser opens until the button is tapped.
  const chooser = app.page.waitForEvent('filechooser');
  await app.page.getByRole('button', { name: '添加图片' }).tap();
  await (await chooser).setFiles(`app/res/image/${name}.png`);
  await expect(app.text('图片上传中')).toBeHidden();
}

test('who has joined a course learns its lessons whole', async ({ app }) => {
  await app.openSignedIn({ link: `orlesk://SpecialDetail?id=${MINE}` });
  await app.tap('课程表');
  await app.tap('让孩子敢犯错');
  await app.page.getByRole('button', { name: '播放', exact: true }).last().tap();
  await app.sees(/^00:0[1-9]$/);
  // A text that has not appeared yet counts as hidden too, so this means something only after the
  // running time has been seen.
  await expect(app.text(/^可试看/)).toBeHidden();
});

test('a parent tries a free lesson and finds the course as it was left', async ({ app }) => {
  await app.openSignedIn();
  await app.page.getByRole('tab', { name: '专项课' }).tap();
  await app.page.getByRole('button', { name: '专注力提升特训班' }).tap();
  await app.tap('课程表');
  await app.tap('注意力专项提升：二十一天练习');
  await app.sees('先购买才能学习哦');
  await app.tap('专注力不是管出来的');
  await app.sees('课程列表');
  await app.back();
  await app.sees('第一阶段：看见孩子');
  const schedules = await app.requests('/course_pack/v2/specialCourseSchedule');
  // The schedule has been requested exactly twice by now, both times for class 11; another class
  // or a third request would fail.
  expect(schedules.map(({ params }) => params.class_id)).toEqual(['11', '11']);

  await app.trouble({ path: '/course_pack/v2/specialCourseDetail', drop: true });
  await app.happens('openLink', 'orlesk://SpecialDetail?id=3');
  await app.sees('无法连接到服务器，请稍后再试');
  await app.endTrouble();
  await app.tap('点击重新加载');
  await app.sees('推荐理由：十二个真实家庭的对话，一句一句拆给您听');
  // The course before was left at 课程表, but a course opened by a link has to begin with its
  // introduction.
  await expect(app.page.getByRole('tab', { name: '简介' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});
