import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { FsManager } from '@/common/util/FsManager';
import { Popup } from '@/common/widgets/popups/Popup';
import { sheetPanel } from '@/common/widgets/popups/Sheet';
import { Event } from '@/core/Event';
import { ShareTargetStore } from '@/core/stores/ShareTargetStore';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import {
  CANCELLED,
  Share,
  SHARE_TARGET,
  type SharePayload,
  type ShareResult,
  type ShareTargetID,
} from './Share';

type Payload = SharePayload | undefined;

export type ShareModalProps = {
  /** Gives what is to be shared. Owners capture their poster and close here; a failure ends the share. */
  shareData: (target: ShareTargetID, label: string) => Payload | Promise<Payload>;
  shareCallback?: (result: ShareResult) => void;
  saveImage?: (label: string) => unknown;
  /** Whenever the sheet hides, but not when the back key or a tap beside it closes it. */
  onHide?: () => void;
  /** Adds "保存图片". */
  isShowSave?: boolean;
  /** The white icon for it, on dark panels. */
  isWhiteSave?: boolean;
  /** A chat and Moments only, whatever else is asked for. */
  isShowBlue?: boolean;
  /** The white panel with "取消" in a row of its own. */
  isShowSaveCancel?: boolean;
  /** Adds "取消" to the other panels. */
  showCancelButton?: boolean;
  isHideTitle?: boolean;
  textColor?: string;
  /** Of the panel with "保存图片" and without "取消" of its own. */
  backgroundColor?: string;
  /** A chat gets a card that opens the mini program. */
  miniShare?: boolean;
  coverScreen?: boolean;
  /** Dims what lies behind, and lets a tap there or the back key close the sheet alone. */
  backdrop?: boolean;
  /** On for a sheet that stands alone, unless told otherwise. */
  backdropPressToClose?: boolean;
};

/** Hears through which channel the user shares. */
type ChannelListener = { _shareChannelSensor?: (label: string) => void; parent?: ChannelListener };

type Entry = { target: ShareTargetID; label: string; icon: keyof typeof Images };

const SAVE_LABEL = '保存图片';
const CHAT: Entry = { target: SHARE_TARGET.WEIXIN, label: '微信好友', icon: 'icon_share_wechat' };
const MOMENTS: Entry = {
  target: SHARE_TARGET.WEIXIN_CIRCLE,
  label: '朋友圈',
  icon: 'icon_share_moments',
};

/** The share sheet. It asks its owner for the content, sends it and sees to everything that follows. */
export class ShareModal extends Popup<ShareModalProps> {
  /** The picture to be saved or shared is being made: a second tap would do it twice. */
  private isPreparing = false;
  /** "取消" was pressed meanwhile. */
  private isCancelled = false;

  /** A sheet inside a pop-up is a part of it; any other dims the screen and can be closed, unless told otherwise. */
  override selfProps() {
    const { parent, coverScreen, backdrop } = this.props;
    const isAlone = backdrop ?? !(parent instanceof Popup);
    return {
      ...super.selfProps(),
      coverScreen,
      backdrop: isAlone,
      backdropOpacity: 0.45,
      backdropPressToClose: this.props.backdropPressToClose ?? isAlone,
      backButtonClose: isAlone,
      style: { maxHeight: 300 },
    };
  }

  override hide(clearTarget = false): void {
    super.hide();
    this.props.onHide?.();
    if (!clearTarget) return;
    this.isCancelled = true;
    ShareTargetStore.updateShareTarget('');
  }

  /** One share from its content to its reward. Owners may call it without showing the sheet. */
  async onShare(target: ShareTargetID = SHARE_TARGET.WEIXIN, label = ''): Promise<void> {
    if (this.isPreparing) return;
    this.isCancelled = false;
    this.setPreparing(true);
    const payload = await this.prepare(target, label).finally(() => this.setPreparing(false));
    if (payload) await this.send(target, label, payload);
  }

  private setPreparing(isPreparing: boolean) {
    this.isPreparing = isPreparing;
    this._refresh();
  }

  /** Answers with what goes to WeChat: nothing for a picture that is to be saved. */
  private async prepare(target: ShareTargetID, label: string): Promise<Payload> {
    if (label !== SAVE_LABEL) return this.props.shareData(target, label);
    this.tellChannel(label);
    await this.props.saveImage?.(label);
    return undefined;
  }

