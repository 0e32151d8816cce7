/*
 * Tells the client what comes after buying a membership, and takes the address for the gift pack
 * of the camp. Both sides meet in giftAddresses: once an address is stored under the id of an
 * order, the first call no longer asks for it.
 */
import { MembershipLevel } from '@/core/types';
import type { GiftAddress } from '@/page/order/records';
import type { CustomerServiceInfo, VipRightsReply } from '@/page/vip/records';

import { perAccount } from '../accounts';
import { Goods, ownedBy } from '../bank';
import { Fault, type Replies } from '../frame';

/** Where each gift pack goes, by the order it belongs to. */
export const giftAddresses = perAccount(() => new Map<number, GiftAddress>());

/** What follows the purchase of a membership, and what it brings. */
export const replies: Replies = {
  // The camp comes with a gift pack.
  '/pay/v1/customer_service_info': (call): CustomerServiceInfo => {
    const { account } = call;
    // Without a membership this is undefined, and the reply falls back to the course level, order
    // 0 and no address wanted.
    const [bought] = ownedBy(account, Goods.membership);
    const isCamp = bought?.goods_id === 1000;
    const order_id = bought?.id ?? 0;
    // The link has a query of its own, so it is encoded to fit into that of the picture.
    const link = encodeURIComponent(call.address(`/wap/?ut=${account.id}`));
    return {
      goods_vip_id: isCamp ? MembershipLevel.camp : MembershipLevel.course,
      post_status: isCamp && !giftAddresses(account).has(order_id) ? 1 : 0,
      order_id,
      qr_code: call.address(`/media/qr/teacher.png?text=${link}`),
    };
  },

  '/promote/v1/purchased_post': (call) => {
    const [name, phone, location, code, address] = [
      'name',
      'phone',
      'location',
      'code',
      'address',
    ].map((field) => call.text(field)) as [string, string, string, string, string];
    // Exactly six digits, checked before anything is stored.
    if (!/^\d{6}$/.test(code)) throw new Fault(`the county code is ${code}`);
    call.number('action');
    // Sending an address again for the same order replaces the earlier one.
    giftAddresses(call.account).set(call.number('order_id'), {
      name,
      phone,
      location,
      code,
      address,
    });
  },

  '/wallet/viprights': (call): VipRightsReply => ({
    vip_rights: [1, 2, 3, 4].map((id) => ({ url: call.address(`/media/benefit/${id}.png`) })),
  }),
};
