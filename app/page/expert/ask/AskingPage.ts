import { createRef } from 'react';

import { trimAll } from '@/common/util/Format';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { isRefused } from '@/core/replies';

import type {
  ExpertAskRequest,
  ExpertAskResult,
  ExpertQuestionRecord,
  ExpertTopData,
  QuestionerInfo,
} from '../records';
import type { AskConfirmModal } from './AskConfirmModal';
import { REFUSALS, refusalBy } from './rules';

type Param = {
  /** The period in which the question is asked. */
  rank_id?: number | string;
};

/** A form that puts a question to the experts. Every question uses up a chance. */
export abstract class AskingPage extends Page<Param, QuestionerInfo | undefined> {
  protected override readonly neededParams = ['rank_id'];
  protected confirmation = createRef<AskConfirmModal>();
  protected isSending = false;
  /** A question of which nobody knows whether the experts have it. */
  private doubtful?: Partial<ExpertAskRequest>;

  protected abstract request(): Partial<ExpertAskRequest>;

  /** The experts have the question. */
  protected onTaken(): void {}

  override loadRemoteData() {
    return { req: this.query<QuestionerInfo>('/expert/v1/questioner_info') };
  }

  protected async confirm(): Promise<void> {
    if (this.doubtful && !(await this.clearUp(this.doubtful))) return;
    this.confirmation.current?.show({ isAgain: !!this.data?.curr_rank_asked });
  }

  /** Looks for a doubtful question among the parent's own. True when there is one left to ask, and may be asked. */
  private async clearUp(sent: Partial<ExpertAskRequest>): Promise<boolean> {
    const { result, data } = await this.query<{ list?: ExpertQuestionRecord[] }>(
      '/expert/v1/own_questions',
      { page: 0, per: 15 },
    );
    if (result?.error !== 0) return false;
    this.doubtful = undefined;
    const isTaken = data?.list?.some(
      ({ qus_content }) => trimAll(qus_content) === trimAll(sent.content),
    );
    if (!isTaken) return this.mayAsk();
    this.data = { ...this.data, curr_rank_asked: true };
    if (JSON.stringify(sent) !== JSON.stringify(this.request())) return true;
    this.take({});
    return false;
  }

  /** Tells why the experts take no question, as far as their period does. */
  private async mayAsk(): Promise<boolean> {
    const { data } = await this.query<ExpertTopData>('/expert/v1/top');
    const refusal = refusalBy(data?.info);
    this.showMsg(refusal);
    return !refusal;
  }

  onAgainSubmit = async (): Promise<void> => {
    if (this.isSending) return;
    this.setSending(true);
    await this.put(this.request());
    this.setSending(false);
  };

  private async put(question: Partial<ExpertAskRequest>): Promise<void> {
    const reply = await this.submit<ExpertAskResult>('/expert/v1/put_question', question);
    const { result, data } = reply;
    if (isRefused(reply)) return;
    // The lists load anew when this form has gone.
    this.whenLeaving(() => Event.trigger(Event.EXPERT_QUESTION));
    if (!data) this.doubtful = question;
    if (result?.error !== 0) return;
    if (!data) await this.confirm();
    else if (data.status !== 0) this.showMsg(REFUSALS[data.status]);
    else this.take(data);
  }

  private take(data: Partial<ExpertAskResult>) {
    this.onTaken();
    this.showMsg('提交成功，请等待专家回答哦~');
    this.giveWayTo('ExpertSuccess', { data });
  }

  private setSending(isSending: boolean) {
    this.isSending = isSending;
    this._refresh();
  }
}
