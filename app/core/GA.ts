/** The analytics of old: callers still name what happened, nothing is recorded. See platform/analytics. */
export class GA {
  /**
   * The texts can't be derived from the names: CATE_LIVE holds 'ShowModule' and CATE_SNS
   * 'CommunityModule'.
   */
  static readonly CATE_LEARN_RECORD = 'LearnRecordModule';
  static readonly CATE_HOME = 'HomeModule';
  static readonly CATE_LEARN = 'LearnModule';
  static readonly CATE_DIARY = '365Module';
  static readonly CATE_PERSONAL = 'PersonalModule';
  static readonly CATE_VIP = 'VipModule';
  static readonly CATE_EVAL = 'EvalModule';
  static readonly CATE_LIVE = 'ShowModule';
  static readonly CATE_SNS = 'CommunityModule';
  static readonly CATE_GIFT = 'Sendinglessons';
  static readonly CATE_APP = 'AppModule';
  static readonly CATE_CAMP = 'CampModule';

  /**
   * The rest parameter of unknown accepts whatever list a caller passes, so old calls keep
   * compiling; their arguments are still evaluated before they are dropped here.
   */
  static init(..._args: unknown[]): void {}
  static screen(..._args: unknown[]): void {}
  static screenStart(..._args: unknown[]): void {}
  static screenEnd(..._args: unknown[]): void {}
  static event(..._args: unknown[]): void {}
  static multiKeyAndValveEvent(..._args: unknown[]): void {}
}
