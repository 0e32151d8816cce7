import { Format } from '@/common/util/Format';

import type { ColumnShare } from './records';

/** The notice about the credits for an episode of that length: one for each minute, the begun one included. */
export const creditNotice = (seconds: number): string =>
  `完整学完本视频，可获${Format.getMinute(seconds) + 1}积分`;

/** Who shares, as the address of a shared page tells it; nobody when it doesn't. */
const sharerOf = (url: string): string => /[?&]ut=([^&#]*)/.exec(url)?.[1] ?? '';

/** The episode in the mini program. */
export const miniPath = (id: number | string, { url }: Pick<ColumnShare, 'url'>): string =>
  `pages/column/columnDetail/columnDetail?id=${id}&s=1&u=${sharerOf(url)}`;
