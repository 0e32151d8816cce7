/*
 * Serves the pages on which an order is paid or a membership bought. The pages are constant
 * strings, and their scripts read the order, the user's name and the actions to post from their
 * own address in the browser. The payment page reports the chosen fate to /bank first and only
 * then posts to the app, so the bank has answered by the time the app hears of it. The membership
 * page posts to its own address, which places and settles an order in one step.
 */
import type { FastifyInstance } from 'fastify';

import { byWebToken } from '../accounts';
import { Goods, placeOrder, settle } from '../bank';
import { MEMBERSHIPS } from '../content/memberships';
import { button, message, page, section } from './page';

/** The page in which iPhones pay an order; it posts the action that its address names for the outcome. */
const payment = page(
  '订单支付',
  `<h1>订单支付</h1><p><small id="order"></small></p>` +
    `<div id="outcomes">` +
    section(
      '选择支付结果',
      button('已支付', "end('paid', 'action')", true),
      button('处理中', "end('processing', 'action')"),
      button('已支付，无回应', "end('paid')"),
      button('支付失败', "end('unpaid', 'action1')"),
    ) +
    `</div>` +
    message('返回', 'back') +
    `<script>
      const asked = new URLSearchParams(location.search);
      document.getElementById('order').textContent = '订单号 ' + asked.get('order_id');
      fetch('/bank?order=' + asked.get('order_id')).then((reply) => reply.json()).then(({ isPaid }) => {
        if (isPaid) document.getElementById('outcomes').textContent = '该订单已支付，请勿重复付款';
      });
      const end = async (fate, outcome) => {
        await fetch('/bank', { method: 'POST', headers: { 'content-type': 'application/json' },
          body: JSON.stringify({ order: asked.get('order_id'), fate }) });
        if (outcome) post(asked.get(outcome));
      };
    </script>`,
);

/**
 * The same number is the goods_id of the order placed below, so both must change together. Prices
 * are in thousandths of a yuan: 365000 would show as 365.
 */
const goods = MEMBERSHIPS[1000];

/** The page that sells iPhones the yearly membership. */
const membership = page(
  '开通会员',
  `<img src="/media/banner/3.png" alt=""><h1>${goods.name}年度会员</h1>` +
    `<p><small id="who"></small></p>` +
    section(
      '一年内，陪您和孩子一起成长',
      '<p>会员课程、直播讲座、每周答疑和全年学习计划，支付后立即生效。</p>',
      button(`支付 ${goods.price / 1000} 元`, 'buy()', true),
      message('查看会员权益', 'benefits'),
      message('联系客服', 'onLine'),
      message('返回', 'back'),
    ) +
    `<script>
      const asked = new URLSearchParams(location.search);
      const name = asked.get('user_name');
      const deed = asked.get('is_vip') ? '续费' : '开通';
      if (name) document.getElementById('who').textContent = deed + '账号：' + name;
      if (asked.get('is_vip')) document.querySelector('.main').textContent = '续费 ${goods.price / 1000} 元';
      const buy = async () => {
        const { ok } = await fetch(location.href, { method: 'POST' });
        if (ok) location.href = '/wap/study/paysuccess';
      };
    </script>`,
);

/**
 * Shown after a successful purchase, but it checks no order: whoever opens the address sees the
 * same text.
 */
const paid = page(
  '支付成功',
  `<h1>支付成功</h1>` +
    section('会员已生效', '<p>欢迎加入！</p>', button('完成', "post('successNavi')", true)),
);

export function servePayments(server: FastifyInstance) {
  for (const [path, html] of Object.entries({
    '/wap/pay': payment,
    '/wap/vip': membership,
    '/wap/study/paysuccess': paid,
  }))
    server.get(path, async (_, reply) => reply.type('text/html; charset=utf-8').send(html));

  // The page posts to its full address, so the us token it was opened with arrives here too.
  // Without an account no order is placed, and the 403 keeps the page where it is.
  server.post('/wap/vip', async (request, reply) => {
    const account = byWebToken((request.query as { us?: string }).us ?? '');
    if (!account) return reply.code(403).send();
    const { name, price } = goods;
    // Both prices are equal because no discount applies here.
    const order = placeOrder(account, {
      goods_type: Goods.membership,
      goods_id: 1000,
      goods_name: name,
      goods_price: price,
      pay_price: price,
    });
    // Settled before the reply goes out, so the success page opens only after the order is paid.
    settle(order.id, 'paid');
    return {};
  });
}
