import Fastify from 'fastify';

import type { Fields } from './documents';
import type { Fault } from './faults';
import { SignInServer } from './signInServer';
import { World } from './world';

/**
 * Opens worlds for the tests, and lets a test steer the one it has. For development one world stands all the time,
 * under the number 0.
 */
const worlds = new Map<number, World>();
let opened = 0;

const control = Fastify();
type Numbered = { Params: { world: number } };
const worldOf = (request: { params: unknown }) => {
  const world = worlds.get(Number((request.params as Numbered['Params']).world));
  if (!world) throw new Error('No such world');
  return world;
};
/** Times travel as text; the documents hold them as times. */
const isTime = /^\d{4}-\d\d-\d\dT[\d:.]+Z$/;
const withTimes = (fields: Fields): Fields =>
  JSON.parse(JSON.stringify(fields), (_, value) =>
    typeof value === 'string' && isTime.test(value) ? new Date(value) : value,
  );

control.get('/', () => ({ worlds: worlds.size }));
control.post('/worlds', async () => {
  const world = await World.open();
  const number = ++opened;
  worlds.set(number, world);
  return { number, url: world.url, signIn: world.signIn.url, settings: world.settings };
});
control.delete<Numbered>('/worlds/:world', (request) => {
  worldOf(request).close().catch(console.error);
  worlds.delete(Number(request.params.world));
  return {};
});
control.get('/worlds/:world/journal', (request) => worldOf(request).journal);
control.get<Numbered>('/worlds/:world/mails', (request) => worldOf(request).signIn.mails());
control.post<{ Body: { by: number } }>('/worlds/:world/clock', (request) => {
  worldOf(request).moveClock(request.body.by);
  return {};
});
control.post<{ Body: Fault }>('/worlds/:world/faults', (request) => ({
  fault: worldOf(request).orderFault(request.body),
}));
control.delete<{ Params: { fault: string } }>('/worlds/:world/faults/:fault', (request) => {
  worldOf(request).endFault(Number(request.params.fault));
  return {};
});
control.put<{ Body: { path: string; fields?: Fields } }>('/worlds/:world/documents', (request) => {
  const { documents } = worldOf(request);
  const { path, fields } = request.body;
  if (fields) documents.set(path, withTimes(fields));
  else documents.remove(path);
  return {};
});

async function main() {
  const { CONTROL_PORT, SERVICE_PORT, DOCUMENTS_PORT, SIGN_IN_URL } = process.env;
  if (SIGN_IN_URL) {
    const ports = { service: Number(SERVICE_PORT), documents: Number(DOCUMENTS_PORT) };
    worlds.set(0, await World.open({ ports, signIn: await SignInServer.at(SIGN_IN_URL) }));
  }
  await control.listen({ port: Number(CONTROL_PORT), host: '127.0.0.1' });
}
void main();
