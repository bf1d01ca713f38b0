import type { FastifyInstance } from 'fastify';

import { drawPlaceholder, inSize } from './placeholder';

interface StoredFile {
  type: string;
  bytes: Buffer;
}

/** What people have uploaded, and the pictures and papers of the demo data, which are made when somebody looks at them. */
export class Files {
  readonly #stored = new Map<string, StoredFile>();

  put(path: string, type: string, bytes: Buffer): void {
    this.#stored.set(path, { type, bytes });
  }

  /** The file at a storage path; a picture comes in the size asked for, such as "300x300". */
  get(path: string, size?: string): StoredFile | undefined {
    const stored = this.#stored.get(path);
    if (!stored) return drawPlaceholder(path, size);
    return size && stored.type.startsWith('image/') ? inSize(stored, size) : stored;
  }
}

/** The phones name pictures by their bare ending. */
function mediaType(type: string): string {
  if (type.includes('/')) return type;
  return `image/${type === 'jpg' ? 'jpeg' : type}`;
}

/** The address that takes an upload, and the file base. A storage path may come with its slashes encoded. */
export function serveFiles(app: FastifyInstance, files: Files): void {
  // Before the server refuses a type that is none.
  app.addHook('onRequest', async ({ url, headers }) => {
    if (url.startsWith('/uploads/')) headers['content-type'] = mediaType(headers['content-type'] ?? '');
  });
  app.put<{ Params: { '*': string }; Body: Buffer }>('/uploads/*', (request, reply) => {
    files.put(request.params['*'], request.headers['content-type'] ?? '', request.body);
    return reply.send();
  });
  app.get<{ Params: { '*': string }; Querystring: { d?: string } }>('/cdn/*', (request, reply) => {
    const file = files.get(request.params['*'], request.query.d);
    if (!file) return reply.code(404).send({ message: 'No such file' });
    void reply.type(file.type).header('accept-ranges', 'bytes');
    const range = readRange(request.headers.range, file.bytes.length);
    if (!range) return reply.send(file.bytes);
    const [first, last] = range;
    if (first > last) return reply.code(416).header('content-range', `bytes */${file.bytes.length}`).send();
    void reply.code(206).header('content-range', `bytes ${first}-${last}/${file.bytes.length}`);
    return reply.send(file.bytes.subarray(first, last + 1));
  });
}

/** The part of a file that a Range header asks for, as [first, last]; undefined for the whole. */
function readRange(header: string | undefined, length: number): [number, number] | undefined {
  const asked = /^bytes=(\d*)-(\d*)$/.exec(header ?? '');
  if (!asked || (!asked[1] && !asked[2])) return undefined;
  if (!asked[1]) return [Math.max(0, length - Number(asked[2])), length - 1];
  return [Number(asked[1]), asked[2] ? Math.min(Number(asked[2]), length - 1) : length - 1];
}
