import type { Page } from '@/core/Page';

/** A question has changed, which the lists of questions show when one comes back to them. */
export function tellFeeds(screen: Pick<Page, 'noticePageRefresh'>): void {
  screen.noticePageRefresh('AnswerTabHome');
  screen.noticePageRefresh('HelpAnswerHome');
}
