/*
 * Runs the parents' forum: asking, answering, replying, adopting, liking and caring, plus the
 * course search. Questions with their answers and replies live in one list in memory that all
 * accounts share, filled with samples at load. Handlers find entries by id, through `questionOf`
 * or `answerOf`, and change them in place; `record` and `answerRecord` then build what the calling
 * account sees. Answers, replies and adoptions also send news to the person concerned, with a
 * function that tells whether its cause is gone.
 */
import type {
  AnswerRecord,
  AskDetailReply,
  AskRecord,
  AskSettings,
  HotTag,
  OwnAnswer,
  QaFeedPage,
  QaListEntry,
} from '@/page/answer/records';

import { type Account, inDays, perAccount } from '../accounts';
import { COURSES } from '../content/courses';
import { HOT_TAGS, TAGS, tagsOf } from '../content/forum';
import { parentOf } from '../content/people';
import { QUESTIONS } from '../content/questions';
import { ANSWER } from '../content/rewards';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { deedsOf, did } from '../history';
import { type Author, isInstructor, writerOf } from './authors';
import { courseEntry, courseOf } from './course';
import { News, readMessage, tell } from './messages';

/**
 * `to` is the author of whatever was replied to. Authors are held as objects and compared by
 * identity, which is how ownership is decided in this module.
 */
type Reply = { id: number; author: Author; to: Author; content: string };
type Answer = {
  /**
   * Must be unique across all questions, since `answerOf` searches by this id alone.
   */
  id: number;
  author: Author;
  content: string;
  time: number;
  courses: number[];
  /**
   * Account ids, so an account counts once and can take its like back. The number shown is this
   * set's size plus `earlierLikes`.
   */
  likes: Set<number>;
  /** From before today. */
  earlierLikes: number;
  isAdopted?: boolean;
  replies: Reply[];
};
type Question = {
  id: number;
  author: Author;
  title: string;
  text: string;
  pictures: string[];
  age: number;
  tags: number[];
  time: number;
  /**
   * Just the total; which questions an account cares about is kept in `caredFor`.
   */
  cares: number;
  /** By the editors. */
  isChosen?: boolean;
  /**
   * New answers go to the front, and `search` shows the first one as a preview.
   */
  answers: Answer[];
};

/** Higher after each reload, as the deeds of accounts outlive it. */
let lastID = inDays(0);

/**
 * `question` is an id, but also the place in `QUESTIONS` counted from 1, so the samples must be
 * numbered in list order.
 */
const sampleAnswers = (question: number): Answer[] =>
  QUESTIONS[question - 1]!.answers.map(([writer, content, more = {}], place, { length }) => {
    // Question 12 has answers 120, 121 and so on, and the first reply to 121 is 1210. Ten answers
    // per question, and ten replies per answer, are the most that keep these ids distinct.
    const id = question * 10 + place;
    const author = parentOf(writer);
    const asker = parentOf(question);
    // Answer times are spread evenly between the question and now. Question 10 was asked 13 days
    // ago; with three answers they fall 3.25, 6.5 and 9.75 days ago, so the first is the newest.
    // The replies alternate, beginning with the asker.
    return {
      id,
      author,
      content,
      time: inDays((-question * 1.3 * (place + 1)) / (length + 1)), // since it was asked
      courses: more.courses ?? [],
      likes: new Set(),
      earlierLikes: (question * 7 + place * 3) % 31,
      isAdopted: more.isAdopted,
      replies: (more.replies ?? []).map((text, at) => ({
        id: id * 10 + at,
        author: at % 2 ? author : asker,
        to: at % 2 ? asker : author,
        content: text,
      })),
    };
  });

/** What all parents have asked, the newest first: everybody sees the same. */
const questions: Question[] = QUESTIONS.map(({ id, title, content }) => ({
  id,
  author: parentOf(id),
  title,
  text: content,
  pictures: id % 4 === 2 ? [`/media/cover/${id + 80}.png`, `/media/cover/${id + 30}.png`] : [],
  age: tagsOf(id)[0]?.age_group ?? 1,
  tags: tagsOf(id).map((tag) => tag.id),
  time: inDays(-id * 1.3),
  cares: 3 + ((id * 37) % 120),
  isChosen: id % 5 === 1,
  answers: sampleAnswers(id),
}));

function questionOf(id: number): Question {
  const found = questions.find((one) => one.id === id);
  if (!found) throw new Refusal('该问题已被发布者删除');
  return found;
}

/**
 * Gives the question along with the answer, because callers need its author to check who may
 * adopt, or its list of answers to tell later whether this one is gone.
 */
