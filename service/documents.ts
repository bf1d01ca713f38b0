// A stand-in for the Cloud Firestore service, for development and tests.
//
// It keeps documents in memory and answers the one call by which the Firestore JS SDK reads single
// documents: Listen, carried by Google's WebChannel over plain HTTP.
// It knows no queries, writes or access rules.
//
// Phones have a protocol of their own, on the same port: see `phoneDocuments.ts`.
//
// WebChannel, as far as needed here:
//  - A POST to .../Listen/channel without SID opens a session; the answer names it.
//  - POSTs carry form fields req0___data__, req1___data__, ... each with one JSON message.
//  - A GET with RID=rpc is the back channel: a response that stays open and brings numbered messages,
//    [[7,[message]], ...]. AID is the last number that the client has got, so after a cut the rest is
//    sent again. CI=1 asks for long polling: the response ends after each delivery.
//  - Each piece of a response is preceded by its length in UTF-16 units and a line feed.
//  - An unknown SID (we were restarted) gets 400 "Unknown SID"; the SDK then opens a new session and asks
//    again for all that it watches.
import { randomUUID } from 'node:crypto';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { createServer as createDoor, type Socket } from 'node:net';

import { listen } from './host';
import { servePhones } from './phoneDocuments';

export type Data = null | boolean | number | string | Date | Data[] | { [field: string]: Data };
export type Fields = { [field: string]: Data };

export interface Documents {
  url: string;
  /** Creates or replaces the document at a path such as "settings/app" and tells all who watch it. */
  set(path: string, fields: Fields): void;
  remove(path: string): void;
  close(): Promise<void>;
}

interface ListenRequest {
  addTarget?: { targetId: number; documents?: { documents: string[] } };
  removeTarget?: number;
}

interface Watcher {
  targets: Map<number, string>; // the watched documents' full names by target id
  tell: (...messages: object[]) => void;
}

interface Session extends Watcher {
  messages: [id: number, content: unknown[]][]; // not yet confirmed by the client
  lastId: number;
  sentId: number; // the last message written to the present back channel
  back?: ServerResponse;
  longPoll: boolean;
  lastUse: number;
}

const KEEP_ALIVE_MS = 15_000;
const FORGET_AFTER_MS = 90_000;

const toFields = (fields: Fields) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, toValue(value)]));

function toValue(data: Data): object {
  if (data === null) return { nullValue: 0 };
  if (typeof data === 'boolean') return { booleanValue: data };
  if (typeof data === 'string') return { stringValue: data };
  if (typeof data === 'number')
    return Number.isSafeInteger(data) ? { integerValue: String(data) } : { doubleValue: data };
  if (data instanceof Date) return { timestampValue: data.toISOString() };
  if (Array.isArray(data)) return { arrayValue: { values: data.map(toValue) } };
  return { mapValue: { fields: toFields(data) } };
}

function chunk(content: unknown) {
  const text = JSON.stringify(content);
  return `${text.length}\n${text}`;
}

async function readForm(request: IncomingMessage) {
  let body = '';
  for await (const part of request.setEncoding('utf8')) body += part;
  return new URLSearchParams(body);
}

