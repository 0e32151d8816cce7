/*
 * Turns each `SHOW_APP_TOAST` event into a toast, at the bottom for a plain text and at the
 * requested position for a placed one. `place` carries the distance from one message to the next,
 * and a plain text sets it back to 120.
 */
import { createRef } from 'react';

import { Area } from '@/core/Area';
import type { PlacedToast } from '@/core/Base';
import { Event } from '@/core/Event';
import { Toast } from '@/platform/Toast';

export type ToastMessage = { msg: string | PlacedToast; time: number };

/** Shows the texts that any code sends to the user. */
export class AppToast extends Area {
  private toast = createRef<Toast>();
  private place = { position: 'bottom' as PlacedToast['position'], offset: 120 };

  protected override didMount() {
    this.listen(Event.SHOW_APP_TOAST, this.show, 'AppToast');
  }

  private show = ({ msg, time }: ToastMessage) => {
    if (typeof msg === 'string') {
      this.place = { position: 'bottom', offset: 120 };
      this.toast.current?.show(msg, { ...this.place, duration: time * 1000 });
      return;
    }
    // A placed toast without a distance keeps the last one.
    const { position, positionValue = this.place.offset } = msg;
    this.place = { position, offset: positionValue };
    // Times arrive in seconds and leave in milliseconds. A placed toast goes by its own `time`, or
    // 3 s, and ignores the one beside it.
    this.toast.current?.show(msg.msg, { ...this.place, duration: (msg.time ?? 3) * 1000 });
  };

  override renderArea() {
    return <Toast ref={this.toast} />;
  }
}
