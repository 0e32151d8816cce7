/*
 * Loads the promoter's info, draws it as a card and shares that card as a picture. The header icon
 * and a tap on the card both run `share`, which opens the modal. The modal is given `shareData`,
 * which turns the card into the content to share, and `shareCallback`, which takes the result and
 * closes the modal.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import type { ShareResult } from '@/common/share/Share';
import { ShareModal } from '@/common/share/ShareModal';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import { AgentCard } from './service/AgentCard';
import type { AgentInfo } from './service/records';

/** The card by which a promoter of the service is found, to be shared as a picture. */
export class PersonalAgentQRCode extends Page<Params, AgentInfo> {
  static override navigationOptions = Page.CustomIconNaviHeader('我的传播二维码');

  private card = createRef<PosterView>();
  private shareModal = createRef<ShareModal>();

  override loadRemoteData() {
    return { req: this.query<AgentInfo>('/agent/info'), need: true };
  }

  protected override didMount() {
    // Set on mount because `share` belongs to the instance, which the static navigation options
    // can't reach.
    this.setHeader({ icon: 'Share', onPress: this.share });
  }

  private share = () => {
    GA.event(GA.CATE_PERSONAL, 'ClickAgentQRCodeShare');
    this.shareModal.current?.show();
  };

  /**
   * Reads the ref when called rather than while rendering, so it finds the mounted card. It gives
   * undefined if there is none.
   */
  private shareData = () =>
    this.card.current?.toShare({ title: 'Venlora', action: 'AgentQRCodeShareSuccess' });

  /**
   * Closes the modal whatever the result. Code 0 passes without a word; any other code shows its
   * message.
   */
  private shareCallback = ({ errCode, msg }: ShareResult) => {
    this.shareModal.current?.hide();
    if (errCode !== 0) this.showMsg(msg);
  };

  override renderPage() {
    this.statusBarDark();
    // An `activeOpacity` of 1 keeps the card from fading while it is pressed.
    return (
      <View style={styles.page}>
        <ScrollView>
          <TouchableOpacity
            activeOpacity={1}
            accessibilityRole="button"
            style={styles.touch}
            onPress={this.share}
          >
            <PosterView ref={this.card} quality={0.9}>
              <AgentCard agent={this.data} />
            </PosterView>
          </TouchableOpacity>
        </ScrollView>
        <ShareModal
          ref={this.shareModal}
          parent={this}
          shareData={this.shareData}
          shareCallback={this.shareCallback}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  touch: { padding: 20 },
});
