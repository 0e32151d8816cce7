import { View } from 'react-native';

import { PAY_METHODS } from '@/core/AppConfig';
import { Variable } from '@/design/Variable';

import { PayRow } from './PayRow';
import type { PayType } from './records';

type Props = { offered: PayType[]; chosen: PayType; onChoose: (method: PayType) => void };

/** In the order in which they are offered. */
export const PAY_TYPES: PayType[] = ['weixin', 'alipay'];
export const PAY_COLOURS = { alipay: Variable.clear_blue_two, weixin: '#2BB741' };

/** Of the ways to pay that the service offers, those that this client has. */
export const knownPayTypes = (offered?: string[] | null) =>
  (offered ?? []).filter((method): method is PayType => method in PAY_METHODS);

/** The ways to pay, of which one is ticked. */
export const PayMethod = ({ offered, chosen, onChoose }: Props) => (
  <View accessibilityRole="radiogroup">
    {offered.map((method) => (
      <PayRow
        key={method}
        icon={PAY_METHODS[method].icon}
        color={PAY_COLOURS[method]}
        name={`${PAY_METHODS[method].name}支付`}
        isChosen={method === chosen}
        onPress={() => onChoose(method)}
      />
    ))}
  </View>
);
