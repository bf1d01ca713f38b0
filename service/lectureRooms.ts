import type { Server as HttpServer } from 'node:http';

import { Server } from 'socket.io';

import { readToken } from './token';

/** The socket by which those who have a content open hear of its comments. */
export class LectureRooms {
  readonly #io: Server;

  constructor(server: HttpServer) {
    this.#io = new Server(server, { cors: { origin: true }, transports: ['websocket'] });
    this.#io.use((socket, next) => {
      try {
        readToken(String(socket.handshake.query.token));
        next();
      } catch (error) {
        next(error as Error);
      }
    });
    this.#io.on('connection', (socket) => {
      socket.on('join_lecture', ({ lectureId }: { lectureId: number }) => socket.join(String(lectureId)));
      socket.emit('authentication_success', {});
    });
  }

  tell(lectureId: number, event: string, payload: unknown): void {
    this.#io.to(String(lectureId)).emit(event, payload);
  }

  /** Leaves the server to its owner, who doesn't wait for idle connections. */
  close(): void {
    this.#io.engine.close();
  }
}
