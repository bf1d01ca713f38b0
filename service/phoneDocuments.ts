// Phones watch documents with the same messages as browsers, but by gRPC: in binary over HTTP/2.
import { createServer, type Http2Server, type ServerHttp2Stream } from 'node:http2';
import { join } from 'node:path';

import { loadSync } from 'protobufjs';

const types = loadSync(join(__dirname, 'documents.proto'));
const Request = types.lookupType('ListenRequest');
const Answer = types.lookupType('ListenResponse');

/** In the messages for browsers points in time are texts. */
const withSeconds = (message: object): object =>
  JSON.parse(JSON.stringify(message), (name, value) =>
    typeof value === 'string' && ['readTime', 'updateTime', 'timestampValue'].includes(name)
      ? { seconds: Math.floor(Date.parse(value) / 1000), nanos: (Date.parse(value) % 1000) * 1e6 }
      : value,
  );

/** Each message is preceded by a mark, for it is not compressed, and its length. */
const HEAD = 5;

function write(stream: ServerHttp2Stream, message: object) {
  const bytes = Answer.encode(Answer.fromObject(withSeconds(message))).finish();
  const head = Buffer.alloc(HEAD);
  head.writeUInt32BE(bytes.length, 1);
  stream.write(Buffer.concat([head, bytes]));
}

async function read(stream: ServerHttp2Stream, receive: (message: object) => void) {
  let unread = Buffer.alloc(0);
  for await (const part of stream) {
    unread = Buffer.concat([unread, part]);
    while (unread.length >= HEAD && unread.length >= HEAD + unread.readUInt32BE(1)) {
      const end = HEAD + unread.readUInt32BE(1);
      receive(Request.toObject(Request.decode(unread.subarray(HEAD, end))));
      unread = unread.subarray(end);
    }
  }
}

/** `watch` gets a way to tell the phone something, and gives back what hears it, and its end. */
export function servePhones(
  watch: (tell: (message: object) => void) => { receive: (message: object) => void; leave: () => void },
): Http2Server {
  return createServer().on('stream', (stream, headers) => {
    const type = { ':status': 200, 'content-type': 'application/grpc' };
    // The other calls write, or ask for more than single documents.
    if (!headers[':path']?.endsWith('/Listen'))
      return stream.respond({ ...type, 'grpc-status': 12 }, { endStream: true });
    stream.respond(type);
    const { receive, leave } = watch((message) => write(stream, message));
    read(stream, receive)
      .catch(() => {})
      .finally(leave);
  });
}
