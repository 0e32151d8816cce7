import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { PAY_METHODS } from '@/core/AppConfig';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { PayType } from './records';

type Props = { method: PayType; isChosen: boolean; onPress: () => void };

/** In the order in which they are offered. */
export const PAY_TYPES: PayType[] = ['weixin', 'alipay'];
export const PAY_COLOURS = { alipay: Variable.clear_blue_two, weixin: '#2BB741' };

/** One of the ways to pay, to be ticked. */
export function PayMethod({ method, isChosen, onPress }: Props) {
  const { name, icon } = PAY_METHODS[method];
  return (
    <TouchableOpacity
      style={styles.row}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
    >
      <IconFont name={icon} size={24} color={PAY_COLOURS[method]} />
      <Text style={styles.name}>{`${name}支付`}</Text>
      <IconFont
        name={isChosen ? 'CheckboxSelected' : 'CheckboxDefault'}
        size={20}
        color={isChosen ? Variable.light_oragge : Variable.pinkish_grey}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  name: { flex: 1, fontSize: Variable.font16, color: Variable.black_five },
});
