/*
 * Taps on the simulated phone travel through Push either to a registered handler or into PushData,
 * where the target waits. Ordinary notifications need no set-up, since importing Push subscribes
 * to them. The second test follows which push token PushToken reports as new ones arrive.
 */
import { phone } from '@/platform/standIns';

import { Push } from './Push';
import { PushData } from './PushData';
import { PushToken } from './stores/PushToken';

const link = 'orlesk://LearnDetail?courseID=5';
const tapped = (action = link) => ({
  notificationEventType: 'notificationOpened',
  extras: { action },
});

it('hands tapped notifications of every service to the Home tab, or lets them wait for it', () => {
  Push.addHuaweiReceiveOpenNotifiListener();
  const tapHuawei = () =>
    phone.send('pushhuawei', JSON.stringify({ action: encodeURIComponent(link) }));
  for (const tap of [tapHuawei, () => phone.notify(tapped())]) {
    tap();
    expect(PushData.getPushData()).toEqual({ action: link });
    // Clears the shared target, so the second tap can't pass on what the first one left.
    PushData.savePushData('');
  }

  const handler = jest.fn();
  const stop = Push.addReceiveOpenNotifiListener(handler);
  tapHuawei();
  phone.notify(tapped());
  phone.send('pushhuawei', 'no JSON');
  phone.send('pushhuawei', '{}');
  // Text that isn't JSON and a record without an action both become null in Push and never reach
  // the handler.
  expect(handler.mock.calls).toEqual([[tapped()], [tapped()]]);
  expect(PushData.getPushData()).toBe('');

  stop();
  // With no handler left, deliver() keeps opened notifications alone, so one that merely arrived
  // is dropped.
  phone.notify({ ...tapped('orlesk://Search'), notificationEventType: 'notificationArrived' });
  expect(PushData.getPushData()).toBe('');
  phone.notify(tapped());
  expect(PushData.getPushData()).toEqual({ action: link });
});

it('takes JPush’s id at the second try at the latest, and a phone maker’s token before it', () => {
  jest.useFakeTimers();
  phone.registrationId = '';
  PushToken.init();
  expect(PushToken.getToken()).toBe('');
  jest.runAllTimers();
  expect(PushToken.getToken()).toBe('');
  PushToken.init();
  phone.registrationId = 'abc';
  jest.runAllTimers();
  expect(PushToken.getToken()).toBe('jiguang_#_abc');
  Push.saveOppoToken();
  phone.send('getOppoToken', { token: 'oppo' });
  expect(PushToken.getToken()).toBe('oppo');
  PushToken.setHuaweiToken('huawei');
  expect(PushToken.getToken()).toBe('huawei');
});
