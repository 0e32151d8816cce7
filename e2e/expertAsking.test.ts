import { expect, test } from './harness';

test('a member puts a question, whose first reply is lost', async ({ app }) => {
  const { page } = app;
  await app.openSignedIn({ kind: '101', link: 'orlesk://QuestionAnswerNavi' });
  await app.tap('专家支招');
  await app.tap('去提问');
  await app.sees('01. 孩子性别');
  await app.scrollTo('确认提交');
  await app.tap('确认提交');
  await app.sees('第2、3、4、5、6、7、8、9、10题');
  await expect(page.getByText('第2、3、4、5、6、7、8、9、10题')).toBeHidden();
  await app.tap('点击选择');
  await app.tap('确定');
  await app.tap('未入园');
  await app.tap('独生子女');
  await app.tap('情绪管理');
  const texts = page.getByRole('textbox');
  const answers = [
    '一洗澡就拖拉',
    '昨晚八点，他去客厅玩积木了。',
    '客厅',
    '爸爸和我',
    '他想多玩一会儿',
  ];
  for (const [place, answer] of answers.entries()) await texts.nth(place).fill(answer);
  await app.tap('确认提交');
  await app.sees('确定要提交此问题吗?');
  await app.trouble({ path: '/expert/v1/put_question', late: 15_000 });
  await app.tap('确定提交');
  await expect(page.getByRole('button', { name: '确认提交' })).toBeEnabled({ timeout: 20_000 });
  await app.endTrouble();
  await app.tap('确认提交');
  await app.sees('本期已提问，是否再次提问?');
  await app.tap('仍要提交');
  await app.sees('恭喜，您的育儿难题已提交');
  await app.tap('好的，以上信息我都知道了');
  await app.sees(/^专家最晚/);
  await expect(app.text('去提问')).toBeHidden();
});
