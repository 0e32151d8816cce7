/*
 * Checks the order in which back presses reach listeners, within a layer and across layers, and
 * that listeners can leave at any time. The chain is shared by the tests.
 */
import { BackLayer, onBackPress, pressBack } from './backChain';

it('asks the newest listener first and stops at the one that uses the press up', () => {
  const asked: string[] = [];
  const listen = (name: string, uses: boolean) =>
    onBackPress(() => {
      asked.push(name);
      return uses;
    });
  // Emptying the log makes each result show its own press only.
  const press = () => [pressBack(), ...asked.splice(0)];

  listen('app', false);
  const closeScreen = listen('screen', true);
  const closePopup = listen('popup', false);
  expect(press()).toEqual([true, 'popup', 'screen']);

  closeScreen();
  // The second call must find nothing: an unguarded splice at -1 would remove the popup's
  // listener.
  closeScreen();
  expect(press()).toEqual([false, 'popup', 'app']);

  closePopup();
  expect(press()).toEqual([false, 'app']);
});

it('asks an app-wide pop-up before the screen that was opened under it', () => {
  const asked: string[] = [];
  // `push` returns the new length, at least 1, so each listener answers false and the press goes
  // on.
  const listen = (name: string, layer?: BackLayer) => onBackPress(() => !asked.push(name), layer);
  const stops = [listen('coupon', BackLayer.popups), listen('screen'), listen('its pop-up')];
  pressBack();
  expect(asked).toEqual(['coupon', 'its pop-up', 'screen']);
  stops.forEach((stop) => stop());
});

it('lets a listener leave while it is asked', () => {
  const stop = onBackPress(() => {
    stop();
    return true;
  });
  expect([pressBack(), pressBack()]).toEqual([true, false]);
});