function answerOf(id: number): [Answer, Question] {
  for (const question of questions) {
    const answer = question.answers.find((one) => one.id === id);
    if (answer) return [answer, question];
  }
  throw new Refusal('该回答已被删除');
}

const whenText = (time: number) => {
  // Times are in seconds. Less than a full day counts as today, and a month is a block of 30 days:
  // 29 days are still told in days, 59 give one month.
  const days = Math.floor((inDays(0) - time) / 86_400);
  return days < 1 ? '今天' : days < 30 ? `${days}天前` : `${Math.floor(days / 30)}个月前`;
};

const pictureTag = (url: string) => `<img src="${url}">`;
/**
 * Sample pictures are stored as paths and need the server's address; whatever doesn't start with a
 * slash is passed on as it is.
 */
const picturesOf = (call: Call, { pictures }: Question) =>
  pictures.map((path) => (path.startsWith('/') ? call.address(path) : path));
const nameOf = (tag: number) => TAGS.find(({ id }) => id === tag)!.name;

function record(call: Call, question: Question): AskRecord {
  const { id, title, text, author, cares, isChosen, answers, tags, time } = question;
  // Pictures are stored apart from the text and put back behind it as tags, in the form that `ask`
  // takes apart again. An edit doesn't set `time`, so both times in the record stay those of the
  // asking.
  const pictures = picturesOf(call, question);
  const { avatar, name } = writerOf(call, author);
  return {
    id,
    title,
    content: text + pictures.map(pictureTag).join(''),
    thumb: pictures[0] ?? '',
    num_care: cares,
    num_ans: answers.length,
    tag: tags.map(nameOf),
    mark: isChosen ? 1 : 0,
    avatar,
    name,
    time_update: time,
    time_create: time,
    user_id: author.id,
  };
}

function answerRecord(call: Call, answer: Answer): AnswerRecord {
  const { id, content, author, time, likes, earlierLikes, courses, replies } = answer;
  // `is_adopted` is turned round for the client: 0 stands for adopted and 1 for not. `is_mine` and
  // `liked` depend on the caller, so the result fits this account only.
  return {
    id,
    content,
    auth: writerOf(call, author),
    format_time: whenText(time),
    is_adopted: answer.isAdopted ? 0 : 1,
    is_mine: author === call.account,
    like_num: earlierLikes + likes.size,
    liked: likes.has(call.account.id),
    course: courses.map((course) => ({ id: course, name: courseOf(course).name })),
    reply: replies.map((reply) => ({
      id: reply.id,
      content: reply.content,
      user_id: reply.author.id,
      user_nick: writerOf(call, reply.author).name,
      to_user_nick: writerOf(call, reply.to).name,
      is_mine: reply.author === call.account,
    })),
  };
}

/** Who has been here for a month cares about a few older questions. */
const caredFor = perAccount(
  ({ phone, kind }) => new Set(phone && kind.days >= 30 ? [7, 12, 14, 18] : []),
);

/** Turns something over and tells what it is now. */
function toggle(set: Set<number>, id: number) {
  // `delete` tells whether the id was there, so one call both removes it and gives the old state.
  // An id that was absent is then added and reported as active.
  const active = !set.delete(id);
  if (active) set.add(id);
  return { active };
}

function feed(call: Call): QaFeedPage {
  call.optional('op_type');
  // 0, also the default, means no filter. In that case the reply has no `tag` picture either.
  const tag = call.number('tag_id', 0);
  const shown = tag ? questions.filter(({ tags }) => tags.includes(tag)) : questions;
  return {
    list: call.pageOf(shown, 10).map((question) => ({ ask: record(call, question) })),
    op: [{ url: call.address('/media/banner/3.png'), action: 'orlesk://LiveHome' }],
    ...(tag ? { tag: { img: call.address(`/media/banner/${(tag % 4) + 1}.png`) } } : {}),
  };
}

function search(call: Call): { list: QaListEntry[] } {
  const wanted = call.text('keyword');
  // Title and text are joined without a gap, and upper and lower case must match. An empty keyword
  // would match everything.
  const found = questions.filter(({ title, text }) => (title + text).includes(wanted));
  return {
    list: call.pageOf(found, 2).map((question) => {
      const [first] = question.answers;
      // Undefined for a question without answers, and then `ans` is left out of the entry
      // altogether.
      const ans = first && { auth: writerOf(call, first.author), content: first.content };
      return { ask: record(call, question), ...(ans ? { ans } : {}) };
    }),
  };
}

