/*
 * Renders the real course page and checks what a user would find on it. The player is replaced by
 * a line of text such as "plays 1/2", which names the course and the lesson, and `query` answers
 * from records made here. The tests open a page through `open`, drive it with bus messages,
 * refresh notices or clicks, and then read the drawn text or the recorded requests. Spies on the
 * shared `Base` prototype reach every page in a test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { renewPurchases } from '@/common/pay/renewPurchases';
import { Base } from '@/core/Base';
import { Event } from '@/core/Event';
import { PageRefresh } from '@/core/refreshRegistries';
import { LoginState } from '@/core/stores/LoginState';
import { MembershipLevel } from '@/core/types';
import type { CoursePlayerHost, CoursePlayerProps } from '@/page/player/PlayerHost';

import { LearnDetail } from './LearnDetail';
import type { CourseParams } from './LessonPage';
import type { DetailPressEvent } from './pressEvent';

type Host = { parent: CoursePlayerHost };

// Jest lifts this call above the imports, so the factory fetches React by itself instead of using
// an imported one. Both player names lead to the same component, since the page picks between them
// by the parity of its reload counter.
jest.mock('@/page/player/DetailVideo', () => {
  const { createElement, useState } = jest.requireActual('react');
  const DetailVideo = ({ parent, courseID, sceneID, isFullScreen }: CoursePlayerProps & Host) => {
    const [{ is_show_sell }] = useState(parent.data.info); // read when the player is made
    const notes = `${is_show_sell ? ' on trial' : ''}${isFullScreen ? ' in full screen' : ''}`;
    return createElement('p', {}, `plays ${courseID}/${sceneID}${notes}`);
  };
  return { DetailVideo, DetailVideo2: DetailVideo };
});

// Without the sheets the page's `shares` ref stays null, and sharing or giving does nothing unless
// a test spies on it.
jest.mock('./share/CourseShares', () => ({ CourseShares: () => null }));
jest.mock('@/common/widgets/media/ZoomView', () => ({}));

/** Course 7 is on sale, and nothing of it can be watched before. */
const course = (course_id: number) => ({
  info: { course_id, name: 'Sleep', is_show_sell: course_id === 7, ctype: 2 },
  user_info: { vip: MembershipLevel.none },
  collect_status: -1,
  video: { name: 'Sleep', status: -1, scene_video: [{ id: 2, name: 'Dreams', status: -1 }] },
});

/**
 * The spy sits on the prototype, so it catches the requests of the page as well as those that
 * CourseNotes sends through it.
 */
const query = jest.spyOn(Base.prototype, 'query');
beforeEach(() => {
  // The reset also drops one-time answers that an earlier test left unused. Each answer is built
  // afresh, which matters because the page writes into its record, for instance when a lesson
  // starts. Paths that are not in the table succeed without data.
  query.mockReset().mockImplementation(async (path, params) => {
    const { course_id, cid } = params as Record<string, number>;
    const note = { id: cid, content: `about ${cid}` };
    const replies: Record<string, object> = {
      '/newcourse/detail': course(course_id!),
      '/column/v1/notes_related': { list: [{ note }] },
    };
    return { result: { error: 0 }, data: replies[path] as never };
  });
});

/**
 * Resolves when the first load has settled, so callers can look at the drawn course right away.
 * React passes null to the ref when the page goes, and `made ?? page` then keeps the last
 * instance.
 */
async function open(params: CourseParams) {
  let page!: LearnDetail;
  const route = { name: 'LearnDetail', params };
  await act(async () => {
    render(<LearnDetail ref={(made) => void (page = made ?? page)} route={route} />);
  });
  return page;
}

/**
 * One entry for each player on the screen, in the order of the pages; an empty array means that
 * nothing plays.
 */
const players = () => screen.queryAllByText(/^plays/).map(({ textContent }) => textContent);
const press = (event: DetailPressEvent) => act(async () => Event.trigger(Event.PRESS, event));

