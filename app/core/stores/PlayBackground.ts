import { StoredValue } from './StoredValue';

const playInBack = new StoredValue('PLAYBACKGROUND', false);

/** Whether a course plays on while the app is in the background. */
export class PlayBackground {
  static init = playInBack.load;
  static update = playInBack.set;

  static get playInBack(): boolean {
    return playInBack.value;
  }
}
