import { StoredValue } from './StoredValue';

/** As requests name the age: 1 up to six years, 2 older. */
export type AgeGroupCode = 1 | 2;
type AgeGroupEntry = { id: string; name: string; desc: string };

const YEAR_MS = 365 * 24 * 60 * 60 * 1000;

/** An id that was stored or chosen; empty until then. */
const chosen = new StoredValue('AGE_GROUP', '');

/** The age of the children whose courses the parent wants to see. */
export class AgeGroup {
  static readonly AGE_GROUP_0_6: AgeGroupEntry = {
    id: '0-6',
    name: '0-6岁成长课程',
    desc: '帮你成为孩子幼儿时代的保护者',
  };
  static readonly AGE_GROUP_6_12: AgeGroupEntry = {
    id: '6-12',
    name: '6-12岁成长课程',
    desc: '帮你成为孩子少年时代的引导者',
  };
  static readonly AGE_GROUP_12_P: AgeGroupEntry = {
    id: '12p',
    name: '6岁+成长课程',
    desc: '帮你成为孩子少年时代的引导者',
  };
  static readonly AGE_GROUP_6_P: AgeGroupEntry = { ...this.AGE_GROUP_12_P, id: '6p' };
  static readonly AGE_GROUP = [
    this.AGE_GROUP_0_6,
    this.AGE_GROUP_6_12,
    this.AGE_GROUP_12_P,
    this.AGE_GROUP_6_P,
  ];

  static init = chosen.load;

  static getAgeGroupID = (): string => chosen.value || this.AGE_GROUP_0_6.id;
  static getAgeGroupCode = (): AgeGroupCode =>
    this.getAgeGroupID() === this.AGE_GROUP_0_6.id ? 1 : 2;
  static getNonDefaultAgeGroup = (): string => chosen.value;
  static getAgeGroupName = (): string => this.entry()?.name ?? '';
  static getAgeGroupDesc = (): string => this.entry()?.desc ?? '';

  /** Takes an id, or a birth date with the kind "birth". */
  static updateAgeGroup(value: string, kind?: 'birth'): void {
    chosen.set(kind === 'birth' ? this.transBirthToAgeGroup(value) : value);
  }

  /** The age group of a child born on a day given as "YYYY-MM-DD". */
  static transBirthToAgeGroup(birth: string): string {
    const years = (Date.now() - Date.parse(birth)) / YEAR_MS;
    const group = Math.round(years * 10) / 10 >= 5.5 ? this.AGE_GROUP_6_P : this.AGE_GROUP_0_6;
    return group.id;
  }

  private static entry(): AgeGroupEntry | undefined {
    return this.AGE_GROUP.find(({ id }) => id === this.getAgeGroupID());
  }
}
