/*
 * Answers in place of outside services under /sa, /bank and /map. Analytics and map requests go
 * into the journal through `record`, while the bank routes only pass orders to `isPaid` and
 * `settle`. Registered as a plugin of its own, it keeps its catch-all body parser to these routes.
 */
import type { FastifyInstance } from 'fastify';

import { isPaid, settle } from './bank';
import { browserOf } from './browsers';
import { complain, record } from './journal';

const places: [
  longitude: number,
  latitude: number,
  province: string,
  city: string,
  district: string,
][] = [
  [116.4, 39.9, '北京市', '北京市', '朝阳区'],
  [121.5, 31.2, '上海市', '上海市', '徐汇区'],
  [113.3, 23.1, '广东省', '广州市', '天河区'],
  [104.1, 30.7, '四川省', '成都市', '武侯区'],
  [120.2, 30.3, '浙江省', '杭州市', '西湖区'],
];

/** Stand-ins for the outside services that the app talks to: usage analytics, the map and the pay vendors. */
export async function serveOutsiders(server: FastifyInstance) {
  // The analytics service takes whatever its client posts.
  server.addContentTypeParser('*', { parseAs: 'string' }, (_, text, done) => done(null, { text }));
  server.route({
    method: ['GET', 'POST'],
    url: '/sa',
    handler: async (request) => {
      // On a name in both, the body wins over the query. A GET has no body, and spreading
      // undefined adds nothing.
      const params = { ...(request.query as object), ...(request.body as object) };
      const phone = '';
      record({
        method: request.method,
        path: '/sa',
        params,
        phone,
        cuid: '',
        browser: browserOf(request),
      });
      return { code: 0 };
    },
  });

  server.get('/bank', async (request) => ({
    isPaid: isPaid(Number((request.query as { order: string }).order)),
  }));
  server.post('/bank', async (request) => {
    const { order, fate } = request.body as { order: string; fate: string };
    // The order arrives as text and is turned into a number, as in the GET above, so both routes
    // look up the same key.
    settle(Number(order), fate);
    return { code: 0 };
  });

  server.get('/map/v3/geocode/regeo', async (request) => {
    const params = request.query as Record<string, string>;
    const entry = record({
      method: 'GET',
      path: '/map/v3/geocode/regeo',
      params,
      phone: '',
      cuid: '',
      browser: browserOf(request),
    });
    // Without a location, splitting '' leaves longitude 0 and latitude undefined, which the next
    // check catches.
    const { location = '', key } = params;
    const [longitude, latitude] = location.split(',').map(Number);
    // The key is checked first, so a request with both faults is reported for its key alone. A
    // latitude that is 0 or not a number also counts as no location.
    const wrong =
      key !== process.env.EXPO_PUBLIC_GEO_KEY ? 'the key is wrong' : !latitude && 'no location';
    if (wrong) complain(entry, wrong);
    // The failure is told in `status`; the HTTP status stays 200.
    if (wrong) return { status: '0', info: 'INVALID_PARAMS' };
    // Plain distance in degrees, enough to choose among a few cities.
    const far = ([x, y]: (typeof places)[number]) => Math.hypot(x - longitude!, y - latitude!);
    // Picks the nearest place, the earlier one on a tie. For 114,30 Hangzhou is about 6.2 away and
    // Guangzhou about 6.9, so Hangzhou is answered.
    const [, , province, city, district] = places.reduce((a, b) => (far(b) < far(a) ? b : a));
    return { status: '1', regeocode: { addressComponent: { province, city, district } } };
  });
}
