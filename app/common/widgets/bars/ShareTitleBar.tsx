/*
 * Joins a `PlainTitleBar` and a `ShareButton`; `onShare` is passed through unchanged, because the
 * button itself sends visitors to the login.
 */
import { Area } from '@/core/Area';

import { PlainTitleBar } from './PlainTitleBar';
import { ShareButton } from './ShareButton';

/** A white title bar whose button shares the screen. */
export class ShareTitleBar extends Area<{ title: string; onShare?: () => void }> {
  override renderArea() {
    const { title, onShare } = this.props;
    return (
      <PlainTitleBar
        parent={this}
        title={title}
        right={<ShareButton parent={this} onShare={onShare} />}
      />
    );
  }
}
