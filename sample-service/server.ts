import fastify from 'fastify';

import { serveApi } from './api';
import { markBrowsers } from './browsers';
import { isDevServer, serveClient } from './client';
import { serveControl } from './control';
import { serveMedia } from './media';
import { serveOutsiders } from './outside';
import { troublePagesAndMedia } from './troubles';
import { serveWeb } from './web';

type ServerOptions = {
  /** Where the client comes from: the dev server's address or the folder of the built client. */
  client?: string;
};

/** The whole sample service, not yet listening. */
export async function createServer({ client }: ServerOptions = {}) {
  const server = fastify({ forceCloseConnections: true });
  markBrowsers(server);
  troublePagesAndMedia(server);
  await serveApi(server, isDevServer(client));
  await server.register(serveMedia);
  await server.register(serveWeb);
  await server.register(serveOutsiders);
  await server.register(serveControl);
  if (client) await serveClient(server, client);
  return server;
}
