/*
 * Follows a parent through the topics to a kit, by tab, topic and age, and on to unlocking it; a
 * second test sends a link to one topic while another is open.
 */
import { expect, test } from './harness';

test('a parent finds a kit for their child and unlocks it @submits', async ({ app }) => {
  await app.openSignedIn();
  await app.tap('知识');
  await app.tap('最新');
  await app.sees('新裙子，只穿了一天');
  await app.tap('更多');
  await app.tap('写作业');
  await app.sees('一道题讲了三遍，我先吼了');
  await app.tap('选择年龄');
  await app.tap('8岁');
  await app.tap('选好了');
  await expect(app.text('一道题讲了三遍，我先吼了')).toBeHidden();
  await app.page.waitForTimeout(500); // the rows under a panel are deaf until it has gone
  // The same text may stand in more than one place in the document; `last` takes the one furthest
  // down.
  await app.page.getByRole('button').filter({ hasText: '作业写到十点，越催越慢' }).last().tap();
  await app.sees('加入陪跑营解锁全部锦囊', '你还剩余2次解锁机会');
  await app.tap('免费解锁');
  // The count has to fall by one, from 2 before the tap to 1 after it.
  await app.sees('解锁成功', '解锁成功，你还剩余1次解锁机会');
  await expect(app.text('加入陪跑营解锁全部锦囊')).toBeHidden();
  await app.back();
  await app.sees('育儿话题');
});

test('a link leads to its topic also where another one is open', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://Question?tid=1' });
  await app.sees('情绪管理');
  await app.tap('选择年龄');
  await app.tap('8岁');
  await app.tap('选好了');
  await expect(app.text('一说“不行”，他就躺在地上打滚')).toBeHidden();
  // The age chosen above has already changed the open list, so this link must replace the topic on
  // a screen that is in use.
  await app.happens('openLink', 'orlesk://Question?tid=3');
  await app.sees('亲子沟通', '关上房门，一句话也不想说');
});
