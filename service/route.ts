import type { Files } from './files';
import type { LectureRooms } from './lectureRooms';
import type { SignInServer } from './signInServer';
import type { Account, State } from './state';
import type { Caller } from './token';

type Names<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | Names<`/${Rest}`>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

/** One request, as a route sees it. */
export interface Call<Line extends string = string> {
  state: State;
  files: Files;
  signIn: SignInServer;
  lectures: LectureRooms;
  now: Date;
  /** The base address that this service was reached by. */
  url: string;
  /** Whom the ID token names; a request without one is refused here. */
  caller: Caller;
  /** The account of the person who asks; a request without one is refused here. */
  me: Account;
  /** The marks of the path as texts and as numbers. */
  path: Record<Names<Line>, string>;
  ids: Record<Names<Line>, number>;
  /** The body, or the query, held to the field rules of its record. */
  body: <T extends object>(Record: new () => T) => T;
  bodyList: <T extends object>(Record: new () => T) => T[];
  query: <T extends object>(Record: new () => T) => T;
  /** A query value that no record describes. */
  asked: (name: string) => string | undefined;
}

export type Handler<Line extends string = string> = (call: Call<Line>) => unknown;

/** A table of routes: 'METHOD /path/:id' and what answers it. What a handler gives back is the answer's body. */
export function routes<Line extends string>(table: { [L in Line]: Handler<L> }): Record<string, Handler> {
  return table as Record<string, Handler>;
}
