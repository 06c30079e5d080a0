import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { listFiles } from '../../listFiles';
import type { Platform } from './createNetworking';

/** Where libraries keep what is compiled into an app; the last four are React Native's. */
const FOLDERS = [
  'android',
  'ios',
  'apple',
  'common',
  'cpp',
  'nitrogen',
  'Libraries',
  'React',
  'ReactAndroid',
  'ReactCommon',
];
const SOURCES = { android: /\.(java|kt|h|cpp)$/, ios: /\.(m|mm|swift|h|cpp)$/ };

/** A native module has its name from a text, or from its class. */
const NAMES = /"(\w+)"|RCT_EXPORT_MODULE\w*\((\w+)|@implementation (?:RCT)?(\w+)/g;

const listLibraries = (folder: string): string[] =>
  readdirSync(folder).flatMap((name) => {
    const path = join(folder, name);
    return name.startsWith('@') ? listLibraries(path) : path;
  });

/** Every name by which the installed libraries, and ours in `modules/`, can have registered a native module. */
export function listNativeNames(platform: Platform): ReadonlySet<string> {
  const sources = [...listLibraries('node_modules'), ...listLibraries('modules')]
    .flatMap((library) => FOLDERS.map((folder) => join(library, folder)))
    .filter(existsSync)
    .flatMap(listFiles)
    .filter((file) => SOURCES[platform].test(file));
  return new Set(
    sources.flatMap((file) =>
      Array.from(readFileSync(file, 'utf8').matchAll(NAMES), ([, text, named, owner]) =>
        String(text ?? named ?? owner),
      ),
    ),
  );
}
