/*
 * Holds fixed tables, keyed by id, of pictures, texts and gradient colours, and looks up the
 * service's records in them. Numbers and strings serve alike as ids, since property keys are
 * strings. The methods that take a list write into the records they receive and return those same
 * records in a new array, so whoever else holds a record sees the change. An id without a row gets
 * a substitute instead of an error. The lookups reach the static tables through `this`, so they
 * must be called on the class and not passed on as bare functions.
 */
import { Images } from '@/res/images';

type Id = number | string;
type Picture = (typeof Images)[keyof typeof Images];
/**
 * The type doesn't say which ids have rows, so each lookup below brings its own fallback for a
 * missing one.
 */
type Table<Row> = Record<string, Row>;
type CollegeLook = { img: Picture; colorStart: string; colorEnd: string };

/**
 * Each pair is spread into several rows of `collegeInfo`: a new value for `red` here changes
 * colleges 1 and 8 together.
 */
const red = { colorStart: '#FFA37A', colorEnd: '#FF6145' };
const orange = { colorStart: '#FFC187', colorEnd: '#FE8B22' };
const green = { colorStart: '#7BDFC1', colorEnd: '#3ED6A9' };
const blue = { colorStart: '#57D9FF', colorEnd: '#45B2FF' };

/** Pictures, subtitles and colours of abilities and colleges, whose names come from the service. */
export class DevData {
  /**
   * No row here serves as the fallback: for ids outside 100 to 114, `getDevInfo` takes a picture
   * that isn't in the table.
   */
  static cate: Table<{ img: Picture; desc: string }> = {
    100: { img: Images.dev_100ganzhijue, desc: '影响记忆储存量' },
    101: { img: Images.dev_101haoqixin, desc: '孩子创造力的标志' },
    102: { img: Images.dev_102anquangan, desc: '面对挫折更勇敢' },
    103: { img: Images.dev_103ziwoyishi, desc: '孩子了解世界的基础' },
    104: { img: Images.dev_104qingxunengli, desc: '情绪控制收放自如' },
    105: { img: Images.dev_105yuyannengli, desc: '让孩子表达更流畅' },
    106: { img: Images.dev_106guizeyishi, desc: '帮孩子适应不同环境' },
    107: { img: Images.dev_107shehuinengli, desc: '提高情商和适应力' },
    108: { img: Images.dev_108renzhinengli, desc: '运用知识解决问题' },
    109: { img: Images.dev_109ziworenzhi, desc: '正确积极的了解自己' },
    110: { img: Images.dev_110dulisikao, desc: '保持前进不随波逐流' },
    111: { img: Images.dev_111goutongbiaoda, desc: '帮孩子有效融入社会' },
    112: { img: Images.dev_112tuanduihezuo, desc: '孩子步入社会的利器' },
    113: { img: Images.dev_113xuexifangfa, desc: '自主高效学习的能力' },
    114: { img: Images.dev_114ziwoyishi, desc: '一切行为的动力来源' },
  };

  /** The icons of the colleges. */
  static college: Table<{ img: Picture }> = {
    1: { img: Images.icon_collage_emotion },
    2: { img: Images.icon_collage_social },
    3: { img: Images.icon_collage_habit },
    4: { img: Images.icon_collage_explore },
    5: { img: Images.icon_collage_Parenting },
    6: { img: Images.icon_collage_kindergarten },
    7: { img: Images.icon_collage_savant },
    8: { img: Images.icon_collage_psychology },
    9: { img: Images['icon_collage_social6+'] },
    10: { img: Images.icon_collage_growup },
    11: { img: Images.icon_collage_family },
    12: { img: Images.icon_collage_puberty },
  };

  /** The headers of the colleges: white pictures on a gradient. */
  static collegeInfo: Table<CollegeLook> = {
    1: { img: Images.pic_collage_emotion, ...red },
    2: { img: Images.pic_collage_social, ...orange },
    3: { img: Images.pic_collage_habit, ...green },
    4: { img: Images.pic_collage_explore, ...blue },
    5: { img: Images.pic_collage_Parenting, ...orange },
    6: { img: Images.pic_collage_kindergarten, ...green },
    7: { img: Images.pic_collage_savant, ...blue },
    8: { img: Images.pic_collage_psychology, ...red },
    9: { img: Images['pic_collage_social6+'], ...orange },
    10: { img: Images.pic_collage_growup, ...green },
    11: { img: Images.pic_collage_family, ...orange },
    12: { img: Images.pic_collage_puberty, ...blue },
  };

  /** The abilities as the membership page shows them; 99 is the set of the ten growth keys. */
  static vipCate: Table<{ name: string; img: Picture }> = {
    99: { name: '十大成长关键', img: Images.vip_buy_0_6_1 },
    102: { name: '安全感', img: Images.vip_buy_0_6_2 },
    104: { name: '情绪能力', img: Images.vip_buy_0_6_3 },
    105: { name: '语言能力', img: Images.vip_buy_0_6_4 },
    114: { name: '心理能力', img: Images.vip_buy_6_1 },
    113: { name: '学习方法', img: Images.vip_buy_6_2 },
    110: { name: '独立思考', img: Images.vip_buy_6_4 },
    112: { name: '团队合作', img: Images.vip_buy_6_3 },
  };

