import { createRef } from 'react';

import { mayBeDone } from '@/common/pay/requests';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';

import type { ExpertAskRequest, ExpertAskResult, QuestionerInfo } from '../records';
import type { AskConfirmModal } from './AskConfirmModal';
import { REFUSALS } from './rules';

type Param = {
  /** The period in which the question is asked. */
  rank_id?: number | string;
};

/** A form that puts a question to the experts. Every question uses up a chance. */
export abstract class AskingPage extends Page<Param, QuestionerInfo | undefined> {
  protected override readonly neededParams = ['rank_id'];
  protected confirmation = createRef<AskConfirmModal>();
  protected isSending = false;
  /** A question went out, or may have, since the chances were read. */
  private mayHaveAsked = false;

  protected abstract request(): Partial<ExpertAskRequest>;

  /** The experts have the question. */
  protected onTaken(): void {}

  private ask() {
    return this.query<QuestionerInfo>('/expert/v1/questioner_info');
  }

  override loadRemoteData() {
    return { req: this.ask() };
  }

  protected async confirm(): Promise<void> {
    if (this.mayHaveAsked) {
      const { result, data } = await this.ask();
      if (result?.error !== 0) return;
      this.data = { ...this.data, curr_rank_asked: data?.curr_rank_asked };
      this.mayHaveAsked = false;
    }
    this.confirmation.current?.show({ isAgain: !!this.data?.curr_rank_asked });
  }

  onAgainSubmit = async (): Promise<void> => {
    if (this.isSending) return;
    this.setSending(true);
    const { result, data } = await this.queryOnce<ExpertAskResult>(
      '/expert/v1/put_question',
      this.request(),
    );
    this.setSending(false);
    if (result?.error !== 0) {
      this.mayHaveAsked = mayBeDone(result?.error);
      return;
    }
    if (data?.status !== 0) {
      this.showMsg(REFUSALS[data?.status ?? 1]);
      return;
    }
    this.onTaken();
    // The feed reloads when this form has gone.
    setTimeout(() => Event.trigger(Event.EXPERT_QUESTION), 500);
    this.showMsg('提交成功，请等待专家回答哦~');
    if (this.isOnTop()) this.replaceScreen('ExpertSuccess', { data });
    else this.mayHaveAsked = true;
  };

  private setSending(isSending: boolean) {
    this.isSending = isSending;
    this._refresh();
  }
}
