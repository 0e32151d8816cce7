/*
 * Serves the weekly question, the rules of the weekly activity and the year's lecture schedule.
 * The question and the schedule are drawn for each request, because the week moves on while the
 * service runs; the rules are a constant. Submitting a question posts to the page's own address,
 * so the token in its query identifies the account, and the button gives way to a confirmation
 * only when the reply is a success. Without a cid in the address the script removes that button.
 */
import dayjs from 'dayjs';
import type { FastifyInstance } from 'fastify';

import { byWebToken } from '../accounts';
import { type LecturePlan, LECTURES } from '../content/lectures';
import { topicOf } from '../content/memberQuestions';
import { startOf, whenText } from '../features/lectures';
import { weekOf } from '../features/weekly';
import { did } from '../history';
import { button, message, page, section } from './page';

/** The question of the week: a parent asks it, or reads how far it is. */
const question = () =>
  page(
    '每周答疑',
    `<h1>每周答疑</h1><p>提交以后，可以在“我的答疑”里查看。</p>` +
      section(
        '我的问题',
        `<p>${topicOf(weekOf(dayjs())).question}</p>`,
        button('提交问题', 'ask(this)', true),
        message('返回', 'back'),
      ) +
      `<script>
        const ask = async (pressed) => {
          const { ok } = await fetch(location.href, { method: 'POST' });
          if (ok) pressed.outerHTML = '<p><b>问题已提交</b></p>';
        };
        if (!new URLSearchParams(location.search).get('cid')) document.querySelector('button.main').remove();
      </script>`,
  );

/**
 * The start is worked out from the lecture's plan when the page is drawn.
 */
const lectureRow = (lecture: LecturePlan) =>
  `<p>· <small>${whenText(startOf(lecture))}</small> ${lecture.name}</p>`;

/** The newest first; what is still to come, by its dates. */
const schedule = () =>
  page(
    '全年课表',
    `<h1>全年直播课表</h1>` +
      section('近期直播', ...LECTURES.slice(0, 7).map(lectureRow)) +
      section('往期讲座', ...LECTURES.slice(7, 20).map(lectureRow)),
  );

/**
 * Holds nothing that depends on time or user, so one string serves every request.
 */
const rules = page(
  '活动规则',
  section(
    '怎么参加',
    '<p>1. 选一张本周的专属海报，分享到朋友圈。</p>',
    '<p>2. 保留 2 小时后截图，上传到“周周分享”。</p>',
    '<p>3. 3 个工作日内审核，通过后积分自动到账。</p>',
  ) +
    section(
      '请留意',
      '<p>· 每周可获得一次积分，可以重新上传截图。</p>',
      '<p>· 设置分组或私密可见的分享不能通过审核。</p>',
    ),
);

export function serveWeekly(server: FastifyInstance) {
  const html = 'text/html; charset=utf-8';
  server.get('/wap/weekly', async (_, reply) => reply.type(html).send(question()));
  server.get('/wap/weekly/rules', async (_, reply) => reply.type(html).send(rules));
  server.get('/wap/schedule', async (_, reply) => reply.type(html).send(schedule()));
  // No account means 401 and no entry in the history; the page then leaves its button in place for
  // another try.
  server.post('/wap/weekly', async (request, reply) => {
    const account = byWebToken((request.query as { u?: string }).u ?? '');
    if (!account) return reply.code(401).send();
    // Recorded before the empty reply is sent, so a success means that the entry has been made.
    did(account, { what: 'weekly', id: 0 });
    return reply.send();
  });
}