export async function startDocuments(port: number, initial: Record<string, Fields> = {}): Promise<Documents> {
  const documents = new Map<string, { fields: object; updateTime: string }>();
  const sessions = new Map<string, Session>();
  const phones = new Set<Watcher>();

  let lastTime = 0; // each snapshot needs a later time than the one before
  const now = () => new Date((lastTime = Math.max(Date.now(), lastTime + 1))).toISOString();
  const pathOf = (name: string) => name.slice(name.indexOf('/documents/') + '/documents/'.length);

  function stateOf(name: string, target: number) {
    const found = documents.get(pathOf(name));
    return found
      ? { documentChange: { document: { name, ...found }, targetIds: [target] } }
      : { documentDelete: { document: name, readTime: now(), removedTargetIds: [target] } };
  }

  // Without target ids this marks a consistent snapshot; only then does the SDK call its listeners.
  const snapshot = () => ({ targetChange: { readTime: now(), resumeToken: 'AA==' } });

  function send(session: Session, ...messages: unknown[]) {
    for (const message of messages) session.messages.push([++session.lastId, [message]]);
    const unsent = session.messages.filter(([id]) => id > session.sentId);
    if (!session.back || unsent.length === 0) return;
    session.back.write(chunk(unsent));
    session.sentId = session.lastId;
    if (!session.longPoll) return;
    session.back.end();
    session.back = undefined;
  }

  function receive({ targets, tell }: Watcher, { addTarget, removeTarget }: ListenRequest) {
    if (removeTarget) {
      targets.delete(removeTarget);
      tell({ targetChange: { targetChangeType: 'REMOVE', targetIds: [removeTarget] } });
    }
    if (!addTarget) return;
    const targetIds = [addTarget.targetId];
    const name = addTarget.documents?.documents[0];
    if (!name) {
      const cause = { code: 12, message: 'the stand-in answers single documents only' };
      tell({ targetChange: { targetChangeType: 'REMOVE', targetIds, cause } });
      return;
    }
    targets.set(addTarget.targetId, name);
    tell(
      { targetChange: { targetChangeType: 'ADD', targetIds } },
      stateOf(name, addTarget.targetId),
      { targetChange: { targetChangeType: 'CURRENT', targetIds, resumeToken: 'AA==' } },
      snapshot(),
    );
  }

  function receiveForm(session: Session, form: URLSearchParams) {
    for (const [field, text] of form) if (field.endsWith('___data__')) receive(session, JSON.parse(text));
  }

  function tellWatchers(path: string) {
    for (const { targets, tell } of [...sessions.values(), ...phones]) {
      const watched = [...targets].filter(([, name]) => pathOf(name) === path);
      if (watched.length > 0) tell(...watched.map(([target, name]) => stateOf(name, target)), snapshot());
    }
  }

  function set(path: string, fields: Fields) {
    documents.set(path, { fields: toFields(fields), updateTime: now() });
    tellWatchers(path);
  }

  function remove(path: string) {
    if (documents.delete(path)) tellWatchers(path);
  }

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const { pathname, searchParams: query } = new URL(request.url ?? '/', 'http://localhost');
    response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    response.setHeader('Access-Control-Allow-Credentials', 'true');
    response.setHeader('Content-Type', 'application/json'); // a browser would first collect plain text to guess its type
    if (!pathname.endsWith('/Listen/channel')) return response.writeHead(404).end();

    const sid = query.get('SID');
    if (!sid) {
      const session: Session = {
        targets: new Map(),
        tell: (...messages) => send(session, ...messages),
        messages: [],
        lastId: 0,
        sentId: 0,
        longPoll: false,
        lastUse: Date.now(),
      };
      const id = randomUUID();
      sessions.set(id, session);
      receiveForm(session, await readForm(request));
      return response.end(chunk([[0, ['c', id, '', 8, 12, 2 * KEEP_ALIVE_MS]]]));
    }
    const session = sessions.get(sid);
    if (!session) return response.writeHead(400).end('Unknown SID');
    session.lastUse = Date.now();

    if (query.get('TYPE') === 'terminate') {
      sessions.delete(sid);
      session.back?.end();
      return response.end();
    }
    const confirmed = Number(query.get('AID'));
    session.messages = session.messages.filter(([id]) => id > confirmed);
    if (query.get('RID') !== 'rpc') {
      receiveForm(session, await readForm(request));
      return response.end(chunk([session.back ? 1 : 0, session.lastId, 0]));
    }
    session.back?.end();
    session.back = response;
    session.longPoll = query.get('CI') === '1';
    session.sentId = confirmed;
    response.on('close', () => {
      if (session.back === response) session.back = undefined;
    });
    // Something must come at once, or the SDK takes the line for one that holds data back.
    if (session.messages.length === 0 && !session.longPoll) send(session, 'noop');
    else send(session);
  }

  const keepAlive = setInterval(() => {
    for (const [id, session] of sessions) {
      if (session.back) {
        session.lastUse = Date.now();
        send(session, 'noop');
      } else if (Date.now() - session.lastUse > FORGET_AFTER_MS) sessions.delete(id);
    }
  }, KEEP_ALIVE_MS);

  const forBrowsers = createServer((request, response) => {
    answer(request, response).catch((error: Error) => response.destroy(error));
  });
  const forPhones = servePhones((write) => {
    const phone: Watcher = { targets: new Map(), tell: (...messages) => messages.forEach(write) };
    phones.add(phone);
    return { receive: (request) => receive(phone, request), leave: () => phones.delete(phone) };
  });
  const connections = new Set<Socket>();
  const server = createDoor((connection) => {
    connections.add(connection.once('close', () => connections.delete(connection)).on('error', () => {}));
    connection.once('readable', () => {
      const start: Buffer | null = connection.read();
      if (!start) return;
      connection.unshift(start);
      // So a connection of HTTP/2 begins.
      (start.toString('latin1', 0, 3) === 'PRI' ? forPhones : forBrowsers).emit('connection', connection);
    });
  });
  const url = await listen(server, port);
  for (const [path, fields] of Object.entries(initial)) set(path, fields);

  return {
    url,
    set,
    remove,
    close: () =>
      new Promise((resolve) => {
        clearInterval(keepAlive);
        // Told to stop, the SDK tries again at once; when merely cut off it waits up to 15 s.
        for (const session of sessions.values()) send(session, 'stop');
        server.close(() => resolve());
        setTimeout(() => connections.forEach((connection) => connection.destroy()), 50);
      }),
  };
}
