import { transformSync } from '@babel/core';
import type { LoggerEvent } from 'babel-plugin-react-compiler';

/** The compiler takes on only functions that call a hook or hold JSX. */
const mayBeCompiled = (file: string, source: string) =>
  file.endsWith('.tsx') || /\buse([A-Z]|\()/.test(source);

function describe(event: LoggerEvent): { line?: number; reason: string } | undefined {
  if (event.kind === 'PipelineError') return { line: event.fnLoc?.start.line, reason: event.data };
  if (event.kind !== 'CompileError') return undefined;
  const place = event.detail.primaryLocation();
  const { start } = (typeof place === 'object' && place) || event.fnLoc || {};
  return { line: start?.line, reason: event.detail.reason };
}

/** The places that make the React Compiler give up on a component or hook, each with its reason. */
export function findCompilerSkips(file: string, source: string): string[] {
  if (!mayBeCompiled(file, source)) return [];
  const skips = new Set<string>();
  const logEvent = (_file: string, event: LoggerEvent) => {
    const skip = describe(event);
    if (skip) skips.add(`${file}:${skip.line ?? 1} ${skip.reason}`);
  };
  transformSync(source, {
    filename: file,
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: file.endsWith('.tsx') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { logger: { logEvent } }]],
  });
  return [...skips];
}
