import { createRef } from 'react';
import { StyleSheet } from 'react-native';

import { Popup } from '@/common/widgets/popups/Popup';
import { Variable } from '@/design/Variable';

import type { PosterView } from './PosterView';
import type { SharePayload, ShareResult, ShareTargetID } from './Share';
import { ShareModal, type ShareModalProps } from './ShareModal';

/**
 * A pop-up that shows a poster and lays the share sheet under it: it opens and closes with the sheet,
 * saves the poster and shares it. Subclasses draw the poster and, over it, `renderSheet`.
 */
export abstract class PosterPopup<Props extends object = object> extends Popup<Props> {
  protected shareModal = createRef<ShareModal>();
  private hasOpened = false;

  /** The poster that the user sees. */
  protected abstract poster(): PosterView | null | undefined;
  /** What is shared beside the picture, its `action` above all. */
  protected abstract shareDetails(target: ShareTargetID): SharePayload;

  override selfProps() {
    return { ...super.selfProps(), position: 'top' as const, coverScreen: true };
  }

  /** The close mark may lie over a poster. */
  override selfHeaderStyle() {
    return [super.selfHeaderStyle(), styles.close];
  }

  override onOpen(): void {
    this.hasOpened = true;
    this.shareModal.current?.raise();
  }

  override onClose(): void {
    this.hasOpened = false;
    super.onClose();
  }

  /** A poster that had to be waited for brings its sheet later than the pop-up has opened. */
  private takeSheet = (sheet: ShareModal | null): void => {
    this.shareModal.current = sheet;
    if (this.hasOpened) sheet?.raise();
  };

  onHide = (): void => this.hide();

  /** Closes the sheet, and with it the pop-up. */
  protected close(): void {
    this.shareModal.current?.hide();
    this.hide();
  }

  saveImage = async (): Promise<void> => {
    if (await this.poster()?.save()) this.close();
  };

  shareData = async (target: ShareTargetID): Promise<SharePayload | undefined> => {
    const payload = await this.poster()?.toShare(this.shareDetails(target));
    if (payload) this.close();
    return payload;
  };

  shareCallback = ({ errCode, msg }: ShareResult): void => {
    this.hide();
    if (errCode !== 0) this.showMsg(msg);
  };

  protected renderSheet(look?: Partial<ShareModalProps>) {
    return (
      <ShareModal
        ref={this.takeSheet}
        parent={this}
        isShowSave
        isShowSaveCancel
        onHide={this.onHide}
        saveImage={this.saveImage}
        shareData={this.shareData}
        shareCallback={this.shareCallback}
        {...look}
      />
    );
  }
}

const styles = StyleSheet.create({
  close: { borderRadius: 15, backgroundColor: Variable.white },
});
