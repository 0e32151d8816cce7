/*
 * Loads the member's record and shows a header and the list of income, above a footer that opens
 * the share popup. Without a `blue` record the error view takes the place of all of it, the popup
 * included. One flag ties the keyboard to the footer, which is hidden while somebody types.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { dismissKeyboard, onKeyboard } from '@/platform/keyboard';

import { SpiritShare } from './poster/SpiritShare';
import type { BlueHomeInfo } from './records';
import { BlueIncomeSection } from './sections/BlueIncomeSection';
import { BlueSpiritHeader } from './sections/BlueSpiritHeader';
import { Footer } from './sections/Footer';

type Param = {
  /** Days since the user registered. */
  registerDay?: number | string;
};

/** Where members of the referral programme see their level, and what their invitations have earned. */
export class BlueSpiritHome extends Page<Param, BlueHomeInfo | undefined> {
  static override navigationOptions = Page.SubNaviHeader('Quillet');

  private isHideFooter = false;
  private shareModal = createRef<SpiritShare>();

  /**
   * What `onKeyboard` returns is kept for leaving, which ends the listening. A `top` other than
   * undefined counts as an open keyboard.
   */
  protected override didMount() {
    // Somebody may still be typing when a link opens this screen.
    this.whenLeaving(onKeyboard((top) => this.hideFooter(top !== undefined)));
    // The function itself is handed over, not called: the keyboard closes when the page is left.
    this.whenLeaving(dismissKeyboard);
  }

  override loadRemoteData() {
    return { req: this.query<BlueHomeInfo>('/blue/home') };
  }

  /**
   * The flag is a plain field, so the page must be redrawn for the footer to follow.
   */
  private hideFooter(isHideFooter: boolean) {
    this.isHideFooter = isHideFooter;
    this._refresh();
  }

  private onShare = () => {
    GA.event('EVENT_CLICK_BLUE_FOOTER_INVITE');
    // `registerDay` is passed on as it came, possibly undefined.
    return this.shareModal.current?.share(this.param.registerDay);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // Whoever isn't a member has no record.
    if (!this.data?.blue) return this.renderErr();
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <BlueSpiritHeader parent={this} data={this.data} />
          <BlueIncomeSection list={this.data.income_list} />
        </ScrollView>
        <Footer
          text="立即分享赚取收益"
          color={Colour.accent}
          isHide={this.isHideFooter}
          onPressFooter={this.onShare}
        />
        <SpiritShare ref={this.shareModal} parent={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  content: { paddingBottom: 16 },
});
