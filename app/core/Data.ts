/*
 * Brings the stores up at app start, strictly in sequence, and then tells the caller. The user's
 * code comes first, then the window size is taken, and each listed store begins only when the one
 * before it has finished. If an awaited step rejects, the later stores are not started, the
 * callback is not run and the returned promise rejects.
 */
import { Device } from './Device';
import { Activity } from './stores/Activity';
import { AgeGroup } from './stores/AgeGroup';
import { AutoPlay } from './stores/AutoPlay';
import { BlueSpirit } from './stores/BlueSpirit';
import { ChannelData } from './stores/ChannelData';
import { Common } from './stores/Common';
import { ExpertLearn } from './stores/ExpertLearn';
import { GuideMgr } from './stores/GuideMgr';
import { HomeData } from './stores/HomeData';
import { Loc } from './stores/Loc';
import { LoginToken } from './stores/LoginToken';
import { Msg } from './stores/Msg';
import { NewCoupon } from './stores/NewCoupon';
import { NotifyMsg } from './stores/NotifyMsg';
import { NotifyRecord } from './stores/NotifyRecord';
import { PlayBackground } from './stores/PlayBackground';
import { Privacy } from './stores/Privacy';
import { CounselorDate, InstructorDate, TrainerData } from './stores/scoreFlags';
import { SearchHistory } from './stores/SearchHistory';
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
    // Not awaited, so `Common` may still be loading when the callback runs.
    void Common.init();
    // Only stores the window size and doesn't ask `Privacy`, which is initialised last.
    Device.init();
    for (const store of stores) await store.init();
    // Runs before the returned promise resolves.
    callback?.();
  }
}
