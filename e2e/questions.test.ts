import { expect, test } from './harness';

test('a parent asks the others and finds the question again', async ({ app }) => {
  const { page } = app;
  await app.openSignedIn({ link: 'orlesk://QuestionAnswerNavi' });
  await app.tap('问题求助');
  await page.getByRole('button', { name: '学习习惯', exact: true }).tap();
  await expect(app.text('爸爸一陪就吵架，怎么办')).toBeHidden();
  await page.getByRole('button', { name: '我要提问' }).last().tap();
  await page.getByPlaceholder('标题（必填，2-40字）').fill('孩子不肯自己睡');
  await page.getByPlaceholder(/在此填写问题/).fill('每天晚上都要陪到十点，一离开就醒，怎么办呢？');
  await app.tap('发布');
  await app.sees('请至少添加一个问题标签');
  await app.tap('添加标签');
  await page.getByRole('checkbox', { name: '吃饭睡觉' }).tap();
  await app.tap('完成');
  await app.tap('发布');
  await app.sees('发布成功！');
  await app.back();
  await app.sees('问题求助', '孩子不肯自己睡');
  await app.back();
  await app.tap('我的提问');
  await app.sees('孩子不肯自己睡', '0人关心  0个回答');
});
