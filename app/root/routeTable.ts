/*
 * Maps each route name to a function that imports the screen's module and picks its class, so
 * building the table loads no screen. The same entries serve twice. At run time they are exported
 * as RouteTable, which promises a loader for every RouteName. At compile time the parameters of
 * each screen are derived from its loader and merged into ScreenParams, so other code can learn
 * what a screen takes without importing its class. For that reason the table keeps its inferred
 * type and only the exported constant is annotated.
 */
import type { ComponentClass } from 'react';

import type { Page } from '@/core/Page';
import type { RouteName } from '@/core/routes';

/**
 * Pick on `typeof Page` takes the static member of the class, not one of its instances. Page is
 * imported as a type only, so naming it here doesn't load its module.
 */
export type ScreenClass = ComponentClass<object> & Pick<typeof Page, 'navigationOptions'>;
/** Loads a screen's class when the screen is first opened. */
type ScreenLoader = () => Promise<ScreenClass>;

/** Every screen under its route name. */
const table = {
  // root
  Boot: () => import('./Boot').then((m) => m.Boot),
  // The path has to stay a literal string. The bundler finds the module by reading it, and
  // routeTable.test.ts takes the folder from the same text; a path put together from the route
  // name would serve neither.
  Guide: () => import('./Guide').then((m) => m.Guide),
  // An import resolves to the module's namespace object. The `then` step takes the class out of
  // it, which is what ScreenLoader promises.
  NotificationNavi: () => import('./NotificationNavi').then((m) => m.NotificationNavi),
  // web
  Browser: () => import('@/common/web/Browser').then((m) => m.Browser),
  // The group is the folder right below "@/common/" or "@/page/", here web. A screen file that
  // moves to another folder therefore takes its route name to another group in core/routes as
  // well.
  NonNaviBrowser: () => import('@/common/web/NonNaviBrowser').then((m) => m.NonNaviBrowser),
  // The test's pattern accepts a line break after the arrow, so long entries may wrap. It does
  // need `() =>` followed directly by the import: an async arrow or a body in braces would not
  // match, and the name would be missing from the comparison.
  BackButtonBrowser: () =>
    import('@/common/web/BackButtonBrowser').then((m) => m.BackButtonBrowser),
  MiniApp: () => import('@/common/web/MiniApp').then((m) => m.MiniApp),
  // No loader catches a failed import. The rejection goes to whoever called the loader, so
  // handling it belongs there.
  Pdf: () => import('@/common/web/Pdf').then((m) => m.Pdf),
  // pay
  IosH5Pay: () => import('@/common/pay/IosH5Pay').then((m) => m.IosH5Pay),
  // account
  PersonalSetUp: () => import('@/page/account/PersonalSetUp').then((m) => m.PersonalSetUp),
  // The order within a group counts, since the test compares arrays: swapping two entries here
  // calls for the same swap in core/routes. The order of the groups themselves is free, as object
  // keys are compared without regard to order.
  PersonalAboutUs: () => import('@/page/account/PersonalAboutUs').then((m) => m.PersonalAboutUs),
  // Callers know only the key: LoginModel passes 'AccountLogin' to naviTo with showCancel. The
  // path and the class behind it may change without touching that call, as long as the screen
  // still takes that parameter.
  AccountLogin: () => import('@/page/account/AccountLogin').then((m) => m.AccountLogin),
  AccountPwd: () => import('@/page/account/AccountPwd').then((m) => m.AccountPwd),
  AccountPwdMain: () => import('@/page/account/AccountPwdMain').then((m) => m.AccountPwdMain),
  AccountRegister: () => import('@/page/account/AccountRegister').then((m) => m.AccountRegister),
  AccountResetFirst: () =>
    import('@/page/account/AccountResetFirst').then((m) => m.AccountResetFirst),
  PermissionSetting: () =>
    import('@/page/account/PermissionSetting').then((m) => m.PermissionSetting),
  CustomRecommend: () => import('@/page/account/CustomRecommend').then((m) => m.CustomRecommend),
  PushSetting: () => import('@/page/account/PushSetting').then((m) => m.PushSetting),
  AccountResetSecond: () =>
    import('@/page/account/AccountResetSecond').then((m) => m.AccountResetSecond),
  AccountBindPhone: () => import('@/page/account/AccountBindPhone').then((m) => m.AccountBindPhone),
  AccountSafe: () => import('@/page/account/AccountSafe').then((m) => m.AccountSafe),
  CancelAccount: () => import('@/page/account/CancelAccount').then((m) => m.CancelAccount),
  CancelAccountVerification: () =>
    import('@/page/account/CancelAccountVerification').then((m) => m.CancelAccountVerification),
  // answer
  AnswerTabHome: () => import('@/page/answer/AnswerTabHome').then((m) => m.AnswerTabHome),
  HelpAnswerHome: () => import('@/page/answer/HelpAnswerHome').then((m) => m.HelpAnswerHome),
  QuestionAnswerNavi: () =>
    import('@/page/answer/QuestionAnswerNavi').then((m) => m.QuestionAnswerNavi),
  AskHome: () => import('@/page/answer/AskHome').then((m) => m.AskHome),
  AnswerHome: () => import('@/page/answer/AnswerHome').then((m) => m.AnswerHome),
  // Route name, path and export are three separate texts, and the compiler checks only that the
  // export exists at the path. A copied line in which just the key was changed would compile and
  // open the other screen.
  QuestionHome: () => import('@/page/answer/QuestionHome').then((m) => m.QuestionHome),
  HotDetail: () => import('@/page/answer/HotDetail').then((m) => m.HotDetail),
  AnswerAsk: () => import('@/page/answer/AnswerAsk').then((m) => m.AnswerAsk),
  AnswerReply: () => import('@/page/answer/AnswerReply').then((m) => m.AnswerReply),
  AnswerReplyAnswer: () =>
    import('@/page/answer/AnswerReplyAnswer').then((m) => m.AnswerReplyAnswer),
  AnswerDetail: () => import('@/page/answer/AnswerDetail').then((m) => m.AnswerDetail),
  AnswerSearchCourse: () =>
    import('@/page/answer/AnswerSearchCourse').then((m) => m.AnswerSearchCourse),
  AnswerSearchQuestion: () =>
    import('@/page/answer/AnswerSearchQuestion').then((m) => m.AnswerSearchQuestion),
  // catalogue
  HomeQuestion: () => import('@/page/catalogue/HomeQuestion').then((m) => m.HomeQuestion),
  LearnListTarget: () => import('@/page/catalogue/LearnListTarget').then((m) => m.LearnListTarget),
  LearnListFree: () => import('@/page/catalogue/LearnListFree').then((m) => m.LearnListFree),
  LearnRecord: () => import('@/page/catalogue/LearnRecord').then((m) => m.LearnRecord),
  CourseBag: () => import('@/page/catalogue/CourseBag').then((m) => m.CourseBag),
  Repertoire: () => import('@/page/catalogue/Repertoire').then((m) => m.Repertoire),
  HomeAllSee: () => import('@/page/catalogue/HomeAllSee').then((m) => m.HomeAllSee),
  CourseHome: () => import('@/page/catalogue/CourseHome').then((m) => m.CourseHome),
  RaiseCourse: () => import('@/page/catalogue/RaiseCourse').then((m) => m.RaiseCourse),
  // RaiseCourse, RaiseCourse1 and RaiseCourseNew are three routes with a module each; none is an
  // alias of another in this table.
  RaiseCourse1: () => import('@/page/catalogue/RaiseCourse1').then((m) => m.RaiseCourse1),
  RaiseCourseNew: () => import('@/page/catalogue/RaiseCourseNew').then((m) => m.RaiseCourseNew),
  // centre
  InstructorBrowser: () =>
    import('@/page/centre/InstructorBrowser').then((m) => m.InstructorBrowser),
  Instructor: () => import('@/page/centre/Instructor').then((m) => m.Instructor),
  AnnualSurvey: () => import('@/page/centre/AnnualSurvey').then((m) => m.AnnualSurvey),
  TrainerHome: () => import('@/page/centre/TrainerHome').then((m) => m.TrainerHome),
  EducatorHome: () => import('@/page/centre/EducatorHome').then((m) => m.EducatorHome),
  TrainerLearnHome: () => import('@/page/centre/TrainerLearnHome').then((m) => m.TrainerLearnHome),
  CounselorHome: () => import('@/page/centre/CounselorHome').then((m) => m.CounselorHome),
  CounselorLearnHome: () =>
    import('@/page/centre/CounselorLearnHome').then((m) => m.CounselorLearnHome),
  // Stands in centre because its file lies there, while SubjectDetail belongs to subject. The
  // folder decides the group, not the likeness of the names.
  SubjectDetailNew: () => import('@/page/centre/SubjectDetailNew').then((m) => m.SubjectDetailNew),
  // college
  LearnHome: () => import('@/page/college/LearnHome').then((m) => m.LearnHome),
  LearnListDev: () => import('@/page/college/LearnListDev').then((m) => m.LearnListDev),
  LearnIntroVideo: () => import('@/page/college/LearnIntroVideo').then((m) => m.LearnIntroVideo),
  LearnAbilityShare: () =>
    import('@/page/college/LearnAbilityShare').then((m) => m.LearnAbilityShare),
  CollegeHome: () => import('@/page/college/CollegeHome').then((m) => m.CollegeHome),
  // Calling a loader again is cheap: a module is evaluated once, and later imports resolve to the
  // same class. The table therefore keeps no cache of its own.
  CollegeDetail: () => import('@/page/college/CollegeDetail').then((m) => m.CollegeDetail),
  // consult
  ConsultingService: () =>
    import('@/page/consult/ConsultingService').then((m) => m.ConsultingService),
  PreOrder: () => import('@/page/consult/PreOrder').then((m) => m.PreOrder),
  PayResult: () => import('@/page/consult/PayResult').then((m) => m.PayResult),
  MyConsultation: () => import('@/page/consult/MyConsultation').then((m) => m.MyConsultation),
  ConsultantDetail: () => import('@/page/consult/ConsultantDetail').then((m) => m.ConsultantDetail),
  OrderDetail: () => import('@/page/consult/OrderDetail').then((m) => m.OrderDetail),
  GetConsultant: () => import('@/page/consult/GetConsultant').then((m) => m.GetConsultant),
  // course
  MyCourse: () => import('@/page/course/MyCourse').then((m) => m.MyCourse),
  LearnDetail: () => import('@/page/course/LearnDetail').then((m) => m.LearnDetail),
  DonateCourseHome: () => import('@/page/course/DonateCourseHome').then((m) => m.DonateCourseHome),
  DataDownloadHome: () => import('@/page/course/DataDownloadHome').then((m) => m.DataDownloadHome),
  // day
  DayCardList: () => import('@/page/day/DayCardList').then((m) => m.DayCardList),
  DayDetail: () => import('@/page/day/DayDetail').then((m) => m.DayDetail),
  // expert
  HomeExpert: () => import('@/page/expert/HomeExpert').then((m) => m.HomeExpert),
  ExpertDetailHome: () => import('@/page/expert/ExpertDetailHome').then((m) => m.ExpertDetailHome),
  ExpertQuestionDetail: () =>
    import('@/page/expert/ExpertQuestionDetail').then((m) => m.ExpertQuestionDetail),
  // ShareListener refers to this route by name when it asks for a refresh after a shared expert
  // answer, so a new key has to be carried over there too.
  ExpertHome: () => import('@/page/expert/ExpertHome').then((m) => m.ExpertHome),
  ExpertQuestion: () => import('@/page/expert/ExpertQuestion').then((m) => m.ExpertQuestion),
  NewQuestion: () => import('@/page/expert/NewQuestion').then((m) => m.NewQuestion),
  ExpertBuyHome: () => import('@/page/expert/ExpertBuyHome').then((m) => m.ExpertBuyHome),
  ExpertMyQuestion: () => import('@/page/expert/ExpertMyQuestion').then((m) => m.ExpertMyQuestion),
  ExpertSuccess: () => import('@/page/expert/ExpertSuccess').then((m) => m.ExpertSuccess),
  ExpertList: () => import('@/page/expert/ExpertList').then((m) => m.ExpertList),
  ExpertIntro: () => import('@/page/expert/ExpertIntro').then((m) => m.ExpertIntro),
  ExpertQuestionList: () =>
    import('@/page/expert/ExpertQuestionList').then((m) => m.ExpertQuestionList),
  // home
  Home: () => import('@/page/home/Home').then((m) => m.Home),
  ArticleList: () => import('@/page/home/ArticleList').then((m) => m.ArticleList),
  GiftList: () => import('@/page/home/GiftList').then((m) => m.GiftList),
  ZezOdudovHome: () => import('@/page/home/ZezOdudovHome').then((m) => m.ZezOdudovHome),
  MyAward: () => import('@/page/home/MyAward').then((m) => m.MyAward),
  // kit
  ParentingTip: () => import('@/page/kit/ParentingTip').then((m) => m.ParentingTip),
  Topic: () => import('@/page/kit/Topic').then((m) => m.Topic),
  // Route names form one flat set across all groups. Short ones such as Question and Topic are
  // taken for the whole app, and a second entry with the same key is a compile error, even under
  // another group's heading.
  Question: () => import('@/page/kit/Question').then((m) => m.Question),
  QuestionDetail: () => import('@/page/kit/QuestionDetail').then((m) => m.QuestionDetail),
  Knowledge: () => import('@/page/kit/Knowledge').then((m) => m.Knowledge),
  // live
  LiveHome: () => import('@/page/live/LiveHome').then((m) => m.LiveHome),
  LiveDetail: () => import('@/page/live/LiveDetail').then((m) => m.LiveDetail),
  // Takes a second export from the LiveDetail module, so opening either route loads the code of
  // both. The file needn't be named after the route, then, but the export has to exist there;
  // moving this class to a file of its own means changing the path here.
  LiveDetailHome: () => import('@/page/live/LiveDetail').then((m) => m.LiveDetailHome),
  BuyLive: () => import('@/page/live/BuyLive').then((m) => m.BuyLive),
  ColumnHome: () => import('@/page/live/ColumnHome').then((m) => m.ColumnHome),
  ColumnDetail: () => import('@/page/live/ColumnDetail').then((m) => m.ColumnDetail),
  // note
  LearnNote: () => import('@/page/note/LearnNote').then((m) => m.LearnNote),
  NoteList: () => import('@/page/note/NoteList').then((m) => m.NoteList),
  NoteShare: () => import('@/page/note/NoteShare').then((m) => m.NoteShare),
  NoteDetail: () => import('@/page/note/NoteDetail').then((m) => m.NoteDetail),
  // order
  PersonalPurchasedCourse: () =>
    import('@/page/order/PersonalPurchasedCourse').then((m) => m.PersonalPurchasedCourse),
  PurchaseOrderHome: () =>
    import('@/page/order/PurchaseOrderHome').then((m) => m.PurchaseOrderHome),
  // pack
  CourseBagDetail: () => import('@/page/pack/CourseBagDetail').then((m) => m.CourseBagDetail),
  BuyCourseSuccess: () => import('@/page/pack/BuyCourseSuccess').then((m) => m.BuyCourseSuccess),
  // personal
  TrainHome: () => import('@/page/personal/TrainHome').then((m) => m.TrainHome),
  // Used by name in two overlays: OneDayVip opens it from its right-hand button, and ShareListener
  // asks it to refresh after a day card was shared.
  PersonalHome: () => import('@/page/personal/PersonalHome').then((m) => m.PersonalHome),
  PersonalInfoIndex: () =>
    import('@/page/personal/PersonalInfoIndex').then((m) => m.PersonalInfoIndex),
  PersonalAndChildInfo: () =>
    import('@/page/personal/PersonalAndChildInfo').then((m) => m.PersonalAndChildInfo),
  PersonalFeedbackIndex: () =>
    import('@/page/personal/PersonalFeedbackIndex').then((m) => m.PersonalFeedbackIndex),
  PersonalAgentQRCode: () =>
    import('@/page/personal/PersonalAgentQRCode').then((m) => m.PersonalAgentQRCode),
  PersonalChildInfo: () =>
    import('@/page/personal/PersonalChildInfo').then((m) => m.PersonalChildInfo),
  PersonalMessage: () => import('@/page/personal/PersonalMessage').then((m) => m.PersonalMessage),
  PersonalAdoptMessage: () =>
    import('@/page/personal/PersonalAdoptMessage').then((m) => m.PersonalAdoptMessage),
  PersonalAskMessage: () =>
    import('@/page/personal/PersonalAskMessage').then((m) => m.PersonalAskMessage),
  PersonalMedal: () => import('@/page/personal/PersonalMedal').then((m) => m.PersonalMedal),
  PersonalMedalDetail: () =>
    import('@/page/personal/PersonalMedalDetail').then((m) => m.PersonalMedalDetail),
  // Also among the screens that ShareListener refreshes once a day card was shared, whether or not
  // the request was answered.
  CreditsHome: () => import('@/page/personal/CreditsHome').then((m) => m.CreditsHome),
  GrowCredits: () => import('@/page/personal/GrowCredits').then((m) => m.GrowCredits),
  PersonalMyFavorite: () =>
    import('@/page/personal/PersonalMyFavorite').then((m) => m.PersonalMyFavorite),
  AccountInitGuide: () =>
    import('@/page/personal/AccountInitGuide').then((m) => m.AccountInitGuide),
  LearnGuideInitUserInfo: () =>
    import('@/page/personal/LearnGuideInitUserInfo').then((m) => m.LearnGuideInitUserInfo),
  // plan
  ExercisesHome: () => import('@/page/plan/ExercisesHome').then((m) => m.ExercisesHome),
  ExercisesResult: () => import('@/page/plan/ExercisesResult').then((m) => m.ExercisesResult),
  NewExercisesResult: () =>
    import('@/page/plan/NewExercisesResult').then((m) => m.NewExercisesResult),
  ExercisesAnswer: () => import('@/page/plan/ExercisesAnswer').then((m) => m.ExercisesAnswer),
  NewExercisesAnswer: () =>
    import('@/page/plan/NewExercisesAnswer').then((m) => m.NewExercisesAnswer),
  ChallengeDetail: () => import('@/page/plan/ChallengeDetail').then((m) => m.ChallengeDetail),
  ChallengeSuccess: () => import('@/page/plan/ChallengeSuccess').then((m) => m.ChallengeSuccess),
  AccompanyingStudyPlan: () =>
    import('@/page/plan/AccompanyingStudyPlan').then((m) => m.AccompanyingStudyPlan),
  ConfirmStudyPlan: () => import('@/page/plan/ConfirmStudyPlan').then((m) => m.ConfirmStudyPlan),
  AllYearStudyPlan: () => import('@/page/plan/AllYearStudyPlan').then((m) => m.AllYearStudyPlan),
  StudyPlanHomeVip: () => import('@/page/plan/StudyPlanHomeVip').then((m) => m.StudyPlanHomeVip),
  Analysis: () => import('@/page/plan/Analysis').then((m) => m.Analysis),
  AnalysisLive: () => import('@/page/plan/AnalysisLive').then((m) => m.AnalysisLive),
  NewExercisesHome: () => import('@/page/plan/NewExercisesHome').then((m) => m.NewExercisesHome),
  AnswerShare: () => import('@/page/plan/AnswerShare').then((m) => m.AnswerShare),
  // player
  RaiseKnowLedge: () => import('@/page/player/short/RaiseKnowLedge').then((m) => m.RaiseKnowLedge),
  // The file lies one level deeper, in short, yet the route counts as player: only the folder
  // directly below "@/page/" is captured.
  RaiseVideoHome: () => import('@/page/player/short/RaiseVideoHome').then((m) => m.RaiseVideoHome),
  RaiseKnowledgeFullVideo: () =>
    import('@/page/player/short/RaiseKnowledgeFullVideo').then((m) => m.RaiseKnowledgeFullVideo),
  // referral
  BlueSpiritHome: () => import('@/page/referral/BlueSpiritHome').then((m) => m.BlueSpiritHome),
  // This group mixes files that lie straight in referral with others in payout and invite. Moving
  // a file between those subfolders changes only its path here; the group in core/routes stays as
  // it is.
  DepositRecord: () => import('@/page/referral/payout/DepositRecord').then((m) => m.DepositRecord),
  DepositHome: () => import('@/page/referral/payout/DepositHome').then((m) => m.DepositHome),
  ExchangeBenefits: () =>
    import('@/page/referral/payout/ExchangeBenefits').then((m) => m.ExchangeBenefits),
  LevelIntro: () => import('@/page/referral/LevelIntro').then((m) => m.LevelIntro),
  InviteCode: () => import('@/page/referral/InviteCode').then((m) => m.InviteCode),
  InviteBrowser: () => import('@/page/referral/invite/InviteBrowser').then((m) => m.InviteBrowser),
  // search
  Search: () => import('@/page/search/Search').then((m) => m.Search),
  // special
  SpecialCourse: () => import('@/page/special/SpecialCourse').then((m) => m.SpecialCourse),
  SpecialDetail: () => import('@/page/special/SpecialDetail').then((m) => m.SpecialDetail),
  PostStudyFell: () => import('@/page/special/PostStudyFell').then((m) => m.PostStudyFell),
  // The order in this path is a subfolder of special and has nothing to do with the order group
  // above, which comes from "@/page/order/".
  PreOrderZXK: () => import('@/page/special/order/PreOrderZXK').then((m) => m.PreOrderZXK),
  BuyZXKSuccess: () => import('@/page/special/order/BuyZXKSuccess').then((m) => m.BuyZXKSuccess),
  // subject
  Subject: () => import('@/page/subject/Subject').then((m) => m.Subject),
  SubjectDetail: () => import('@/page/subject/SubjectDetail').then((m) => m.SubjectDetail),
  // vip
  VipBenefits: () => import('@/page/vip/VipBenefits').then((m) => m.VipBenefits),
  VipHome: () => import('@/page/vip/VipHome').then((m) => m.VipHome),
  VipNewHome: () => import('@/page/vip/VipNewHome').then((m) => m.VipNewHome),
  BuyVipSuccess: () => import('@/page/vip/BuyVipSuccess').then((m) => m.BuyVipSuccess),
  VipPayHome: () => import('@/page/vip/VipPayHome').then((m) => m.VipPayHome),
  // Grouped as vip by its folder, although NonNaviBrowser stands under web. In the same way IosPay
  // below belongs to vip and IosH5Pay to pay.
  NonNaviBrowserHasAlert: () =>
    import('@/page/vip/NonNaviBrowserHasAlert').then((m) => m.NonNaviBrowserHasAlert),
  IosPay: () => import('@/page/vip/IosPay').then((m) => m.IosPay),
  // wallet
  LearnBuyCourse: () => import('@/page/wallet/LearnBuyCourse').then((m) => m.LearnBuyCourse),
  PersonalAccount: () => import('@/page/wallet/PersonalAccount').then((m) => m.PersonalAccount),
  MyCoupon: () => import('@/page/wallet/MyCoupon').then((m) => m.MyCoupon),
  MyCouponNew: () => import('@/page/wallet/MyCouponNew').then((m) => m.MyCouponNew),
  // weekly
  WeekShare: () => import('@/page/weekly/WeekShare').then((m) => m.WeekShare),
  // A new screen needs its entry here and its name at the same place in the matching group of
  // core/routes. Its parameters need no listing, as they are read from the class.
  ShareRecord: () => import('@/page/weekly/ShareRecord').then((m) => m.ShareRecord),
};

/**
 * The annotation makes the compiler report a RouteName without a loader, or a loader whose class
 * isn't a screen. It doesn't report a surplus entry, because excess keys are checked only on a
 * literal assigned directly; the test finds those. Annotating `table` itself would widen each
 * entry to ScreenClass and lose the screens' own parameter types.
 */
export const RouteTable: Record<RouteName, ScreenLoader> = table;

type Table = typeof table;
/** A screen that would take just anything declares no parameters, and gets none. */
type Declared<Param> = { anything: unknown } extends Param ? Record<string, undefined> : Param;
/**
 * Read from the inside out: the loader's return type is a promise, Awaited gives the class,
 * InstanceType the screen, and 'param' its parameters. Declared then sorts them. A param typed as
 * plain `object` accepts the probe `{ anything: unknown }` and becomes Record<string, undefined>,
 * so passing a value for it is an error. One that requires `{ id: number }` doesn't accept the
 * probe and is kept as declared.
 */
type DeclaredParams = {
  [Name in keyof Table]: Declared<InstanceType<Awaited<ReturnType<Table[Name]>>>['param']>;
};

/** Every room may open a screen, though only this one can name its class. */
declare module '@/core/types' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- adds its members to the others
  interface ScreenParams extends DeclaredParams {}
}
