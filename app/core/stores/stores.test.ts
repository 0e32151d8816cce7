/*
 * Checks what the stores write to the phone and what they give back, over a mocked storage in
 * which one Map stands behind both the plain and the protected store. A test either changes a
 * store and looks into the Map, or fills the Map first, runs `init` or `switchUser` and then reads
 * the store. The Map is emptied before each test, but the stores are module objects whose memory
 * lasts from one test to the next, so a test has to bring about the values it depends on.
 */
import type { Storage } from '@/platform/storage';

import { AgeGroup } from './AgeGroup';
import { AutoPlay } from './AutoPlay';
import { BlueSpirit } from './BlueSpirit';
import { Common } from './Common';
import { GuideMgr } from './GuideMgr';
import { LoginToken } from './LoginToken';
import { Msg } from './Msg';
import { NewCoupon } from './NewCoupon';
import { Privacy } from './Privacy';
import { InstructorDate } from './scoreFlags';
import { SearchHistory } from './SearchHistory';
import { ShareTargetStore } from './ShareTargetStore';
import { switchUser } from './switchUser';
import { UniqueCode } from './UniqueCode';
import { UpgradeRecord } from './UpgradeRecord';
import { VideoProcess } from './VideoProcess';
import { Wifi } from './Wifi';

const mockPhone = new Map<string, unknown>();
const mockRead = jest.fn(async (key: string) => mockPhone.get(key) ?? null);

// Jest lifts this call above the imports, and the factory runs while they load, when the two
// constants above have no value yet. It may name them because they begin with `mock`, and it
// touches them just inside functions that are called later.
jest.mock('@/platform/storage', () => {
  const store: typeof Storage = {
    get: <T>(key: string) => mockRead(key) as Promise<T | null>,
    saveOrUpdate: async (key, value) => void mockPhone.set(key, value),
    delete: async (key) => void mockPhone.delete(key),
  };
  return { Storage: store, ProtectedStorage: store };
});

/**
 * Stops the clock at a given time. Without a `Z` the time is local, as is the date that `today`
 * forms from it.
 */
const at = (time: string) => jest.useFakeTimers({ now: new Date(time) });
beforeEach(() => {
  mockPhone.clear();
  mockRead.mockClear();
});
afterEach(() => jest.useRealTimers());

it('keeps each value in its own form under its own key', async () => {
  at('2024-03-04T12:00');
  Privacy.update('loginChecked', true);
  Common.record('isRecommend', false);
  AgeGroup.updateAgeGroup('6p');
  UpgradeRecord.update('2.0.1');
  VideoProcess.updateProcess(123, 456, 7.5);
  VideoProcess.updateFinish(123, 456, true);
  ShareTargetStore.updateShareTarget('');
  // Nothing has to be awaited first, since the mocked `saveOrUpdate` fills the Map before it
  // returns its promise. The 0 that ends COMMON_DATA_T0 is the unique code as it stands before
  // `switchUser` has run.
  expect(Object.fromEntries(mockPhone)).toEqual({
    Privacy: '{"isChecked":false,"loginChecked":true}',
    COMMON_DATA_T0: expect.stringMatching(/^\{"coupon":null,.*"isRecommend":false,.*\}$/),
    AGE_GROUP: '6p',
    APP_UPDATE_VERSION: { version: '2.0.1', expireAt: '2024-3-7 0:0:0' },
    COURSE_VIDEO_PROCESS_123_456: 7.5,
    COURSE_VIDEO_PROCESS_123_456_finish0: true,
    SHARE_v2: '""',
  });
  expect(await VideoProcess.getProcess(123, 456)).toBe(7.5);
  expect(await VideoProcess.getFinish(123, 456)).toBe(true);
  expect(await VideoProcess.getProcess(1, 1)).toBe(0);
});

it.each([
  ['nothing', undefined],
  ['broken text', '{"autoPlay":fal'],
  ['another type', '[1]'],
  ['null', 'null'],
])('goes on with the default when it finds %s', async (_, stored) => {
  // The first row leaves the Map empty. The text 'null' is valid JSON and parses without an error,
  // so catching parse errors would not be enough to keep the defaults.
  if (stored) mockPhone.set('AUTOPLAY', stored).set('GUIDE_VERSION', 7).set('SHARE_v2', stored);
  await Promise.all([AutoPlay.init(), GuideMgr.init(), ShareTargetStore.init()]);
  expect(AutoPlay.get('autoPlay')).toBe(true);
  expect(GuideMgr.isNeedShowGuide()).toBe(true);
  expect(await ShareTargetStore.getShareTarget()).toBeFalsy();
});

it('goes on when the storage can’t be read', async () => {
  // This rejection outlasts the test, because `mockClear` forgets calls but keeps the
  // implementation; hence the normal reading is put back at the end.
  mockRead.mockRejectedValue(new Error('locked'));
  await LoginToken.init();
  expect(LoginToken.getToken()).toBe('');
  mockRead.mockImplementation(async (key) => mockPhone.get(key) ?? null);
});

it('fills the fields that an earlier version did not store', async () => {
  mockPhone.set('AUTOPLAY', '{"autoPlay":false}');
  await AutoPlay.init();
  expect([AutoPlay.get('autoPlay'), AutoPlay.get('number')]).toEqual([false, 0]);
});

