import dayjs from 'dayjs';

/** The day on which something was written. */
export const writtenOn = (time?: number): string =>
  time ? dayjs.unix(time).format('YYYY-MM-DD') : '----';
