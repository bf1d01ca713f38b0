import { createServer, type Server } from 'node:http';

import { identities, type Identity, passwordAtSignIn } from './demo/identities';
import { listen } from './host';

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

  constructor(
    readonly url: string,
    /** Missing when it runs in another process. */
    private readonly server?: Server,
  ) {}

  /** One for a world of its own. */
  static async open(): Promise<SignInServer> {
    const server = SignInServer.#idle.pop() ?? (await SignInServer.start());
    await server.#settle();
    return server;
  }

  /** One that runs in another process, and so keeps the sessions while the service restarts. */
  static async at(url: string): Promise<SignInServer> {
    const server = new SignInServer(url);
    await server.#settle();
    return server;
  }

  static async start(port = 0): Promise<SignInServer> {
    const { createApp } = await import('firebase-tools/lib/emulator/auth/server');
    const server = createServer(await createApp(project));
    return new SignInServer(await listen(server, port), server);
  }

  /** Leaves the demo people and nobody else. */
  async #settle(): Promise<void> {
    const { userInfo = [] } = await this.#ask<{ userInfo?: SignInAccount[] }>('POST', `${accounts}:query`, {});
    const there = new Set(userInfo.map(({ localId }) => localId));
    const missing = identities.filter(({ uid }) => !there.delete(uid));
    await Promise.all([
      ...missing.map((identity) => this.#enter(identity)),
      ...[...there].map((uid) => this.remove(uid)),
    ]);
  }

  async #enter({ uid: localId, email, salt, provider }: Identity): Promise<void> {
    const password = provider ? undefined : passwordAtSignIn(salt);
    await this.#ask('POST', accounts, { localId, email, password, emailVerified: true });
    if (provider !== 'google.com') return;
    const linkProviderUserInfo = { providerId: provider, rawId: `Google-${email}`, email };
    await this.#ask('POST', `${accounts}:update`, { localId, linkProviderUserInfo });
  }

  async close(): Promise<void> {
    if (!this.server) return;
    await this.#ask('DELETE', `/emulator/v1/projects/${project}/accounts`);
    SignInServer.#idle.push(this);
    this.server.unref();
  }

  async find(email: string): Promise<SignInAccount | undefined> {
    const { users } = await this.#ask<{ users?: SignInAccount[] }>('POST', `${accounts}:lookup`, { email: [email] });
    return users?.[0];
  }

  register(email: string, password: string): Promise<object> {
    return this.#ask('POST', accounts, { email, password });
  }

  async remove(localId: string): Promise<void> {
    await this.#ask('POST', `${accounts}:delete`, { localId });
  }

  /** The links of all mails, also of those that the app has sent without the service. */
  async mails(): Promise<{ email: string; oobLink: string }[]> {
    const { oobCodes } = await this.#ask<{ oobCodes: { email: string; oobLink: string }[] }>(
      'GET',
      `/emulator/v1/projects/${project}/oobCodes`,
    );
    return oobCodes;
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
