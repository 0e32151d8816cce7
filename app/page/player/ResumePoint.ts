import { VideoProcess } from '@/core/stores/VideoProcess';

/** An interruption so soon after the start is no reason to come back there. */
const WORTH_KEEPING = 3;

/** The video and the lesson by which the phone remembers a position. */
export type PositionKey = [video: number | string, lesson: number | string];

/** Where a video goes on, in seconds; 0 is the beginning. Only videos with a key outlive their player. */
export class ResumePoint {
  constructor(private readonly key: () => PositionKey | null) {}

  /**
   * For a stream that has just been loaded: where this player is, else where the last one was left.
   * That may have been a longer one: who has let the membership end gets the trial.
   */
  async find(position: number, duration: number): Promise<number> {
    const key = this.key();
    if (position || !key) return position;
    const kept = await VideoProcess.getProcess(...key);
    return duration > 0 && kept >= Math.floor(duration) ? 0 : kept;
  }

  /** The player goes. One that hasn't played yet leaves what is kept as it is. */
  leave(position: number): void {
    if (position > 0) this.keep(position);
  }

  /** Playback stops by itself, and the app may not come back to it. */
  interrupt(position: number): void {
    if (position > WORTH_KEEPING) this.keep(position);
  }

  /** Watched to the end: next time from the beginning. */
  finish(): void {
    this.keep(0);
  }

  private keep(position: number) {
    const key = this.key();
    if (key) VideoProcess.updateProcess(...key, position);
  }
}
