import { exitApp } from './appLife';
import type { ChannelModule as Channel } from './channel';
import { phone } from './standIns';

export const ChannelModule: typeof Channel = {
  getChannel: async () => phone.channel,
  isHuaWei: (answer) => answer(phone.maker === 'huawei'),
  isOppo: (answer) => answer(phone.maker === 'oppo'),
  getAndroidId: (answer) => answer(phone.deviceId),
  exitApp,
};
