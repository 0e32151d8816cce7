/*
 * Journeys that send a question to the experts when the first answer gets lost. askInVain() fills
 * in the form and submits it so that the service has the question while the client reports a
 * timeout. Both journeys go on from there, one with the same question and one with a changed text.
 */
import { type Client, expect, test } from './harness';

const ANSWERS = [
  '一洗澡就拖拉',
  '昨晚八点，他去客厅玩积木了。',
  '客厅',
  '爸爸和我',
  '他想多玩一会儿',
];

/** Puts a question to the experts, who have it, while the parent hears nothing. */
async function askInVain(app: Client) {
  const { page } = app;
  await app.openSignedIn({ kind: '101', link: 'orlesk://QuestionAnswerNavi' });
  await app.tap('专家支招');
  await app.tap('去提问');
  await app.sees('01. 孩子性别');
  await app.scrollTo('确认提交');
  await app.tap('确认提交');
  // Question 1 is missing from the list, as it already has an answer when the form opens.
  await app.sees('第2、3、4、5、6、7、8、9、10题');
  await expect(page.getByText('第2、3、4、5、6、7、8、9、10题')).toBeHidden();
  await app.tap('点击选择');
  await app.tap('确定');
  await app.tap('未入园');
  await app.tap('独生子女');
  await app.tap('情绪管理');
  const texts = page.getByRole('textbox');
  // Filled in by position: ANSWERS[0] goes into the first text field, and so on down the form.
  for (const [place, answer] of ANSWERS.entries()) await texts.nth(place).fill(answer);
  await app.tap('确认提交');
  await app.sees('确定要提交此问题吗?');
  // Longer than the client waits, so it gives up although the question has arrived.
  await app.trouble({ path: '/expert/v1/put_question', late: 15_000 });
  await app.tap('确定提交');
  await app.sees('服务请求超时');
  await app.endTrouble();
}

test('a question whose answer is lost counts once', async ({ app }) => {
  await askInVain(app);
  await app.tap('确认提交');
  await app.sees('恭喜，您的育儿难题已提交');
  await app.tap('好的，以上信息我都知道了');
  // 去提问 is still offered, so the repeated submission has used up one question and not two.
  await app.sees(/^专家最晚/, '去提问');
});

test('a question that was changed meanwhile is another one', async ({ app }) => {
  await askInVain(app);
  await app.page.getByRole('textbox').first().fill('一洗澡就哭');
  await app.tap('确认提交');
  await app.sees('本期已提问，是否再次提问?');
  await app.tap('仍要提交');
  await app.sees('恭喜，您的育儿难题已提交', '您的咨询排号');
  await app.tap('好的，以上信息我都知道了');
  await app.sees(/^专家最晚/);
  // Now two questions have been counted, and no further one is offered.
  await expect(app.text('去提问')).toBeHidden();
});
