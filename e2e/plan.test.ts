/*
 * Goes through study plans, quizzes, course tests and a challenge, from the first question to the
 * result or reward. One helper answers question after question, so a test spells out how many
 * there are and where it turns back. Some answers of the service are delayed or made to fail, to
 * see that loading, retrying and leaving cost the parent nothing.
 */
import { expect, test, type Client } from './harness';

/** Answers the question that is shown with its first option, and goes on. */
async function answer(app: Client, button: '下一题' | '提交') {
  // Questions come with radio buttons or with checkboxes. The two locators are joined, so the
  // helper need not know which kind is shown.
  await app.page.getByRole('radio').or(app.page.getByRole('checkbox')).first().tap();
  await app.tap(button);
}

test('a member follows a plan to its quiz', async ({ app }) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://AccompanyingStudyPlan' });
  await app.tap('情绪管理');
  await app.sees('第1周：看见情绪');
  await app.tap('听课：好好说话：让孩子愿意听的沟通课');
  await app.sees('亲，每天0点课程自动解锁，到了学习时间再来呦~');
  await app.tap('好的，我知道了');
  await app.tap('解析：认识情绪小怪兽');
  await app.tap('点击展开');
  await app.sees('点击收起', '音频解析');
  await app.page.getByRole('img').last().tap();
  // Turned on its side while the picture is open: saving must work there too, and the view must
  // survive the turn back.
  await app.page.setViewportSize({ width: 844, height: 390 });
  await app.tap('保存图片');
  await app.sees('图片保存成功');
  await app.page.setViewportSize({ width: 390, height: 844 });
  await app.tap('关闭');
  await expect(app.text('保存图片')).toBeHidden();
  await app.back();
  // Covered screens may hold the same words, so the first visible match is taken. It is looked up
  // again when the quiz is reopened after the failure.
  const quiz = app.page.getByText('模块测验').filter({ visible: true }).first();
  await quiz.tap();
  await app.sees('开始答题');
  await app.trouble({ path: '/accompany/eval_questions', code: 5, times: 1 });
  await app.tap('开始答题');
  await app.sees('点击重新加载');
  await app.back();
  await quiz.tap();
  await app.tap('开始答题');
  // Five answers lead from question 1 to question 6 of 6. One step back shows 05/06, and the last
  // question is then answered with the submit button.
  for (const _question of [1, 2, 3, 4, 5]) await answer(app, '下一题');
  await app.tap('上一题');
  await app.sees('05/06');
  await app.tap('下一题');
  await answer(app, '提交');
  await app.sees('答题结果', '继续学习');
  await app.tap('查看答案');
  await app.sees(/^正确答案：/);
  await app.back();
  await app.tap('继续学习');
  await app.sees('第1周：看见情绪');
});

/**
 * The link carries num=3, and the tests below accordingly answer twice with "next" and once with
 * "submit".
 */
const COURSE_TEST =
  'orlesk://ExercisesHome?courseID=2&courseName=情绪&num=3&name=小满妈妈&remainNum=5';

test('the test after a course costs one try, however slow the network', async ({ app }) => {
  await app.openSignedIn({ link: COURSE_TEST });
  await app.trouble({ path: '/course/v1/eval_start', late: 5000 });
  await app.tap('开始答题');
  await app.sees(/^01/);
  await answer(app, '下一题');
  await answer(app, '下一题');
  // Leaving midway asks first. Thinking it over must return to the third question with the test
  // still running.
  await app.page.getByRole('button', { name: '返回' }).last().tap();
  await app.tap('再想想');
  await answer(app, '提交');
  await app.sees('很遗憾');
  // Start was tapped once and the answer took five seconds, so a second request would mean a
  // second try spent.
  expect(await app.requests('/course/v1/eval_start')).toHaveLength(1);
  await app.tap('再测一次');
  await app.tap('确定');
  // While the new try is being fetched the start button is out of reach, so it cannot be spent
  // twice.
  await expect(app.page.getByRole('button', { name: '开始答题' })).toBeDisabled();
  await app.sees(/^01/);
});

test('who has passed a test shows it to friends', async ({ app }) => {
  await app.openSignedIn({ link: COURSE_TEST });
  // The test picks first options without knowing the solutions, so the result is set to no
  // mistakes.
  await app.trouble({ path: '/course/v1/eval_commit', data: { incorrect_num: 0 } });
  // One second of delay makes the loading notice visible long enough to be seen.
  await app.trouble({ path: '/course/v1/eval_share', late: 1000 });
  await app.tap('开始答题');
  await answer(app, '下一题');
  await answer(app, '下一题');
  await answer(app, '提交');
  await app.tap('生成海报');
  await app.sees('加载中...');
  await app.tap('保存图片');
  await app.sees('图片保存成功', '查看答案');
});

test('who has learned the challenge claims its reward', async ({ app }) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://ChallengeDetail' });
  await app.tap('立即参加挑战');
  await app.tap('领取奖励');
  await app.tap('复制链接');
  await app.sees('复制成功！');
  await app.back();
  // After the claim the screen below must offer a look at the reward instead of claiming it again.
  await app.sees('查看奖励');
});
