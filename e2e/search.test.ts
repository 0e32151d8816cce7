/*
 * Searches from the field, from suggestions, from the history and by links, and checks that
 * keyword, tab and results stay in step. Replies that are late or refused are arranged just before
 * the step that needs them. Buying a membership on the way borrows its taps from `SALES`, which
 * stop at the vendor, so the test itself says how the payment ends.
 */
import { expect, test, type Client } from './harness';
import { SALES } from './sales';

/**
 * An earlier screen may still be in the page beneath, so the last match is taken.
 */
const field = (app: Client) => app.page.getByPlaceholder('搜索您感兴趣的问题').last();
const tab = (app: Client, name: string) => app.page.getByRole('tab', { name }).last();

test('a parent types, picks a suggestion and searches everything', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  await app.page.getByRole('search').first().tap();
  // The reply for 情绪 is held for 700 ms, while 孩子 is typed after about 400. The older suggestions
  // thus arrive last and must not replace the newer ones.
  await app.trouble({ path: '/search/v1/lenovo', late: 700, times: 1 });
  await field(app).fill('情绪');
  await app.page.waitForTimeout(400);
  await field(app).fill('孩子');
  await app.sees('讲座');
  await app.tap('查看更多');
  await expect(tab(app, '课程')).toHaveAttribute('aria-selected', 'true');
  await tab(app, '专栏').tap();
  await app.page
    .getByRole('button', { name: /点击查看全部$/, expanded: false })
    .last()
    .tap();
  await app.sees(/人学过/);
  await field(app).fill('外星人，飞船');
  await field(app).press('Enter');
  await app.sees('没有找到对应内容', '为您推荐孩子所处年龄段的成长规律课程');
  await field(app).fill('');
  await app.sees('历史搜索');
  await app.tap('孩子');
  await expect(tab(app, '全部')).toHaveAttribute('aria-selected', 'true');
});

test('a source that fails is left out, and a visitor comes back to the results', async ({
  app,
}) => {
  await app.openAsVisitor('orlesk://Search');
  // Only the columns' source is refused; courses and talks must still be shown.
  await app.trouble({ path: '/course_pack/v1/search', code: 2000 });
  await app.tap('青春期');
  await app.sees('课程', '讲座');
  await app.tap('分享');
  await app.signIn();
  await expect(field(app)).toHaveValue('青春期');
  await expect(tab(app, '全部')).toHaveAttribute('aria-selected', 'true');
});

test('who becomes a member on the way finds no old offers among the results', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://Search' });
  await field(app).fill('作业');
  await field(app).press('Enter');
  await tab(app, '专栏').tap();
  // This offer is for those who are not members yet. After the purchase the same tab must say
  // 立即学习, so the results can't be the ones kept from before.
  await app.sees('加入陪跑营免费学');
  await app.happens('openLink', 'orlesk://VipNewHome');
  await SALES.年度会员.pay(app, '微信');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
  await app.back();
  await expect(tab(app, '专栏')).toHaveAttribute('aria-selected', 'true');
  await app.sees('立即学习');
});

test('the last of two terms is searched, and a retry still leads to the kits', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://Search' });
  await field(app).fill('作业,孩子');
  await field(app).press('Enter');
  await app.sees('课程', '育儿锦囊');
  await field(app).fill('的');
  await app.sees('锦囊');
  // Only one course search fails, so the retry succeeds. It must still end at the kits, the tab
  // that 查看更多 was leading to.
  await app.trouble({ path: '/course/v1/search', code: 2000, times: 1 });
  await app.tap('查看更多');
  await app.tap('点击重新加载');
  await expect(tab(app, '育儿锦囊')).toHaveAttribute('aria-selected', 'true');
});

/**
 * For each screen, the placeholder of its field and the parameter its link carries beside the
 * keyword.
 */
const SEARCHES = {
  Search: ['搜索您感兴趣的问题', 'type=search'],
  AnswerSearchQuestion: ['搜索你感兴趣的问题', 'reload=1'],
  AnswerSearchCourse: ['搜索课程、话题', 'reload=1'],
};

for (const [screen, [placeholder, atOnce]] of Object.entries(SEARCHES))
  test(`a link searches also where ${screen} is open for something else`, async ({ app }) => {
    const link = (keyword: string) => `orlesk://${screen}?keyword=${keyword}&${atOnce}`;
    await app.openSignedIn({ link: link('作业') });
    await app.sees(/作业/);
    // The screen is already open with results for 作业, so the new keyword has to replace both the
    // results and the text in the field.
    await app.happens('openLink', link('零花钱'));
    await app.sees(/零花钱/);
    await expect(app.text(/作业/)).toBeHidden();
    await expect(app.page.getByPlaceholder(placeholder!)).toHaveValue('零花钱');
  });
