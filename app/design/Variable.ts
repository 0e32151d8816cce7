/*
 * Builds the table of sizes, colours and spacings that components read as `Variable`. Window, font
 * scale and status bar are asked for while the module loads, and the results are stored as plain
 * numbers, so importing it is all the set-up there is. Font sizes are worked out from the list
 * below and spread in among the fixed values.
 */
import { fontScale, hasNotch, isIOS, statusBarHeight, windowSize } from '@/platform/system';

import { Colour } from './Colour';

// All measures are taken once, when the app starts: turning the device doesn't change them.
const { width, height } = windowSize();
/**
 * The factor by which the system multiplies text. Dividing by it beforehand cancels it: at 1.3,
 * `font16` becomes 12, which is drawn at 15.6, close to 16 but for the rounding.
 */
const systemFontScale = fontScale();

// prettier-ignore
const FONT_SIZES = [
  4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22,
  24, 25, 26, 27, 28, 29, 30,
  32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 48, 49, 50,
  53, 55, 60, 65, 72, 75,
] as const;

/**
 * Made from the list's literal numbers, so `font22` is a known name and `font23` a type error. A
 * new size needs just an entry in the list.
 */
type FontToken = `font${(typeof FONT_SIZES)[number]}`;

/** Sizes that come out at their own number of points, whatever text size the user has set. */
const fonts = Object.fromEntries(
  FONT_SIZES.map((size) => [`font${size}`, Math.round(size / systemFontScale)]),
) as Record<FontToken, number>;

/**
 * Other systems report their own height; on iOS the value is one of two fixed numbers, and
 * `statusBarHeight` isn't asked.
 */
function barHeight(): number {
  if (!isIOS) return statusBarHeight();
  return hasNotch() ? 44 : 24;
}

/**
 * The scale factors are independent of each other. On a window of 414 × 896, `scaleW` is 1.104 and
 * `scaleH` 1.343, so a square stretched by both is no longer square; use one factor for both sides
 * to keep a shape.
 */
const tokens = {
  wHeight: height,
  wWdith: width,
  /** Stretch a measure that was drawn for a screen of 375 × 667. */
  scaleH: height / 667,
  scaleW: width / 375,
  barHeight: barHeight(),

  black: '#282525',
  greyish_brown: '#454545',
  warm_grey: '#909090',
  approx_grey: '#888',
  dim_gray: '#6a6a6a',
  grey: '#b2b2b2',
  black_three: '#353535',
  black_two: '#000',
  black_six: '#1C1C1D',
  black_five: '#333',
  pinkish_grey: '#c1c1c1',
  pink_red: '#ef7577',
  light_grey: '#e6e6e6',
  dark_grey: '#666',
  basalt_grey: '#999',
  storm_grey: '#828488',
  clear_blue: '#1E8EFF',
  clear_blue_two: '#2d93fe',
  dodger_blue: '#32aef5',
  dodger_blue_two: '#3ab8ff',
  pale: 'rgb(255,245,218)',
  pale_orange: 'rgb(243,158,103)',
  paleGrey: 'rgb(241,248,255)',
  dirt: 'rgb(147,106,69)',
  dusty_orange_three: 'rgb(242,108,57)',
  boring_green: 'rgb(87,190,106)',
  water_blue: 'rgb(15,118,227)',
  baby_blue: '#9ddeff',
  sky_blue: '#6cceff',
  azure: '#0092ec',
  macaroni_and_ch: 'rgb(219,178,73)',
  brownish_grey: '#6d6d6d',
  brown_grey: '#888',
  brown_grey2: '#b2b2b2',
  pig_pink: '#f2bec0',
  pig_pink_two: '#eda8ab',
  rosy_pink: 'rgb(239,117,119)',
  beige: '#f7dbd4',
  white: '#ffffff',
  white_two: '#f6f6f6',
  white_three: '#fbfbfb',
  white_four: '#f4f4f4',
  white_five: '#da5426',
  white_six: '#fafafa',
  background_normal: '#f6f6f6',
  background_modal: '#f8f8f8',
  background_new: '#F6F8FB',
  border_icon_button: '#dedede',
  pale_red: 'rgb(219,87,74)',
  sepia: 'rgb(139,87,42)',
  darkish_pink: '#eb5055',
  darkish_pink_two: '#e66c70',
  salmon: '#ff8578',
  google_red: '#db574a',
  brownish_orange: '#da5426',
  icon_color_eval: '#C5A181',
  icon_color_points: '#D5B67D',
  icon_color_record: '#ECA8AA',
  icon_color_invite: '#d17037',
  denim: '#3b5b7b',
  ice_blue: '#ebf8ff',
  very_light_blue: '#dbedff',
  very_light_pink: '#ffefeb',
  very_light_pink_two: 'rgb(228,228,228)',
  very_light_pink_four: 'rgb(229,229,229)',
  icon_color_enable: '#0089FF',
  dusty_orange: '#f0764c',
  dusty_orange_two: 'rgb(237,113,62)',
  light_oragge: Colour.brand,

  ...fonts,

  border_radius_lg: 25,
  border_radius_md: 10,
  border_radius_sm: 5,

  marginH_sm: 20,
  marginH_md: 35,
};

/** The design tokens. A colour's name doesn't always describe it: `white_five` is an orange. */
export const Variable: Readonly<typeof tokens> = tokens;
