/*
 * Draws the test pages whose buttons post messages to the app. Each entry is a function from the
 * service's origin to a full page, and its key is used as the last part of the page's address. The
 * message helper wraps an action and its fields as JSON, while button runs script directly, which
 * also allows posts that break the format.
 */
import { button, link, message, page, section } from './page';

/** Pages that post everything the in-app browser must obey, one for each group of actions. */
export const messagePages: Record<string, (origin: string) => string> = {
  // The step button lengthens the history without loading anything, so there is something to go
  // back through. By their labels, pushNum 3 goes back one page and pushNum 1 stays. The scheme
  // here is JSON inside JSON, so the receiver has to parse twice.
  title: () =>
    page(
      '标题与返回',
      section(
        '标题',
        button('网页改标题', "document.title = '第二章 · 倾听'"),
        message('指定原生标题', 'setNativeTitle', {
          scheme: JSON.stringify({ title: '原生标题' }),
        }),
        message('清空原生标题', 'setNativeTitle', { scheme: JSON.stringify({ title: '' }) }),
      ) +
        section(
          '返回',
          button('前进一页', "history.pushState({}, '', '?step=' + history.length)"),
          message('退回一页', 'htmlPushNum', { scheme: JSON.stringify({ pushNum: 3 }) }),
          message('不退回', 'htmlPushNum', { scheme: JSON.stringify({ pushNum: 1 }) }),
          message('关闭页面', 'back'),
        ),
    ),

  // Page and icon addresses carry the origin because a relative path would have no base once it
  // leaves the page. The second button leaves out everything but the title.
  share: (origin) =>
    page(
      '分享',
      section(
        '分享给好友',
        message('分享一篇文章', 'share', {
          url: `${origin}/wap/article?id=5`,
          shareTitle: '每天十五分钟，和孩子一起读书',
          shareDesc: '一份写给父母的共读小指南',
          shareIcon: `${origin}/media/cover/5.png`,
        }),
        message('只给标题', 'share', { shareTitle: '和孩子一起读书' }),
      ),
    ),

  // The article's address is encoded so that its own ?id=2 stays inside the url value. The last
  // entry is a plain link and posts nothing.
  open: (origin) =>
    page(
      '打开页面',
      section(
        '应用内页面',
        message('打开课程', 'onSkip', { scheme: 'orlesk://LearnDetail?courseID=1' }),
        message('打开优惠券', 'onSkip', { scheme: 'orlesk://MyCoupon?needLogin=1' }),
        message('去登录', 'onSkip', { scheme: 'orlesk://AccountLogin' }),
        message('联系客服', 'onLine'),
      ) +
        section(
          '网页',
          message('用链接打开文章', 'onSkip', {
            scheme: `orlesk://Browser?url=${encodeURIComponent(`${origin}/wap/article?id=2`)}`,
          }),
          message('在新窗口打开文章', 'addGroup', { url: `${origin}/wap/article?id=2` }),
          link('在本页打开文章', '/wap/article?id=2'),
        ),
    ),

  // The scheme has two forms here: onUs carries the bare token, onReport a JSON text. refreshV1Top
  // has no fields, so only its action is sent.
  account: () =>
    page(
      '账号与统计',
      section(
        '账号',
        message('交给游客一个网页令牌', 'onUs', { scheme: 'web-token-of-a-visitor' }),
        message('刷新咨询订单', 'refreshV1Top'),
      ) +
        section(
          '统计',
          message('邀请按钮', 'onReport', {
            scheme: JSON.stringify({
              track: 'invite_click_invite_button',
              invite_page_name: '邀请好友',
              invite_page_channel_num: '101000',
            }),
          }),
          message('权益按钮', 'onReport', {
            scheme: JSON.stringify({
              track: 'invite_click_benifits_button',
              invite_page_name: '邀请好友',
              invite_page_channel_num: '101000',
              get_benifits_button_location: '页面底部',
              is_have_qualification: true,
            }),
          }),
        ),
    ),

  // The first two use postText because post would wrap them in a valid object; "null" is valid
  // JSON but holds no action.
  odd: () =>
    page(
      '不该有反应的消息',
      section(
        '这些按钮按下后什么都不会发生',
        button('不是 JSON', "postText('{broken')"),
        button('空消息', "postText('null')"),
        message('未知动作', 'copy', { text: '…' }),
        message('缺少内容', 'onReport'),
        message('内容不是 JSON', 'htmlPushNum', { scheme: 'three' }),
      ),
    ),
};
