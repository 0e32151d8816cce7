import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';

import httpProxy from '@fastify/http-proxy';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

export const isDevServer = (client = '') => /^https?:/.test(client);

/**
 * Everything that is not the service's own goes to the client: through the dev server when `client`
 * is an address, from the built browser client when it is a folder.
 */
export async function serveClient(server: FastifyInstance, client: string) {
  if (isDevServer(client)) await proxyDevServer(server, client);
  else await serveBuild(server, resolve(client));
}

async function proxyDevServer(server: FastifyInstance, address: string) {
  server.get('/gallery', async (_, reply) => {
    const index = await (await fetch(address)).text();
    return reply
      .type('text/html')
      .send(index.replace('/index.ts.bundle?', '/gallery/index.bundle?'));
  });
  await server.register(httpProxy, {
    upstream: address,
    websocket: true,
    // The first bundle after a start can take the dev server a while.
    http: { requestOptions: { timeout: 300_000 } },
    replyOptions: {
      // The dev server refuses pages that come from another origin than its own.
      rewriteRequestHeaders: (_, { origin: _origin, ...headers }) => headers,
      onError: (reply) =>
        reply.code(502).type('text/plain').send(`The dev server at ${address} does not answer.`),
    },
  });
}

async function serveBuild(server: FastifyInstance, folder: string) {
  if (!existsSync(join(folder, 'index.html')))
    throw new Error(`${folder} holds no built client: run "npm run build" first.`);
  compress(folder);
  await server.register(fastifyStatic, {
    root: folder,
    preCompressed: true,
    cacheControl: false,
    setHeaders(reply, path) {
      // The export puts a hash into the name of every file except the page itself.
      const hashed = /[.-][0-9a-f]{32}\./.test(path);
      reply.setHeader('cache-control', hashed ? 'public, max-age=31536000, immutable' : 'no-cache');
    },
  });
  server.setNotFoundHandler((request, reply) =>
    request.method === 'GET' && request.headers.accept?.includes('text/html')
      ? reply.sendFile('index.html')
      : reply.code(404).type('text/plain').send('Not found'),
  );
}

/** Puts a compressed copy beside every text file of the build, once. */
function compress(folder: string) {
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const file = join(folder, name);
    if (!/\.(html|js|css|json|svg|ttf)$/.test(name) || existsSync(`${file}.br`)) continue;
    const quality = { [constants.BROTLI_PARAM_QUALITY]: 6 };
    writeFileSync(`${file}.br`, brotliCompressSync(readFileSync(file), { params: quality }));
  }
}
