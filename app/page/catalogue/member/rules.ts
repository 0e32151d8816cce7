import { isOwnAddress } from '@/core/AppConfig';
import { LoginToken } from '@/core/stores/LoginToken';
import { Variable } from '@/design/Variable';

import type { MemberCategory, MemberCourseSection, MemberPack } from './records';

type SideChild = NonNullable<MemberCategory['child']>[number] & {
  /** It isn't chosen. */
  hide: boolean;
  /** The place of its section in the list of packs. */
  ids: number;
};

/** A class as the sidebar shows it. */
export type SideClass = Omit<MemberCategory, 'child'> & {
  /** Its children are folded away. */
  hide: boolean;
  child: SideChild[];
};

/** The sidebar at first: the first class is open, and the first child of each is chosen. */
export function sidebarOf(list: MemberCategory[]): SideClass[] {
  let ids = 0;
  return list.map((category, index) => ({
    ...category,
    hide: index !== 0,
    child: (category.child ?? []).map((child, place) => ({
      ...child,
      hide: place !== 0,
      ids: ids++,
    })),
  }));
}

/** Opens one class, closes the others and chooses anew among its children. */
export const choose = (
  sidebar: SideClass[],
  mainID: number,
  isChosen: (child: SideChild) => boolean,
): SideClass[] =>
  sidebar.map((category) =>
    category.id === mainID
      ? {
          ...category,
          hide: false,
          child: category.child.map((child) => ({ ...child, hide: !isChosen(child) })),
        }
      : { ...category, hide: true },
  );

/** The banner of a member tab, over which the catalogue slides. */
export const BANNER_HEIGHT = 88;

/** Every row is as high as its picture with the two lines under it, whatever it says. */
export const PICTURE_HEIGHT = 96 * Variable.scaleW;
export const PACK_HEIGHT = PICTURE_HEIGHT + 100;
export const HEADER_HEIGHT = 58;
/** With the name of the class that begins with the section. */
export const BLOCK_HEADER_HEIGHT = 112;

/** A pack, or the header of a section, at its place in the list. */
export type CatalogueRow = {
  key: string;
  /** The place of its section. */
  section: number;
  offset: number;
  height: number;
  pack?: MemberPack;
};

/** What the list is made of. Heights are known beforehand, so that any section can be jumped to. */
export function rowsOf(sections: MemberCourseSection[]): CatalogueRow[] {
  let offset = 0;
  const place = (row: Omit<CatalogueRow, 'offset'>) => {
    const placed = { ...row, offset };
    offset += row.height;
    return placed;
  };
  return sections.flatMap(({ child = [] }, section) => [
    place({
      key: `${section}`,
      section,
      height: startsBlock(sections, section) ? BLOCK_HEADER_HEIGHT : HEADER_HEIGHT,
    }),
    ...child
      .filter(({ is_public }) => is_public !== -1)
      .map((pack, index) =>
        place({ key: `${section}/${index}`, section, height: PACK_HEIGHT, pack }),
      ),
  ]);
}

export const startsBlock = (sections: MemberCourseSection[], place: number): boolean =>
  sections[place]?.main_id !== sections[place - 1]?.main_id;

/** The section of the first row that is in sight; a browser rounds offsets. */
export const sectionAt = (rows: CatalogueRow[], offset: number): number =>
  rows.find((row) => row.offset + row.height > offset + 1)?.section ?? 0;

/** What tells a web page who the user is; other pages than the service's own hear nothing. */
export const webTokenFor = (address: string): string =>
  isOwnAddress(address) ? encodeURIComponent(LoginToken.getWebUS()) : '';

export const packAge = (ages: string): string => ({ '1': '0-6岁', '2': '6岁+' })[ages] ?? '全龄段';
