/** A choice of a form and the id that the service keeps for it. */
export type Option = { name: string; id: number };

const names = (options: Option[]) => options.map(({ name }) => name);
const numbered = (...labels: string[]): Option[] =>
  labels.map((name, place) => ({ name, id: place + 1 }));

const WORKID: Option[] = [
  { name: '全职妈妈', id: 5 },
  { name: '保险', id: 1 },
  { name: '银行', id: 2 },
  { name: '政府/事业单位', id: 4 },
  { name: '医院/医疗', id: 7 },
  { name: '教育/科研', id: 3 },
  { name: '零售/贸易', id: 9 },
  { name: 'IT 互联网', id: 8 },
  { name: '建筑/制造', id: 10 },
  { name: '农业/养殖', id: 11 },
  { name: '在职学生', id: 6 },
  { name: '其它', id: 100 },
];

const EDUCATIONID: Option[] = [
  { name: '高中及以下', id: 5 },
  { name: '专科', id: 4 },
  { name: '本科', id: 3 },
  { name: '硕士/研究生', id: 2 },
  { name: '博士及以上', id: 1 },
];

// prettier-ignore
const KINDERGARTEN = numbered(
  '幼儿园托班', '幼儿园小班', '幼儿园中班', '幼儿园大班', '幼小衔接班',
);

// prettier-ignore
const SCHOOL = numbered(
  '小学一年级', '小学二年级', '小学三年级', '小学四年级', '小学五年级', '小学六年级',
  '初中一年级', '初中二年级', '初中三年级',
  '高中一年级', '高中二年级', '高中三年级',
);

// prettier-ignore
const FAMILY = numbered(
  '独生子女', '多子女', '祖辈一起生活', '有住家保姆', '单亲家庭', '离异家庭', '留守孩子',
);

/** The choices of the profile and question forms, in the order in which they are offered. */
export class Relation {
  /** Who somebody is to the child. The id is the place in the list, counted from 1. */
  static RELATION_ARRAY = ['爸爸', '妈妈', '爷爷', '奶奶', '外公', '外婆', '其他'];
  /** The same without the parents: the ids begin at 3. */
  static INIT_RELATION_ARRAY = Relation.RELATION_ARRAY.slice(2);

  static WORK = names(WORKID);
  static WORKID = WORKID;

  static EDUCATION = names(EDUCATIONID);
  static EDUCATIONID = EDUCATIONID;

  /** Several may hold: forms mark the chosen ones with `select`. */
  static FAMILY_MEMBER = FAMILY.map((option) => ({ ...option, select: false }));

  static CHILD_STAGE: Option[] = [
    { name: '未入园', id: 0 },
    { name: '幼儿园阶段', id: 1 },
    { name: '学前教育阶段', id: 2 },
  ];

  /** The classes of stage 1. */
  static CHILD_STAGE_SUMMARY1 = names(KINDERGARTEN);
  static CHILD_STAGE_SUMMARYID1 = KINDERGARTEN;

  /** The classes of the later stage. */
  static CHILD_STAGE_SUMMARY2 = names(SCHOOL);
  static CHILD_STAGE_SUMMARYID2 = SCHOOL;
}
