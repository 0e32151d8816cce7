import { alert } from '@/platform/alert';

/** Asks before an order is cancelled or deleted. */
export const confirmChange = (what: '取消' | '删除', act: () => void): void =>
  alert(
    `是否确定${what}订单`,
    `${what}订单后不可恢复 请谨慎操作`,
    [
      { text: '确定', onPress: act },
      { text: '取消', style: 'cancel' },
    ],
    { dismissable: false },
  );
