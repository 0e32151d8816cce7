import { StyleSheet, Text, View } from 'react-native';

import { Popup } from '@/common/widgets/Popup';
import { CardClose } from '@/common/widgets/popupParts';
import { Variable } from '@/design/Variable';

import type { GiftQuota } from '../records';
import { giftRules } from '../rules';

/** How many courses a member may give, and to whom. */
export class DonateRulesModal extends Popup {
  private quota?: GiftQuota;

  override selfProps() {
    return {
      ...super.selfProps(),
      zIndex: 20000,
      coverScreen: true,
      style: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
    };
  }

  override show(quota: GiftQuota): void {
    if (quota.c_lave === -1) {
      this.showMsg('暂无赠课权限');
      return;
    }
    this.quota = quota;
    this._refresh();
    super.show();
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    if (!this.quota) return null;
    return (
      <View style={styles.page}>
        <View style={styles.card}>
          <Text style={styles.title}>赠送规则</Text>
          <Text style={styles.text}>{giftRules(this.quota)}</Text>
          <CardClose color={Variable.pinkish_grey} onPress={() => this.hide()} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: Variable.wWdith - 100,
    paddingHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 24,
    borderRadius: 16,
    backgroundColor: Variable.white,
  },
  title: {
    marginBottom: 12,
    fontSize: Variable.font17,
    fontWeight: '600',
    textAlign: 'center',
    color: Variable.black_five,
  },
  text: { fontSize: Variable.font14, lineHeight: 24, color: Variable.dark_grey },
});
