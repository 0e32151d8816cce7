import { button, link, message, page, section } from './page';

/** From here a user invites friends. */
export const invitePage = (origin: string) =>
  page(
    '邀请好友',
    `<img src="/media/invite/1.png" alt=""><h1>邀请好友，一起学习</h1>
    <p>把喜欢的课程分享给朋友。好友成为会员，你得到权益值，可以提现，也可以兑换会员。</p>` +
      section(
        '我的邀请',
        message('生成邀请海报', 'share'),
        message('复制邀请口令', 'copy', { msg: '和我一起做好父母' }),
        message('加入家长群', 'addGroup', { url: `${origin}/wap/article?id=2` }),
      ) +
      section(
        '更多',
        message('看看有哪些课程', 'onSkip', { scheme: 'orlesk://LearnDetail?courseID=1' }),
        message('联系客服', 'onLine'),
      ) +
      section(
        '网页示例',
        button('活动规则', "document.title = '活动规则'"),
        message('我的奖励', 'onReport', {
          scheme: JSON.stringify({ track: 'invite_click_benifits_button', from: 'page' }),
        }),
        message('改标题', 'changeTitleName', { scheme: JSON.stringify({ title: '邀请有礼' }) }),
        link('支付成功的页面', '/wap/study/paysuccess'),
      ),
  );

/** What a friend opens. */
export const invitedPage = () =>
  page(
    'Venlora',
    `<img src="/media/friends/1.png" alt=""><h1>好友邀请你一起学习</h1>${link('在 App 中打开', '/?link=orlesk%3A%2F%2FHome', true)}`,
  );
