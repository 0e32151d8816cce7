/*
 * Starts the sample service on a free port and prints how to sign in. It serves either the client
 * built beforehand or, with --dev, the pages of a Metro process started here. The service is
 * created only once Metro answers, and Metro is stopped when this process exits.
 */
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';

import { KINDS } from '../sample-service/accounts';
import { createServer } from '../sample-service/server';
import { PASSWORD, SMS_CODE } from '../sample-service/settings';
import { buildClient } from './build';
import { environment, freePort, root } from './run';

/** Metro names its own address, which isn't the one to open, and misses the internet. */
const GREETING = /^(Starting |Waiting on |Logs for |$)|latest version of React Native DevTools/;

/** The dev server, whose pages refresh themselves when a source changes. */
async function startMetro(wanted: number): Promise<string> {
  const port = await freePort(wanted);
  const metro = spawn('expo', ['start', '--web', '--port', String(port)], {
    cwd: root,
    env: { ...environment, BROWSER: 'none' },
    stdio: ['ignore', 'pipe', 'inherit'],
    shell: process.platform === 'win32',
  });
  createInterface({ input: metro.stdout }).on('line', (line) => {
    if (!GREETING.test(line)) console.log(line);
  });
  // Without Metro there is nothing to serve; this also ends the wait below if Metro dies before it
  // answers.
  metro.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => metro.kill());
  const address = `http://localhost:${port}`;
  // A refused connection counts as null and is tried again after 200 ms; any response, whatever
  // its status, ends the wait.
  while (!(await fetch(`${address}/status`).catch(() => null)))
    await new Promise((resolve) => setTimeout(resolve, 200));
  return address;
}

/** npm start, and with --dev npm run dev. */
async function main() {
  const isDev = process.argv.includes('--dev');
  if (!isDev) await buildClient();
  const port = await freePort(Number(process.env.PORT ?? 4600));
  // The service's own port isn't taken yet at this point, so Metro's search starts one higher, at
  // 4601 if the service gets 4600.
  const server = await createServer({ client: isDev ? await startMetro(port + 1) : 'dist' });
  await server.listen({ port, host: '0.0.0.0' });
  console.log(`
  Venlora is open at http://localhost:${port}

  It speaks Chinese: 同意 agrees to the privacy policy, 下一页 leads through the guide. Look around, then
  sign in under 我的, the last tab, with any 11-digit phone number and the code ${SMS_CODE} or the password
  ${PASSWORD}; the circle below must be ticked. How the number starts says who you are:

${Object.entries(KINDS)
  .map(([start, { who }]) => `    ${start}…  ${who}`)
  .join('\n')}
`);
}

// A signal's default action would skip the 'exit' handlers, and with them the one that stops
// Metro.
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0));
main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
