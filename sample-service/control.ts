import type { FastifyInstance, FastifyRequest } from 'fastify';

import { forget } from './accounts';
import { ordersFrom } from './bank';
import { browserOf } from './browsers';
import { recorded, type Scope } from './journal';
import { clear, order, type Trouble } from './troubles';

type Asked = Scope & { everyone?: boolean };

/** Who is meant: the asking browser, unless a phone number, a device or everyone is named. */
function scopeOf(request: FastifyRequest, { everyone, ...scope }: Asked): Scope {
  if (everyone || scope.phone || scope.cuid) return scope;
  return { ...scope, browser: browserOf(request) };
}

/**
 * What tests steer the service by (with Playwright: `page.request.post('/control/trouble', …)`):
 *
 *   POST   /control/trouble   {"path": "/home/v2/home", "late": 5000}   see Trouble for the rest
 *   DELETE /control/trouble
 *   GET    /control/requests  what was received, oldest first; `complaint` says what was wrong
 *   GET    /control/orders?phone=…    what a phone number has ordered and how it stands, oldest first
 *   DELETE /control/account?phone=…   forgets what a phone number did
 */
export async function serveControl(server: FastifyInstance) {
  server.post('/control/trouble', async (request) => {
    const { everyone, ...trouble } = request.body as Trouble & Asked;
    order({ ...trouble, ...scopeOf(request, { everyone, ...pick(trouble) }) });
    return { ordered: true };
  });
  server.delete('/control/trouble', async (request) => {
    clear(scopeOf(request, request.query as Asked));
    return { cleared: true };
  });
  server.get('/control/requests', async (request) =>
    recorded(scopeOf(request, request.query as Asked)),
  );
  server.get('/control/orders', async (request) =>
    ordersFrom((request.query as { phone: string }).phone),
  );
  server.delete('/control/account', async (request) => ({
    forgotten: forget((request.query as { phone: string }).phone),
  }));
}

const pick = ({ phone, cuid, path }: Trouble): Scope => ({
  ...(phone && { phone }),
  ...(cuid && { cuid }),
  ...(path && { path }),
});
