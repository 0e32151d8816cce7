import { onNetworkType, startNetworkMonitor } from '@/platform/network';

import { Event } from './Event';

export type NetType = 'wifi' | 'mobile' | 'none';

const types: Record<string, NetType> = {
  WIFI: 'wifi',
  wifi: 'wifi',
  cellular: 'mobile',
  MOBILE: 'mobile',
  MOBILE_DUN: 'mobile',
  MOBILE_HIPRI: 'mobile',
  MOBILE_MMS: 'mobile',
  MOBILE_SUPL: 'mobile',
};

/** The phone's network, announced at every change. Phones report the same one again and again. */
export class Net {
  static readonly WIFI = 'wifi';
  static readonly MOBILE = 'mobile';
  static readonly NONE = 'none';
  static currentNet: NetType = 'none';

  /** Not before the user has agreed to the privacy policy. */
  static init(): void {
    startNetworkMonitor();
    onNetworkType((type) => {
      const known = this.currentNet;
      this.currentNet = types[type] ?? 'none';
      if (this.currentNet !== known) Event.trigger(Event.NET_CHANGE, this.currentNet);
    });
  }

  static getNet = (): NetType => Net.currentNet;
}
