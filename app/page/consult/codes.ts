/** Where one meets. */
export const Pattern = { video: 1, face: 2, both: 3 } as const;
/** How far the payment of an order is. */
export const Paid = {
  unpaid: -1,
  paid: 0,
  done: 1,
  refunded: -2,
  cancelled: -3,
  partlyRefunded: -4,
} as const;

export const patternText = (pattern: number) =>
  pattern === Pattern.video ? '视频咨询' : '面对面咨询';