  /** What parents wrote about a course, by the course's id. */
  static courseNote: Table<{ desc: string }> = {
    5001: {
      desc: '以前总盯着孩子会背几首诗、认多少字，听完才知道，安全感、好奇心、情绪这些看不见的能力才是地基。我把十个关键点抄在冰箱上，对照着看了看，发现自己最缺的是耐心等他把话说完。这个月先改这一条：他说话时放下手机，蹲下来听完再回答。',
    },
    5503: {
      desc: '孩子上小学以后，我们家的话题只剩下作业和分数。老师说，这个年纪最需要的是“我能行”的感觉，我一下子想到他每次拿着卷子站在门口的样子。从今天起，先问他今天有什么开心的事，再看作业；错题让他自己讲一遍，我只负责听。',
    },
    3001: {
      desc: '最触动我的一句话是：孩子发脾气不是在跟你作对，是在向你求助。昨天他因为积木倒了大哭，我没有像以前那样说“有什么好哭的”，而是抱着他说“你很可惜吧”，两分钟他就自己去重搭了。接下来我要练习先说感受，再讲道理。',
    },
    3005: {
      desc: '原来我每天说得最多的是“快点”和“不行”。课上让我们数一数，我一个早晨说了二十三次。我打算把命令换成选择：先穿衣服还是先刷牙？再提前五分钟提醒他。试了三天，出门没有再吵架，他还会自己看钟了。',
    },
    1011: {
      desc: '一直以为陪伴就是待在孩子身边，其实我人在心不在。学完以后，我和他约好每天晚饭后的二十分钟只属于我们俩，玩什么由他定。第一天他选了躲猫猫，笑得停不下来。睡前他说：“妈妈，明天还要二十分钟。”我会坚持下去。',
    },
    1004: {
      desc: '这节课让我明白，规矩不是越多越好，而是说到就要做到。以前我一会儿心软，一会儿发火，孩子当然不知道该听哪一句。我们开了一次小小的家庭会议，只定了三条约定，画成图贴在墙上，爸爸妈妈也要遵守。',
    },
    1006: {
      desc: '我总怕孩子吃亏，什么都抢着替他做，结果他遇到一点困难就喊“我不会”。老师说，父母退后一步，孩子才能往前一步。这周我让他自己倒牛奶、自己整理书包，洒了就一起擦。他的动作很慢，可脸上的得意是我很久没见过的。',
    },
    1507: {
      desc: '听课时我一直在想自己小时候，也是这样被拿来和别人比。难怪我一说“你看人家”，孩子就关上房门。以后我只拿今天的他和昨天的他比，看到进步就具体地说出来。昨晚我夸他主动收了碗筷，他愣了一下，然后笑了。',
    },
  };

  /**
   * Returns the table's own row, not a copy, so a caller that changed it would change that header
   * everywhere. An unknown college gets row 12 here but the icon of row 8 in `getCollegeType`.
   */
  static getSingleCollegeInfo(id?: Id): CollegeLook {
    // `String` turns a missing id into 'undefined', a key without a row, so it takes the same path
    // as 13. Row 12 must stay in the table: the `!` only quiets the compiler.
    return this.collegeInfo[String(id)] ?? this.collegeInfo[12]!;
  }

  /** Gives the colleges their icons. */
  static getCollegeType<College extends { id: Id; img?: Picture }>(colleges: College[]) {
    // Any `img` that the college already had is overwritten. Id 20 has no row and gets the icon of
    // row 8, which therefore must not be removed.
    return colleges.map((college) =>
      Object.assign(college, { img: (this.college[college.id] ?? this.college[8]!).img }),
    );
  }

  /** Gives the abilities their pictures and subtitles, in place of the service's. */
  static getDevInfo<Ability extends { id: Id; desc?: string; img?: Picture }>(
    abilities: Ability[],
  ) {
    return abilities.map((ability) => {
      // Without a row the empty object has neither field: `img` takes its default and `desc`
      // becomes undefined. So 104 gets both from its row, while 99 gets `dev_tongyong` and no
      // subtitle.
      const { desc, img = Images.dev_tongyong } = this.cate[ability.id] ?? {};
      // `Object.assign` copies `desc` even when it is undefined, and that is what erases the
      // service's text. If the key were left out, the old text would remain.
      return Object.assign(ability, { desc, img });
    });
  }

  /** Gives the abilities their pictures on the membership page. */
  static getVIPDevInfo<Ability extends { id: Id; img?: Picture }>(abilities: Ability[]) {
    // Only the picture is taken over; the `name` of the row stays in the table. Ability 100 has a
    // row in `cate` but none here, so it gets the picture of row 99.
    return abilities.map((ability) =>
      Object.assign(ability, { img: (this.vipCate[ability.id] ?? this.vipCate[99]!).img }),
    );
  }

  /** A note that shows how others write about the course, or an empty text. */
  static getSingNote(courseId: Id): string {
    return this.courseNote[courseId]?.desc ?? '';
  }
}
