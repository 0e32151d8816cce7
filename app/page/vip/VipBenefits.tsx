import { StyleSheet, View } from 'react-native';

import { Page } from '@/core/Page';

import type { VipRightsReply } from './records';
import { VipRightsSwipe } from './sections/VipRightsSwipe';

type Params = {
  /** Anything: the button opens the membership page, in place of going back to it. */
  naviBuyVip?: unknown;
};

/** What a membership brings. */
export class VipBenefits extends Page<Params, VipRightsReply | undefined> {
  static override navigationOptions = Page.SubNaviHeader('会员权益');

  override loadRemoteData() {
    return { req: this.query<VipRightsReply>('/wallet/viprights') };
  }

  private join = () => {
    if (this.param.naviBuyVip) this.naviTo('VipHome');
    else if (this.isOnTop()) this.naviBack(); // a double tap closes one screen
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const rights = this.data?.vip_rights;
    if (!rights?.length) return null;
    return (
      <View style={styles.page}>
        <VipRightsSwipe data={rights} onJoin={this.join} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'rgb(255,230,165)' } });
