interface CrashUser {
  id: string;
  email: string;
  name: string;
}

/** Reports crashes from now on, each with the user whom it hit. */
export type StartCrashReports = (user: CrashUser) => void;
