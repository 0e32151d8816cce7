/*
 * Puts the list of payment methods for a membership into a sheet with a top bar of its own. The
 * selling page passes the methods and sets how firmly the sheet holds the buyer; the list inside
 * receives both the sheet and that page.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { PayType } from '@/common/pay/records';
import { Sheet } from '@/common/widgets/popups/Sheet';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { VipPayList } from '../sections/VipPayList';
import type { VipSeller } from '../seller';

type Props = {
  parent: VipSeller;
  data: PayType[];
  onClose?: () => void;
  backdrop?: boolean;
  backdropPressToClose?: boolean;
};

/** The payment of a membership, over the page that sells it. */
export class VipPayModal extends Sheet<Props> {
  /**
   * By default the page isn't dimmed, and neither a tap outside nor the back button closes the
   * sheet, which leaves the arrow at the top. `backdrop` governs both the dimming and the back
   * button, while taps outside have their own switch.
   */
  override selfProps() {
    const { backdrop = false, backdropPressToClose = false } = this.props;
    const settings = super.selfProps();
    return {
      ...settings,
      // Even an invisible one keeps taps from the page.
      backdropOpacity: backdrop ? settings.backdropOpacity : 0,
      backButtonClose: backdrop,
      backdropPressToClose,
    };
  }

  /**
   * The base does its own closing work before the opener is told.
   */
  override onClose() {
    super.onClose();
    this.props.onClose?.();
  }

  override renderHeader() {
    return null;
  }

  override renderTop() {
    return (
      <View style={styles.top}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={12}
          onPress={() => this.hide()}
        >
          <IconFont name="Arrow" size={22} color={Variable.black_two} />
        </TouchableOpacity>
        <Text style={styles.title}>选择支付方式</Text>
      </View>
    );
  }

  override renderBody() {
    return <VipPayList parent={this} root={this.props.parent} data={this.props.data} />;
  }
}

/**
 * The right margin of 22 equals the arrow's width on the left, which centres the title in the row.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', padding: 20 },
  title: {
    flex: 1,
    marginRight: 22,
    textAlign: 'center',
    fontSize: Variable.font18,
    fontWeight: '600',
    color: Variable.black_three,
  },
});
