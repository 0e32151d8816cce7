/*
 * Numbers the days from a fixed first day and gives each number a thought. `cardOfDay` turns a
 * time into a number, and `thoughtOf` turns the number back into a date and a text.
 */
import dayjs from 'dayjs';

const THOUGHTS: [title: string, desc: string][] = [
  [
    '孩子不是没长大的大人，他是正在生长的自己。',
    '三岁的他分不清“想要”和“需要”，不是任性，是大脑还没长到那里。今天先别急着讲道理，陪他等一等。',
  ],
  [
    '先处理心情，再处理事情。',
    '他哭着说“我不要上学”时，先说“你今天很难过”，抱一会儿。等肩膀松下来，再问学校里发生了什么。',
  ],
  [
    '你蹲下来的那一刻，世界就和他一样高了。',
    '说重要的话时，蹲到和他平视的高度，看着他的眼睛。声音自然会轻下来，他也更听得进去。',
  ],
  [
    '慢一点，他正在用自己的脚量路。',
    '出门前多留十分钟，让他自己穿鞋。穿反了也没关系，这十分钟里，他练的是“我能行”。',
  ],
  [
    '被听见的孩子，才学得会倾听。',
    '今天试一次：他说话时放下手机，听完再开口，用自己的话重复一遍他的意思。',
  ],
  [
    '不是每朵花都在春天开，等一等，也是爱的一种。',
    '别人家的孩子会背诗了，你家的还在追蝴蝶。把今天的他和昨天的他比，你会看见他一直在长。',
  ],
  [
    '今天抱他三次：起床、放学、关灯前。',
    '每次抱满二十秒，什么也不用说。身体记得住的安全感，比语言更久。',
  ],
  [
    '规则越少，越守得住。',
    '一家人一起定三条规则，写下来贴在冰箱上。做到了就说一声“你记得”，比奖励更有力量。',
  ],
  [
    '夸他的努力，别夸他聪明。',
    '把“你真棒”换成“这道题你试了三种办法”。他会知道，下一次难题来时，自己可以靠什么。',
  ],
];

/**
 * Parsed as local midnight. Both functions count from it, so moving it renumbers the cards.
 */
const FIRST_DAY = dayjs('2025-01-01');

/** The card of a day, now or at another time in Unix seconds: they are numbered by their days. */
export const cardOfDay = (time = dayjs().unix()): number =>
  dayjs.unix(time).diff(FIRST_DAY, 'day') + 1;

/**
 * The thoughts repeat after nine days: card 10 is dated 10 January and takes `THOUGHTS[1]`, as
 * card 1 does.
 */
export const thoughtOf = (id: number) => {
  const [title, desc] = THOUGHTS[id % THOUGHTS.length]!;
  return { date: FIRST_DAY.add(id - 1, 'day').unix(), title, desc };
};
