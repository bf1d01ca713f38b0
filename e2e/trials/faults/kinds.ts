import type { Request, Route } from '@playwright/test';

const { TRIALS, KINDS = TRIALS ? '' : 'broken|lost|never' } = process.env;

type Fields = { [key: string]: Json };
export type Json = null | boolean | number | string | Json[] | Fields;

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

const isRecord = (json: Json | undefined): json is Fields =>
  typeof json === 'object' && json !== null && !Array.isArray(json);

const withoutLists = (json: Json): Json => {
  if (Array.isArray(json)) return [];
  if (!isRecord(json)) return json;
  return Object.fromEntries(Object.entries(json).map(([key, value]) => [key, withoutLists(value)]));
};

/** The records of an answer, whether they come alone, as a list, or under `data`. */
const recordsOf = (json: Json): Fields[] => {
  if (Array.isArray(json)) return json.filter(isRecord);
  if (!isRecord(json)) return [];
  return json.data && typeof json.data === 'object' ? recordsOf(json.data) : [json];
};

/** The fields of all records in an answer, such as "data.list.author.role". */
const fieldsOf = (json: Json): string[] => {
  if (Array.isArray(json)) return json.flatMap(fieldsOf);
  if (!isRecord(json)) return [];
  return Object.entries(json).flatMap(([key, value]) => [key, ...fieldsOf(value).map((field) => `${key}.${field}`)]);
};

function changeField(
  json: Json | undefined,
  [key = '', ...rest]: string[],
  act: (record: Fields, key: string) => void,
) {
  if (Array.isArray(json)) for (const one of json) changeField(one, [key, ...rest], act);
  else if (isRecord(json) && rest.length > 0) changeField(json[key], rest, act);
  else if (isRecord(json)) act(json, key);
}

const onField = (act: (record: Fields, key: string) => void) =>
  garbled((json, field) => {
    changeField(json, field.split('.'), act);
    return json;
  });

/** What one field after the other can suffer. It takes long: only when asked for. */
const fieldKinds: Record<string, Disturb> = {
  noField: onField((record, key) => delete record[key]),
  nullField: onField((record, key) => (record[key] = null)),
};

/** What can happen to a request. */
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
  ...fieldKinds,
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
    null: isRead && !isPlace && json !== undefined && json !== null,
    emptyLists: isRead && !isPlace && JSON.stringify(withoutLists(json ?? null)) !== JSON.stringify(json ?? null),
    emptyRecords: isRead && recordsOf(json ?? null).length > 0,
  };
  const plain = Object.keys(kinds).filter((kind) => !(kind in fieldKinds) && (fits[kind] ?? true));
  const fields = KINDS.includes('Field') ? [...new Set(fieldsOf(json ?? null))] : [];
  return [
    ...plain.map((kind) => ({ asked: [asked], kind })),
    ...fields.flatMap((field) => Object.keys(fieldKinds).map((kind) => ({ asked: [asked], kind, field }))),
  ].filter(({ kind }) => new RegExp(`^(${KINDS || '.*'})$`).test(kind));
}
