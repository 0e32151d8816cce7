import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { FastifyInstance } from 'fastify';

import { createServer } from '../../sample-service/server';
import { freePort, root, run } from '../run';

type Site = { address: string; close: () => Promise<unknown> };

/** Serves a built client as the journeys get it. */
export async function serve(client: string): Promise<Site> {
  const server: FastifyInstance = await createServer({ client });
  const port = await freePort(4800);
  await server.listen({ port, host: '127.0.0.1' });
  return { address: `http://localhost:${port}`, close: () => server.close() };
}

/** Builds one of this folder's pages as the client is built, in the client's own frame. */
export async function servePage(name: string): Promise<Site> {
  const folder = join(root, 'build/bench', name);
  // What an earlier run left there, compressed copies among it, would be served in place of the new.
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const { passed, output } = await run(
    `expo export:embed --platform web --dev false --entry-file tools/bench/${name}.tsx ` +
      `--bundle-output build/bench/${name}/page.js --assets-dest build/bench/${name}`,
  );
  if (!passed) throw new Error(`tools/bench/${name}.tsx could not be built.\n${output}`);
  const frame = readFileSync(join(root, 'public/index.html'), 'utf8');
  writeFileSync(
    join(folder, 'index.html'),
    frame.replace('</body>', '<script src="/page.js" defer></script></body>'),
  );
  return serve(folder);
}
