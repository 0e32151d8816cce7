/*
 * Plays out the life of a question in the client: asking, tagging, answering, accepting, searching
 * and deleting, with a screen's link as the way in. `app` is the parent under test, and the first
 * test adds a second client as the parent who answers. Where timing or a refusal matters,
 * `trouble` changes the replies of one path, and it has to be set before the step that sends the
 * request. Waits for a response are likewise begun before the tap that causes it and awaited
 * afterwards. Much of what is checked is what must not happen, such as a list that jumps or a
 * notice told twice.
 */
import { Client, expect, test } from './harness';

test('parents ask and answer each other, and are told of it once @submits', async ({
  app,
  browser,
}) => {
  const { page } = app;
  // The last digits of the phone number set this question apart from others in the list, so that a
  // tap on the title alone finds it. The answering parent later sees the same digits in the name
  // 家长….
  const title = `孩子不肯自己睡${app.phone.slice(-4)}`;
  await app.openSignedIn({ link: 'orlesk://QuestionAnswerNavi' });
  await app.tap('我的提问');
  await app.sees('暂无提问');
  await app.tap('问题求助');
  await page.getByRole('button', { name: '学习习惯', exact: true }).tap();
  // The list has to be narrowed to the chosen tag, so a question without it goes.
  await expect(app.text('爸爸一陪就吵架，怎么办')).toBeHidden();
  await page.getByRole('button', { name: '我要提问' }).last().tap();
  await page.getByPlaceholder('标题（必填，2-40字）').fill(title);
  await page
    .getByPlaceholder(/在此填写问题/)
    .fill('每天晚上都要陪到十点，\n一离开就醒，怎么办呢？');
  // The first try has no tag and must be refused with the form kept: the second 发布 below relies on
  // the title and text typed here.
  await app.tap('发布');
  await app.sees('请至少添加一个问题标签');
  await app.tap('添加标签');
  await page.getByRole('checkbox', { name: '吃饭睡觉' }).tap();
  await app.tap('完成');
  await app.tap('发布');
  await app.sees('发布成功！');
  await app.back();
  await app.sees('问题求助', title);

  // A page made by the browser itself gets its own context, so the second parent's storage and
  // sign-in stay apart from those of `app`.
  const other = new Client(await browser.newPage());
  await other.openSignedIn({ link: 'orlesk://HelpAnswerHome' });
  await other.tap(title);
  await other.tap('回答');
  await other.page.getByPlaceholder(/填写回答内容/).fill('先陪十分钟，再约好五分钟后回来看他。');
  await other.tap('添加课程');
  await other.page.getByPlaceholder('搜索课程、话题').fill('作业');
  await other.page.keyboard.press('Enter');
  await other.tap('别催了，孩子自己会写作业');
  await other.tap('发布');
  await other.sees('发布成功！成长积分+5', '全部回答 共1条', '别催了，孩子自己会写作业');
  // The name is set only after the answer was posted, yet the messages below are expected to call
  // its author 月亮船.
  await other.open('orlesk://PersonalInfoIndex');
  await other.page.getByLabel('昵称').fill('月亮船');
  await other.tap('保存');
  await other.sees('信息保存成功');

  await app.open();
  // Both kinds of message are opened from here, the coupon reminder and the answer. The mark for
  // unread ones is expected to be gone afterwards.
  await page.getByRole('button', { name: '消息，有未读' }).tap();
  await app.tap('优惠券提醒');
  await app.sees('我的优惠券');
  await app.back();
  await app.tap('月亮船回答了您的问题');
  await app.tap(/^月亮船回答了您发布的/);
  await app.sees('详情', '月亮船', '先陪十分钟，再约好五分钟后回来看他。');
  await app.requests();
  await app.open();
  await app.sees('直播预告');
  // Without `exact` the name would also match 消息，有未读, and the check would pass with the mark still
  // there.
  await expect(page.getByRole('button', { name: '消息', exact: true })).toBeVisible();

  await app.open('orlesk://QuestionAnswerNavi');
  await app.tap('我的提问');
  await app.tap(title);
  await app.tap('采纳');
  await app.tap('确认');
  await app.tap('回复');
  await page.getByPlaceholder('填写回复内容（10~2000字）').fill('谢谢您，今晚就试试看！');
  await app.tap('发布');
  await app.sees('回复成功！', '取消采纳', '提问者');
  await other.open('orlesk://PersonalMessage');
  await other.sees('您的回答被采纳了', `家长${app.phone.slice(-4)}回复了您`);
  await other.page.close();
  await page.getByRole('button', { name: '更多' }).tap();
  await app.tap('修改问题');
  // The form has to bring the question's tag along. Otherwise the 发布 that follows would be
  // refused, as the first one was.
  await app.sees('吃饭睡觉');
  await app.tap('发布');
  // 取消采纳 shows that the accepted answer is still accepted after the question was edited.
  await app.sees('发布成功！', '取消采纳');
  await page.getByRole('button', { name: '更多' }).tap();
  await app.tap('删除问题');
  await app.tap('确认');
  await app.sees('删除成功', '我的提问', '暂无提问');
});

