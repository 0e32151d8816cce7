import { Device } from './Device';
import { AgeGroup } from './stores/AgeGroup';
import { AutoPlay } from './stores/AutoPlay';
import { ChannelData } from './stores/ChannelData';
import { Common } from './stores/Common';
import { ExpertLearn } from './stores/ExpertLearn';
import {
  Activity,
  BlueSpirit,
  CounselorDate,
  InstructorDate,
  NotifyMsg,
  SearchHistory,
  TrainerData,
} from './stores/flags';
import { GuideMgr } from './stores/GuideMgr';
import { HomeData } from './stores/HomeData';
import { Loc } from './stores/Loc';
import { LoginToken } from './stores/LoginToken';
import { Msg } from './stores/Msg';
import { NewCoupon } from './stores/NewCoupon';
import { NotifyRecord } from './stores/NotifyRecord';
import { PlayBackground } from './stores/PlayBackground';
import { Privacy } from './stores/Privacy';
import { ShareTargetStore } from './stores/ShareTargetStore';
import { UniqueCode } from './stores/UniqueCode';
import { UpgradeRecord } from './stores/UpgradeRecord';
import { UserState } from './stores/UserState';
import { VideoProcess } from './stores/VideoProcess';
import { VipExpire } from './stores/VipExpire';
import { Wifi } from './stores/Wifi';

/** One after the other, in this order. */
const stores: { init(): Promise<unknown> }[] = [
  Loc,
  AgeGroup,
  LoginToken,
  VideoProcess,
  UpgradeRecord,
  VipExpire,
  ShareTargetStore,
  Msg,
  PlayBackground,
  UserState,
  ChannelData,
  NotifyRecord,
  BlueSpirit,
  NewCoupon,
  SearchHistory,
  HomeData,
  GuideMgr,
  ExpertLearn,
  InstructorDate,
  TrainerData,
  CounselorDate,
  Wifi,
  AutoPlay,
  NotifyMsg,
  Activity,
  Privacy,
];

/** Everything the app keeps on the device, read once at start. */
export class Data {
  static async init(callback?: () => void): Promise<void> {
    await UniqueCode.init(); // first: per-user keys end with it
    void Common.init();
    void Device.init();
    for (const store of stores) await store.init();
    callback?.();
  }
}
