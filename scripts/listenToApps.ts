import { once } from 'node:events';
import { styleText } from 'node:util';
import { WebSocketServer } from 'ws';
import { z } from 'zod';
import { INSPECTOR_URL, type Report } from '../src/platform/inspector/protocol';

/** Control characters would work the terminal. */
const text = z.string().transform((raw) => raw.replace(/\p{Cc}+/gu, ' '));
const report = <Type extends Report['type'], Shape extends z.ZodRawShape>(type: Type, shape: Shape) =>
  z.object({ type: z.literal(type), ...shape });

const reportSchema: z.ZodType<Report> = z.discriminatedUnion('type', [
  report('hello', { name: text, device: text, clientId: text }),
  report('request', { method: text, url: text, status: z.number(), duration: z.number() }),
  report('action', { name: text }),
  report('appState', { state: text }),
  report('error', { message: text, stack: text }),
  report('source', { file: text, line: z.number(), column: z.number() }),
]);

function describe(report: Report): string {
  switch (report.type) {
    case 'hello':
      return styleText('bold', `${report.name} has connected (${report.device}, ${report.clientId})`);
    case 'request': {
      const { status, duration, method, url } = report;
      const outcome = styleText(status > 0 && status < 400 ? 'green' : 'red', String(status || '---'));
      return `${outcome} ${String(duration).padStart(5)} ms  ${method.padEnd(4)} ${url}`;
    }
    case 'action':
      return styleText('dim', `Action ${report.name}`);
    case 'appState':
      return styleText('dim', `App state: ${report.state}`);
    case 'error':
      return styleText('red', `Uncaught ${report.message}`);
    case 'source':
      return `    at ${report.file}:${report.line}:${report.column}`;
  }
}

function readLine(message: string): string {
  try {
    return describe(reportSchema.parse(JSON.parse(message)));
  } catch {
    return 'The app sent a report that this inspector does not know.';
  }
}

/** Any page that is open in the developer's browser may call a local port. */
const isLocal = (origin?: string) => !origin || /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin);

/** The inspector: prints what development builds report, a line each. Rejects when the port can't be had. */
export async function listenToApps(
  print: (line: string) => void,
  port = Number(new URL(INSPECTOR_URL).port),
): Promise<WebSocketServer> {
  const server = new WebSocketServer({
    // Where `adb reverse` leads; browsers try it for "localhost" too.
    host: '127.0.0.1',
    port,
    verifyClient: ({ origin }: { origin?: string }) => isLocal(origin),
  });
  server.on('connection', (app) => {
    app.on('message', (message) => print(readLine(String(message))));
    app.on('error', () => app.terminate());
  });
  await once(server, 'listening');
  return server;
}