// Both pages show the same course, so the course number could not tell them apart; `that` does.
// The last message carries no `that` and therefore passes the check in both.
test('a press message is for the page that it names, "stopPlay" for all', async () => {
  const one = await open({ courseID: 1 });
  const two = await open({ courseID: 1 });
  await press({ type: 'onStartLearn', sceneID: 2, that: two });
  expect(players()).toEqual(['plays 1/2']);
  await press({ type: 'onStartLearn', sceneID: -1, that: one });
  expect(players()).toEqual(['plays 1/-1', 'plays 1/2']);
  await press({ type: 'stopPlay' });
  expect(players()).toEqual([]);
});

// The lesson begins with status -1. The first start sets it to 1 in the page's record and reports
// it, so the second start finds nothing to report.
test('the service learns of the first time that a lesson starts', async () => {
  await open({ courseID: 1 });
  for (const lesson of ['Dreams', 'Dreams']) {
    await act(async () => fireEvent.click(screen.getByText(lesson)));
    await press({ type: 'stopPlay' });
  }
  const reports = query.mock.calls.filter(([path]) => path === '/newlearn/course');
  expect(reports).toEqual([
    ['/newlearn/course', { action: 'sync_video', course_id: 1, scene_id: 2 }],
  ]);
});

test('full screen and playing at once are for the first load of the course they came with', async () => {
  const page = await open({ courseID: 1, playing: true, isFullScreen: true });
  expect(players()).toEqual(['plays 1/-1 in full screen']);
  // Stands in for the player leaving full screen. The reload brings the same course, so
  // `openCourse` doesn't run again and the value has to stay false.
  page.fullScreen = false;
  await act(async () => void page.refreshNoLoading());
  expect(players()).toEqual(['plays 1/-1']);
  await act(async () => void page.refresh({ courseID: 3 }));
  expect(players()).toEqual([]);
});

// The first load after the notice clears `isPay` before it shows the message. The second reload is
// there to prove that nothing is left to repeat it.
test('who comes back from buying the course is told once that it worked', async () => {
  const showMsg = jest.spyOn(Base.prototype, 'showMsg');
  const page = await open({ courseID: 1 });
  PageRefresh.noticeRefresh('LearnDetail', { isPay: true, courseID: 1 });
  await act(async () => PageRefresh.triggerIn('LearnDetail'));
  await act(async () => void page.refreshNoLoading());
  expect(showMsg.mock.calls).toEqual([['课程购买成功']]);
});

// The page holds `playing` back until the record has come, then goes the way of a press on the
// poster, which ends in the refusal.
test('a link that wants the open page to play is asked who may watch', async () => {
  const page = await open({ courseID: 7 });
  await act(async () => void page.refresh({ courseID: 7, playing: true }));
  expect(players()).toEqual([]);
  expect(screen.getByText('您当前暂无观看权限哦')).toBeTruthy();
});

test('a payment that is known while the trial plays brings the whole course', async () => {
  const onSale = { ...course(7), has_share_video: true };
  // Only the first request gets this record; the notes asked for afterwards fall back to the
  // general answers.
  query.mockResolvedValueOnce({ result: { error: 0 }, data: onSale });
  await open({ courseID: 7, playing: true });
  expect(players()).toEqual(['plays 7/-1 on trial']);
  const info = { ...onSale.info, is_show_sell: false };
  query.mockResolvedValue({ result: { error: 0 }, data: { ...onSale, info } });
  await act(async () => renewPurchases());
  expect(players()).toEqual(['plays 7/-1']);
});

// The notes of course 1 are already loaded when course 3 arrives, so a list that was carried over
// would show "about 1" here.
test('notes belong to the course that is shown', async () => {
  const page = await open({ courseID: 1 });
  await act(async () => void page.refresh({ courseID: 3 }));
  const [tab] = screen.getAllByText('精选笔记'); // without a layout the row also sticks to the top
  await act(async () => fireEvent.click(tab!));
  expect(screen.queryAllByText(/^about/).map(({ textContent }) => textContent)).toEqual([
    'about 3',
  ]);
});

