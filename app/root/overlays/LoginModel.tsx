import { Area } from '@/core/Area';
import { Event } from '@/core/Event';

/** Opens the sign-in screen when something needs it, with a way back to where the user was. */
export class LoginModel extends Area {
  protected override didMount() {
    this.listen(Event.LOGIN, () => this.naviTo('AccountLogin', { showCancel: true }));
  }
}
