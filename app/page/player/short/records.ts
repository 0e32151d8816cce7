import type { PlayerHost } from '../PlayerHost';

/** A short video for parents. */
export type KnowledgeTip = {
  id: number;
  name: string;
  /** The poster. */
  thumb: string;
  /** Where the stream is; it wants to be asked with the tip's id and `version`. */
  video: string;
  version: number | string;
  /** -1 never started, 1 seen to its end. Anything else: started. */
  status: number;
  /** 1 up to six years, anything else older. */
  age: number;
  /** The courses that go on where it ends. */
  course?: { id: number; name: string }[];
  /** Sent back when the feed is to open with this tip. */
  time_online: number | string;
  /** Comes with a single tip: the poster to share and its QR code, both as pictures. */
  share?: { img: string; url: string };
};

export type TipList = { list?: KnowledgeTip[] };

/** Who shows a short video: a card of the feed, or the page that full screen has for itself. */
export interface ShortVideoHost extends PlayerHost {
  /** Opens the page for full screen, which itself has no such thing. */
  changeScreenNewPage?(playsOn: boolean): void;
  /** The user watches it once more. */
  replay?(): void;
  /** So many seconds of watching have been reported. */
  onWatched?(seconds: number): void;
}
