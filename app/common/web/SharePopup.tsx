/*
 * Lays a share sheet over the open screen for the card that a caller passes to `show`. The card is
 * stored first, then the popup opens, and `onOpen` brings up the ShareModal inside it. That sheet
 * gets its payload from `shareData` and reports through `shareCallback`. Each way out hides the
 * popup, but the card stays until the next `show` replaces it.
 */
import { createRef, type ReactNode } from 'react';
import { View, StyleSheet } from 'react-native';

import { addQuery } from '@/platform/webAddress';

import { Popup } from '../widgets/Popup';
import type { SharePayload, ShareResult } from './Share';
import { ShareModal } from './ShareModal';

/** A web page that the service has prepared for sharing. */
export type ShareCard = {
  title?: string;
  desc?: string;
  image?: string;
  url: string;
  /**
   * When missing it counts as false, so a tap on the backdrop doesn't close the popup.
   */
  backdropPressToClose?: boolean;
};

/** Shares a web page as a card, over whatever screen is open. */
export class SharePopup extends Popup {
  private card?: ShareCard;
  private sheet = createRef<ShareModal>();

  override selfProps() {
    return {
      ...super.selfProps(),
      position: 'top' as const,
      entry: 'top' as const,
      coverScreen: true,
      backdropOpacity: 0.4,
      backdropPressToClose: Boolean(this.card?.backdropPressToClose),
      style: { backgroundColor: 'transparent' },
    };
  }

  override show(card: ShareCard): void {
    // The card must be there before the popup opens: `selfProps` reads it, and without it
    // `renderBody` gives null, which leaves `onOpen` no sheet to show.
    this.card = card;
    this._refresh();
    super.show();
  }

  override onOpen(): void {
    this.sheet.current?.show();
  }

  backClose = (): void => {
    this.sheet.current?.hide();
    this.hide();
  };

  private shareData = (): SharePayload | undefined => {
    // Closing first does no harm to the payload, because hiding leaves `card` in place.
    this.backClose();
    const { card } = this;
    return (
      card && {
        type: 'news',
        title: card.title || '有育儿困惑 看Venlora',
        description: card.desc || '这个课程很棒推荐给你',
        thumbImage: card.image,
        webpageUrl: addQuery(card.url, 'source=news'),
        action: 'CourseBagShareSuccess',
      }
    );
  };

  private shareCallback = ({ errCode, msg }: ShareResult): void => {
    // An `errCode` of 0 is success and passes silently; for other codes the user sees `msg`.
    this.hide();
    if (errCode !== 0) this.showMsg(msg);
  };

  override renderCloseButton(): ReactNode {
    return null;
  }

  override renderBody() {
    if (!this.card) return null;
    // With `box-none` the full-size View takes no touches itself, while the sheet inside it still
    // does.
    return (
      <View style={styles.page} pointerEvents="box-none">
        <ShareModal
          ref={this.sheet}
          parent={this}
          isShowSaveCancel
          shareData={this.shareData}
          shareCallback={this.shareCallback}
          onHide={() => this.hide()}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
