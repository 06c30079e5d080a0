import { copyFileSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { bundlerEnvironment } from '../bundlerEnvironment';
import { listFiles } from '../listFiles';
import type { Outcome } from './outcome';
import { runTool } from './runTool';

const BUILDS: Record<string, NodeJS.ProcessEnv> = {
  marsolv: {},
  ortex: { THIRD_PARTY: 'ortex' },
  zelt: { THIRD_PARTY: 'zelt' },
  brismar: { INSTALLER_VARIANT: 'brismar' },
};

/** What the phones' systems must find: a text in a file whose path ends so. */
const EXPECTED: [ending: string, text: string][] = [
  ['AndroidManifest.xml', 'android.permission.ACCESS_FINE_LOCATION'],
  ['AndroidManifest.xml', 'android.permission.POST_NOTIFICATIONS'],
  ['AndroidManifest.xml', 'android:host="go.marsolv.example"'],
  ['MainActivity.kt', '"main"'],
  ['assets/fonts/MarsolvIcons.ttf', ''],
  ['assets/fonts/SourceSansPro-Regular.ttf', ''],
  ['mipmap-xxhdpi/ic_launcher.webp', ''],
  ['MarsolvApp/Info.plist', 'NSLocationWhenInUseUsageDescription'],
  ['MarsolvApp/Info.plist', 'MarsolvIcons.ttf'],
  ['MarsolvApp.entitlements', 'applinks:go.marsolv.example'],
  ['AppDelegate.swift', 'withModuleName: "main"'],
  ['App-Icon-1024x1024@1x.png', ''],
];

const SOURCES = [
  'app.config.js',
  'appManifest.ts',
  'assets',
  'index.ts',
  'node_modules',
  'src',
  'tsconfig.json',
];

/** Generates one build's projects in a folder of their own, so that those of a developer stay as they are. */
async function findFaults(build: string, settings: NodeJS.ProcessEnv): Promise<string> {
  const project = join('.cache/native-projects', build);
  rmSync(project, { recursive: true, force: true });
  mkdirSync(project, { recursive: true });
  copyFileSync('package.json', join(project, 'package.json'));
  for (const source of SOURCES) symlinkSync(resolve(source), join(project, source));

  const { succeeded, output } = await runTool('expo', ['prebuild', project, '--no-install'], {
    ...bundlerEnvironment(),
    ...settings,
    CI: '1',
  });
  if (!succeeded) return `${build}: ${output}`;
  const files = ['android', 'ios'].flatMap((platform) => listFiles(join(project, platform)));
  const isThere = (ending: string, text: string) =>
    files.some((file) => file.endsWith(ending) && readFileSync(file, 'utf8').includes(text));
  return EXPECTED.filter(([ending, text]) => !isThere(ending, text))
    .map(([ending, text]) => `${build}: ${ending} is missing or lacks ${text}`)
    .join('\n');
}

/** Generates the native projects of every build. */
export async function checkNativeProjects(): Promise<Outcome> {
  const builds = Object.entries(BUILDS);
  const faults = await Promise.all(builds.map(([build, settings]) => findFaults(build, settings)));
  const report = faults.filter(Boolean);
  return { passed: builds.length - report.length, failed: report.length, report: report.join('\n') };
}
