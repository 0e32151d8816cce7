/*
 * Serves the parent's own pages: the home summary, the profile, the children and the tags offered
 * for a child's age. Its shared state is the family record from `familyOf`, which the handlers
 * read and change in place, while nick and avatar are written to the account. Small readers such
 * as `birthIn` and `sexIn` turn form fields into checked values or refuse them. After
 * `/personal/self` and after adding or updating a child, `noteProfile` looks at the stored family
 * to see whether the profile has become complete.
 */
import { MembershipLevel } from '@/core/types';
import type {
  ChildInfo,
  ChildTag,
  PersonalHomeSummary,
  PersonalProfile,
  UserProfile,
} from '@/page/personal/records';

import { type Account, perAccount, webTokenOf } from '../accounts';
import { couponsFor, isMember, vipOf } from '../bank';
import { creditsOf, earnedMedals } from '../content/rewards';
import { type Call, Refusal, type Replies, WithExt } from '../frame';
import { deedsOf, did, learningTime } from '../history';
import { keep } from '../media';
import { hasNews } from './messages';

/**
 * The age is left out because it changes with time; `childrenOf` works it out from `birth` at each
 * reading.
 */
type Child = Omit<ChildInfo, 'age'>;
/** Name and picture of the parent are the account's. */
type Family = {
  parent: Omit<UserProfile, 'avatar' | 'name'>;
  children: Child[];
  /**
   * The highest id given so far in this family. It isn't lowered on deletion, so a removed child's
   * id doesn't come back for another one.
   */
  lastId: number;
};

/** Who joined only now has told nothing yet. */
const familyOf = perAccount((account): Family => {
  // `lastId` 0 makes the first child added get id 1. The sample family below already holds child 1
  // and so starts from 1.
  if (!account.phone || account.kind.fresh) return { parent: {}, children: [], lastId: 0 };
  const parent = {
    sex: 2,
    loc: '110108',
    birth: '1988-06-12',
    industry: 3,
    education: 3,
  };
  const children = [{ id: 1, name: '小满', sex: 2, birth: '2019-04-20', avatar: '' }];
  return { parent, children, lastId: 1 };
});

/**
 * An average year that takes in leap days, so ages are right to within about a day of the
 * birthday.
 */
const YEAR_MS = 365.25 * 24 * 3600 * 1000;
/**
 * Counts full years, so half a year gives 0; the lower bound keeps a date in the future from
 * giving a negative age.
 */
const ageOf = (birth: string) =>
  Math.max(0, Math.floor((Date.now() - Date.parse(birth)) / YEAR_MS));

/** The path of the picture that came with a form. */
function pictureIn(call: Call): string | undefined {
  // Takes the first file only. Without one the result is undefined, which callers read as "no new
  // picture".
  const [file] = call.files('avatar');
  return file && keep(file);
}

function birthIn(call: Call): string {
  const birth = call.text('birth');
  if (!/^\d{4}-\d\d-\d\d$/.test(birth)) throw new Refusal('请选择生日');
  if (Date.parse(birth) > Date.now()) throw new Refusal('生日不能晚于今天');
  return birth;
}

function sexIn(call: Call): number {
  const sex = call.number('sex');
  if (sex !== 1 && sex !== 2) throw new Refusal('请选择孩子性别');
  return sex;
}

function childIn(call: Call, family: Family): Child {
  // Ids count within one family, so they mean something only in the caller's own list. An empty id
  // becomes 0, which no child has.
  const child = family.children.find(({ id }) => id === Number(call.text('id')));
  if (!child) throw new Refusal('没有找到这个孩子的信息');
  return child;
}

/**
 * `every` is true for an empty list, hence the separate test for at least one child. A single
 * child without a name makes the whole profile incomplete.
 */
const isIncomplete = ({ parent: { loc, birth, industry, education }, children }: Family) =>
  !(loc && birth && industry && education && children.length && children.every(({ name }) => name));

/** Who has told everything for the first time gets credits for it. */
function noteProfile(account: Account) {
  // The recorded deed is itself the mark: once it exists, emptying and completing the profile
  // again adds nothing.
  if (!isIncomplete(familyOf(account)) && !deedsOf(account, 'profile').length)
    did(account, { what: 'profile', id: 0 });
}

/**
 * Works on copies, so the stored children keep their bare picture paths. An empty avatar stays
 * empty instead of becoming an address.
 */
export const childrenOf = (call: Call): ChildInfo[] =>
  familyOf(call.account).children.map((child) => ({
    ...child,
    avatar: child.avatar && call.address(child.avatar),
    age: ageOf(child.birth),
  }));

export const myselfOf = (call: Call) => ({ avatar: call.avatar(), name: call.account.nick });

/**
 * The place in this list makes the id, and `tagsFor` picks by id, so inserting or moving a line
 * changes which tags an age group gets.
 */
const TAGS: [name: string, sign: string][] = [
  ['习惯养成', 'habit'],
  ['情绪管理', 'emotion'],
  ['亲子沟通', 'talk'],
  ['阅读兴趣', 'reading'],
  ['专注力', 'focus'],
  ['同伴交往', 'friends'],
  ['安全感', 'safety'],
  ['动手能力', 'hands'],
  ['睡眠饮食', 'health'],
  ['学习动力', 'courage'],
  ['独立自主', 'independence'],
];

