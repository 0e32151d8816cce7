/*
 * Checks that a list survives a visit to one of its rows. For each entry of `lists` a test loads
 * the list to its end, opens a row near that end and goes back, three times over. Each time the
 * row must be in sight, the list as long as before, and no page fetched twice. `fillMessages`
 * lengthens the two message lists, which would otherwise be too short for this.
 */
import { expect, test, type Client } from './harness';

/** Tells of more messages than a parent gets within one journey. */
const fillMessages = (app: Client) =>
  app.page.route('**/msg/qalist', async (route) => {
    // The form is sent in parts, with a blank line between the name of a field and its value;
    // `\s+` spans that gap.
    const [, page] = /name="page"\s+(\d+)/.exec(route.request().postData()!)!;
    const response = await route.fetch();
    const reply = await response.json();
    // Pages count from 0 and hold ten rows: page 0 gives 1 to 10, page 2 gives 21 to 23, page 3
    // gives none. The row tapped later, 家长23, is therefore the very last.
    reply.data.list = Array.from({ length: 23 }, (_, place) => ({
      ...{ id: 1, message_id: place + 1, create_time: 1.7e9 - place * 86_400, read: true },
      ...{ type: 2, name: `家长${place + 1}`, title: '' },
    })).slice(Number(page) * 10, Number(page) * 10 + 10);
    // The service's own reply is kept apart from `data.list`, with its status and headers.
    await route.fulfill({ response, json: reply });
  });

/** The lists whose rows lead on, each with a row near its end. */
const lists: [link: string, row: string | RegExp, fill?: typeof fillMessages][] = [
  ['ArticleList', '和孩子一起定手机约定，大人也要遵守'],
  ['ExpertHome', '姐姐总是“教育”弟弟'],
  ['ExpertQuestionList?id=1', '只吃白米饭，别的都吐出来'],
  ['HelpAnswerHome', '孩子怕黑，六岁还不敢一个人睡'],
  ['HomeQuestion', '音乐，是耳朵的游戏'],
  ['HotDetail?tagID=1', '两岁多开始打人，是跟谁学的？'],
  ['LearnListFree', '阅读理解，从喜欢开始'],
  ['LearnListTarget', '音乐，是耳朵的游戏'],
  ['LearnRecord', '二胎家庭的公平课'],
  ['LiveHome', '观看回放'],
  ['MyConsultation', '沈予安丨视频咨询'],
  ['MyCourse', /^课程观看有效期至/],
  ['NoteList', /^抢东西的时候/],
  ['PersonalAdoptMessage', /被家长23采纳/, fillMessages],
  ['PersonalAskMessage', /^家长23回复了您/, fillMessages],
  ['PersonalMyFavorite', '高考前的家，安静就好'],
  ['RaiseCourse', '让孩子敢犯错'],
  ['RaiseCourse1', '让孩子敢犯错'],
  ['RaiseCourseNew', '音乐，是耳朵的游戏'],
  ['RaiseKnowLedge', '孩子害羞不叫人，别在旁边催'],
  ['Repertoire?repertoireID=1', '零花钱，给孩子的第一堂理财课'],
  ['SpecialCourse', '512人已学习'],
  ['Subject', '家庭教育指导师必修：走进一个家庭'],
  ['Topic', '隔代养育'],
];

/** How far the list around a row can be scrolled, which tells how many rows it has. */
const lengthOf = (app: Client, row: string | RegExp) =>
  app.text(row).evaluate((element) => {
    // Takes the greatest height among the row and its ancestors, so it needn't know which of them
    // scrolls: 60, 2400 and 800 give 2400.
    let length = 0;
    for (let part: Element | null = element; part; part = part.parentElement)
      length = Math.max(length, part.scrollHeight);
    return length;
  });

for (const [link, row, fill] of lists)
  test(`${link} is as it was, however often a parent comes back`, async ({ app }) => {
    // The route has to stand before the app opens, or the first page would come unaltered.
    await fill?.(app);
    await app.openSignedIn({ link: `orlesk://${link}` });
    await app.scrollTo(row);
    await app.page.mouse.wheel(0, 5000);
    await app.requests(); // all pages are there
    const length = await lengthOf(app, row);
    for (let visit = 1; visit <= 3; visit++) {
      // Holds on to this very element, since a locator would search again and might find the same
      // text on the screen that opens.
      const opened = (await app.text(row).elementHandle())!;
      await app.tap(row);
      await opened.waitForElementState('hidden');
      // Notes how many requests there were before going back, so that `slice` leaves those the
      // return has caused.
      const { length: before } = await app.requests();
      await app.back();
      await app.sees(row);
      const pages = (await app.requests())
        .slice(before)
        .map(({ path, params }) => `${path} ${params.page ?? ''}`);
      // A `Set` drops repeats, so the two differ as soon as a path is asked twice for the same
      // page. No requests at all is fine too.
      expect(pages, 'asked for once').toEqual([...new Set(pages)]);
      expect(await lengthOf(app, row)).toBe(length);
    }
  });
