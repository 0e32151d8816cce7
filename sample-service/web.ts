/*
 * Turns requests for the mobile site into whole HTML strings built from the content tables.
 * serveWeb registers the routes, and its inner helper passes the request's origin and query to a
 * drawing function, then sends the result as HTML. The drawing functions for courses, lectures and
 * episodes look up one record by the number in the query, use the first record of the table when
 * nothing fits, and leave the outer document to page. Nothing is kept between requests: who is
 * logged in is worked out anew from the token in the address.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { byWebToken } from './accounts';
import { ARTICLES } from './content/articles';
import { COURSES, courseWith } from './content/courses';
import { EPISODES } from './content/episodes';
import { LECTURES } from './content/lectures';
import { lecturerOf } from './content/people';
import { picture } from './media/pictures';
import { invitedPage, invitePage } from './web/invite';
import { messagePages } from './web/messages';
import { button, escape, link, message, page, section } from './web/page';
import { servePayments } from './web/payments';
import { referralPages } from './web/referral';
import { serveWeekly } from './web/weekly';

/**
 * Values from an address are text or absent, so a number must be converted before it is compared
 * with an id, as Number(id) does below.
 */
type Query = Partial<Record<'id' | 'us' | 'u' | 'course', string>>;

const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

/** Another name of the same machine, which the app must treat as somebody else's. */
const foreign = (origin: string) =>
  origin.includes('localhost')
    ? origin.replace('localhost', '127.0.0.1')
    : origin.replace('127.0.0.1', 'localhost');

/**
 * The token may come as us or as u. The || lets an empty us fall through to u, which ?? would not
 * do. Without an account the reader gets a button that asks the app for its login screen.
 */
function who({ us, u }: Query) {
  const account = byWebToken(us || u || '');
  if (account) return `<p><small>已登录：${escape(account.nick)}</small></p>`;
  return `<p><small>未登录</small></p>${message('登录', 'onSkip', { scheme: 'orlesk://AccountLogin' })}`;
}

/**
 * The last two links are test cases: the foreign one reaches this page under another host name,
 * and /wap/missing matches no page, so the wildcard route of serveWeb answers it with 404.
 */
const index = (origin: string, query: Query) =>
  page(
    'Venlora 示例网页',
    `<h1>Venlora 示例网页</h1>${who(query)}` +
      section(
        '网页发给 App 的消息',
        link('标题与返回', '/wap/messages/title'),
        link('分享', '/wap/messages/share'),
        link('打开页面', '/wap/messages/open'),
        link('账号与统计', '/wap/messages/account'),
        link('不该有反应的消息', '/wap/messages/odd'),
      ) +
      section(
        '其他',
        link('文章', '/wap/article?id=1'),
        link('外部网站上的同一页', `${foreign(origin)}/wap/`),
        link('打不开的网页', `${origin}/wap/missing`),
      ),
  );

const opener = (scheme: string) =>
  link('在 App 中打开', `/?link=${encodeURIComponent(scheme)}`, true);

/**
 * id goes before course, and course is read only when id is absent: an empty id still wins and is
 * looked up as 0.
 */
const courseNamed = ({ id, course }: Query) => courseWith(Number(id ?? course)) ?? COURSES[0]!;

/** What is written about a course, under the title by which the list of articles leads here. */
function article(query: Query): string {
  const course = courseNamed(query);
  // An article listed for this course lends its title; a course without one appears under its own
  // name.
  const { name } = ARTICLES.find((one) => one.course === course.id) ?? course;
  const lecturer = lecturerOf(course.lecturer);
  return page(
    name,
    `<h1>${name}</h1>${who(query)}<img src="/media/cover/${course.id}.png" alt="">` +
      section('写在前面', `<p>${course.about}</p><p>${lecturer.name}：${lecturer.intro}</p>`) +
      section('记住这三点', ...course.points.map((point) => `<p>· ${point}</p>`)) +
      section(
        '继续学习',
        button(
          '打开这门课',
          `post('onSkip', { scheme: 'orlesk://LearnDetail?courseID=${course.id}' })`,
          true,
        ),
      ),
  );
}

/** Where friends land who open something that was shared. */
function landing(title: string, image: string, text: string, scheme: string): string {
  // page escapes the title for the title element only; in the body, title and text go in as
  // markup.
  return page(title, `<img src="${image}" alt=""><h1>${title}</h1><p>${text}</p>${opener(scheme)}`);
}

/**
 * Serves both /wap/course and /wap/gift, so a change here shows on both.
 */
function sharedCourse(query: Query) {
  const course = courseNamed(query);
  const scheme = `orlesk://LearnDetail?courseID=${course.id}`;
  return landing(course.name, `/media/cover/${course.id}.png`, course.about, scheme);
}

/**
 * A missing or non-numeric id becomes NaN, which equals no lecture id, so the first lecture is
 * taken.
 */
const lectureNamed = ({ id }: Query) =>
  LECTURES.find((lecture) => lecture.id === Number(id)) ?? LECTURES[0]!;

function sharedLecture(query: Query) {
  const lecture = lectureNamed(query);
  const scheme = `orlesk://LiveDetailHome?liveID=${lecture.id}`;
  const speaker = `主讲人：${lecturerOf(lecture.lecturer).name}`;
  return landing(lecture.name, `/media/lecture/${lecture.id}.png`, speaker, scheme);
}

