/** 1 open for reservation, 2 live now, 3 ended with playback, 4 reserved by this user. */
export type LectureStatus = 1 | 2 | 3 | 4;

/** A lecture as the preview of Home lists it. The odd spellings are the server's. */
export type PreviewLecture = {
  id: number;
  name: string;
  status: LectureStatus;
  /** 1 a lecture of the service's founder, other values an expert's. */
  type: number;
  /** 0 open to every user, other values for camp members only. */
  sell_mode: number;
  /** Open to every user for now, whatever `sell_mode` says. */
  temporary: boolean;
  /** 1 up to six years, 2 older, other values no age limit. */
  age_group: number;
  ahchor_name: string;
  anchor_head_portrai: string | null;
  /** Shown as it comes. */
  start_time: string;
};

/** A lecture as lists with posters carry it. */
export type LectureEntry = Pick<
  PreviewLecture,
  'id' | 'name' | 'status' | 'sell_mode' | 'temporary' | 'age_group' | 'ahchor_name'
> & { img: string; type?: number };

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
