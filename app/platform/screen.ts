/** What the app may do to the phone's screen and sound. */
export type BarStyle = 'dark-content' | 'light-content';

export declare const StatusBar: {
  setStyle(style: BarStyle, animated?: boolean): void;
  /** Android only. */
  setBackground(color: string): void;
  setHidden(hidden: boolean): void;
  setTranslucent(translucent: boolean): void;
};

export type Orientation = 'portrait' | 'landscape';
export declare function lockOrientation(orientation: Orientation): void;
export declare function unlockOrientation(): void;
export declare function getOrientation(): Orientation;
export declare function onOrientation(listener: (orientation: Orientation) => void): () => void;

/** 0 to 1, for this app's window only. */
export declare function getBrightness(): Promise<number>;
export declare function setBrightness(value: number): void;
/** Hands brightness back to the system. */
export declare function restoreBrightness(): void;

/** 0 to 1, the system's media volume. */
export declare function getVolume(): Promise<number>;
export declare function setVolume(value: number): void;
export declare function onVolume(listener: (value: number) => void): () => void;

/** Keeps the screen on until the same owner lets go. */
export declare function keepAwake(owner: string): void;
export declare function letSleep(owner: string): void;
