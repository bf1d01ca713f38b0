import { SignInServer } from './signInServer';

/** The sign-in server as a process of its own, for development. */
void SignInServer.start(Number(process.env.PORT));
