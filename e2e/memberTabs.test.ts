/*
 * Tests the tabs 课程会员 and 家庭教育陪跑营, mostly as a member. The catalogue below the head slides up over
 * it, and the height of the heading 育儿课程 serves as the gauge for how far it has gone. Which tab or
 * class is chosen is read from the `tab` role. The other tests follow the question of the week,
 * from picking a child to the form in its iframe, and check that the tabs take in what the service
 * tells them later.
 */
import { expect, test } from './harness';

test('a member finds a course pack by its class', async ({ app }) => {
  await app.openSignedIn({ kind: '102' });
  await app.trouble({ path: '/course/v2/memberList', late: 1500 }); // the first tap comes before the packs
  await app.tap('课程会员');
  const chosen = (name: string | RegExp) => app.page.getByRole('tab', { name, selected: true });
  await expect(chosen('新手父母')).toBeVisible();

  await app.page.getByRole('button', { name: '学习能力', exact: true }).tap();
  await expect(app.text('专注力养成记')).toBeInViewport();
  await expect(chosen('专注力')).toBeVisible();
  // The distance from the upper edge of the window: small when the catalogue covers the head,
  // larger when it has slid down again.
  const top = async () => (await app.text('育儿课程').boundingBox())!.y;
  await expect.poll(top).toBeLessThan(120); // over the banner

  await app.scrollTo('害羞的孩子交朋友');
  await expect(chosen(/自信与勇气|同伴交往/)).toBeVisible(); // as far as the wheel has turned
  await app.page.getByRole('button', { name: '早期养育', exact: true }).tap();
  await app.page.mouse.wheel(0, -200);
  // Turning the wheel back must uncover the head again, even right after a jump to a class.
  await expect.poll(top).toBeGreaterThan(170);

  await app.tap('从容父母的第一年');
  await expect(app.text('育儿课程')).toBeHidden();
});

test('courses and lectures slide over the head of the tab, each with what stands beside them', async ({
  app,
}) => {
  // Makes 24 kinds, 第0类 to 第23类 with ids 11 to 34, enough for their column to scroll by itself.
  const list = Array.from({ length: 24 }, (_, place) => ({ id: 11 + place, name: `第${place}类` }));
  await app.openSignedIn({ kind: '101' });
  await app.trouble({ path: '/live/v1/kinds', data: { list } });
  await app.tap('家庭教育陪跑营');
  await app.sees('每周答疑', '新手父母');
  const { mouse } = app.page;
  const top = async () => Math.round((await app.text('育儿课程').boundingBox())!.y);
  // Taken before anything is scrolled: the lower of the two places where the catalogue comes to
  // rest, the upper one being 98.
  const low = await top();
  // A turn of the wheel can be lost while something still moves, so it is repeated until the
  // heading rests at `place`. Repeating does no harm, since the catalogue goes no further than its
  // two resting places.
  const scroll = (by: number, place: number) =>
    expect(async () => {
      await mouse.move(250, 600);
      await mouse.wheel(0, by);
      await expect.poll(top, { timeout: 2000 }).toBe(place);
    }).toPass();
  const chosen = (name: string) => app.page.getByRole('tab', { name, selected: true });

  await scroll(300, 98);
  await app.tap('直播讲座');
  await expect(chosen('第0类')).toBeVisible();
  await scroll(-100, low);
  await app.tap('第2类');
  await expect(chosen('第2类')).toBeVisible();
  await scroll(100, 98);
  // At x = 40 the pointer is over the column of kinds; `scroll` works at x = 250, over the
  // lectures.
  await mouse.move(40, 600);
  await mouse.wheel(0, 900);
  await expect(app.text('第0类')).not.toBeInViewport();
  await scroll(-9000, low);
  // The kinds had been scrolled away by hand. When the lectures are back at their beginning, the
  // column must bring the chosen kind into view again.
  await expect(chosen('第0类')).toBeInViewport();

  await app.tap('育儿课程');
  await scroll(100, 98);
  await scroll(-9000, low);
});

test('a camp member asks the question of the week for a child', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap('家庭教育陪跑营');
  await app.tap('去提问');
  await app.sees('选择孩子');
  // Tapped without a child on purpose: the panel must ask for one instead of going on.
  await app.tap('去提问');
  await app.sees('请先选择您要提问的孩子信息');
  await app.tap('小满');
  await app.tap('去提问');
  const page = app.page.frameLocator('iframe');
  await page.getByText('提交问题').tap();
  await expect(page.getByText('问题已提交')).toBeVisible();
  await app.back();
  // After the question has been sent, the button behind must have turned from 去提问 to 查看提问.
  await app.sees('查看提问');
  await app.happens('openLink', 'orlesk://QuestionAnswerNavi');
  await app.sees('等待回复');
});

test('who is no camp member is invited to join', async ({ app }) => {
  await app.openSignedIn();
  await app.tap('家庭教育陪跑营');
  // The same button that opens the choice of a child for a camp member brings an invitation here.
  await app.tap('去提问');
  await app.tap('去加入');
  await app.sees('陪跑营权益');
});

test('a marked child counts as the service tells it last', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  // `intact: false` makes the service call this child's details incomplete, so the form isn't
  // reached at first.
  const child = { id: 1, name: '小满', sex: 2, birth: '', avatar: '', intact: false };
  await app.trouble({ path: '/column/v1/qaUserChildren', data: { list: [child] } });
  await app.tap('家庭教育陪跑营');
  await app.tap('去提问');
  await app.tap('小满');
  await app.page.getByRole('button', { name: '修改孩子信息' }).tap();
  await app.sees('编辑孩子信息');
  await app.endTrouble();
  await app.back();
  await app.tap('去提问');
  await app.sees('选择孩子');
  // The child isn't tapped again: the mark has stayed, but it must now stand for the fresh
  // details, or the form wouldn't open.
  await app.tap('去提问');
  await expect(app.page.frameLocator('iframe').getByText('提交问题')).toBeVisible();
});

test('the catalogue keeps to the top when what it lies over gets lower', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap('家庭教育陪跑营');
  await app.sees('每周答疑');
  await app.page.getByRole('button', { name: '学习能力', exact: true }).tap();
  const top = async () => Math.round((await app.text('育儿课程').boundingBox())!.y);
  await expect.poll(top).toBe(98);

  // The status -1 takes 每周答疑 out of the head. The app asks for it when it returns to the
  // foreground, so the trouble is set before that.
  await app.trouble({ path: '/home/v2/memberInfo', data: { qa_tips: { status: -1 } } });
  await app.happens('setAppState', 'background');
  await app.happens('setAppState', 'active');
  await expect(app.text('每周答疑')).toBeHidden();
  // With a lower head there is less to scroll over; the catalogue must stay at 98 and not slip
  // with it.
  await expect.poll(top).toBe(98);
});

test('a camp member finds the lectures, and what other parents ask', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap('家庭教育陪跑营');
  const lectures = app.page.getByRole('tab', { name: '直播讲座' });
  // Goes from the picture to the element around it, because a tap on the mark has to choose the
  // tab as well.
  await lectures.locator('img').locator('..').tap(); // the mark beside the name
  await expect(lectures).toHaveAttribute('aria-selected', 'true');

  await app.happens('openLink', 'orlesk://QuestionAnswerNavi');
  await app.tap('问题求助');
  await expect(app.page.getByRole('tab', { name: '问题求助', selected: true })).toBeVisible();
});
