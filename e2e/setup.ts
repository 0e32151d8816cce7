import { createServer } from '../sample-service/server';
import { buildClient } from '../tools/build';
import { ensureChromium } from '../tools/chromium';
import { freePort } from '../tools/run';

/**
 * One sample service for all journeys, with the built client on it. SERVICE_ADDRESS names one that runs
 * already, such as that of `npm run dev`.
 */
export default async function setup() {
  ensureChromium();
  if (process.env.SERVICE_ADDRESS) return;
  await buildClient();
  const server = await createServer({ client: 'dist' });
  const port = await freePort(4700);
  await server.listen({ port, host: '127.0.0.1' });
  process.env.SERVICE_ADDRESS = `http://localhost:${port}`;
  return () => server.close();
}
