/*
 * Runs `Toggle` against a simulated service and checks that screen and service end in agreement,
 * however taps, answers and loads overlap. `question` is the state at the service; `answers` and
 * `loads` are queues of delays. `QuestionPage` loads a copy of the question and hands it to
 * `Care`, where a tap goes through `Toggle` to `send` and the outcome comes back through `show`
 * into the record on screen. The queues must be filled before the request that is to use them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { rowKey } from '@/common/widgets/lists/rowKey';
import { Area } from '@/core/Area';
import { Page } from '@/core/Page';
import type { Params, ResponseEnvelope } from '@/core/types';

import { recount, Toggle } from './Toggle';

type Question = { isCared: boolean; cares: number };

/** The service, whose replies take so many milliseconds; -1 for one that never comes. */
let question: Question;
/**
 * Each request takes one delay off the front. From an empty queue `shift` gives undefined, and
 * `reply` then uses its default of 1 ms.
 */
let answers: number[];
let loads: number[];
const LOST = -1;

async function reply<T>(data: T, ms = 1): Promise<ResponseEnvelope<T>> {
  // A lost reply does end: after 12 seconds it brings an error and no data.
  await new Promise((resolve) => setTimeout(resolve, ms === LOST ? 12e3 : ms));
  return ms === LOST ? { result: { error: -1001 } } : { result: { error: 0 }, data };
}

class Care extends Area<{ data: Question }> {
  private care = new Toggle({
    owner: this,
    // Changes the question at once, before the delay, so the change holds even if the answer is
    // lost. It turns over whatever there is and ignores the wanted state, so only `active` tells
    // the outcome.
    send: () => {
      const active = !question.isCared;
      question = { isCared: active, cares: question.cares + (active ? 1 : -1) };
      return reply({ active }, answers.shift());
    },
    show: (isCared) => {
      const { data } = this.props;
      // The count must come before the flag, as `recount` needs the old one: 5 with false to true
      // gives 6. With the flag set first it would stay 5.
      data.cares = recount(data.cares, data.isCared, isCared);
      data.isCared = isCared;
    },
  });

  override renderArea() {
    const { isCared, cares } = this.props.data;
    return (
      <Text
        onPress={() => this.care.turn(!isCared)}
      >{`${isCared ? 'cared' : 'open'} ${cares}`}</Text>
    );
  }
}

class QuestionPage extends Page<Params, Question, { isRow: boolean }> {
  override loadRemoteData() {
    // The spread copies the question when the load begins, so a slow load brings back the state
    // from before a later tap.
    return { req: reply({ ...question }, loads.shift()), need: true };
  }

  /** A list makes its rows anew for new records, a bar below the screen stays. */
  override renderPage() {
    return (
      <Care key={this.props.isRow ? rowKey(this.data, 0) : ''} parent={this} data={this.data} />
    );
  }
}

/** Lets time pass, with a drawing now and then. */
async function pass(ms: number) {
  for (let left = ms; left > 0; left -= 250)
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 250)));
}

type Case = {
  /** When the parent taps, after so many milliseconds. */
  taps: number[];
  answers?: number[];
  /** A load begins at the same time as all this; how long it and those after it take. */
  loads?: number[];
  /** The parent has turned it on another phone since the screen was drawn. */
  turnedElsewhere?: true;
};

describe.each([
  ['a bar', false],
  ['a row', true],
])('what is turned in %s', (_, isRow) => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each<[string, Case]>([
    ['quick taps are one', { taps: [0, 60, 120] }],
    ['so are those of who waits', { taps: [0, 1000, 3000], answers: [5000] }],
    ['its answer is lost: a load tells', { taps: [0], answers: [LOST] }],
    ['that load fails, too, and the parent taps again', { taps: [0, 25e3], answers: [LOST], loads: [1, LOST] }],
    ['it was the other way round already', { taps: [0], turnedElsewhere: true }],
    ['a load that began before comes after the answer', { taps: [0], loads: [1000] }],
    ['a load that began before comes while the answer is on its way', { taps: [0], answers: [1000], loads: [500] }],
    ['and the parent taps again what it has brought back', { taps: [0, 700], answers: [1000], loads: [500] }],
    ['the second answer is quicker than the first', { taps: [0, 700], answers: [3000, 10, 10], loads: [500] }],
  ])('%s', async (_name, { taps, turnedElsewhere, ...service }) => {
    question = { isCared: false, cares: 5 };
    [answers, loads] = [[], []];
    let page!: QuestionPage;
    render(<QuestionPage isRow={isRow} ref={(made) => void (page = made ?? page)} />);
    await pass(10);
    // The screen still shows open and 5. The first request turns the service to false, which isn't
    // what the tap wanted, so `Toggle` asks once more and ends at true and 6.
    if (turnedElsewhere) question = { isCared: true, cares: 6 };
    else if (service.loads) {
      loads = service.loads;
      act(() => page.renew());
    }
    answers = service.answers ?? [];
    let now = 0;
    for (const time of taps) {
      // `taps` holds times since the start, not gaps: 0, 60, 120 means waiting 0, 60 and 60.
      await pass(time - now);
      now = time;
      fireEvent.click(screen.getByText(/^(cared|open)/));
    }
    await pass(20e3);
    expect(screen.getByText(/^(cared|open)/).textContent).toBe('cared 6');
    expect(question).toEqual({ isCared: true, cares: 6 });
  });
}); // prettier-ignore

test('who changes their mind gets the last choice', async () => {
  const sent: number[] = [];
  const shown: number[] = [];
  const choice = new Toggle<number>({
    owner: new Area({}),
    send: async (wanted) => {
      // `push` returns the new length, so only the first request triggers the second choice, while
      // it is still under way. `settle` then has 1 confirmed but 2 wanted and sends again; `show`
      // comes after its loop and gets only 2.
      if (sent.push(wanted) === 1) void choice.turn(2);
      return { result: { error: 0 } };
    },
    show: (now) => shown.push(now),
  });
  await choice.turn(1);
  expect([sent, shown]).toEqual([[1, 2], [2]]);
});
