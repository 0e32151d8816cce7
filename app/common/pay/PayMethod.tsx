import { PAY_METHODS } from '@/core/AppConfig';
import { Variable } from '@/design/Variable';

import { PayRow } from './PayRow';
import type { PayType } from './records';

type Props = { method: PayType; isChosen: boolean; onPress: () => void };

/** In the order in which they are offered. */
export const PAY_TYPES: PayType[] = ['weixin', 'alipay'];
export const PAY_COLOURS = { alipay: Variable.clear_blue_two, weixin: '#2BB741' };

/** Of the ways to pay that the service offers, those that this client has. */
export const knownPayTypes = (offered?: string[] | null) =>
  (offered ?? []).filter((method): method is PayType => method in PAY_METHODS);

/** One of the ways to pay, to be ticked. */
export function PayMethod({ method, isChosen, onPress }: Props) {
  const { name, icon } = PAY_METHODS[method];
  return (
    <PayRow
      icon={icon}
      color={PAY_COLOURS[method]}
      name={`${name}支付`}
      isChosen={isChosen}
      onPress={onPress}
    />
  );
}
