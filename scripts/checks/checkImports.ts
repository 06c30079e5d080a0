import { findBrokenImports, readSources } from '../importRules';
import { findEarlyImports } from '../startRules';
import { type Outcome, oneOutcome } from './outcome';

export async function checkImports(folders = ['']): Promise<Outcome> {
  const sources = readSources(['index.ts', 'src', 'sandbox']);
  if (sources.size === 0) return oneOutcome('No sources were found.');
  return oneOutcome(
    [...findBrokenImports(sources), ...findEarlyImports('index.ts', sources)]
      .filter((message) => folders.some((folder) => message.startsWith(folder)))
      .join('\n'),
  );
}
