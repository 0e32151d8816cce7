import { getAndroidId } from 'expo-application';
import { manufacturer } from 'expo-device';

import { exitApp } from './appLife';
import { nativeModule } from './nativeModule';

type Channel = {
  /** The shop or campaign that this installation came from. Fails when the build doesn't tell. */
  getChannel(): Promise<string>;
  isHuaWei(answer: (yes: boolean) => void): void;
  isOppo(answer: (yes: boolean) => void): void;
  getAndroidId(answer: (id: string) => void): void;
  exitApp(): void;
};

const madeBy = (maker: string) => manufacturer?.toLowerCase() === maker;

/** The app's own native module for what only the Android build knows; else what the system tells. */
export const ChannelModule: Channel = nativeModule<Channel>('ChannelModule') ?? {
  getChannel: () => Promise.reject(new Error('This build names no channel')),
  isHuaWei: (answer) => answer(madeBy('huawei')),
  isOppo: (answer) => answer(madeBy('oppo')),
  getAndroidId: (answer) => answer(getAndroidId()),
  exitApp,
};
