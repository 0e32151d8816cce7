import type { SharePayload } from '@/common/share/Share';
import { SHARE_ICON } from '@/core/AppConfig';
import { dropWebToken } from '@/core/schemeLink';
import { addQuery } from '@/platform/webAddress';

import type { PageMessage } from './pageMessages';

/** What a web page, its opener or the service wants to be said when the page is shared. */
export type PageShare = { url?: string; title?: string; desc?: string; icon?: string };

/** The service's setting for a page that is shared. */
export type PromoteShareInfo = {
  /** -1: the page itself; else `s_url`. */
  s_default: number;
  /** `s_params` goes along. */
  s_track?: boolean | number;
  s_url?: string;
  s_params?: string;
  s_title?: string;
  s_content?: string;
  s_img?: string;
};

const DESCRIPTION = 'Venlora，您的家庭育儿师';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** What a page asks to be shared. Its address may hold the user's token, which is nobody else's. */
export const requestedShare = (message: PageMessage): PageShare => ({
  url: dropWebToken(textOf(message.url)),
  title: textOf(message.shareTitle),
  desc: textOf(message.shareDesc),
  icon: textOf(message.shareIcon),
});

/** What the service's setting makes of a page. */
export function promotedShare(info: PromoteShareInfo, pageAddress: string): PageShare {
  const address = info.s_default === -1 ? dropWebToken(pageAddress) : (info.s_url ?? '');
  const { s_track, s_params, s_title, s_content, s_img } = info;
  return {
    url: s_track && s_params ? addQuery(address, s_params) : address,
    title: s_title,
    desc: s_content,
    icon: s_img,
  };
}

/** The card of a page. What nobody has named is taken from the page itself. */
export const pageCard = (share: PageShare, pageAddress: string, pageTitle: string) =>
  ({
    type: 'news',
    title: share.title || pageTitle,
    description: share.desc || DESCRIPTION,
    thumbImage: share.icon || SHARE_ICON,
    webpageUrl: share.url || dropWebToken(pageAddress),
    action: 'Browser',
  }) satisfies SharePayload;
