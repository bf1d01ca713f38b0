interface CrashUser {
  id: string;
  email: string;
  name: string;
}

/** Whatever happens to the reporter itself, the app goes on. */
export interface Crashes {
  /** Reports crashes from now on, each with the user whom it hit. */
  start(user: CrashUser): void;
  /** Reports what the app could live with. */
  report(error: Error): void;
}
