import { readFileSync, writeFileSync } from 'node:fs';
import { runExpo } from '../../runExpo';
import { UserError } from '../../UserError';

export const BARE_PAGE = 'bare.html';

/** Puts a bare page beside the app's own, so that one server serves both. */
export async function addBarePage(entry: string, folder: string): Promise<void> {
  const { succeeded, output } = await runExpo([
    'export:embed',
    `--entry-file=${entry}`,
    '--platform=web',
    '--dev=false',
    `--bundle-output=${folder}/bare.js`,
  ]);
  if (!succeeded) throw new UserError(`${output}\nThe bare page could not be built.`);
  const page = readFileSync(`${folder}/index.html`, 'utf8').replace(/<script.*<\/script>/s, '');
  writeFileSync(
    `${folder}/${BARE_PAGE}`,
    page.replace('</body>', '<script src="/bare.js" defer></script></body>'),
  );
}
