/*
 * Offers two ways to share an episode, both through one ShareModal: share opens its sheet, and the
 * floating button starts the sharing at once. Both first pass begin, which notes the reward in
 * shareVip and stops visitors. The modal is given shareData, which fetches the payload and puts
 * that reward into it, and shareCallback, which takes the outcome.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import type { SharePayload, ShareResult } from '@/common/share/Share';
import { ShareModal } from '@/common/share/ShareModal';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';

import type { ColumnShare } from './records';
import { miniPath } from './rules';

type Props = {
  columnID: number;
  /** Nothing floats over a player in full screen. */
  isHidden: boolean;
};

/** Shares an episode: from the sheet, or at once to a friend, for a day of membership. */
export class ColumnShares extends Area<Props> {
  /** What the share is rewarded with. */
  private shareVip: '' | 'shareVip' = '';
  /**
   * Empty until the modal is mounted, hence the optional calls on it.
   */
  private sheet = createRef<ShareModal>();

  /**
   * Passing an empty reward clears one left by an earlier tap on the membership button.
   */
  share(): void {
    if (this.begin('')) this.sheet.current?.show();
  }

  /**
   * No target is passed on, since the sheet with its choices is skipped here.
   */
  private onShareGainVip = () => {
    if (this.begin('shareVip')) void this.sheet.current?.onShare();
  };

  /**
   * Returns whether sharing may go on: a visitor gets the login and false. The reward is noted in
   * either case, and the next call overwrites it.
   */
  private begin(reward: '' | 'shareVip') {
    this.shareVip = reward;
    const isVisitor = LoginState.getVisitorState();
    if (isVisitor) this.showLogin();
    return !isVisitor;
  }

  private shareData = async (): Promise<SharePayload | undefined> => {
    const { columnID } = this.props;
    const { result, data } = await this.query<ColumnShare>('/newshare/column', { id: columnID });
    // The sheet goes as soon as the reply is there, also when it brought nothing to share.
    this.sheet.current?.hide();
    if (result.error !== 0 || !data) return undefined;
    // The reward is read only now, after the wait, so it is that of the latest begin. With
    // columnID 3 and an address holding ut=a1, the path ends in id=3&s=1&u=a1.
    return {
      type: 'news',
      title: data.name,
      description: data.sub_name,
      miniThumb: data.thumb,
      thumbImage: data.thumb,
      webpageUrl: data.url,
      path: miniPath(columnID, data),
      action: 'ColumnShareSuccess',
      extra: { param: { type: this.shareVip } },
    };
  };

  /**
   * Only a code other than 0 shows its message; the sheet is hidden in both cases.
   */
  private shareCallback = ({ errCode, msg }: ShareResult) => {
    if (errCode !== 0) this.showMsg(msg);
    this.sheet.current?.hide();
  };

  /**
   * In full screen only the button goes. The modal stays mounted, so share still finds it through
   * the ref.
   */
  override renderArea() {
    return (
      <>
        {!this.props.isHidden && this.renderGainVip()}
        <ShareModal
          ref={this.sheet}
          parent={this}
          backdrop
          miniShare
          coverScreen
          showCancelButton
          shareData={this.shareData}
          shareCallback={this.shareCallback}
        />
      </>
    );
  }

  private renderGainVip() {
    return (
      <TouchableOpacity
        style={styles.place}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onShareGainVip}
      >
        <LinearGradient
          colors={['#FFB36B', Variable.light_oragge]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.gain}
        >
          <IconFont name="NewShare" size={16} color={Variable.white} />
          <Text style={styles.gainText}>分享好友，得1天会员</Text>
        </LinearGradient>
      </TouchableOpacity>
    );
  }
}

/**
 * The button sits 34 higher on a screen with a notch: 93 instead of 59.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: 10, bottom: hasNotch() ? 93 : 59, opacity: 0.95 },
  gain: {
    width: 172,
    height: 31,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderRadius: 16,
  },
  gainText: { fontSize: Variable.font13, fontWeight: '600', color: Variable.white },
});