function detail(call: Call): AskDetailReply {
  const { account } = call;
  // Runs before the question is looked up, so the message is dealt with even if the question has
  // been deleted and the next line refuses.
  const tip_error = readMessage(call);
  const question = questionOf(call.number('ask_id'));
  return {
    ask: {
      ...record(call, question),
      thumbs: picturesOf(call, question),
      age: question.age,
      cared: caredFor(account).has(question.id),
      is_mine: question.author === account,
      auth: writerOf(call, question.author),
      format_time: whenText(question.time),
    },
    ut: account.id,
    is_inst: isInstructor(account),
    tip_error,
  };
}

function ask(call: Call) {
  const content = call.text('content');
  // Splits the content into text and pictures: `Hi<img src="/a.png">` gives the text `Hi` and the
  // picture `/a.png`. The second pattern matches exactly what `pictureTag` writes, so the two must
  // be changed together.
  const written = {
    title: call.text('title'),
    text: content.replace(/<img[^>]*>/g, ''),
    pictures: [...content.matchAll(/<img src="([^"]*)">/g)].map(([, url]) => url!),
    age: call.number('age'),
    tags: JSON.parse(call.text('tag')) as number[],
  };
  // Stands before the split into editing and asking, so neither can leave a question without a
  // tag.
  if (!written.tags.length) throw new Fault('a question needs a tag');
  const id = call.number('id', 0);
  // An id means an edit, 0 or none a new question.
  if (id) {
    const question = questionOf(id);
    if (question.author !== call.account) throw new Refusal('只能修改自己的问题');
    // Replaces just the fields in `written`. Answers, cares, time and place in the list stay, and
    // so does the object itself, which news may refer to.
    Object.assign(question, written);
    return {};
  }
  // Put in front, because the list is kept newest first and the pages are cut from it in that
  // order.
  questions.unshift({
    ...written,
    id: ++lastID,
    author: call.account,
    time: inDays(0),
    cares: 0,
    answers: [],
  });
  return {};
}

function answer(call: Call) {
  const { account } = call;
  const question = questionOf(call.number('ask_id'));
  // May be empty. Splitting an empty string would give one empty item and so a course with id 0,
  // hence the test below.
  const courses = call.text('coursesIDs');
  const written: Answer = {
    id: ++lastID,
    author: account,
    content: call.text('content'),
    time: inDays(0),
    courses: courses ? courses.split(',').map(Number) : [],
    likes: new Set(),
    earlierLikes: 0,
    replies: [],
  };
  question.answers.unshift(written);
  // Evaluated when called, not now, so it turns true once `drop` has taken this very answer out of
  // the list.
  const isGone = () => !question.answers.includes(written);
  tell(question.author, { type: News.answer, by: account, question, isGone });
  // Another answer to the same question brings nothing more.
  if (deedsOf(account, 'answer', question.id).length) return {};
  // Must come after the test above, which would otherwise find this deed and hold back the credits
  // even for a first answer.
  did(account, { what: 'answer', id: question.id });
  return { grade: ANSWER };
}

function reply(call: Call) {
  const { account } = call;
  call.number('ask_id');
  // The question is the one that holds the answer; the `ask_id` sent along isn't used to find it.
  const [answered, question] = answerOf(call.number('ans_id'));
  const id = call.number('reply_id');
  // If `reply_id` matches no reply under this answer, as when the answer itself is meant, the
  // reply goes to the answer's author.
  const to = (answered.replies.find((one) => one.id === id) ?? answered).author;
  const written: Reply = { id: ++lastID, author: account, to, content: call.text('content') };
  answered.replies.push(written);
  // Both tests are needed: deleting the answer leaves its own list of replies as it was, so the
  // second alone would miss that.
  const isGone = () => !question.answers.includes(answered) || !answered.replies.includes(written);
  tell(to, { type: News.reply, by: account, question, isGone });
  return {};
}

/** Only the asker adopts. */
function setAdopted(call: Call, isAdopted: boolean) {
  const [found, question] = answerOf(call.number('ans_id'));
  if (question.author !== call.account) throw new Refusal('只有提问者可以采纳回答');
  // Other answers aren't reset, so a question can have several adopted ones.
  found.isAdopted = isAdopted;
  // Taking an adoption back sends nothing.
  if (isAdopted)
    tell(found.author, {
      ...{ type: News.adoption, by: call.account, question },
      // Reads the flag at the time of the call, so it turns true when the adoption is taken back.
      isGone: () => !found.isAdopted,
    });
  return {};
}

/**
 * Shared by questions, answers and replies. An entry that doesn't exist and one of somebody else
 * get the same refusal. The list is spliced in place because callers pass the live one; working on
 * a copy would delete nothing.
 */
function drop<T extends { id: number; author: Author }>(list: T[], id: number, account: Account) {
  const place = list.findIndex((one) => one.id === id && one.author === account);
  if (place < 0) throw new Refusal('只能删除自己发布的内容');
  list.splice(place, 1);
  return {};
}

