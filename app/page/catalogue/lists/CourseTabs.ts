import { Page } from '@/core/Page';

import { startingAge } from '../listRules';

export type TabParams = {
  /** The tab to start with. */
  id?: number | string;
};

/** The courses for one age, with a tab for each of their kinds. */
export abstract class CourseTabs<Reply = unknown, Param extends TabParams = TabParams> extends Page<
  Param,
  Reply
> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  ageGroup = startingAge();
  checkCateID = Number(this.param.id) || 0;

  protected override didMount() {
    this.noticePageRefresh('CollegeHome');
    this.noticePageRefresh('CollegeDetail');
  }

  /** A link may name a tab to the open screen. */
  override _mergeParam(param: Partial<Param> = {}) {
    const isOther = this.namesOther(param);
    super._mergeParam(param);
    if (!isOther) return;
    this.ageGroup = startingAge();
    this.checkCateID = Number(this.param.id) || 0;
  }
}
