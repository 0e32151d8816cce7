import { act, fireEvent, render, screen } from '@testing-library/react';

import { Base } from '@/core/Base';
import { Event } from '@/core/Event';
import { PageRefresh } from '@/core/refreshRegistries';

import { LearnDetail } from './LearnDetail';
import type { CourseParams } from './LessonPage';
import type { DetailPressEvent } from './pressEvent';
import type { CourseDetailData } from './records';

jest.mock('../player/DetailVideo', () => {
  const { createElement } = jest.requireActual('react');
  const DetailVideo = ({ courseID, sceneID, isFullScreen }: Record<string, unknown>) =>
    createElement('p', {}, `plays ${courseID}/${sceneID}${isFullScreen ? ' in full screen' : ''}`);
  return { DetailVideo, DetailVideo2: DetailVideo };
});

const course = (course_id: number) => ({
  info: { course_id, name: 'Sleep', is_show_sell: false },
  video: { name: 'Sleep', status: -1, scene_video: [{ id: 2, name: 'Dreams', status: -1 }] },
});

const query = jest.spyOn(Base.prototype, 'query');
beforeEach(() => {
  query.mockReset().mockImplementation(async (path, params) => {
    const { course_id } = params as { course_id: number };
    const data = path === '/newcourse/detail' ? course(course_id) : undefined;
    return { result: { error: 0 }, data: data as CourseDetailData | undefined };
  });
});

async function open(params: CourseParams) {
  let page!: LearnDetail;
  const route = { name: 'LearnDetail', params };
  await act(async () => {
    render(<LearnDetail ref={(made) => void (page = made ?? page)} route={route} />);
  });
  return page;
}

const players = () => screen.queryAllByText(/^plays/).map(({ textContent }) => textContent);
const press = (event: DetailPressEvent) => act(async () => Event.trigger(Event.PRESS, event));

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
  page.fullScreen = false;
  await act(async () => void page.refreshNoLoading());
  expect(players()).toEqual(['plays 1/-1']);
  await act(async () => void page.refresh({ courseID: 3 }));
  expect(players()).toEqual([]);
});

test('who comes back from buying the course is told once that it worked', async () => {
  const showMsg = jest.spyOn(Base.prototype, 'showMsg');
  const page = await open({ courseID: 1 });
  PageRefresh.noticeRefresh('LearnDetail', { isPay: true, courseID: 1 });
  await act(async () => PageRefresh.triggerIn('LearnDetail'));
  await act(async () => void page.refreshNoLoading());
  expect(showMsg.mock.calls).toEqual([['课程购买成功']]);
});
