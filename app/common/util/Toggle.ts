import type { Base } from '@/core/Base';
import { isRefused } from '@/core/replies';
import type { ResponseEnvelope } from '@/core/types';

import { oneWish } from './oneWish';

type Terms<State> = {
  /** Draws it. */
  owner: Base<object>;
  /** Some requests turn over whatever there is: `active` in their reply tells what it is now. */
  send: (wanted: State) => Promise<ResponseEnvelope<{ active?: boolean }>>;
  /** Shows what the service has confirmed, in the record that is on screen by then. */
  show: (now: State) => unknown;
  /** What is turned, where the screen may show another one by the time of the answer. */
  of?: () => unknown;
  /** What the parent is told after a refusal, besides the service's own words. */
  refused?: string;
  /** Taps that follow each other so quickly are one. */
  quietMs?: number;
};

/**
 * What a parent turns on and off again, or chooses: 关心, 赞同, 收藏. The service gets what the last tap
 * wants, whatever the screen knew; neither an older answer nor a load that began before undoes it there.
 */
export class Toggle<State = boolean> {
  private wanted!: State;
  /** So often the service may still be asked for what the last tap wants. */
  private turns = 0;
  private fulfil: () => Promise<void>;

  constructor(private terms: Terms<State>) {
    this.fulfil = oneWish(() => this.settle(), terms.quietMs);
  }

  /** Ends when the screen shows it, or when that has failed. */
  turn(wanted: State): Promise<void> {
    this.wanted = wanted;
    this.turns = 2;
    return this.fulfil();
  }

  private async settle() {
    const { owner, ...terms } = this.terms;
    const turned = terms.of?.();
    let now: State | undefined;
    // The screen was out of date and it is the other way round now, or the parent wants something else.
    while (now !== this.wanted && this.turns-- > 0) {
      const { wanted } = this;
      const reply = await terms.send(wanted);
      if (terms.of?.() !== turned) return;
      if (reply.result.error !== 0) {
        if (isRefused(reply)) owner.showMsg(terms.refused);
        else owner.renewScreen();
        return;
      }
      now = (reply.data?.active ?? wanted) as State;
    }
    owner.renewScreen(true);
    terms.show(now!);
    owner._refresh();
  }
}

/** A count in which the parent is one, once that has changed or was found to be as it is. */
export const recount = (count: number, was: unknown, isOn: boolean): number =>
  Math.max(0, count + Number(isOn) - Number(!!was));
