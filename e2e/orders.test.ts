import { test } from './harness';

test('a parent finds an order again and sees how it was paid', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalPurchasedCourse' });
  await app.sees('正面管教父母特训班', '支付金额：￥1299.50');
  await app.page.getByText('订单详情').nth(1).tap();
  await app.sees('总价', '在线支付', '专属电子合同', '学后感受');
  await app.page.getByPlaceholder('请输入学员姓名').fill('林小满');
  await app.page.getByPlaceholder('请输入联系电话').fill('13800001234');
  await app.page.getByPlaceholder('请输入详细地址').fill('中关村大街1号');
  await app.tap('提交');
  await app.sees('请选择所在地区');
  await app.tap('地区信息');
  await app.tap('确定');
  await app.sees('北京市-北京市-海淀区');
  await app.tap('提交');
  await app.sees('报名信息已提交，如需修改请联系班主任');
  await app.back();
  await app.sees('我的订单');
});
