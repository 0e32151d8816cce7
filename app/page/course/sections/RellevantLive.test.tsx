/*
 * Checks which lectures are shown, under which title, and when they can be exchanged. The host is
 * a bare `Base` with just the data that the component reads.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { Base } from '@/core/Base';
import type { LectureEntry, RelatedLecture } from '@/page/live/records';

import { RellevantLive } from './RellevantLive';

/**
 * The lecturer's name carries the id, so the text on screen tells which record was drawn.
 */
const lecture = (id: number) =>
  ({ id, name: `${id}`, a_nm: `讲师${id}`, stu: 3 }) as RelatedLecture;

const host = Object.assign(new Base({}), {
  data: { info: { course_id: 5 }, relate_live: [lecture(1)] },
});
const lecturers = () => screen.queryAllByText(/^主讲人/).map(({ textContent }) => textContent);

test('lectures are exchanged; an empty reply brings the first ones back', async () => {
  jest.useFakeTimers();
  // One entry per press: the first reply holds lecture 2, the second is empty, which must bring
  // back lecture 1 from the host.
  const lists = [[lecture(2)], []];
  const query = jest.spyOn(Base.prototype, 'query').mockImplementation(async () => ({
    result: { error: 0 },
    data: { list: lists.shift() } as never,
  }));
  render(<RellevantLive parent={host} />);
  for (const shown of ['主讲人：讲师2', '主讲人：讲师1']) {
    fireEvent.click(screen.getByText('换一换'));
    // 300 is the component's delay before it asks; the async `act` also lets the mocked reply
    // arrive before the check.
    await act(async () => jest.advanceTimersByTime(300));
    expect(lecturers()).toEqual([shown]);
  }
  expect(query.mock.calls[0]).toEqual(['/course/v1/live_switch', { course_id: 5 }]);
  jest.useRealTimers();
});

test('a topic with lectures of its own keeps them', () => {
  render(<RellevantLive parent={host} ctype="3" />);
  expect(screen.getByText('相关直播讲座')).toBeTruthy();
  expect(screen.queryByText('换一换')).toBeNull();
});

// `dev` becomes NaN as a number and so matches no kind with its own lectures; here it is the
// missing `info` that hides the exchange button.
test('the lectures of a topic name their lecturers, too; without a course none are exchanged', () => {
  const lectures = [{ id: 1, ahchor_name: '讲师1', status: 1 } as LectureEntry];
  const topic = Object.assign(new Base({}), { data: { relate_live: lectures } });
  render(<RellevantLive parent={topic} ctype="dev" />);
  expect(lecturers()).toEqual(['主讲人：讲师1']);
  expect(screen.getByText('立即预约')).toBeTruthy();
  expect(screen.queryByText('换一换')).toBeNull();
});