test('who cares about a question far down the list comes back to it', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://HelpAnswerHome' });
  const title = '孩子说谎说作业写完了';
  await app.scrollTo(title);
  // Other parents ask meanwhile, too: a question more above it mustn't push this one out of sight.
  await app.text(title).evaluate((row) => row.scrollIntoView({ block: 'center' }));
  await app.tap(title);
  await app.sees('详情');
  // The wait starts before the tap, because a reply that came before anyone listened would be
  // missed. The same goes for `renewed` below.
  const changed = app.page.waitForResponse('**/qanda/care');
  await app.page.getByRole('button', { name: '关心' }).tap();
  expect((await (await changed).json()).data).toEqual({ active: true });
  const renewed = app.page.waitForResponse('**/qanda/home');
  await app.back();
  // Checked twice: at once on return, and again after the list's new reply has had a second to be
  // drawn, since either could move the question out of view.
  await expect(app.text(title)).toBeInViewport();
  await renewed;
  await app.page.waitForTimeout(1000);
  await expect(app.text(title)).toBeInViewport();
});

test('questions stay where they are when the hot ones above them arrive', async ({ app }) => {
  // Two seconds' delay lets the questions be drawn and measured while the tags are still on their
  // way.
  await app.trouble({ path: '/qanda/v1/tags', late: 2000 });
  const tags = app.page.waitForResponse('**/qanda/v1/tags');
  await app.openSignedIn({ link: 'orlesk://HelpAnswerHome' });
  const question = app.text('孩子写作业总要人陪，怎么慢慢放手？');
  const place = (await question.boundingBox())?.y;
  await tags;
  await expect(app.page.getByRole('button', { name: '学习习惯', exact: true })).toBeVisible();
  // `toBe` allows no shift at all, so the room for the tags must be there before they are.
  expect((await question.boundingBox())?.y).toBe(place);
});

test('deleting an answer hides none of the others, nor the next one @submits', async ({ app }) => {
  const { page } = app;
  await app.openSignedIn({ link: 'orlesk://AnswerDetail?ask_id=4' });
  await app.sees('全部回答 共5条');
  // The second round matters most: an answer posted after a deletion must show up too. Each round
  // goes from 5 to 6 and back to 5, so one's own answer is the only one with 删除回答 when that is
  // tapped.
  for (const answer of ['我们家也是这样，慢慢来就好了。', '我们家是先定好时间的，很管用。']) {
    await app.tap('回答');
    await page.getByPlaceholder(/填写回答内容/).fill(answer);
    await app.tap('发布');
    await app.sees('全部回答 共6条', answer);
    await page.getByRole('button', { name: '删除回答' }).tap();
    await app.tap('确认');
    await app.sees('删除成功', '全部回答 共5条');
  }
  await app.scrollTo(/^爸爸妈妈要先商量好/);
});

test('a link leads to its question also where another one is open', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://HelpAnswerHome' });
  await app.tap('孩子写作业总要人陪，怎么慢慢放手？');
  await app.sees('详情');
  // The details are already on the screen with another question, so the link must replace what
  // they show and not merely bring them forward.
  await app.happens('openLink', 'orlesk://AnswerDetail?ask_id=2');
  await app.sees('详情', '三岁半不肯去幼儿园，哭了两周');
});

