import type { DefinitionOption } from '@/page/player/records';
import type { CoinOffer } from '@/page/wallet/records';

/** 1 open for reservation, 2 live now, 3 ended with playback, 4 reserved by this user. */
export type LectureStatus = 1 | 2 | 3 | 4;

/** What every record of a lecture tells. The odd spellings are the server's. */
type Lecture = {
  id: number;
  name: string;
  status: LectureStatus;
  /** 0 open to every user, 1 for camp members only. */
  sell_mode: number;
  /** Open to every user for now, whatever `sell_mode` says. */
  temporary: boolean;
  /** 1 up to six years, 2 older, other values no age limit. */
  age_group: number;
  ahchor_name: string;
};

/** 1 a lecture of the service's founder, other values an expert's. */
type LectureType = number;

/** A lecture as the preview of Home lists it. */
export type PreviewLecture = Lecture & {
  type: LectureType;
  anchor_head_portrai: string | null;
  /** Shown as it comes. */
  start_time: string;
};

/** A lecture as lists with posters carry it. */
export type LectureEntry = Lecture & {
  img: string;
  type?: LectureType;
  /** Shown as it comes. */
  time_start?: string;
};

/** A lecture as its own page and the list of lectures have it. */
export type LiveLecture = Lecture & {
  type: LectureType;
  img: string;
  /** The `LiveKind` it belongs to. */
  kind_id: number;
  /** Shown as it comes. */
  time_start: string;
  /** The user may watch it. */
  is_vip: boolean;
  /** Of an ended lecture: 0 is the web page at `address`, anything else plays in the app. */
  review_status: number;
  /** The live room, or the page with the recording. */
  address: string;
  /** `size` is the whole recording's, in megabytes. */
  video?: { defi?: DefinitionOption[]; size: number };
  /** HTML. */
  detail_desc?: string;
  /** Stands in for an empty `detail_desc`. */
  point?: string[] | null;
  /** -1: there are no materials. */
  has_content?: number;
  /** The materials. */
  live_content?: object;
};

export type LiveKind = { id: number; name: string };

/** The reply of "/live/v1/list". */
export type LiveListData = {
  list?: LiveLecture[] | null;
  user?: { vip: number };
  /** The web page with the lectures of the year. */
  schedule?: string;
};

/** A lecture as course records list it, under short keys. */
export type RelatedLecture = {
  id: number;
  name: string;
  img: string;
  age_group: number;
  temporary: boolean;
  /** Speaker. */
  a_nm: string;
  /** Start, Unix seconds. */
  t_st: number;
  /** Sale mode: 0 open to every user. */
  s_md: number;
  stu: LectureStatus;
};

/** The reply to a reservation: 0 reserved now, other values reserved before. */
export type Reservation = { status: number };

/** The reply of "/wallet/buylive". */
export type BuyLiveData = CoinOffer & {
  /** `price` in thousandths of a growth coin. */
  live: { name: string; chapter: string; price?: number };
};
