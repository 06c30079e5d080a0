import { existsSync } from 'node:fs';
import { relative } from 'node:path';
import { checkCompiler } from './checks/checkCompiler';
import { checkImports } from './checks/checkImports';
import { checkLint } from './checks/checkLint';
import { checkTranslations } from './checks/checkTranslations';
import { checkTypes } from './checks/checkTypes';
import { runUnitTests } from './checks/runUnitTests';
import { UserError } from './UserError';

const isForNode = (folder: string) => /^(sandbox|e2e|scripts)\b/.test(folder);
const projectsOf = (folder: string) =>
  isForNode(folder) ? ['tsconfig.node.json'] : ['tsconfig.json', 'tsconfig.web.json'];

/**
 * Checks types, lint, imports, components and tests of folders or files, and all translations, within seconds:
 * npm run check -- src/features/monitoring/fuel
 */
export async function main(paths: string[]): Promise<void> {
  if (paths.length === 0) throw new UserError('Name a folder: npm run check -- src/features/monitoring/fuel');
  const missing = paths.find((path) => !existsSync(path));
  if (missing !== undefined) throw new UserError(`There is no folder or file "${missing}".`);
  const folders = paths.map((path) => relative('.', path));
  const checks = {
    types: Array.from(new Set(folders.flatMap(projectsOf)), (project) => checkTypes(project, folders)),
    lint: [checkLint(paths)],
    imports: [checkImports(folders)],
    'React Compiler': [checkCompiler(folders.map((folder) => folder || 'src'))],
    tests: [runUnitTests(2, folders)],
    // A text may be looked up in another folder than the one that holds it, so all are checked.
    translations: [checkTranslations()],
  };
  for (const [name, runs] of Object.entries(checks)) {
    const outcomes = await Promise.all(runs);
    const reports = new Set(outcomes.map(({ report }) => report).filter(Boolean));
    const failed = outcomes.some((outcome) => outcome.failed > 0);
    for (const report of reports) console.log(`${report}\n`);
    console.log(failed ? `✗ ${name}` : `✓ ${name}`);
    if (failed) process.exitCode = 1;
  }
}
