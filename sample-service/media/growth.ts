import {
  at,
  bear,
  blocks,
  boat,
  circle,
  cloud,
  heart,
  house,
  ink,
  kite,
  lamp,
  openBook,
  plant,
  rect,
  shape,
  star,
} from './drawing';

/** Signs for what parents care about in a child's growth, 40 wide. */
export const GROWTH: Record<string, string | undefined> = {
  habit: at(20, 37, 0.95, lamp(ink.gold)),
  emotion: at(20, 21, 1.5, heart(ink.coral)),
  reading: at(20, 20, 0.9, openBook(ink.orange)),
  talk: at(16, 24, 0.85, cloud(ink.blue)) + at(27, 34, 0.6, cloud(ink.sky)),
  focus: at(20, 21, 1.9, star(ink.gold)),
  friends: at(20, 36, 1.1, bear(ink.apricot)),
  safety: at(20, 37, 0.9, house(ink.cream, ink.coral, ink.gold)),
  courage: at(20, 17, 0.85, kite(ink.green, ink.blue)),
  hands: at(20, 36, 0.95, blocks()),
  independence: at(20, 31, 0.85, boat(ink.orange)),
  health: at(20, 38, 0.95, plant(ink.orange, ink.green)),
};

/** The banner that asks parents to invite their friends, 351 × 72. */
export const invitation = (
  words: (y: number, size: number, more: string, text: string) => string,
) =>
  '<linearGradient id="ground"><stop stop-color="#FFB27D"/><stop offset="1" stop-color="#FF8578"/></linearGradient>' +
  rect(0, 0, 351, 72, 'url(#ground)') +
  circle(296, 40, 46, ink.white, 'opacity="0.14"') +
  circle(296, 40, 32, ink.white, 'opacity="0.18"') +
  rect(274, 32, 44, 28, '#FFF5DA', 3) +
  rect(270, 24, 52, 11, ink.white, 3) +
  rect(292, 24, 8, 36, ink.coral) +
  shape(
    'M296 24C288 24 280 19 283 14C287 9 295 15 296 24C297 15 305 9 309 14C312 19 304 24 296 24Z',
    ink.coral,
  ) +
  at(246, 26, 0.7, star('#FFE08A')) +
  at(336, 20, 0.5, star('#FFE08A')) +
  words(32, 19, 'font-weight="bold"', '邀请有礼') +
  words(53, 12, '', '把喜欢的课，分享给好朋友');

/** The advertisement on Home, 351 × 60. */
export const readingCamp = (
  words: (y: number, size: number, more: string, text: string) => string,
) =>
  '<linearGradient id="ground"><stop stop-color="#6FC3F2"/><stop offset="1" stop-color="#57BEA0"/></linearGradient>' +
  rect(0, 0, 351, 60, 'url(#ground)') +
  circle(290, 34, 44, ink.white, 'opacity="0.14"') +
  circle(290, 34, 30, ink.white, 'opacity="0.18"') +
  at(290, 36, 1.25, openBook('#FFE0C7')) +
  at(250, 18, 0.6, star('#FFE08A')) +
  at(330, 16, 0.5, star('#FFE08A')) +
  words(27, 16, 'font-weight="bold"', '21天亲子共读打卡') +
  words(46, 11, '', '每天十五分钟，今天就可以开始');
