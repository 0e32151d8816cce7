/** Every screen's route name, by the folder of the screen. `Main`, which holds the tabs, is no entry. */
export const groups = {
  root: ['Boot', 'Guide', 'NotificationNavi'],
  web: ['Browser', 'NonNaviBrowser', 'BackButtonBrowser', 'MiniApp', 'Pdf'],
  pay: ['IosH5Pay'],
  account: [
    'PersonalSetUp',
    'PersonalAboutUs',
    'AccountLogin',
    'AccountPwd',
    'AccountPwdMain',
    'AccountRegister',
    'AccountResetFirst',
    'PermissionSetting',
    'CustomRecommend',
    'PushSetting',
    'AccountResetSecond',
    'AccountBindPhone',
    'AccountSafe',
    'CancelAccount',
    'CancelAccountVerification',
  ],
  answer: [
    'AnswerTabHome',
    'HelpAnswerHome',
    'QuestionAnswerNavi',
    'AskHome',
    'AnswerHome',
    'QuestionHome',
    'HotDetail',
    'AnswerAsk',
    'AnswerReply',
    'AnswerReplyAnswer',
    'AnswerDetail',
    'AnswerSearchCourse',
    'AnswerSearchQuestion',
  ],
  catalogue: [
    'HomeQuestion',
    'LearnListTarget',
    'LearnListFree',
    'LearnRecord',
    'CourseBag',
    'Repertoire',
    'HomeAllSee',
    'CourseHome',
    'RaiseCourse',
    'RaiseCourse1',
    'RaiseCourseNew',
  ],
  centre: [
    'InstructorBrowser',
    'Instructor',
    'AnnualSurvey',
    'TrainerHome',
    'EducatorHome',
    'TrainerLearnHome',
    'CounselorHome',
    'CounselorLearnHome',
    'SubjectDetailNew',
  ],
  college: [
    'LearnHome',
    'LearnListDev',
    'LearnIntroVideo',
    'LearnAbilityShare',
    'CollegeHome',
    'CollegeDetail',
  ],
  consult: [
    'ConsultingService',
    'PreOrder',
    'PayResult',
    'MyConsultation',
    'ConsultantDetail',
    'OrderDetail',
    'GetConsultant',
  ],
  course: ['MyCourse', 'LearnDetail', 'DonateCourseHome', 'DataDownloadHome'],
  day: ['DayCardList', 'DayDetail'],
  expert: [
    'HomeExpert',
    'ExpertDetailHome',
    'ExpertQuestionDetail',
    'ExpertHome',
    'ExpertQuestion',
    'NewQuestion',
    'ExpertBuyHome',
    'ExpertMyQuestion',
    'ExpertSuccess',
    'ExpertList',
    'ExpertIntro',
    'ExpertQuestionList',
  ],
  home: ['Home', 'ArticleList', 'GiftList', 'ZezOdudovHome', 'MyAward'],
  kit: ['ParentingTip', 'Topic', 'Question', 'QuestionDetail', 'Knowledge'],
  live: ['LiveHome', 'LiveDetail', 'LiveDetailHome', 'BuyLive', 'ColumnHome', 'ColumnDetail'],
  note: ['LearnNote', 'NoteList', 'NoteShare', 'NoteDetail'],
  order: ['PersonalPurchasedCourse', 'PurchaseOrderHome'],
  pack: ['CourseBagDetail', 'BuyCourseSuccess'],
  personal: [
    'TrainHome',
    'PersonalHome',
    'PersonalInfoIndex',
    'PersonalAndChildInfo',
    'PersonalFeedbackIndex',
    'PersonalAgentQRCode',
    'PersonalChildInfo',
    'PersonalMessage',
    'PersonalAdoptMessage',
    'PersonalAskMessage',
    'PersonalMedal',
    'PersonalMedalDetail',
    'CreditsHome',
    'GrowCredits',
    'PersonalMyFavorite',
    'AccountInitGuide',
    'LearnGuideInitUserInfo',
  ],
  plan: [
    'ExercisesHome',
    'ExercisesResult',
    'NewExercisesResult',
    'ExercisesAnswer',
    'NewExercisesAnswer',
    'ChallengeDetail',
    'ChallengeSuccess',
    'AccompanyingStudyPlan',
    'ConfirmStudyPlan',
    'AllYearStudyPlan',
    'StudyPlanHomeVip',
    'Analysis',
    'AnalysisLive',
    'NewExercisesHome',
    'AnswerShare',
  ],
  player: ['RaiseKnowLedge', 'RaiseVideoHome', 'RaiseKnowledgeFullVideo'],
  referral: [
    'BlueSpiritHome',
    'DepositRecord',
    'DepositHome',
    'ExchangeBenefits',
    'LevelIntro',
    'InviteCode',
    'InviteBrowser',
  ],
  search: ['Search'],
  special: ['SpecialCourse', 'SpecialDetail', 'PostStudyFell', 'PreOrderZXK', 'BuyZXKSuccess'],
  subject: ['Subject', 'SubjectDetail'],
  vip: [
    'VipBenefits',
    'VipHome',
    'VipNewHome',
    'BuyVipSuccess',
    'VipPayHome',
    'NonNaviBrowserHasAlert',
    'IosPay',
  ],
  wallet: ['LearnBuyCourse', 'PersonalAccount', 'MyCoupon', 'MyCouponNew'],
  weekly: ['WeekShare', 'ShareRecord'],
} as const;

export type RouteName = (typeof groups)[keyof typeof groups][number];

export const routeNames: readonly RouteName[] = Object.values(groups).flat();
const known = new Set<string>(routeNames);
export const isRoute = (name: string): name is RouteName => known.has(name);

/**
 * Opened by the app alone. Anybody can send a parent a link: these would ask for money, give the
 * account to whom the link names, show what the link brings as the service's, or start the app anew.
 */
const closedToLinks = new Set<string>([
  'Boot',
  'Guide',
  'IosH5Pay',
  'IosPay',
  'AccountBindPhone',
  'PayResult',
  'ChallengeSuccess',
  'InviteCode',
  'Pdf',
] satisfies RouteName[]);
export const opensByLink = (name: string): name is RouteName =>
  isRoute(name) && !closedToLinks.has(name);

/**
 * What a screen uses unseen, does at once, takes for the service's word, calls or puts into its title bar:
 * no link may bring it.
 */
const closedParams =
  /^(smsCode|pwd|rePwd|phoneNation|isClickCare|isPay|wx_account|on[A-Z]\w*|text|textStyle|icon)$/;
/** Web pages and collections of courses are called what their link says; other screens have names of their own. */
const titledByLink = /Browser|^(ExpertDetailHome|Repertoire)$/;
export const comesByLink = (param: string, screen: string): boolean =>
  param === 'title' ? titledByLink.test(screen) : !closedParams.test(param);

/** The four bottom tabs in display order. They live inside `Main` and are no stack screens. */
export const tabs = [
  { Name: 'Home', Text: '首页' },
  { Name: 'Knowledge', Text: '知识' },
  { Name: 'ConsultingService', Text: '咨询' },
  { Name: 'PersonalHome', Text: '我的' },
] as const;
type TabName = (typeof tabs)[number]['Name'];
export const isTab = (name: string): name is TabName => tabs.some((tab) => tab.Name === name);

/** Route names as constants: `Routes.LearnDetail` is "LearnDetail". */
export const Routes = Object.fromEntries(
  routeNames.filter((name) => name !== 'Knowledge').map((name) => [name, name]),
) as { readonly [Name in Exclude<RouteName, 'Knowledge'>]: Name };
