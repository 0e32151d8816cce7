import { onBackPress, pressBack } from './backChain';

it('asks the newest listener first and stops at the one that uses the press up', () => {
  const asked: string[] = [];
  const listen = (name: string, uses: boolean) =>
    onBackPress(() => {
      asked.push(name);
      return uses;
    });
  const press = () => [pressBack(), ...asked.splice(0)];

  listen('app', false);
  const closeScreen = listen('screen', true);
  const closePopup = listen('popup', false);
  expect(press()).toEqual([true, 'popup', 'screen']);

  closeScreen();
  closeScreen();
  expect(press()).toEqual([false, 'popup', 'app']);

  closePopup();
  expect(press()).toEqual([false, 'app']);
});

it('lets a listener leave while it is asked', () => {
  const stop = onBackPress(() => {
    stop();
    return true;
  });
  expect([pressBack(), pressBack()]).toEqual([true, false]);
});
