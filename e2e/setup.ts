import { createServer } from '../sample-service/server';
import { buildClient } from '../tools/build';
import { ensureChromium } from '../tools/chromium';
import { freePort } from '../tools/run';

/**
 * One sample service for all journeys, with the built client on it. CLIENT names another client,
 * such as a dev server's address, and SERVICE_ADDRESS a service that runs already.
 */
export default async function setup() {
  ensureChromium();
  if (process.env.SERVICE_ADDRESS) return;
  const { CLIENT } = process.env;
  if (!CLIENT) await buildClient();
  const server = await createServer({ client: CLIENT ?? 'dist' });
  const port = await freePort(4700);
  await server.listen({ port, host: '127.0.0.1' });
  process.env.SERVICE_ADDRESS = `http://localhost:${port}`;
  return () => server.close();
}