const coursesFor = (wanted: string) =>
  COURSES.filter(({ name, about }) => (name + about).includes(wanted));

export const replies: Replies = {
  '/qanda/home': feed,
  '/qanda/v1/tags': (call): { list: HotTag[] } => ({
    list: HOT_TAGS.map(({ id, name }) => ({
      id,
      name,
      img: call.address(`/media/tag/${id}.png`),
    })),
  }),
  '/qanda/v1/search': search,
  '/qanda/askDetail': detail,
  '/qanda/ansList': (call) => ({
    ans: call
      .pageOf(questionOf(call.number('ask_id')).answers, 5)
      .map((one) => answerRecord(call, one)),
  }),
  '/qanda/v1/toAsk': (): AskSettings => ({ age: 1, tag: TAGS }),
  '/qanda/ask': ask,
  '/qanda/ans': answer,
  '/qanda/reply': reply,
  '/qanda/care': (call) => {
    const question = questionOf(call.number('ask_id'));
    // The client has to name the asker too, and a mismatch stops the request before anything is
    // toggled.
    if (call.number('ask_user_id') !== question.author.id)
      throw new Fault('another parent asked this');
    const { active } = toggle(caredFor(call.account), question.id);
    // Moves together with the set, so caring and then no longer caring brings the count back to
    // where it was.
    question.cares += active ? 1 : -1;
    return { active };
  },
  '/qanda/like': (call) => {
    call.number('ask_id');
    const [found] = answerOf(call.number('ans_id'));
    if (call.number('auth_user_id') !== found.author.id)
      throw new Fault('another parent answered this');
    // Keyed by the account's id, so a second like from the same account takes the first one back.
    return toggle(found.likes, call.account.id);
  },
  '/qanda/adopt': (call) => {
    call.number('ask_id');
    call.number('auth_user_id');
    return setAdopted(call, true);
  },
  '/qanda/abandon': (call) => setAdopted(call, false),
  '/qanda/askDel': (call) => drop(questions, call.number('ask_id'), call.account),
  '/qanda/ansDel': (call) =>
    drop(questionOf(call.number('ask_id')).answers, call.number('ans_id'), call.account),
  '/qanda/replyDel': (call) => {
    const id = call.number('reply_id');
    // The request names only the reply, so all answers are searched for the list that holds it. If
    // there is none, the empty list makes `drop` refuse in its usual way.
    const all = questions.flatMap((one) => one.answers).map((one) => one.replies);
    return drop(all.find((list) => list.some((one) => one.id === id)) ?? [], id, call.account);
  },

  '/newshare/score': (call) => {
    // Called for its refusal alone, if the question doesn't exist.
    questionOf(call.number('id'));
    return {};
  },

  '/qanda/mycare': (call) => ({
    list: call
      .pageOf(questions.filter(({ id }) => caredFor(call.account).has(id)))
      .map((question) => ({ ...record(call, question), ask_user_id: question.author.id })),
  }),
  '/qanda/myask': (call) => ({
    list: call
      .pageOf(questions.filter(({ author }) => author === call.account))
      .map((question) => record(call, question)),
  }),
  '/qanda/myans': (call): { list: OwnAnswer[] } => ({
    list: call.pageOf(
      questions.flatMap(({ id: ask_id, title: ask_title, answers }) =>
        answers
          .filter(({ author }) => author === call.account)
          .map(({ id: ans_id, content: ans_content, earlierLikes, likes, time: time_create }) => {
            // The same sum as in `answerRecord`, so both views show the same number.
            const like_num = earlierLikes + likes.size;
            return { ask_id, ans_id, ask_title, ans_content, like_num, time_create };
          }),
      ),
    ),
  }),

  '/searcher/scan': (call) => {
    call.optional('age_group');
    const found = coursesFor(call.text('key_string'));
    // `total` counts all matches while `course` holds the first five. Two courses are suggested
    // instead only if nothing matches.
    return {
      total: found.length,
      course: found.slice(0, 5).map((course) => courseEntry(call, course)),
      reco_course: found.length ? [] : COURSES.slice(0, 2).map((one) => courseEntry(call, one)),
    };
  },
  '/searcher/more': (call) => {
    if (call.text('type') !== 'course') return {};
    // Pages count from 0 here: page 1 starts at the sixth match, right after the five that
    // `/searcher/scan` has shown. Past the end the slice is simply empty.
    const start = call.number('page') * 5;
    const found = coursesFor(call.text('key_string')).slice(start, start + 5);
    return { course: found.map((course) => courseEntry(call, course)) };
  },
};
