/*
 * Builds the fixed pages about the referral programme once, when the module loads. The keys are
 * full addresses, so a new entry needs no other name, and the pages depend on neither user nor
 * origin.
 */
import { page, section } from './page';

/**
 * Lines go in as markup, so they may hold tags, unlike the titles that section escapes.
 */
const text = (...lines: string[]) => lines.map((line) => `<p>${line}</p>`).join('');

/** What members of the referral programme can read about it, by address. */
export const referralPages = {
  '/wap/quillet': page(
    'Quillet介绍',
    `<img src="/media/invite/1.png" alt=""><h1>把好的方法，传给更多父母</h1>` +
      section(
        '什么是 Quillet',
        text('Quillet 是 Venlora 的推荐计划。您把学到的分享给朋友，朋友成为会员，您得到权益值。'),
      ) +
      section(
        '怎样参加',
        text(
          '· 分享您的专属海报',
          '· 或者请好友购买时填写您的手机号',
          '· 好友付款后，权益值自动到账',
        ),
      ),
  ),
  '/wap/quillet/rights': page(
    '权益说明',
    section(
      '权益值能做什么',
      text('· 满 100 可以提现，1 权益值等于 1 元', '· 也可以兑换一年的课程会员或高级会员'),
    ) +
      section(
        '能得多少',
        text('好友实付金额的 20% 起。累计所得越多，等级越高，分成比例也越高，最高 30%。'),
      ),
  ),
  '/wap/quillet/questions': page(
    '常见问题',
    section('好友买了，为什么没有权益值？', text('请确认好友扫了您的海报，或填了您的手机号。')) +
      section('提现多久到账？', text('一般一到三个工作日，节假日顺延。')) +
      section('权益值会过期吗？', text('不会，随时可以提现或兑换。')),
  ),
};
