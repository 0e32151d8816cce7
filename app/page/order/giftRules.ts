import type { GiftAddress } from './records';

/** What the user is asked for next; nothing when the address is complete. */
export function missingInAddress(gift: GiftAddress): string | undefined {
  if (!gift.name) return '请填写收货人姓名';
  if (gift.phone.length !== 11) return '请填写收货人手机号';
  if (gift.location === -1) return '请选择所在地区';
  if (!gift.address) return '请填写详细地址';
  return undefined;
}