it('takes nobody’s consent from a record that says nothing of it', async () => {
  // A record without these fields counts as a refusal, whereas a user with no record at all starts
  // with `isRecommend` true, as `fresh` shows in the test of two users.
  mockPhone.set('COMMON_DATA_T0', '{"date":""}');
  await Common.init();
  expect([Common.get('isRecommend'), Common.get('isSubscribe')]).toEqual([false, false]);
});

it('does not take back a change that was made while it read', async () => {
  mockPhone.set('WIFI0', '{"isChecked":false,"date":""}');
  // The read is under way but not awaited, so both changes land before the older record arrives,
  // which must not overwrite them.
  const reading = Wifi.init();
  Wifi.record('isChecked', true);
  // `isShow` also needs the date of today; `isChecked` alone would still make a video ask.
  Wifi.update();
  await reading;
  expect(Wifi.isShow()).toBe(false);
});

it('gives every per-user store to the user who signs in', async () => {
  const hash = '900150983cd24fb0d6963f7d28e17f72'; // of "abc"
  const seen = () => ({
    recommended: Common.get('isRecommend'),
    coupons: NewCoupon.get('id'),
    search: SearchHistory.getHistory(),
    message: Msg.maxId,
    referral: BlueSpirit.isShow(),
    score: InstructorDate.get(),
    withoutWifi: !Wifi.isShow(),
  });
  const fresh = {
    recommended: true,
    coupons: '',
    search: [],
    message: 0,
    referral: true,
    score: false,
    withoutWifi: false,
  };
  // Search terms are stored oldest first and given out newest first, hence the reversed order
  // expected after the switch.
  mockPhone.set(`MSG${hash}`, 41).set(`SEARCH${hash}`, '睡眠,发烧');

  await switchUser('abc');
  expect(UniqueCode.uniqueCode).toBe(hash);
  expect(seen()).toEqual({ ...fresh, message: 41, search: ['发烧', '睡眠'] });
  Common.record('isRecommend', false);
  NewCoupon.record('id', '12,');
  BlueSpirit.hide();
  InstructorDate.update();
  Wifi.record('isChecked', true);
  Wifi.update();
  const first = seen();

  await switchUser('another');
  // The phone holds nothing for this user, so whatever differs from `fresh` has leaked from the
  // user before.
  expect(seen()).toEqual(fresh);
  await switchUser('abc');
  expect(seen()).toEqual(first);
});

// The prompt rests until midnight three calendar days on, whatever the hour, and the numbers
// aren't padded: 30 January gives 2024-2-2.
test.each([
  ['2024-03-04T23:59', '2024-3-7 0:0:0'],
  ['2024-01-30T00:00', '2024-2-2 0:0:0'],
  ['2024-12-31T12:00', '2025-1-3 0:0:0'],
])('a version prompt of %s sleeps until %s', (now, end) => {
  at(now);
  expect(UpgradeRecord.getExpireDate()).toBe(end);
});

test.each([
  ['2018-09-18', '6p'], // 5.46 years, rounded 5.5
  ['2018-09-26', '0-6'], // 5.44 years
  ['2014-03-04', '6p'],
  ['2024-03-04', '0-6'],
])('a child born on %s belongs to %s', (birth, group) => {
  at('2024-03-04T00:00Z');
  expect(AgeGroup.transBirthToAgeGroup(birth)).toBe(group);
});

// The limit lies at six full days: 143 hours ahead is soon, 144 is not. What has already ended
// counts as soon too, however long ago.
test.each([
  [5 * 24 + 23, true],
  [6 * 24, false],
  [-2, true],
  [-1000, true],
])('what ends in %i hours ends soon: %s', (hours, isSoon) => {
  at('2024-03-04T12:00');
  expect(Common.checkExpire(Date.now() / 1000 + hours * 3600)).toBe(isSoon);
});

it('lets a permission to play without wifi end at midnight', () => {
  at('2024-03-04T23:59');
  Wifi.record('isChecked', true);
  Wifi.update();
  expect([Wifi.get('isChecked'), Wifi.isShow()]).toEqual([true, false]);
  // `isChecked` is still true in memory; it stops counting because the stored date 20240304 no
  // longer equals 20240305.
  at('2024-03-05T00:00');
  expect([Wifi.get('isChecked'), Wifi.isShow()]).toEqual([false, true]);
});

test('the search history keeps ten terms, the newest first', () => {
  SearchHistory.removeAllHistory();
  for (const term of ['a', 'b', 'c', 'd', 'b']) SearchHistory.setHistory(term);
  expect(SearchHistory.getHistory()).toEqual(['b', 'c', 'd', 'a']);
  // Four terms and these seven would make eleven, so the limit of ten takes effect here.
  for (let number = 1; number < 8; number++) SearchHistory.setHistory(`${number}`);
  // The comma also separates terms in the stored text, so this entry becomes two, the latter in
  // front.
  SearchHistory.setHistory('发烧,怎么办');
  expect(SearchHistory.getHistory()).toHaveLength(10);
  expect(SearchHistory.getHistory().slice(0, 3)).toEqual(['怎么办', '发烧', '7']);
});
