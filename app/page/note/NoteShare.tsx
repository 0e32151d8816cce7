/*
 * Shows a note as posters to swipe between and to share or save as a picture. PosterPage runs the
 * sharing and calls the overrides here for the picture, the details and the closing. On closing, a
 * tip may come first, and confirming it hides the page.
 */
import { createRef } from 'react';

import { PosterPage } from '@/common/share/PosterPage';
import { SHARE_TARGET, type ShareTargetID } from '@/common/share/Share';
import { GA } from '@/core/GA';
import { Common } from '@/core/stores/Common';

import type { NoteShareData } from './records';
import { NoteSwipe } from './sections/NoteSwipe';
import { NoteTipModal } from './sections/NoteTipModal';

type Param = {
  data: NoteShareData;
  /** Whoever comes from the notes knows where they are. */
  hideAlert?: boolean;
};

/** A note as two posters to choose from. */
export class NoteShare extends PosterPage<Param> {
  private swipe = createRef<NoteSwipe>();
  private tip = createRef<NoteTipModal>();
  /** The tip has not been offered on this visit. */
  private isShowAlert = true;

  /**
   * Without a note there is nothing to draw on a poster, so data alone is not enough.
   */
  protected override lacksParams() {
    return !this.param.data?.note;
  }

  protected override poster() {
    return this.swipe.current?.getShotCircle();
  }

  protected override shareDetails(target: ShareTargetID) {
    // Every target other than WEIXIN is counted as CIRCLE.
    const isChat = target === SHARE_TARGET.WEIXIN;
    GA.event(`EVENT_CLICK_NOTE_SHARE_CHANNEL_${isChat ? 'FRIENDS' : 'CIRCLE'}`);
    return { action: 'NoteShareSuccess' };
  }

  override saveImage() {
    GA.event('EVENT_CLICK_NOTE_SHARE_CHANNEL_ALBUM');
    return super.saveImage();
  }

  protected override onClose() {
    // The tip needs the noteAlert setting, a first close on this visit and no hideAlert; if one is
    // lacking, the page hides at once.
    if (!Common.get('noteAlert') || !this.isShowAlert || this.param.hideAlert) {
      this.hide();
      return;
    }
    // The tip follows after half a second. Only then is the flag cleared, so the next close hides
    // the page.
    const timer = setTimeout(() => {
      this.isShowAlert = false;
      this.tip.current?.show();
    }, 500);
    // Leaving within that half second cancels the timer, which would otherwise fire for a page
    // already left.
    this.whenLeaving(() => clearTimeout(timer));
  }

  protected override renderPoster() {
    return <NoteSwipe ref={this.swipe} parent={this} note={this.param.data} />;
  }

  override renderPage() {
    return (
      <>
        {super.renderPage()}
        <NoteTipModal ref={this.tip} parent={this} onConfirm={this.hide} />
      </>
    );
  }
}
