/** What is printed on the poster of a day's card. */
export type DayCardShareInfo = {
  user: {
    avatar: string;
    nick: string;
    /** On so many days this parent has studied. */
    days: number;
  };
  sign: {
    /** The card's day, in Unix seconds. */
    date: number;
    title: string;
    desc: string;
  };
  other: {
    /** A picture. */
    qr_code: string;
  };
};
