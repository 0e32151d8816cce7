import { expect, test } from './harness';

test('a parent compares the memberships and is asked to stay', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://VipHome' });
  await app.sees('陪跑营权益', '价格:1910元', '1980元');
  await app.page.getByRole('tab', { name: '课程会员' }).tap();
  await app.sees('课程会员权益', '价格:295元', '已使用 50 元 优惠劵 >');
  await app.page.getByRole('button', { name: '返回' }).tap();
  await app.sees('确定要离开吗？');
  await app.tap('再看看');
  await expect(app.text('确定要离开吗？')).toBeHidden();
  await app.scrollTo('购买须知：');
});

test('a course member moves up to the camp', async ({ app }) => {
  await app.openSignedIn({ kind: '102', link: 'orlesk://VipHome?showCourseVip=1' });
  await app.sees('升级陪跑营');
});