test('an answer goes along as it was when it was posted, and closes its form under another screen', async ({
  app,
}) => {
  const ANSWER = '我们家也是这样，慢慢来就好了。';
  await app.openSignedIn({ link: 'orlesk://AnswerDetail?ask_id=7' });
  await app.tap('回答');
  const text = app.page.getByPlaceholder(/填写回答内容/);
  await text.fill(ANSWER);
  // Set once the question is loaded, so that only the posting is slow. The three seconds leave
  // time to type into the form and to open another screen before the reply comes.
  await app.trouble({ path: '/qanda/ans', late: 3000 });
  await app.tap('发布');
  // `force` skips the checks whether the field can be tapped, which could otherwise hold up the
  // test while the answer is being sent.
  await text.tap({ force: true });
  await app.page.keyboard.type('这句来晚了。');
  await expect(text).toHaveValue(ANSWER);
  await app.happens('openLink', 'orlesk://AnswerSearchCourse');
  await app.sees('发布成功！成长积分+5');
  // Leaving the search has to uncover the question with its new answer, not the form, which must
  // have closed beneath it.
  await app.tap('取消');
  await app.sees('详情', ANSWER);
});

test('a parent searches what others and the experts have answered', async ({ app }) => {
  const { page } = app;
  await app.openSignedIn({ link: 'orlesk://AnswerSearchQuestion?keyword=作业&reload=1' });
  await app.sees('互助问答相关内容', '专家支招相关内容');
  const more = page.getByText('查看更多');
  // `count` doesn't wait, so the sections must have been seen first. One tap unfolds one section
  // and takes its button away: of two buttons, one would be left.
  const offered = await more.count();
  await more.first().tap();
  await expect(more).toHaveCount(offered - 1);
  await app.tap('孩子说谎说作业写完了');
  await app.sees('详情');
  await app.back();
  await page.getByPlaceholder('搜索你感兴趣的问题').fill('没有人问过');
  await page.keyboard.press('Enter');
  await app.sees('没有找到对应内容');
});

test('what has become of a message is told when it leads to its question, and not again', async ({
  app,
}) => {
  const { page } = app;
  const GONE = '该回复已被删除！';
  // No `times` is given, so later replies carry the same `tip_error` as the first. The notice must
  // therefore be held back by the client.
  await app.trouble({ path: '/qanda/askDetail', data: { tip_error: 2 } });
  await app.openSignedIn({ link: 'orlesk://AnswerDetail?ask_id=5&message_id=3' });
  await app.sees(GONE);
  await app.tap('确认');
  await app.tap('回答');
  await page.getByPlaceholder(/填写回答内容/).fill('我们家也是这样，慢慢来就好了。');
  await app.tap('发布');
  await page.getByRole('button', { name: '删除回答' }).tap();
  await app.tap('确认');
  await app.sees('删除成功');
  // Opening, posting and deleting each load the question, which makes at least three requests.
  // With fewer, the hidden notice would prove nothing.
  expect((await app.requests('/qanda/askDetail')).length).toBeGreaterThan(2);
  await expect(app.text(GONE)).toBeHidden();
  // The question is the same but the message is another, so its notice is due again.
  await app.happens('openLink', 'orlesk://AnswerDetail?ask_id=5&message_id=4');
  await app.sees(GONE);
});

test('a question that can’t be shown says why, and comes with a retry unless it is gone', async ({
  app,
}) => {
  const path = '/qanda/askDetail';
  // Only the first request is refused, so the retry gets the real question.
  await app.trouble({ path, times: 1, code: 2000, msg: '该问题正在审核中' });
  await app.openSignedIn({ link: 'orlesk://AnswerDetail?ask_id=4' });
  await app.sees('详情', '该问题正在审核中');
  await app.tap('点击重新加载');
  await app.sees(/^全部回答 共/); // others may be answering
  await app.page.getByRole('button', { name: '分享' }).tap();
  await app.vendorSays('取消');
  // A toast that is yet to come counts as hidden, so the check waits half a second first.
  await app.page.waitForTimeout(500);
  await expect(app.text('请确保微信为最新版本')).toBeHidden();
  await app.happens('openLink', 'orlesk://AnswerDetail?ask_id=99999');
  await app.sees('该问题已被发布者删除');
  await expect(app.text('点击重新加载')).toBeHidden();
});