function sharedEpisode({ id }: Query) {
  const episode = EPISODES.find((one) => one.id === Number(id)) ?? EPISODES[0]!;
  // The app is sent to the episode by its id, while the picture below goes by the separate cover
  // number.
  const scheme = `orlesk://ColumnDetail?columnID=${episode.id}`;
  return landing(episode.name, `/media/cover/${episode.cover}.png`, '成长的烦恼', scheme);
}

/** Where a lecture is watched that doesn't play in the app. */
function liveRoom(query: Query) {
  const lecture = lectureNamed(query);
  const { name, intro } = lecturerOf(lecture.lecturer);
  return page(
    lecture.name,
    `<video src="/media/files/clip.mp4" poster="/media/lecture/${lecture.id}.png" controls playsinline
      style="display:block;width:calc(100% + 32px);margin:-16px -16px 16px"></video>
    <h1>${lecture.name}</h1>${section(`主讲人：${name}`, `<p>${intro}</p>`)}`,
  );
}

// The H5 pages are one page whose address goes on behind "#".
const h5 = page(
  'Venlora',
  `<h1 id="title"></h1><p><small id="who">未登录</small></p>` +
    section('示例页面', '<p id="text"></p>', button('返回 App', "post('back')")) +
    `<script>
      const titles = { '/consult/assistant': '咨询助理', '/consult/survey': '咨询问卷', '/sc': '周边商城',
        '/sc_order': '商城订单', '/sc_detail': '商品详情', '/express': '物流信息', '/personal-guid': '会员权益',
        '/week/qa/user/index': '我的问答记录', '/app/grade/rule': '积分规则',
        '/contract': '电子合同', '/training': '职业培训介绍', '/homework': '课后作业', '/feedback': '反馈', '/privacy': '隐私政策' };
      const show = async () => {
        const [route, query] = location.hash.slice(1).split('?');
        document.title = titles[route] || (route.startsWith('/privacy/') ? '第三方隐私政策' : '服务页面');
        document.getElementById('title').textContent = document.title;
        document.getElementById('text').textContent = '这里是服务的网页“' + document.title + '”。正式环境会显示完整内容。';
        const token = new URLSearchParams(query).get('u');
        if (token) document.getElementById('who').textContent =
          await (await fetch('/h5/who?u=' + encodeURIComponent(token))).text();
      };
      addEventListener('hashchange', show);
      show();
    </script>`,
);

/** The service's mobile site under /wap and its H5 pages under /h5. */
export async function serveWeb(server: FastifyInstance) {
  // Drawing happens on each request, so the origin and login state are current. Drawers that need
  // no origin take it as _ because it comes first.
  const serve = (path: string, draw: (origin: string, query: Query) => string) =>
    server.get(path, async (request, reply) =>
      reply.type('text/html; charset=utf-8').send(draw(originOf(request), request.query as Query)),
    );
  // Fastify's router by default treats an address with a final slash as a different one, so both
  // forms are registered.
  for (const path of ['/wap', '/wap/']) serve(path, index);
  // The key of each page becomes the last part of its address: share is served at
  // /wap/messages/share.
  for (const [name, draw] of Object.entries(messagePages)) serve(`/wap/messages/${name}`, draw);
  serve('/wap/article', (_, query) => article(query));
  serve('/wap/course', (_, query) => sharedCourse(query));
  serve('/wap/gift', (_, query) => sharedCourse(query));
  serve('/wap/lecture', (_, query) => sharedLecture(query));
  serve('/wap/live', (_, query) => liveRoom(query));
  serve('/wap/invite', invitePage);
  serve('/wap/invited', invitedPage);
  for (const [path, html] of Object.entries(referralPages)) serve(path, () => html);
  serve('/wap/episode', (_, query) => sharedEpisode(query));
  // The part after "#" stays in the browser, so one constant page serves every H5 route and its
  // script picks the title.
  for (const path of ['/h5', '/h5/']) serve(path, () => h5);
  // Called by the script of the H5 page, which inserts the answer through textContent, so signs
  // like < in a nick appear as typed. A missing token is looked up as an empty one.
  server.get('/h5/who', async (request) => {
    const account = byWebToken((request.query as Query).u ?? '');
    return account ? `已登录：${account.nick}` : '未登录';
  });
  // The parameter ends at the dot: pic_obl_sharepost03.png gives the id "3", which chooses the
  // picture.
  server.get('/h5/minAppImg/pic/pic_obl_sharepost0:id.png', async (request, reply) => {
    const { id } = request.params as { id: string };
    return reply.type('image/png').send(picture('welcome', id));
  });
  // Any name under this path gets the same banner.
  server.get('/images/stable/*', async (_, reply) =>
    reply.type('image/png').send(picture('banner', '4')),
  );
  // The thumbnail of shared pages keeps its old name, whatever its format.
  server.get('/wap/icon.jpg', async (_, reply) =>
    reply.type('image/png').send(picture('app', 'icon')),
  );
  servePayments(server);
  serveWeekly(server);
  // Fastify prefers a fixed path to a wildcard whatever the order of registration, so this takes
  // only the GET addresses under /wap/ that no other route claims.
  server.get('/wap/*', async (_, reply) => reply.code(404).type('text/plain').send('Not found'));
}
