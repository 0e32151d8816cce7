/** Where the sections begin in the scrolled page; one that isn't there has no place. */
export type Sections = [
  intro?: number,
  training?: number,
  notice?: number,
  /** Counts from well above: the last section is too low to reach the top. */
  dates?: number,
];

export const SECTION_NAMES = ['个人简介', '专业受训', '咨询须知', '可约日期'] as const;
const DATES = 3;
const AHEAD = 250;

/** The sections follow one another. The browser only reports a change of height, never of place. */
export function placesOf(top: number, heights: readonly (number | undefined)[]): Sections {
  const places: Sections = [];
  let y = top;
  heights.forEach((height, section) => {
    if (height === undefined) return;
    places[section] = section === DATES ? y - AHEAD : y;
    y += height;
  });
  return places;
}

/** The section in sight, or undefined between two of them: then the tabs stay as they are. */
export function sectionAt(offset: number, sections: Sections): number | undefined {
  const y = offset + 40;
  const known = sections.flatMap((top, place) => (top === undefined ? [] : [{ top, place }]));
  const found = known.find(({ top }, order) => {
    const next = known[order + 1];
    return y > top - 8 && (!next || y <= next.top - 50);
  });
  return found?.place;
}

/** Where a tab leads; without its section to the next one. */
export function offsetOf(tab: number, sections: Sections): number | undefined {
  const place = sections.findIndex((top, index) => index >= tab && top !== undefined);
  if (place < 0) return undefined;
  return sections[place]! + (place === DATES ? AHEAD : 0) - 40;
}
