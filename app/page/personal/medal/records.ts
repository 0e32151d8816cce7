/** A medal on the wall. The picture shows whether and how far it was earned. */
export type MedalInfo = { id: number; name: string; thumb: string };

type MedalOwner = { avatar: string; name: string };

export type MedalWall = {
  user: MedalOwner;
  grow?: MedalInfo[];
  special?: MedalInfo[];
};

/** One level of a medal. */
export type MedalStep = { thumb: string; desc: string };

export type MedalDetail = {
  id: number;
  name: string;
  /** How many levels were reached; above 0 for a special medal that was earned. */
  level: number;
  /** From level 1 up. A special medal has one. */
  medals: MedalStep[];
};

/** What is printed on the poster of a medal. */
export type MedalPoster = {
  user: MedalOwner;
  info: { name: string; thumb: string; level: number; desc: string };
  wx_qr_code: string;
};
