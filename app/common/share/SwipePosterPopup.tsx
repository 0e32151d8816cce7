import { createRef } from 'react';

import { PosterPopup } from './PosterPopup';
import type { PosterSwipe } from './PosterSwipe';

/** A `PosterPopup` of several posters, of which the one in the middle is shared. */
export abstract class SwipePosterPopup<
  Shown,
  Props extends object = object,
> extends PosterPopup<Props> {
  protected shown?: Shown;
  protected swipe = createRef<PosterSwipe>();

  override show(shown: Shown): void {
    this.shown = shown;
    this._refresh();
    super.show();
  }

  protected override poster() {
    return this.swipe.current?.getShotWX();
  }

  protected override shareDetails() {
    return { action: 'CourseBagShareSuccess' };
  }
}
