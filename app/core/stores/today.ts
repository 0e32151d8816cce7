import dayjs from 'dayjs';

/** The phone's calendar date as stores keep it, as in "20240304". */
export const today = (): string => dayjs().format('YYYYMMDD');
