/** How to reach customer service. */
export type SupportInfo = {
  /** The QR code of its WeChat account; empty for the one that the app knows. */
  support_url: string;
  support_detail: string;
};

/** Somebody who promotes the service. */
export type AgentInfo = {
  avatar?: string;
  name?: string;
  /** The organisation. */
  agent?: string;
  /** A picture. */
  qrcode: string;
};

/** A training camp for parents. */
export type CampRecord = {
  id: number;
  thumb: string;
  /** "已报名", "报名中", "报名结束" or another text. */
  tag?: string;
  title: string;
  title_sub: string;
};

export type CampHome = {
  going?: CampRecord[];
  /** Those that have ended. */
  gone?: CampRecord[];
};
