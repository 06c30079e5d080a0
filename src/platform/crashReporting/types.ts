interface CrashReportingOptions {
  dsn: string;
  release: string;
  ignoreErrors: string[];
  /** Applied to every text of an event or breadcrumb before it leaves the phone. */
  redact: (text: string) => string;
}

interface CrashUser {
  id?: string;
  email?: string;
  username?: string;
}

export interface CrashReporting {
  /** Without a DSN nothing is reported. */
  startCrashReporting(options: CrashReportingOptions): void;
  setCrashUser(user: CrashUser): void;
  setCrashTags(tags: Record<string, string>): void;
  reportError(error: unknown): void;
}
