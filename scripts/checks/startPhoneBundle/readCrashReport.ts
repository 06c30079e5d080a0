interface ReportedError {
  type: string;
  value: string;
  stacktrace?: { frames: { function?: string; filename?: string; lineno?: number; colno?: number }[] };
}

function toStack({ type, value, stacktrace }: ReportedError): string {
  const frames = (stacktrace?.frames ?? []).filter(({ lineno }) => lineno).toReversed();
  const lines = frames.map(
    (frame) => `    at ${frame.function} (${frame.filename}:${frame.lineno}:${frame.colno})`,
  );
  return [`The app reported ${type}: ${value}`, ...lines].join('\n');
}

/** The errors in what the app hands to crash reporting, which is lines of JSON in Base64. */
export function readCrashReport(envelope: string): string[] {
  const lines = Buffer.from(envelope, 'base64').toString().split('\n');
  const errors: ReportedError[] = lines
    .filter((line) => line.includes('"exception":'))
    .flatMap((line) => JSON.parse(line).exception?.values ?? []);
  return errors.map(toStack);
}
