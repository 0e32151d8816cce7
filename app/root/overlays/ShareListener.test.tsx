/*
 * Checks which requests a stored share leads to, what the user is told about the reply, and when
 * the store is emptied. The listener is mounted first, because it subscribes on mounting. A share
 * is then put into ShareTargetStore, SHARE is raised directly or through triggerEvent, and pending
 * promises are flushed before the assertions.
 */
import { act, render } from '@testing-library/react';
import { createRef } from 'react';

import { Event } from '@/core/Event';
import { ShareTargetStore, type ShareReward } from '@/core/stores/ShareTargetStore';

import { ShareListener } from './ShareListener';

/**
 * The listener starts its work without handing back a promise, so an empty async act is used to
 * let the queued callbacks run.
 */
const settled = () => act(async () => undefined);

/**
 * One fake stands behind both request methods, so its calls form a single ordered list. A path
 * without a reply gives error 0 and undefined data: success with an empty answer.
 */
function listen(replies: Record<string, object> = {}) {
  const ref = createRef<ShareListener>();
  render(<ShareListener ref={ref} />);
  const listener = ref.current!;
  const asked = jest.fn(async (path: string, ..._params: unknown[]) => ({
    result: { error: 0 },
    data: replies[path] as never,
  }));
  for (const way of ['submit', 'sendReport'] as const)
    jest.spyOn(listener, way).mockImplementation(asked);
  return {
    asked,
    toast: jest.spyOn(listener, 'showMsg').mockReturnValue(),
    gift: jest.spyOn(listener, 'showOneDayVip').mockReturnValue(),
  };
}

const store = (param?: ShareReward, url?: string, action = 'CourseShareSuccess') =>
  ShareTargetStore.updateShareTarget({ action, platform: 'WEIXIN', extra: { url, param } });

// The columns are the label, the reward, the address to report to, and the exact calls in order.
// The first row has both an address and a type, so it makes two requests; its req_id is generated,
// hence the loose match.
test.each<[string, ShareReward, string | undefined, unknown[]]>([
  [
    'the course and a day of membership',
    { action: 'success', course_id: 5, type: 'shareVip' },
    '/newshare/course',
    [
      ['/newshare/course', { course_id: 5, action: 'success' }],
      ['/activity_share/vip', { req_id: expect.any(String) }],
    ],
  ],
  [
    'an expert’s answer',
    { expertShare: true, expert_id: 7 },
    undefined,
    [['/expert/v1/share_count_incr', { qus_id: 7 }]],
  ],
  ['a day card', { daySign: true, id: 9 }, undefined, [['/column/v1/daySign_share_do', { id: 9 }]]],
])('a share asks for %s, once', async (_, reward, url, requests) => {
  const { asked } = listen();
  store(reward, url);
  // As the share sheet does it, and then the app's return from WeChat.
  Event.trigger(Event.SHARE);
  ShareTargetStore.updateShareTarget('');
  await settled();
  // The store is empty by now, so this raises no second SHARE; another one would add calls to the
  // list compared below.
  await ShareListener.triggerEvent();
  await settled();
  expect(asked.mock.calls).toEqual(requests);
  expect(await ShareTargetStore.getShareTarget()).toBe('');
});

// A null text means that the gift is expected in place of a message. A grade of 0 adds no credits
// but leaves the space after the text.
test.each<[ShareReward, Record<string, object>, string | null]>([
  [{ type: 'shareVip' }, { '/activity_share/vip': { is_success: true, msg: 'no' } }, null],
  [{ type: 'shareVip' }, { '/activity_share/vip': { is_success: false, msg: '已领过' } }, '已领过'],
  [{ type: 'shareVip' }, {}, '分享成功'],
  [{ expertShare: true }, {}, '分享解锁成功'],
  [{ daySign: true }, { '/column/v1/daySign_share_do': { grade: 5 } }, '分享成功 +5积分'],
  [{ daySign: true }, { '/column/v1/daySign_share_do': { grade: 0 } }, '分享成功 '],
])('%j with the reply %j says %j', async (reward, replies, text) => {
  const { toast, gift } = listen(replies);
  store(reward);
  await ShareListener.triggerEvent();
  await settled();
  if (text === null) expect(gift).toHaveBeenCalled();
  else expect(toast).toHaveBeenCalledWith(text);
});

test('the app’s return settles only a share that has a name', async () => {
  const { asked } = listen();
  store({ type: 'shareVip' }, undefined, '');
  await ShareListener.triggerEvent();
  await settled();
  expect(asked).not.toHaveBeenCalled();
  // Settling would have replaced the target with an empty string, so a surviving platform shows
  // that it never ran.
  expect(await ShareTargetStore.getShareTarget()).toMatchObject({ platform: 'WEIXIN' });
});

test.each<[ShareReward, screen: string]>([
  [{ expertShare: true }, 'ExpertHome'],
  [{ daySign: true }, 'DayCardList'],
])('when no answer comes to %j, %s tells what it has earned', async (reward, screen) => {
  const { asked, toast } = listen();
  // Both spies call `asked`, so changing its result here also changes what submit returns.
  asked.mockResolvedValue({ result: { error: -1001 }, data: undefined as never });
  const notice = jest.spyOn(ShareListener.prototype, 'noticePageRefresh');
  store(reward);
  await ShareListener.triggerEvent();
  await settled();
  expect(notice).toHaveBeenCalledWith(screen);
  expect(toast).not.toHaveBeenCalled();
});
