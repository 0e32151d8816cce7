/*
 * Journeys through the experts' answers: unlocking one by a share or a membership, listening to
 * it, and choosing among questions when the service fails. Troubles are set just before the step
 * that they should hit and, where the parent recovers, ended before the retry.
 */
import { expect, test } from './harness';

/**
 * Names match in part by default; exact keeps out buttons whose name merely contains 播放.
 */
const play = { name: '播放', exact: true };

test('a parent finds an answer, unlocks it by a share and listens on the way @submits', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://AnswerTabHome' });
  await app.tap('专家支招');
  await app.page.getByRole('tab', { name: '情绪管理' }).tap();
  await app.tap('积木一倒就大哭，劝也劝不住');
  await app.page.getByRole('button', play).tap();
  await app.sees(/请升级为高级会员再进行回听哦/);
  await app.back();

  await app.tap('分享可解锁');
  await app.tap('微信好友');
  await app.vendorSays('取消');
  await app.sees('取消分享', '分享可解锁');
  // The cancelled share must not be counted at the service, as it unlocks nothing.
  expect(await app.requests('/expert/v1/share_count_incr')).toEqual([]);

  await app.tap('分享可解锁');
  await app.tap('微信好友');
  await app.vendorSays('已发送');
  await app.sees('分享解锁成功', '没有用');

  await app.page.getByRole('button', play).tap();
  await app.sees(/00:01\/00:39/);
  await app.happens('setAppState', 'background');
  // The clock stood at 00:01 when the app went to the background, so reaching 00:03 shows that the
  // sound goes on there.
  await app.sees(/00:03\/00:39/);
  const [notified] = await app.deeds('playbackNotification');
  expect(notified).toMatchObject({ name: '积木一倒就大哭，劝也劝不住' });

  await app.happens('setAppState', 'active');
  await app.tap('有用');
  await expect(app.page.getByRole('button', { name: '有用', pressed: true })).toBeVisible();
});

test('who has become a member is let in on the way back', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://ExpertQuestionDetail?id=3' });
  await app.tap('加入陪跑营解锁全部锦囊');
  await expect(app.text('加入陪跑营解锁全部锦囊')).toBeHidden();
  // Set while the membership screen is on top: only if the question is asked for again on the way
  // back does the new access show.
  await app.trouble({ path: '/expert/v1/question_info', data: { link_access: true } });
  await app.back();
  await app.sees('没有用');
});

test('a choice whose answers can not be had is taken back', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://ExpertHome?id=3' });
  await app.sees('每天哄睡要两个小时');
  await app.trouble({ path: '/expert/v1/top', code: 2000 }); // only what stands above the answers
  await app.tap('0-6岁');
  await app.sees('写作业离不开人，一走开就玩橡皮');
  await app.trouble({ path: '/expert/v1/questions', code: 2000, msg: '请稍后再试' });
  await app.tap('青春期');
  // The answers of the earlier choice stay on the screen, and no tab may claim that the failed one
  // was taken.
  await app.sees('请稍后再试', '写作业离不开人，一走开就玩橡皮');
  await expect(app.page.getByRole('tab', { selected: true })).toHaveCount(0);
});

test('who starts without a connection gets the experts with their answers', async ({ app }) => {
  // Comes before the start, so that the first requests fail already. The pattern covers the
  // experts, their topics and their answers together.
  await app.trouble({ path: '/expert/v1/*', drop: true });
  await app.openSignedIn({ link: 'orlesk://ExpertHome' });
  await app.sees('点击重新加载');
  await app.endTrouble();
  await app.tap('点击重新加载');
  await app.sees('积木一倒就大哭，劝也劝不住', '来自知名学府的儿童教育专家');
  await expect(app.page.getByRole('tab', { name: '情绪管理' })).toBeVisible();
});
