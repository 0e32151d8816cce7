/** @jest-environment node */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { send, TimeoutError, type HttpRequest } from './http';

let server: Server;
let address: string;

beforeAll((done) => {
  server = createServer((request, response) => {
    // Leaves the request open without even a status, so only the caller's timeout can end it.
    if (request.url === '/silent') return;
    if (request.url === '/half') {
      // Sends the headers and the start of a body that never ends.
      response.write('{"result":');
      return;
    }
    const heard: Buffer[] = [];
    request.on('data', (piece: Buffer) => heard.push(piece));
    request.on('end', () => {
      const { url, headers } = request;
      response.statusCode = url === '/broken' ? 502 : 200;
      const body = Buffer.concat(heard).toString();
      // Echoes what arrived, so that the tests can check the request as it was sent.
      response.end(JSON.stringify({ url, type: headers['content-type'], body }));
    });
  }).listen(0, () => {
    // Port 0 let the system choose a free port; the real one is known only now.
    address = `http://localhost:${(server.address() as AddressInfo).port}`;
    done();
  });
});

afterAll((done) => {
  // The replies to `/silent` and `/half` are still open and could keep `close` from finishing.
  server.closeAllConnections();
  server.close(done);
});

/**
 * The request is spread last, so a test can replace the address or the timeout.
 */
const ask = (path: string, request: Partial<HttpRequest> = {}) =>
  send({ method: 'GET', url: address + path, timeout: 2000, ...request });

it('sends a query in its order, encoded', async () => {
  const { body } = await ask('/home', {
    query: [
      ['z', 'a b&c=d'],
      ['a', '首页'],
    ],
  });
  expect(JSON.parse(body).url).toBe('/home?z=a%20b%26c%3Dd&a=%E9%A6%96%E9%A1%B5');
});

it('sends texts and files as a form, in their order and under a shared name', async () => {
  const file = (text: string, name: string) => ({
    name: 'pics',
    value: { uri: `data:text/plain,${text}`, name, type: 'multipart/form-data' },
  });
  const { body } = await ask('/upload', {
    method: 'POST',
    headers: { 'content-type': 'multipart/form-data' },
    parts: [
      { name: 'z', value: '1' },
      file('one', '1.jpg'),
      file('two', '2.jpg'),
      { name: 'a', value: '首页' },
    ],
  });
  const form = JSON.parse(body);
  // The header passed in has no boundary; the body can be read only if the sent one names it.
  const [, boundary] = form.type.split('boundary=');
  // Cuts off the empty text before the first boundary and the closing dashes after the last.
  const parts = form.body.split(`--${boundary}`).slice(1, -1);
  const seen = parts.map((part: string) => {
    const [head = '', content = ''] = part.split('\r\n\r\n');
    // The pattern also matches inside `filename="…"`, so a file yields its field name, its file
    // name and its content.
    return [...head.matchAll(/name="(.*?)"/g)].map(([, name]) => name).concat(content.trim());
  });
  expect(seen).toEqual([
    ['z', '1'],
    ['pics', '1.jpg', 'one'],
    ['pics', '2.jpg', 'two'],
    ['a', '首页'],
  ]);
});

it('resolves with any status', async () => {
  expect((await ask('/broken')).status).toBe(502);
});

// With `/half` the headers arrive in time, so the limit has to cover reading the body too.
it.each(['/silent', '/half'])('tells a reply that is late: %s', async (path) => {
  await expect(ask(path, { timeout: 50 })).rejects.toBeInstanceOf(TimeoutError);
});

it('tells no connection from a late reply', async () => {
  const failing = ask('', { url: 'http://localhost:9/' });
  await expect(failing).rejects.not.toBeInstanceOf(TimeoutError);
});
