/*
 * Checks which messages of a web page `obey` acts upon, using a small table of actions that all
 * report to `done`. The first set of rows must lead to exactly one call each, the second to none.
 */
import { WAP_HOST } from '@/core/AppConfig';

import { obey, withDetails, withText } from './pageMessages';

const done = jest.fn();
const actions = {
  any: { setNativeTitle: withDetails(({ title }) => done('title', title)) },
  own: { back: () => done('back'), addGroup: withText('url', (url) => done('open', url)) },
};
/**
 * A string is sent as it stands, so that rows can hold broken JSON; other data is turned into JSON
 * first.
 */
const post = (data: unknown, url: string) =>
  obey(
    {
      data: typeof data === 'string' ? data : JSON.stringify(data),
      url,
      title: '',
      canGoBack: false,
      loading: false,
    },
    actions,
  );

/**
 * `scheme` is JSON within JSON: `obey` parses the message and `withDetails` then parses this text.
 */
const title = { action: 'setNativeTitle', scheme: '{"title":"课程"}' };
const foreign = 'https://elsewhere.example/page';
beforeEach(() => done.mockClear());

test.each([
  ['our own page', { action: 'back' }, `${WAP_HOST}/`, ['back']],
  ['our own page', { action: 'addGroup', url: 'x' }, WAP_HOST, ['open', 'x']],
  ['our own page', title, WAP_HOST, ['title', '课程']],
  ['a foreign page', title, foreign, ['title', '课程']],
])('%s may ask for %j', (_, message, url, wanted) => {
  post(message, url);
  expect(done.mock.calls).toEqual([wanted]);
});

// The second row has our host only in the query of a foreign address, which must not make it our
// own. `constructor` is inherited by plain objects, so a lookup without `Object.hasOwn` would find
// it.
test.each([
  [{ action: 'back' }, foreign],
  [{ action: 'addGroup', url: 'x' }, `${foreign}?${WAP_HOST}`],
  [{ action: 'addGroup' }, WAP_HOST],
  [{ action: 'addGroup', url: 5 }, WAP_HOST],
  [{ action: 'setNativeTitle', scheme: 'no JSON' }, WAP_HOST],
  [{ action: 'unknown' }, WAP_HOST],
  [{ action: 'constructor' }, WAP_HOST],
  ['{broken', WAP_HOST],
  ['null', WAP_HOST],
])('nothing happens for %j of %s', (message, url) => {
  post(message, url);
  expect(done).not.toHaveBeenCalled();
});
