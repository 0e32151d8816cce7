import { parseArgs } from 'node:util';

import { KINDS } from './accounts';
import { createServer } from './server';
import { SMS_CODE } from './settings';

/**
 * Starts the sample service with the client: `--client` is the dev server's address or the folder
 * of the built browser client. `--host 0.0.0.0` lets phones in the same network reach it.
 */
async function main() {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4600' },
      host: { type: 'string', default: '127.0.0.1' },
      client: { type: 'string', default: 'dist' },
    },
  });
  const server = await createServer({ client: values.client });
  await server.listen({ port: Number(values.port), host: values.host });
  const who = Object.entries(KINDS).map(([start, { who }]) => `    ${start}…  ${who}`);
  console.log(`
  Venlora is open at http://localhost:${values.port}

  Sign in with any phone number of 11 digits that begins with 1, such as 12345678901,
  and the code ${SMS_CODE}. Some beginnings make a special user:
${who.join('\n')}
`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
