import type { AddressInfo } from 'node:net';

import cors from '@fastify/cors';
import Fastify, { type FastifyRequest } from 'fastify';

import { environment, type Settings } from '../src/platform/settings/environment';
import { check, checkList } from './check';
import { createState } from './demo/createState';
import { startDocuments, type Documents } from './documents';
import { type Fault, StandingFault } from './faults';
import { Files, serveFiles } from './files';
import { host } from './host';
import { LectureRooms } from './lectureRooms';
import { Refusal, refuse } from './refusal';
import type { Call } from './route';
import { allRoutes } from './routes';
import { SignInServer } from './signInServer';
import { readToken } from './token';

export interface JournalEntry {
  method: string;
  /** Path and query, just as they were sent. */
  url: string;
  body?: unknown;
  /** The uid of the person who asked. */
  user?: string;
  /** Missing while the answer is under way, and when the connection was cut. */
  status?: number;
}

interface Options {
  /** Free ones when not given. */
  ports?: { service: number; documents: number };
  signIn?: SignInServer;
}

/** One isolated service with a state of its own, which dies with it. */
export class World {
  readonly journal: JournalEntry[] = [];
  readonly state = createState(new Date());
  readonly files = new Files();
  readonly #faults = new Map<number, StandingFault>();
  readonly #app = Fastify({ forceCloseConnections: true });
  readonly #rooms = new LectureRooms(this.#app.server);
  /** By how much its clock runs ahead. */
  #ahead = 0;

  private constructor(
    readonly documents: Documents,
    readonly signIn: SignInServer,
  ) {}

  static async open({ ports, signIn }: Options = {}): Promise<World> {
    const world = new World(await startDocuments(ports?.documents ?? 0), signIn ?? (await SignInServer.open()));
    await world.#listen(ports?.service ?? 0);
    return world;
  }

  get url(): string {
    return `http://127.0.0.1:${(this.#app.server.address() as AddressInfo).port}`;
  }

  /** The settings with which the app finds this world. */
  get settings(): Partial<Settings> {
    const { url, signIn, documents } = this;
    return {
      ...environment,
      FIREBASE_URL_V3: url,
      CDN_URL: `${url}/cdn`,
      PUBLIC_ASSET_URL: `${url}/cdn`,
      VIDEO_LOG_URL: url,
      SOCKET_URL: url,
      ZOOM_OAUTH_URL: `${url}/zoom/authorize?response_type=code`,
      AUTH_EMULATOR_URL: signIn.url,
      DOCUMENTS_EMULATOR_URL: documents.url,
    };
  }

  get now(): Date {
    return new Date(Date.now() + this.#ahead);
  }

  moveClock(milliseconds: number): void {
    this.#ahead += milliseconds;
  }

  orderFault(fault: Fault): number {
    const number = this.#faults.size + 1;
    this.#faults.set(number, new StandingFault(fault));
    return number;
  }

  endFault(number: number): void {
    this.#faults.get(number)?.end();
  }

  async close(): Promise<void> {
    for (const fault of this.#faults.values()) fault.end();
    await Promise.all([this.#app.close(), this.documents.close(), this.signIn.close()]);
  }

  async #listen(port: number): Promise<void> {
    const app = this.#app;
    await app.register(cors, { methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'], maxAge: 86_400 });
    app.addHook('preClose', async () => this.#rooms.close());

    app.removeAllContentTypeParsers();
    const parseJson = app.getDefaultJsonParser('error', 'error');
    app.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) => {
      if (body === '') done(null, undefined);
      else void parseJson(request, body as string, done);
    });
    app.addContentTypeParser('*', { parseAs: 'buffer', bodyLimit: 500e6 }, (_request, body, done) => done(null, body));

    this.#disturb();
    app.setErrorHandler((error, _request, reply) => {
      if (error instanceof Refusal) return reply.code(error.status).send(error.body);
      console.error(error);
      return reply.code(500).send({ message: String(error) });
    });
    app.setNotFoundHandler((request, reply) => {
      const message = `The stand-in service does not know ${request.method} ${request.url}`;
      console.error(message);
      return reply.code(501).send({ message });
    });
    for (const [line, handle] of Object.entries(allRoutes)) {
      const [method = '', url = ''] = line.split(' ');
      app.route({ method, url, handler: async (request, reply) => reply.send(await handle(this.#callOf(request))) });
    }
    serveFiles(app, this.files);
    await app.listen({ port, host });
  }

  /** Keeps the journal, and does to a request what a test has ordered. */
  #disturb(): void {
    const underWay = new WeakMap<FastifyRequest, { entry: JournalEntry; fault?: StandingFault }>();
    this.#app.addHook('preHandler', async (request, reply) => {
      const body = Buffer.isBuffer(request.body) ? `${request.body.length} bytes` : request.body;
      const entry: JournalEntry = { method: request.method, url: request.url, body, user: userOf(request) };
      this.journal.push(entry);
      const path = request.url.split('?')[0] ?? '';
      const fault = [...this.#faults.values()].find((standing) => standing.meets(request.method, path));
      underWay.set(request, { entry, fault });
      if (fault?.fault.drop) {
        reply.hijack();
        request.raw.socket.destroy();
      } else if (fault?.fault.status) return reply.code(fault.fault.status).send(fault.fault.body ?? {});
      return undefined;
    });
    this.#app.addHook('preSerialization', async (request, _reply, answer) => {
      const { fault } = underWay.get(request) ?? {};
      return fault ? fault.alter(answer) : answer;
    });
    this.#app.addHook('onSend', async (request, reply) => {
      const { fault } = underWay.get(request) ?? {};
      if (fault?.fault.refusal && reply.statusCode >= 400) reply.code(fault.fault.refusal);
      await fault?.keepBack();
    });
    this.#app.addHook('onResponse', async (request, reply) => {
      const { entry, fault } = underWay.get(request) ?? {};
      if (entry) entry.status = reply.statusCode;
      fault?.answered();
    });
  }

  #callOf(request: FastifyRequest): Call {
    const { state, files, signIn, now } = this;
    const path = request.params as Record<string, string>;
    const query = request.query as Record<string, string | undefined>;
    return {
      state,
      files,
      signIn,
      lectures: this.#rooms,
      now,
      url: `http://${request.host}`,
      path,
      ids: Object.fromEntries(Object.entries(path).map(([name, value]) => [name, Number(value)])),
      get caller() {
        return callerOf(request);
      },
      get me() {
        const { uid } = callerOf(request);
        return state.accounts.find((account) => account.uuid === uid) ?? refuse(404, { message: 'User not found' });
      },
      body: (Record) => check(Record, request.body),
      bodyList: (Record) => checkList(Record, request.body),
      query: (Record) => check(Record, query),
      asked: (name) => query[name],
    };
  }
}

const callerOf = ({ headers }: FastifyRequest) => readToken(headers.authorization?.replace('Bearer ', '') ?? '');

function userOf(request: FastifyRequest): string | undefined {
  try {
    return callerOf(request).uid;
  } catch {
    return undefined;
  }
}
