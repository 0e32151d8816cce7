import { expect, test, type Client } from './harness';

/** The lists whose rows lead on, each with a row near its end. */
const lists: [link: string, row: string | RegExp][] = [
  ['ArticleList', '和孩子一起写的手机约定，第一条是爸爸写的'],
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
  ['NoteList', /^给老大留了十分钟专属时间/],
  ['PersonalAdoptMessage', /被陆明朗采纳/],
  ['PersonalAskMessage', /^糖糖的麻麻回复了您/],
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
    let length = 0;
    for (let part: Element | null = element; part; part = part.parentElement)
      length = Math.max(length, part.scrollHeight);
    return length;
  });

for (const [link, row] of lists)
  test(`${link} is as it was, however often a parent comes back`, async ({ app }) => {
    await app.openSignedIn({ link: `orlesk://${link}` });
    await app.scrollTo(row);
    await app.page.mouse.wheel(0, 5000);
    await app.requests(); // all pages are there
    const length = await lengthOf(app, row);
    for (let visit = 1; visit <= 3; visit++) {
      const opened = (await app.text(row).elementHandle())!;
      await app.tap(row);
      await opened.waitForElementState('hidden');
      const { length: before } = await app.requests();
      await app.back();
      await app.sees(row);
      const pages = (await app.requests())
        .slice(before)
        .map(({ path, params }) => `${path} ${params.page ?? ''}`);
      expect(pages, 'asked for once').toEqual([...new Set(pages)]);
      expect(await lengthOf(app, row)).toBe(length);
    }
  });
