/*
 * Checks the address and the texts under which a page is shared, first from the service's settings
 * and then for a card with nothing named.
 */
import { SHARE_ICON } from '@/core/AppConfig';

import { pageCard, promotedShare, type PromoteShareInfo } from './pageShare';

/**
 * `us` carries the token: the expected addresses lose `us=TOKEN` and keep `id=5`.
 */
const page = 'https://wap.example/a?us=TOKEN&id=5';
const other = 'https://wap.example/b';

// Without `s_track` the `s_params` are left out. With it they are joined by `&` after `id=5`, but
// by `?` where the address has no query.
test.each<[string, PromoteShareInfo, string]>([
  ['the page itself', { s_default: -1 }, 'https://wap.example/a?id=5'],
  [
    'the page with its tracking',
    { s_default: -1, s_track: 1, s_params: 'from=app' },
    'https://wap.example/a?id=5&from=app',
  ],
  ['another page', { s_default: 0, s_url: other, s_params: 'from=app' }, other],
  [
    'another page with its tracking',
    { s_default: 0, s_url: other, s_track: true, s_params: 'from=app' },
    `${other}?from=app`,
  ],
])('the service lets %s be shared', (_, info, address) => {
  expect(promotedShare(info, page).url).toBe(address);
});

// Empty strings count as unnamed here, since `pageCard` falls back with `||`.
test('a card takes from the page what nobody has named', () => {
  expect(pageCard({ title: '', desc: '' }, page, '第一课')).toEqual({
    type: 'news',
    title: '第一课',
    description: 'Venlora，您的家庭育儿师',
    thumbImage: SHARE_ICON,
    webpageUrl: 'https://wap.example/a?id=5',
    action: 'Browser',
  });
});
