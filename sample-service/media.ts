/*
 * Answers the GET routes under /media on a Fastify server: PNG pictures, tip playlists with the
 * stream parts, a worksheet PDF, files held in memory and a static folder. The handlers take names
 * or numbers from the path, pass them to the functions under media/ or look them up in a list, and
 * send the result with its content type; a picture, tip or upload that isn't found gives a bare
 * 404. keep() and the uploads route share one array, so a file can be fetched as soon as keep()
 * has returned its address.
 */
import { join } from 'node:path';

import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

import { TIP_SECONDS, TIPS } from './content/tips';
import type { Upload } from './frame';
import { picture } from './media/pictures';
import { playlist, segment, streamStart } from './media/stream';
import { worksheet } from './media/worksheet';

/**
 * A file's index here is its address. push() returns the new length, so the first file gets 0 and
 * /media/uploads/0. Removing or reordering entries would break addresses already handed out, and a
 * restart empties the list.
 */
const uploads: Upload[] = [];

/** Where a file from a user can be had from now on. */
export const keep = (file: Upload) => `/media/uploads/${uploads.push(file) - 1}`;

const DAY = 'public, max-age=86400';

/**
 *   /media/cover/12.png        pictures: see KINDS in media/pictures.ts; `/media/qr/x.png?text=…`
 *   /media/files/clip.mp4      a video of 40 seconds; melody.m4a its tune alone
 *   /media/tip/12.m3u8         a short video
 *   /media/stream/…            the parts of the HLS lists
 *   /media/worksheet.pdf
 *   /media/uploads/3           what users have sent
 */
export async function serveMedia(server: FastifyInstance) {
  server.get('/media/:kind/:name.png', async (request, reply) => {
    const { kind, name } = request.params as { kind: string; name: string };
    // A text in the query wins over the name in the path: /media/qr/x.png?text=hello draws
    // "hello", not "x".
    const { text } = request.query as { text?: string };
    const png = picture(kind, text ?? name);
    if (!png) return reply.code(404).send();
    return reply.type('image/png').header('cache-control', DAY).send(png);
  });
  server.get('/media/stream/:clip/start.mp4', async (request, reply) => {
    const { clip } = request.params as { clip: string };
    return reply.type('video/mp4').header('cache-control', DAY).send(streamStart(clip));
  });
  server.get('/media/stream/:clip/:index.m4s', async (request, reply) => {
    const { clip, index } = request.params as { clip: string; index: string };
    return reply
      .type('video/iso.segment')
      .header('cache-control', DAY)
      .send(segment(clip, Number(index)));
  });
  server.get('/media/tip/:id.m3u8', async (request, reply) => {
    const { id } = request.params as { id: string };
    const tip = TIPS.find((one) => one.id === Number(id));
    if (!tip) return reply.code(404).send();
    const list = playlist(TIP_SECONDS, (path) => path, `tip-${tip.theme}`);
    return reply.type('application/vnd.apple.mpegurl').send(list);
  });
  server.get('/media/worksheet.pdf', async (_, reply) =>
    reply.type('application/pdf').header('cache-control', DAY).send(worksheet()),
  );
  server.get('/media/uploads/:place', async (request, reply) => {
    // A place that isn't a number becomes NaN, which finds nothing, just like an index past the
    // end.
    const file = uploads[Number((request.params as { place: string }).place)];
    return file ? reply.type('image/jpeg').send(file.bytes) : reply.code(404).send();
  });
  await server.register(fastifyStatic, {
    root: join(__dirname, 'media/files'),
    prefix: '/media/files/',
    decorateReply: false,
    maxAge: '1d',
  });
}
