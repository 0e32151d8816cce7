import type { Base } from '@/core/Base';
import { GA } from '@/core/GA';
import { LoginState } from '@/core/stores/LoginState';

/** A visitor signs in first, and is then led to the answer. */
export function openAnswer(from: Base<object>, id: number | string): void {
  if (LoginState.getVisitorState()) {
    from.showLogin({ name: 'ExpertQuestionDetail', params: { id } });
    return;
  }
  GA.event('expert', 'EVENT_CLICK_EXPERTS_QUESTIONVIEW');
  from.naviTo('ExpertQuestionDetail', { id });
}