function tagsFor(call: Call): ChildTag[] {
  // From six years on, ids 8 and 9 drop out and 10 and 11 stay; below six it is 1 to 9. Either way
  // nine tags are left. A missing or future birthday is refused by `birthIn`.
  const isAtSchool = ageOf(birthIn(call)) >= 6;
  return TAGS.map(([name, sign], place) => ({
    id: place + 1,
    name,
    img: call.address(`/media/growth/${sign}.png`),
  })).filter(({ id }) => (isAtSchool ? id !== 8 && id !== 9 : id < 10));
}

/**
 * The order within each entry matters, as `summaryOf` unpacks it as title, subtitle and button.
 */
const memberTips = {
  [MembershipLevel.none]: ['加入家庭教育陪跑营', '课程、答疑和陪伴，一年都在', '立即加入'],
  [MembershipLevel.camp]: ['家庭教育陪跑营', '您的陪跑师一直都在', '续费会员'],
  [MembershipLevel.course]: ['课程会员', '升级陪跑营，享更多权益', '立即升级'],
} as const;

function summaryOf(call: Call): PersonalHomeSummary {
  // `report_tip` below needs a phone as well as an incomplete family, whereas `/personal/profile`
  // looks at the family alone.
  const { account } = call;
  const vip = vipOf(account);
  const family = familyOf(account);
  const [title, title_sub, button] = memberTips[vip];
  const origin = call.address('/wap/invite');
  return {
    user_info: { ...myselfOf(call), vip_type: vip },
    member_tips: {
      avatar_icon: call.address('/media/menu/special.png'),
      title,
      title_sub,
      button,
      vip_type: vip,
    },
    learn_info: learningTime(account),
    medal_num: earnedMedals(account),
    coupon_num: couponsFor(account).length,
    grade: creditsOf(account),
    vip: { is_vip: isMember(account) },
    report_tip: !!account.phone && isIncomplete(family),
    h5_ad_info: {
      img_url: call.address('/media/invite/1.png'),
      link_url: origin,
      wap_us: webTokenOf(account),
      invite_params: 'channel=101000',
      invite_url: origin,
    },
  };
}

export const replies: Replies = {
  '/newpersonal/home': (call) => new WithExt(summaryOf(call), { red_spot: { msg: hasNews(call) } }),

  '/personal/info': (call): UserProfile => ({
    ...myselfOf(call),
    ...familyOf(call.account).parent,
  }),

  '/personal/self': (call) => {
    const { account } = call;
    const { parent } = familyOf(account);
    const name = call.optional('name');
    // A name that wasn't sent keeps the old one; a blank one is refused.
    if (name !== undefined && !name.trim()) throw new Refusal('昵称不能为空');
    account.nick = name ?? account.nick;
    account.avatar = pictureIn(call) ?? account.avatar;
    // `??` falls back only if the field is absent, so an empty string that was sent replaces the
    // old value.
    for (const field of ['loc', 'birth'] as const)
      parent[field] = call.optional(field) ?? parent[field];
    // Presence is tested first, so a field that wasn't sent keeps its value and isn't read as a
    // number.
    for (const field of ['sex', 'industry', 'education'] as const)
      if (call.optional(field) !== undefined) parent[field] = call.number(field);
    // Has to follow the assignments, since it judges the stored family and not the form.
    noteProfile(account);
  },

  '/personal/profile': (call): PersonalProfile => {
    const family = familyOf(call.account);
    return {
      myself: myselfOf(call),
      children: childrenOf(call),
      report_tip: isIncomplete(family),
    };
  },

  '/personal/child': (call) => {
    const family = familyOf(call.account);
    const action = call.text('action');
    // Returns before the form fields are read, as a deletion needs neither sex nor birthday.
    if (action === 'del') {
      const child = childIn(call, family);
      family.children = family.children.filter((one) => one !== child);
      return;
    }
    if (action === 'add') call.optional('id');
    // Reads and checks the fields before the family is touched. The name may be empty, which
    // leaves the profile incomplete.
    const told = { name: call.optional('name') ?? '', sex: sexIn(call), birth: birthIn(call) };
    call.optional('psex');
    const avatar = pictureIn(call);
    // Without a new picture the last argument is undefined, which `Object.assign` skips, so the
    // old avatar stays. An action other than `del` and `update` adds a child.
    if (action === 'update') Object.assign(childIn(call, family), told, avatar && { avatar });
    else family.children.push({ id: ++family.lastId, ...told, avatar: avatar ?? '' });
    noteProfile(call.account);
  },

  '/user/v1/get_child_tags': (call): { tag: ChildTag[] } => ({ tag: tagsFor(call) }),

  '/user/v1/put_child': (call) => {
    const family = familyOf(call.account);
    if (!/^\d{6}$/.test(call.text('loc'))) throw new Refusal('请选择所在地');
    if (!call.text('tag_ids')) throw new Refusal('请选择关注的方面');
    // Read before the location is stored, so a refused sex or birthday changes nothing. The child
    // added below has no name yet, so the profile counts as incomplete until it gets one.
    const told = { sex: sexIn(call), birth: birthIn(call) };
    family.parent.loc = call.text('loc');
    family.children.push({ id: ++family.lastId, name: '', avatar: '', ...told });
  },
};
