/*
 * Turns raw fields of the weekly records into what the screens use: a status line with its colour,
 * a list of posters, and shop addresses carrying the web token.
 */
import { H5_HOST, isOwnAddress } from '@/core/AppConfig';
import { Colour } from '@/design/Colour';
import { addQuery } from '@/platform/webAddress';

import type { WeeklyTask } from './records';

const GREEN = '#4DCE20';
export const RED = Colour.alert;
const BLUE = Colour.link;

type Line = { text: string; color?: string };

/** How far this week's screenshot is, in words. */
export function reviewLine({ status, notes = '' }: Pick<WeeklyTask, 'status' | 'notes'>): Line {
  if (status === 1) return { text: '审核中，预计3个工作日内审核完成', color: BLUE };
  if (status === 2) return { text: '审核通过', color: GREEN };
  if (status === 3) return { text: `审核未通过：${notes}`, color: RED };
  // Status 0 and unknown numbers end here, with no text and no colour.
  return { text: '' };
}

/** The same for an earlier week, whose record has numbers of its own. */
export function recordLine(status: number): Line {
  if (status === 0) return { text: '已通过', color: GREEN };
  if (status === -2) return { text: '未通过', color: RED };
  // Unlike above, unknown numbers read as in review.
  return { text: '审核中', color: BLUE };
}

/**
 * One address is wrapped, a list stays flat, and empty entries drop out: '' gives [].
 */
export const postersOf = ({ poster_image }: Pick<WeeklyTask, 'poster_image'>): string[] =>
  [poster_image].flat().filter(Boolean);

export const goodsPage = (id: number, webToken: string): string =>
  `${H5_HOST}/#/sc_detail?id=${id}&u=${encodeURIComponent(webToken)}&from=weekshare`;

/**
 * The token is added to own addresses only; others are returned unchanged.
 */
export const shopPage = (address: string, webToken: string): string =>
  isOwnAddress(address) ? addQuery(address, `u=${encodeURIComponent(webToken)}`) : address;
