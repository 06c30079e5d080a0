import { readFileSync } from 'node:fs';
import { listFiles } from '../listFiles';

/** The declarations of route names, with their indentation. */
const DECLARATIONS = /^( *)(?:export )?interface RouteParams \{\n(.*?)^\1\}/gms;

const listDeclared = (source: string) =>
  [...source.matchAll(DECLARATIONS)].flatMap(([, indentation, routes = '']) =>
    [...routes.matchAll(new RegExp(`^${indentation}  '?(\\w[\\w ]*)'?: `, 'gm'))].map(([, name]) => name),
  );

const listNavigators = (source: string) =>
  source
    .split(/define(?:Inner)?Route\(/)
    .filter((row) => row.includes('isNavigator:'))
    .map((row) => /name: '([^']+)'/.exec(row)?.[1]);

/** The app's screens that are not among these; a navigator shows those inside it. */
export function findUnopenedScreens(opened: ReadonlySet<string>): string[] {
  const sources = listFiles('src')
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file))
    .map((file) => readFileSync(file, 'utf8'));
  const navigators = new Set(sources.flatMap(listNavigators));
  return sources
    .flatMap(listDeclared)
    .flatMap((name) => (name && !navigators.has(name) && !opened.has(name) ? name : []));
}
