import type { Request, Route } from '@playwright/test';

const { TRIALS, KINDS = TRIALS ? '' : 'broken|never' } = process.env;

export type Json = null | boolean | number | string | Json[] | { [key: string]: Json };

/** Answers the route; `release` comes when the person has left the screen. */
type Disturb = (route: Route, release: Promise<void>, field?: string) => Promise<unknown>;

const answer = (status: number, json: object): Disturb => {
  return (route) => route.fulfill({ status, json, headers: { 'access-control-allow-origin': '*' } });
};

/** The service has done what it was asked for, but its answer comes to this. */
const garbled = (change: (json: Json, field: string) => Json): Disturb => {
  return async (route, _, field = '') => {
    const response = await route.fetch();
    const json = (await response.json().catch(() => null)) as Json;
    return route.fulfill({ response, json: change(json, field) });
  };
};

const isRecord = (json: Json | undefined): json is { [key: string]: Json } =>
  typeof json === 'object' && json !== null && !Array.isArray(json);

const withoutLists = (json: Json): Json => {
  if (Array.isArray(json)) return [];
  if (!isRecord(json)) return json;
  return Object.fromEntries(Object.entries(json).map(([key, value]) => [key, withoutLists(value)]));
};

/** The records of an answer, whether they come alone, as a list, or under `data`. */
const recordsOf = (json: Json): { [key: string]: Json }[] => {
  if (Array.isArray(json)) return json.filter(isRecord);
  if (!isRecord(json)) return [];
  return json.data && typeof json.data === 'object' ? recordsOf(json.data) : [json];
};

const without = (json: Json, field: string): Json => {
  for (const record of recordsOf(json)) delete record[field];
  return json;
};

/** What can happen to a request. `field`, which leaves out one field after the other, is long: only when asked for. */
export const kinds: Record<string, Disturb> = {
  refused: answer(403, { code: 'FORBIDDEN', message: 'Forbidden' }),
  broken: answer(500, { message: 'Internal server error' }),
  cut: (route) => route.abort('connectionreset'),
  /** It was done, but nobody hears of it. */
  lost: async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  },
  never: async () => {},
  late: async (route, release) => {
    const response = await route.fetch();
    await release;
    await route.fulfill({ response });
  },
  /** Such as the page with which a hotel's network greets its guests. */
  noJson: (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<!doctype html><title>Welcome to our Wi-Fi</title>',
      headers: { 'access-control-allow-origin': '*' },
    }),
  null: garbled((json) => (isRecord(json) && 'data' in json ? { ...json, data: null } : null)),
  emptyLists: garbled(withoutLists),
  emptyRecords: garbled((json) => (Array.isArray(json) ? json.map(() => ({})) : {})),
  field: garbled(without),
};

export interface Asked {
  /** The step of the road that asks for it, counted from 1. */
  step: number;
  /** The same in every world. */
  request: string;
  json?: Json;
}

export interface Fault {
  kind: string;
  /** What it strikes, all in one step. */
  asked: Asked[];
  field?: string;
}

/** What a request goes by in every world. */
export const nameOf = (request: Request) => {
  const { pathname } = new URL(request.url());
  if (pathname.includes('google.firestore')) return 'documents';
  if (request.resourceType() === 'image') return 'pictures';
  return `${request.method()} ${pathname.replace(/^\/\w+\.googleapis\.com/, '(sign-in)')}`;
};

/** All that can go wrong with a request. */
export function faultsOf(asked: Asked): Fault[] {
  const { json, request } = asked;
  const isWhole = request === 'documents' || request === 'pictures';
  // Without an organisation, a space or a role people are newcomers, which is no fault.
  const isPlace = /\/(institutes\/summary|spaces(\/\d+)?|roles|entry-code\/\w+)$/.test(request);
  // What the sign-in server says is read by its own library, which is another one on phones.
  const isRead = !request.includes('(sign-in)');
  const fits: Record<string, boolean> = {
    lost: !isWhole && !request.startsWith('GET'),
    late: !isWhole,
    noJson: !isWhole,
    null: isRead && json !== undefined && json !== null,
    emptyLists: isRead && !isPlace && JSON.stringify(withoutLists(json ?? null)) !== JSON.stringify(json ?? null),
    emptyRecords: isRead && recordsOf(json ?? null).length > 0,
    field: false,
  };
  const plain = Object.keys(kinds).filter((kind) => fits[kind] ?? true);
  const fields = [...new Set(recordsOf(json ?? null).flatMap(Object.keys))];
  return [
    ...plain.map((kind) => ({ asked: [asked], kind })),
    ...(KINDS.includes('field') ? fields.map((field) => ({ asked: [asked], kind: 'field', field })) : []),
  ].filter(({ kind }) => new RegExp(`^(${KINDS || '.*'})$`).test(kind));
}
