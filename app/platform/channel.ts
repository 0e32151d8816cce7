/** The app's own native module for what only the Android build knows. */
export declare const ChannelModule: {
  /** The shop or campaign that this installation came from. */
  getChannel(): Promise<string>;
  isHuaWei(answer: (yes: boolean) => void): void;
  isOppo(answer: (yes: boolean) => void): void;
  getAndroidId(answer: (id: string) => void): void;
  exitApp(): void;
};
