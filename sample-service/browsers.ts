import { randomUUID } from 'node:crypto';

import type { FastifyInstance, FastifyRequest } from 'fastify';

const NAME = 'sample_browser';
const given = new WeakMap<FastifyRequest, string>();

/** The browser that asks, so that tests side by side order troubles only for their own. */
export function browserOf(request: FastifyRequest): string {
  const id =
    new RegExp(`${NAME}=([\\w-]+)`).exec(request.headers.cookie ?? '')?.[1] ??
    given.get(request) ??
    randomUUID();
  given.set(request, id);
  return id;
}

/** Pages and the test controls give a browser its cookie when it has none. */
export function markBrowsers(server: FastifyInstance) {
  server.addHook('onSend', async (request, reply) => {
    const isPage = String(reply.getHeader('content-type')).startsWith('text/html');
    if (!isPage && !request.url.startsWith('/control')) return;
    if (!request.headers.cookie?.includes(NAME))
      reply.header('set-cookie', `${NAME}=${browserOf(request)}; Path=/; HttpOnly; SameSite=Lax`);
  });
}