  private async send(target: ShareTargetID, label: string, payload: SharePayload) {
    try {
      if (this.isCancelled || !this.isOnTop()) return;
      if (!(await Share.isInstall(target))) {
        this.showMsg('尚未安装应用');
        return;
      }
      this.tellChannel(label);
      const { action = '', extra = {} } = payload;
      ShareTargetStore.updateShareTarget({ action, extra, platform: target });
      if (this.props.miniShare && target === SHARE_TARGET.WEIXIN) await this.sendMiniCard(payload);
      else this.finish(await Share.share(target, payload), action || 'Share');
    } finally {
      if (payload.imageUrl) await FsManager.remove(payload.imageUrl);
    }
  }

  private async sendMiniCard(payload: SharePayload) {
    const result = await Share.shareMiniCard(payload);
    if (result.errCode === 1) {
      this.props.shareCallback?.(result);
      this.reward();
      return;
    }
    ShareTargetStore.updateShareTarget('');
    if (result.msg) this.showMsg(result.msg);
  }

  private finish(result: ShareResult, action: string) {
    const { errCode, stack = '' } = result;
    this.props.shareCallback?.(result);
    if (errCode === 0) {
      this.reward();
      return;
    }
    ShareTargetStore.updateShareTarget('');
    if (errCode !== CANCELLED)
      void this.sendReport('/share/fail', { action, error: errCode, msg: stack });
  }

  /** Whoever hears the event takes the stored share at once, so it can go right afterwards. */
  private reward() {
    Event.trigger(Event.SHARE);
    ShareTargetStore.updateShareTarget('');
  }

  private tellChannel(label: string) {
    const owner = this.props.parent as ChannelListener | undefined;
    const listener = owner?._shareChannelSensor ? owner : owner?.parent;
    listener?._shareChannelSensor?.(label);
  }

  private entries(): Entry[] {
    const { isShowSave, isShowBlue, isWhiteSave } = this.props;
    if (!isShowSave || isShowBlue) return [CHAT, MOMENTS];
    const icon = isWhiteSave ? 'icon_share_savepost_white' : 'icon_share_savepost';
    return [CHAT, MOMENTS, { target: SHARE_TARGET.SAVE, label: SAVE_LABEL, icon }];
  }

  override renderHeader(): ReactNode {
    return null;
  }

  override renderBody() {
    const { isShowSaveCancel, isShowSave, showCancelButton, isHideTitle } = this.props;
    const { backgroundColor = 'rgba(255,255,255,0.9)' } = this.props;
    const isPlain = isShowSave && !isShowSaveCancel;
    return (
      <SafeAreaView
        edges={['bottom']}
        style={[sheetPanel, isPlain && [!isHideTitle && LINE, { backgroundColor }]]}
      >
        {!isHideTitle && <Text style={styles.title}>分享至</Text>}
        <View style={styles.entries}>{this.entries().map(this.renderEntry)}</View>
        {(isShowSaveCancel || showCancelButton) && (
          <TouchableOpacity
            style={styles.cancel}
            accessibilityRole="button"
            onPress={() => this.hide(true)}
          >
            <Text style={styles.cancelText}>取消</Text>
          </TouchableOpacity>
        )}
      </SafeAreaView>
    );
  }

  private renderEntry = ({ target, label, icon }: Entry) => (
    <TouchableOpacity
      key={target}
      style={[styles.entry, this.isPreparing && styles.waiting]}
      accessibilityRole="button"
      onPress={() => void this.onShare(target, label)}
    >
      <Image source={Images[icon]} style={styles.icon} />
      <Text style={[styles.label, { color: this.props.textColor ?? '#9E9DA7' }]}>{label}</Text>
    </TouchableOpacity>
  );
}

const LINE = { borderColor: Variable.light_grey, borderTopWidth: StyleSheet.hairlineWidth };

const styles = StyleSheet.create({
  title: {
    paddingTop: 18,
    fontSize: Variable.font14,
    textAlign: 'center',
    color: Variable.dark_grey,
  },
  entries: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 20 },
  entry: { alignItems: 'center', minWidth: 80 },
  waiting: { opacity: 0.4 },
  icon: { width: 44, height: 44 },
  label: { marginTop: 8, fontSize: Variable.font12 },
  cancel: { ...LINE, height: 50, alignItems: 'center', justifyContent: 'center' },
  cancelText: { fontSize: Variable.font16, color: Variable.black_five },
});
