/*
 * Keeps one Upgrade dialog mounted and hands it each UPGRADE request through a ref; the dialog
 * itself decides whether to appear.
 */
import { createRef } from 'react';

import { Area } from '@/core/Area';
import { Event } from '@/core/Event';

import { Upgrade } from './Upgrade';

/** Raises the new-version prompt. */
export class UpgradeModule extends Area {
  private popup = createRef<Upgrade>();

  protected override didMount() {
    this.listen(Event.UPGRADE, (request) =>
      this.popup.current?.show(request.data, request.limit, request),
    );
  }

  override renderArea() {
    return <Upgrade ref={this.popup} parent={this} />;
  }
}
