/** The brand's orange: buttons, what is chosen, prices. */
const brand = '#FF904D';

/** A colour by what it is for. What has an established name in `Variable` is taken from there. */
export const Colour = {
  brand,
  /** The brand's orange seen through: under labels and small buttons. */
  brandTint: translucent(brand, 0.1),
  /** The ground of what is chosen and of notices. */
  brandPale: '#FEF4ED',
  /** Marks before headings, the line under the current tab. */
  accent: '#FF995B',
  /** Links, and what is under way. */
  link: '#4D91F6',
  /** What is new, due or forgotten. */
  alert: '#FF4D4D',
  /** The ground of a page under white cards, bands between its parts. */
  page: '#F7F7F7',
  line: '#ECECEC',
  /** Placeholders, and the arrow beside them. */
  hint: '#C9CBCF',
  /** What is over, or can't be had. */
  faint: '#BBBBBB',
  /** Notes and questions in dark blue. */
  ink: '#353857',
  /** What belongs to a membership. */
  gold: '#FFE8A3',
} as const;

function translucent(colour: string, opacity: number) {
  const parts = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));
  return `rgba(${parts.join()},${opacity})`;
}
