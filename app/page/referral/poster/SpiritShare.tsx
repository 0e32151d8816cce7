import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { PosterPopup } from '@/common/share/PosterPopup';
import type { ShareResult, ShareTargetID } from '@/common/share/Share';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';

import type { BlueShareInfo } from '../records';
import { BlueSpiritAlert } from './BlueSpiritAlert';
import { VipSwipe, type Sharer } from './VipSwipe';

/** The posters of a member of the referral programme, and what one invitation can earn. */
export class SpiritShare extends PosterPopup {
  private sharer?: Sharer;
  private swipe = createRef<VipSwipe>();
  private textInvitation = createRef<BlueSpiritAlert>();

  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.white_two } };
  }

  /** Fetches what is printed on the posters, and shows them. */
  share = async (registerDay?: number | string): Promise<void> => {
    const { result, data } = await this.query<BlueShareInfo>('/newshare/blue');
    if (result?.error !== 0 || !data) return;
    this.sharer = { ...data, registerDay };
    this._refresh();
    this.show();
  };

  protected override poster() {
    return this.swipe.current?.getShotWX();
  }

  protected override shareDetails() {
    return { title: 'Quillet分享', action: 'BlueShareSuccess' };
  }

  /** Stays open until WeChat has answered: without WeChat there is still a poster to look at. */
  override shareData = async (_target: ShareTargetID) =>
    this.poster()?.toShare(this.shareDetails());

  override shareCallback = ({ errCode, msg }: ShareResult): void => {
    this.close();
    if (errCode !== 0) this.showMsg(msg);
  };

  showBlueAlert = (): void => {
    if (!this.sharer) return;
    const { invite_num } = this.sharer.blue;
    this.textInvitation.current?.show({ phone: invite_num, blueShareSource: 'hb' });
  };

  override renderBody() {
    if (!this.sharer) return <View />;
    return (
      <View style={styles.page}>
        <BlueSpiritAlert ref={this.textInvitation} parent={this} />
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <VipSwipe ref={this.swipe} sharer={this.sharer} />
          {this.renderSpirit(this.sharer)}
        </ScrollView>
        {this.renderSheet({ isShowSave: false, isShowSaveCancel: false, isShowBlue: true })}
      </View>
    );
  }

  private renderSpirit({ blue }: Sharer) {
    return (
      <Text style={styles.income}>
        {`用户通过您的邀请成为会员，\n您最高可获得${blue.income}元收益`}
      </Text>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  /** The texts scroll clear of the sheet. */
  content: { paddingTop: hasNotch() ? 80 : 40, paddingBottom: 150 },
  income: {
    marginTop: 20,
    fontSize: Variable.font12,
    lineHeight: 18,
    textAlign: 'center',
    color: Variable.dark_grey,
  },
});
