import { findBrokenImports, readSources } from '../importRules';
import { type Outcome, oneOutcome } from './outcome';

export async function checkImports(folders = ['']): Promise<Outcome> {
  const sources = readSources(['src', 'sandbox']);
  if (sources.size === 0) return oneOutcome('No sources were found.');
  return oneOutcome(
    findBrokenImports(sources)
      .filter((message) => folders.some((folder) => message.startsWith(folder)))
      .join('\n'),
  );
}
