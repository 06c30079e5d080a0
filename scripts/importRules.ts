/*
 * Finds the imports that break the architecture's rules, from source texts alone. A pattern picks
 * the specifiers out of each text, each is resolved to a file among the given sources or left as a
 * package name, and then every rule judges every import. Most rules compare ranks taken from the
 * paths, where a file may import its own rank or a lower one. The rule on circles also needs all
 * imports between features of the same area, so these are gathered before the rules run.
 */
import { readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { listFiles } from './listFiles';

/** One import: the importing file, the specifier as written, and the file or package that it names. */
interface Import {
  from: string;
  written: string;
  to: string;
}

interface Rule {
  message: string;
  isBroken: (imported: Import, withinAreas: Import[]) => boolean;
}

/**
 * The position is the rank, so the order of this list and the next is the rule itself. A name that
 * is missing gets -1, below all others.
 */
const FOLDERS_UPWARDS = ['platform', 'i18n', 'core', 'ui', 'features', 'app'];
const AREAS_UPWARDS = [
  'services',
  'data',
  'shared',
  'customers',
  'maps',
  'monitoring',
  'user',
  'onboarding',
  'fleet',
];

/** The layers inside features from the top; what fits none of the patterns is the lowest layer, open to all. */
const LAYERS = [
  /\/screens\/|\/routes\.ts$/,
  /\/(components|hooks)\/|\/use[A-Z]\w*\.ts$|\.tsx$/,
  /\/(module|workers)(\/|\.ts$)|\/portal\/\w*[wW]orkers?\.ts$/,
];

/**
 * The files that may import screens of their own feature.
 */
const HOLDS_SCREENS = /\/routes\.ts$|\/screens\/.*(Navigator|Stack|Tabs)\.tsx$/;

const PHONE_LIBRARY = /^@?(expo|react-native)\b|[/-]react-native\b/;
const WITH_BROWSER_FORM = [
  '@expo/vector-icons',
  '@testing-library/react-native',
  'expo',
  'expo-audio',
  'expo-crypto',
  'expo-image',
  'expo-video',
  'react-native',
  'react-native-gesture-handler',
  'react-native-paper',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-svg',
  'react-native-worklets',
];

const isTest = (file: string) => /\.test\.tsx?$/.test(file);
const folderRank = (file: string) => FOLDERS_UPWARDS.indexOf(file.split('/')[1] ?? '');
const areaRank = (file: string) => AREAS_UPWARDS.indexOf(/^src\/features\/([^/]+)\//.exec(file)?.[1] ?? '');
/**
 * Area and feature together, such as `monitoring/fuel`; undefined for files outside features and
 * for those directly in an area's folder.
 */
const featureOf = (file: string) => /^src\/features\/([^/]+\/[^/]+)\//.exec(file)?.[1];
const packageOf = (name: string) => /^(@[^/]+\/)?[^/]+/.exec(name)?.[0] ?? name;

/**
 * The first matching pattern decides, so a `.tsx` file below `screens/` counts as a screen.
 * Screens and routes get 3, components and hooks 2, modules and workers 1, the rest 0.
 */
function layerRank(file: string): number {
  const fromTop = LAYERS.findIndex((pattern) => pattern.test(file));
  return fromTop < 0 ? 0 : LAYERS.length - fromTop;
}

/**
 * Two files outside features share the rank -1, but also share the missing feature, so the last
 * comparison keeps them out.
 */
const isWithinArea = ({ from, to }: Import) =>
  !isTest(from) && areaRank(from) === areaRank(to) && featureOf(from) !== featureOf(to);

/** Whether the imported feature needs the importing one, be it by way of others. */
function leadsBack({ from, to }: Import, imports: Import[]): boolean {
  const reached = new Set([featureOf(to)]);
  // A set's loop also visits what is added during it, so this follows imports of any length, and
  // it ends because a feature enters only once. With a to b, b to c and c to a, the import of b by
  // a starts at b and reaches c, then a.
  for (const feature of reached) {
    for (const next of imports) if (featureOf(next.from) === feature) reached.add(featureOf(next.to));
  }
  return reached.has(featureOf(from));
}

const RULES: Rule[] = [
  {
    message: 'name files outside the folder by their alias, "@/"',
    isBroken: ({ written }) => written.startsWith('../..'),
  },
  {
    message: 'the app and its sandbox share no code',
    isBroken: ({ from, to }) =>
      (from.startsWith('src/') && /^(sandbox|scripts|e2e)\//.test(to)) ||
      (from.startsWith('sandbox/') && to.startsWith('src/')),
  },
  {
    message: 'folders import downwards only: app, features, ui, core, i18n, platform',
    // Core has rank 2 and features rank 4, so core may not import a feature, while the reverse
    // passes. Tests are not exempt here.
    isBroken: ({ from, to }) =>
      from.startsWith('src/') && to.startsWith('src/') && folderRank(from) < folderRank(to),
  },
  {
    message: 'a feature lives in an area: features/<area>/<feature>/',
    isBroken: ({ from }) => from.startsWith('src/features/') && (areaRank(from) < 0 || !featureOf(from)),
  },
  {
    message: `areas import downwards only: ${AREAS_UPWARDS.toReversed().join(', ')}`,
    // An import of a file outside the areas passes, as its rank of -1 is never the higher one.
    isBroken: ({ from, to }) => !isTest(from) && Boolean(featureOf(from)) && areaRank(from) < areaRank(to),
  },
  {
    message: 'the features of an area form no circle',
    isBroken: (imported, withinAreas) => isWithinArea(imported) && leadsBack(imported, withinAreas),
  },
  {
    message: 'layers import downwards only: screens; components, hooks; module, workers; the rest',
    isBroken: ({ from, to }) =>
      !isTest(from) && Boolean(featureOf(from) && featureOf(to)) && layerRank(from) < layerRank(to),
  },
  {
    message: 'what a screen needs leaves portal/, which holds what only the web portal uses',
    // Ranks above 1 are screens, routes, components and hooks.
    isBroken: ({ from, to }) =>
      !isTest(from) && !from.includes('/portal/') && layerRank(from) > 1 && to.includes('/portal/'),
  },
  {
    message: "a screen is opened by its route name; only its own feature's routes and navigators import it",
    isBroken: ({ from, to }) =>
      !isTest(from) &&
      /^src\/features\/.*\/screens\//.test(to) &&
      !(featureOf(from) === featureOf(to) && HOLDS_SCREENS.test(from)),
  },
  {
    message: "only the app's route table imports a feature's routes",
    isBroken: ({ from, to }) =>
      !isTest(from) && /^src\/.*\/routes\.ts$/.test(to) && from !== 'src/app/navigation/routeTable.ts',
  },
  {
    message: 'a phone library without a browser form belongs behind a facility of platform/',
    isBroken: ({ from, to }) =>
      from.startsWith('src/') &&
      !from.startsWith('src/platform/') &&
      PHONE_LIBRARY.test(to) &&
      !WITH_BROWSER_FORM.includes(packageOf(to)),
  },
];

/** Formatted sources write every import, lazy ones included, in one of these forms. */
const IMPORT = /\b(?:from|import|require)\s*\(?\s*'([^']+)'/g;

/** The file or package that a specifier names. */
export function resolveImport(file: string, written: string, files: ReadonlySet<string>): string {
  const path = written.startsWith('.')
    ? posix.join(posix.dirname(file), written)
    : written.replace(/^@\//, 'src/');
  // The path as written is tried first. A package matches none of these and keeps its name, which
  // the rule on phone libraries relies on.
  const endings = ['', '.ts', '.tsx', '/index.ts', '/index.tsx'];
  return path + (endings.find((candidate) => files.has(path + candidate)) ?? '');
}

const findImports = (file: string, source: string, files: ReadonlySet<string>): Import[] =>
  Array.from(source.matchAll(IMPORT), ([, written = '']) => ({
    from: file,
    written,
    to: resolveImport(file, written, files),
  }));

/** Lists every import that breaks a rule of the architecture; `sources` are texts by path from the project's root. */
export function findBrokenImports(sources: ReadonlyMap<string, string>): string[] {
  // Imports resolve only against the given sources: a file left out of the map keeps its specifier
  // without an ending, and patterns such as the one for `routes.ts` miss it.
  const files = new Set(sources.keys());
  const imports = Array.from(sources, ([file, source]) => findImports(file, source, files)).flat();
  const withinAreas = imports.filter(isWithinArea);
  return imports.flatMap((imported) =>
    RULES.filter((rule) => rule.isBroken(imported, withinAreas)).map(
      (rule) => `${imported.from} imports '${imported.written}': ${rule.message}`,
    ),
  );
}

/**
 * The rules test how paths begin, so the folders must be named from the project's root, such as
 * `src`.
 */
export function readSources(folders: string[]): Map<string, string> {
  const files = folders.flatMap(listFiles).filter((file) => /\.tsx?$/.test(file));
  return new Map(files.map((file) => [file, readFileSync(file, 'utf8')]));
}
