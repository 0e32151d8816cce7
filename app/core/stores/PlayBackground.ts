import { StoredValue } from './StoredValue';

const playInBack = new StoredValue('PLAYBACKGROUND', false);

/** Whether a course plays on while the app is in the background. */
export class PlayBackground {
  static init = () => playInBack.load();

  static get playInBack(): boolean {
    return playInBack.value;
  }

  static update = (value: boolean): void => playInBack.set(value);
}