// In JSX, `0 && <View />` yields 0 and not nothing. The DOM draws that as a visible "0", which is
// what the last line looks for.
test('flags that come as 0 leave no text behind: phones break off where one stands alone', async () => {
  const { info, ...rest } = course(1);
  const flags = { is_blue: 0, style: { px_button: 0 } };
  const data = { ...rest, ...flags, info: { ...info, ctype: 1, is_show_sell: 0, graphic: 'Text' } };
  query.mockResolvedValueOnce({ result: { error: 0 }, data });
  await open({ courseID: 1 });
  const [tab] = screen.getAllByText('介绍');
  await act(async () => fireEvent.click(tab!));
  expect(screen.getByText('Text')).toBeTruthy();
  expect(screen.queryAllByText('0')).toEqual([]);
});

test('who returns from the gifts made so far finds the gift sheet, once', async () => {
  const page = await open({ courseID: 1 });
  const donate = jest.spyOn(page, 'onShareDonate').mockImplementation();
  PageRefresh.noticeRefresh('LearnDetail', { showDonate: true }, true);
  await act(async () => PageRefresh.triggerIn('LearnDetail'));
  // A further redraw runs `componentDidUpdate` again, which must find `showDonate` already
  // cleared.
  await act(async () => page._refresh());
  expect(donate).toHaveBeenCalledTimes(1);
});

// The first request fails, so the label stays as it was; the second succeeds and turns it. That is
// why both rounds can look for the same label before they tap.
test('the star takes two quick taps for one, and turns when the service has answered', async () => {
  jest.spyOn(LoginState, 'getVisitorState').mockReturnValue(false);
  const answers = [{ error: 2000 }, { error: 0 }];
  const change = jest
    .spyOn(Base.prototype, 'queryOnce')
    .mockImplementation(async () => ({ result: answers.shift()! }));
  await open({ courseID: 1 });
  for (const star of ['收藏', '取消收藏']) {
    // The clock stands still until both taps are in, so a slow machine can't pull them apart. Real
    // timers come back before the label is read.
    jest.useFakeTimers();
    fireEvent.click(screen.getByLabelText('收藏'));
    fireEvent.click(screen.getByLabelText('收藏'));
    await act(async () => jest.advanceTimersByTime(100));
    jest.useRealTimers();
    expect(screen.getByLabelText(star)).toBeTruthy();
  }
  // The status sent is the one before the tap. It is -1 both times, because the failed request
  // changed nothing.
  const asked = { target_id: 1, type: 1, status: -1 };
  expect(change.mock.calls).toEqual([
    ['/collect/done', asked],
    ['/collect/done', asked],
  ]);
});

test('a lecture that was reserved here stays so when another tab was looked at', async () => {
  jest.spyOn(LoginState, 'getVisitorState').mockReturnValue(false);
  jest
    .spyOn(Base.prototype, 'queryOnce')
    .mockResolvedValue({ result: { error: 0 }, data: { status: 0 } });
  // Each round queues one record: the first answers the opening, the second waits for the next
  // `query` after the press on the reservation button.
  for (const stu of [1, 4]) {
    const data = { ...course(1), user_info: null, relate_live: [{ id: 5, s_md: 0, stu }] };
    query.mockResolvedValueOnce({ result: { error: 0 }, data });
    if (stu === 1) await open({ courseID: 1 });
    else await act(async () => fireEvent.click(screen.getByText('立即预约')));
  }
  // Goes to another tab and back, so that whatever the lecture's row kept only for itself would be
  // lost.
  for (const name of ['介绍', '课程列表']) {
    await act(async () => fireEvent.click(screen.getAllByText(name)[0]!));
  }
  expect(screen.getByText('预约成功')).toBeTruthy();
});
