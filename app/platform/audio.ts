/** One sound: an answer, an audio lesson. */
export interface AudioPlayer {
  play(): void;
  pause(): void;
  seek(seconds: number): void;
  /** Seconds. */
  position(): number;
  duration(): number;
  setRate(rate: number): void;
  onEnd(listener: () => void): () => void;
  release(): void;
}

/** Resolves when the sound can be played; fails when it can't be loaded. */
export declare function loadAudio(uri: string): Promise<AudioPlayer>;
