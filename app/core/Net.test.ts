/*
 * Feeds Net seven raw types and expects four events: 'WIFI' after 'wifi' changes nothing, and
 * 'unknown' counts as 'none'.
 */
import { phone } from '@/platform/standIns';

import { Event } from './Event';
import { Net } from './Net';

test('a phone that reports the same network again has no news', () => {
  const heard: string[] = [];
  Event.addListener('test', Event.NET_CHANGE, (type) => heard.push(type));
  Net.init();
  for (const type of ['wifi', 'WIFI', 'cellular', 'cellular', 'none', 'unknown', 'wifi'])
    phone.setNetwork(type);
  expect(heard).toEqual(['wifi', 'mobile', 'none', 'wifi']);
});
