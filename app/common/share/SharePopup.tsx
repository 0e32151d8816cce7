/*
 * Keeps one card and lends it to a `ShareModal` that is always rendered. `show` stores the card
 * and opens the sheet; a tap on a channel makes the sheet call back for the content, which is
 * built from the card at that moment.
 */
import { createRef } from 'react';

import { Area } from '@/core/Area';
import { addQuery } from '@/platform/webAddress';

import type { SharePayload, ShareResult } from './Share';
import { ShareModal } from './ShareModal';

/** A web page that the service has prepared for sharing. */
export type ShareCard = {
  title?: string;
  desc?: string;
  image?: string;
  url: string;
  backdropPressToClose?: boolean;
};

/** Shares a web page as a card, over whatever screen is open. */
export class SharePopup extends Area {
  private card?: ShareCard;
  private sheet = createRef<ShareModal>();

  show(card: ShareCard): void {
    this.card = card;
    // The sheet reads `backdropPressToClose` from the card, so it is drawn anew before it opens.
    this._refresh();
    this.sheet.current?.show();
  }

  hide(): void {
    this.sheet.current?.hide();
  }

  private shareData = (): SharePayload | undefined => {
    // Hiding without `true` leaves the share uncancelled, so it goes on after the sheet has
    // closed.
    this.hide();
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
    if (errCode !== 0) this.showMsg(msg);
  };

  /**
   * `Boolean` matters: left undefined, the setting would fall back to closable for a sheet that
   * stands alone.
   */
  override renderArea() {
    return (
      <ShareModal
        ref={this.sheet}
        parent={this}
        coverScreen
        backdropPressToClose={Boolean(this.card?.backdropPressToClose)}
        isShowSaveCancel
        shareData={this.shareData}
        shareCallback={this.shareCallback}
      />
    );
  }
}
