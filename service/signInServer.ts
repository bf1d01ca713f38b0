import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { createApp } from 'firebase-tools/lib/emulator/auth/server';

import { demoPassword, identities, passwordAtSignIn } from './demo/identities';

const project = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID ?? '';
const accounts = `/identitytoolkit.googleapis.com/v1/projects/${project}/accounts`;

interface SignInAccount {
  localId: string;
  email?: string;
  providerUserInfo?: { providerId: string }[];
}

/** Firebase's own emulator of its sign-in service, with the demo identities entered. */
export class SignInServer {
  /** Starting one takes a fifth of a second, so those that are no longer needed wait here for the next world. */
  static readonly #idle: SignInServer[] = [];

  readonly url: string;

  private constructor(readonly server: Server) {
    this.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  }

  static async open(port = 0): Promise<SignInServer> {
    const idle = port ? undefined : SignInServer.#idle.pop();
    const server = idle ?? (await SignInServer.#start(port));
    for (const { uid, email, ...rest } of identities) {
      const password = 'salt' in rest ? passwordAtSignIn(rest.salt) : demoPassword;
      await server.#ask('POST', accounts, { localId: uid, email, password, emailVerified: true });
    }
    return server;
  }

  static async #start(port: number): Promise<SignInServer> {
    const server = createServer(await createApp(project));
    await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, '127.0.0.1', resolve));
    return new SignInServer(server);
  }

  async close(): Promise<void> {
    await this.#ask('DELETE', `/emulator/v1/projects/${project}/accounts`);
    SignInServer.#idle.push(this);
    this.server.unref();
  }

  async find(email: string): Promise<SignInAccount | undefined> {
    const { users } = await this.#ask<{ users?: SignInAccount[] }>('POST', `${accounts}:lookup`, { email: [email] });
    return users?.[0];
  }

  /** Nobody gets a mail here: its link stands in the log. */
  async sendMail(requestType: 'VERIFY_EMAIL' | 'PASSWORD_RESET', email: string): Promise<void> {
    const { oobLink } = await this.#ask<{ oobLink: string }>('POST', `${accounts}:sendOobCode`, {
      requestType,
      email,
      returnOobLink: true,
    });
    console.log(`Mail to ${email}: ${oobLink}`);
  }

  async #ask<T>(method: string, path: string, body?: object): Promise<T> {
    const response = await fetch(this.url + path, {
      method,
      headers: { authorization: 'Bearer owner', 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    const answer = (await response.json()) as T & { error?: { message: string } };
    if (answer.error) throw new Error(answer.error.message);
    return answer;
  }
}
