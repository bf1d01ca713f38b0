import type { AddressInfo, Server } from 'node:net';

/** Nobody else in the network gets in, unless `npm start` has been told to let phones in. */
export const host = process.env.SERVICE_HOST ?? '127.0.0.1';

/** The address at which it then answers; a free port for 0. */
export async function listen(server: Server, port: number): Promise<string> {
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}
