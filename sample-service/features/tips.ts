/*
 * Serves short videos as lists, one by one or by age, and notes when one is started. `tipRow`
 * builds the common record for all of these and asks `statusOf` for the progress, which is read
 * from the account's history. The start report writes to that same history, so the next list shows
 * the change.
 */
import type { KnowledgeTip, TipList } from '@/page/player/short/records';

import { COURSES } from '../content/courses';
import { TIP_SECONDS, type TipPlan, TIPS } from '../content/tips';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { deedsOf, did } from '../history';

/** What the reports have told of a short video: 1 seen to its end, 0 started, -1 neither. */
function statusOf({ account }: Call, { id }: TipPlan): number {
  const watched = deedsOf(account, 'tip', id);
  if (!watched.length) return -1;
  // One viewing to the end is enough, and starting the video again later doesn't take the 1 back.
  return watched.some(({ isWhole }) => isWhole) ? 1 : 0;
}

/** One a day, in seconds. */
const timeOf = ({ id }: TipPlan) => 1_790_000_000 - id * 86_400;

const tipRow = (call: Call, tip: TipPlan): KnowledgeTip => ({
  id: tip.id,
  name: tip.name,
  thumb: call.address(`/media/tip/${tip.id}.png`),
  video: call.address(`/media/tip/${tip.id}.m3u8`),
  version: 2,
  status: statusOf(call, tip),
  age: tip.age,
  course: COURSES.filter(({ id }) => tip.courses.includes(id)).map(({ id, name }) => ({
    id,
    name,
  })),
  time_online: timeOf(tip),
});

/** The newest for the children's age, which Home shows. */
export const tipForAge = (call: Call, age: number) => {
  // The `!` relies on `TIPS` having an entry for each age that callers pass.
  const tip = TIPS.find((one) => one.age === age)!;
  return { ...tipRow(call, tip), time_online: timeOf(tip), seconds: TIP_SECONDS };
};

function tipOf(call: Call): TipPlan {
  const tip = TIPS.find(({ id }) => id === call.number('id'));
  if (!tip) throw new Refusal('小知识不存在');
  return tip;
}

/** The newest first. Who names one gets it and those after it. */
function tips(call: Call): TipList {
  if (call.optional('id') === undefined)
    return { list: call.pageOf(TIPS).map((tip) => tipRow(call, tip)) };
  const tip = tipOf(call);
  const time = call.number('time_online');
  // -1 skips the comparison; any other time must be the one that `timeOf` derives from the id. For
  // id 1 that is 1,789,913,600, and each higher id is a day older.
  if (time !== -1 && time !== timeOf(tip)) throw new Fault(`time_online is ${time}`);
  // `tipOf` returns the very object out of `TIPS`, so `indexOf` finds it. The slice begins with
  // the tip itself, and pages are counted from there.
  const after = TIPS.slice(TIPS.indexOf(tip));
  return { list: call.pageOf(after).map((one) => tipRow(call, one)) };
}

export const replies: Replies = {
  '/column/v1/tips': tips,

  '/column/v1/tip': (call): KnowledgeTip => {
    const tip = tipOf(call);
    // This address has a query of its own, so it is encoded below to stay whole inside `text`.
    const landing = call.address(`/wap?tip=${tip.id}`);
    return {
      ...tipRow(call, tip),
      share: {
        img: call.address(`/media/tipPoster/${tip.id}.png`),
        url: call.address(`/media/qr/code.png?text=${encodeURIComponent(landing)}`),
      },
    };
  },

  '/video/v1/start': (call) => {
    if (call.number('type') !== 11) throw new Fault('only short videos are reported as started');
    if (call.number('v_id') !== 0) throw new Fault('a short video has no lessons');
    // The deed has no `isWhole`, so on its own it moves the status from -1 to 0, not to 1.
    did(call.account, { what: 'tip', id: call.number('t_id') });
  },
};
