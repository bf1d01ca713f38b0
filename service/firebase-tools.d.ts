declare module 'firebase-tools/lib/emulator/auth/server' {
  import type { RequestListener } from 'node:http';

  export function createApp(project: string): Promise<RequestListener>;
}
