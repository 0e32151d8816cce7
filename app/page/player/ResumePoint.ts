import { VideoProcess } from '@/core/stores/VideoProcess';

/** An interruption so soon after the start is no reason to come back there. */
const WORTH_KEEPING = 3;

/** The video and the lesson by which the phone remembers a position. */
export type PositionKey = [video: number | string, lesson: number | string];

/**
 * Where a video goes on when its stream is next loaded. Videos with a key also go on where an earlier
 * player left them. All in seconds; 0 is the beginning.
 */
export class ResumePoint {
  private returnTo = 0;

  constructor(private readonly key: () => PositionKey | null) {}

  /** The stream has been loaded: from where does it play? */
  async take(): Promise<number> {
    const key = this.key();
    const seconds = this.returnTo || (key ? await VideoProcess.getProcess(...key) : 0);
    this.returnTo = 0;
    return seconds;
  }

  /** The player goes. One that hasn't played yet, at 0, leaves what is kept as it is. */
  leave(position: number): void {
    if (position > 0) this.keep(position);
  }

  /** The same player loads the stream again, in another quality. */
  reload(position: number): void {
    this.returnTo = position;
    this.leave(position);
  }

  /** Playback stops for a reason of its own and may have to be loaded again. */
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
