import { createRef } from 'react';

import { AlertModal } from '@/common/widgets/popups/AlertModal';
import { Page } from '@/core/Page';

import type { TestAnswer } from './records';
import { answered, isSingle, picked } from './rules';

/** The service looks at the whole test before it answers. */
export const PATIENCE_MS = 20_000;

type Question = { id: number; type: number };

/** A test: one question after the other, and all answers at once. */
export abstract class TestPage<Param extends object, Data = unknown> extends Page<Param, Data> {
  /** The question that is shown, from 0. */
  protected index = 0;
  protected answers: TestAnswer[] = [];
  private quitting = createRef<AlertModal>();

  override readonly leavingQuestion = '现在退出会消耗今日此课程的答题次数哦';

  /** The questions are there: to leave now costs a try. */
  abstract override get hasBegun(): boolean;

  protected override didMount() {
    this.noticePageRefresh('LearnDetail');
    this.listenBack(this.handleOnBack);
  }

  protected handleOnBack = (): boolean => {
    const question = this.quitting.current; // not there while the error view is shown
    if (!this.hasBegun || !question) return false;
    question.show();
    return true;
  };

  protected get picks(): readonly number[] {
    return this.answers[this.index]?.answer ?? [];
  }

  protected pick(question: Question, id: number): void {
    const answer = picked(this.picks, id, isSingle(question));
    this.answers = answered(this.answers, this.index, { id: question.id, answer });
    this._refresh();
  }

  protected turn(steps: 1 | -1): void {
    this.index += steps;
    this._refresh();
  }

  protected renderQuitAlert() {
    return (
      <AlertModal
        ref={this.quitting}
        parent={this}
        whiteBg
        headerText="提示"
        leftText="退出"
        rightText="再想想"
        onLeftPress={() => {
          this.quitting.current?.hide();
          this.closeScreen();
        }}
        onRightPress={() => this.quitting.current?.hide()}
      >
        {this.leavingQuestion}
      </AlertModal>
    );
  }
}
