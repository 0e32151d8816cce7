/*
 * Drives the whole app through `PhoneApp`: one test loads each entry of the route table, the other
 * takes a newcomer through consent, booking, sign-in, a lesson and an outside link. The steps of
 * that walk share one running app, so each tap relies on the screen that the step before has left.
 */
import type { phone } from '@/platform/standIns';

import { PhoneApp } from '../../tools/jest/PhoneApp';
import { App } from './App';
import { RouteTable } from './routeTable';

jest.setTimeout(600_000); // the phone's libraries take long when they are read for the first time

const { openLink } = (globalThis as unknown as { __phone: typeof phone }).__phone;

test('every screen can be loaded', async () => {
  for (const load of Object.values(RouteTable)) expect(await load()).toBeInstanceOf(Function);
});

test('a newcomer gets from the first start to a lesson and a web page', async () => {
  const app = new PhoneApp(App);
  await app.tap('《隐私政策》');
  await app.sees('Venlora隐私政策');
  await app.tap('关闭');
  await app.tap('同意');
  await app.tap('马上进入');

  await app.tap('立即预约');
  await app.tap('国家或地区：中国大陆 +86');
  await app.tap('确定');
  await app.tap('我已阅读并同意用户协议和隐私政策');
  app.fill('请输入手机号', '10112345678');
  app.fill('输入验证码', '2468');
  await app.tap('登 录');
  await app.sees('登录成功');

  await app.tap('孩子发脾气时，先做这三件事');
  await app.tap('播放');
  await app.tap('全屏');
  await app.tap('退出全屏');

  openLink('orlesk://Browser?url=http%3A%2F%2Flocalhost%2Fwap%2F&showShare=1');
  await app.tap('分享');
  await app.sees('朋友圈');
  // `close` returns a list, and the walk passes only when that list is empty.
  expect(app.close()).toEqual([]);
});
