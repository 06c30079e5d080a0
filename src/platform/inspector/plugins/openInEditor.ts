import type { InspectorPlugin } from '@/platform/inspector/InspectorClient';

interface Frame {
  file: string | null;
  lineNumber: number;
  column: number;
}

/** A place in a bundle, whose address begins with that of the bundler. */
const BUNDLE_FRAME = /((https?:\/\/[^/\s]+)\/\S*\.bundle\S*):(\d+):(\d+)/g;

/** Asks the bundler for the topmost frame that lies in our own sources. */
async function findSource(stack: string): Promise<Frame | undefined> {
  // A browser evaluates lazily loaded code, whose frames then name the loader instead of their source.
  const [traceable = ''] = stack.split('(eval at ');
  const matches = [...traceable.matchAll(BUNDLE_FRAME)];
  const bundler = matches[0]?.[2];
  if (!bundler) return undefined;
  const frames = matches.map(([, file, , line, column]) => ({
    file,
    lineNumber: Number(line),
    column: Number(column),
  }));
  const answer = await fetch(`${bundler}/symbolicate`, {
    method: 'POST',
    body: JSON.stringify({ stack: frames }),
  });
  const sources: { stack: Frame[] } = await answer.json();
  return sources.stack.find(({ file }) => file && !/node_modules|^http/.test(file));
}

/** Follows each error with its file and line, which a click in the terminal opens in the editor. */
export const openInEditor = (): InspectorPlugin => (client) =>
  client.onReport(async (report) => {
    if (report.type !== 'error') return;
    // A rejection would be an uncaught error in its turn.
    const source = await findSource(report.stack).catch(() => undefined);
    if (!source?.file) return;
    client.report({ type: 'source', file: source.file, line: source.lineNumber, column: source.column + 1 });
  });
