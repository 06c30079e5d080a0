import { readFileSync } from 'node:fs';
import { listFiles } from '../listFiles';

/** Texts that survive minifying, by the file of the inspector that brings each into a bundle. */
const TRACES = {
  'src/platform/inspector/protocol.ts': ':9393/inspector',
  'src/platform/inspector/InspectorClient.ts': 'inspectorClientId',
  'src/platform/inspector/plugins/networkMonitoring.ts': 'symbolicate|logs|open-stack-frame',
  'src/platform/inspector/plugins/storeMonitoring.ts': 'inspector/RESTORE_STATE',
};

const read = (file: string) => readFileSync(file, 'utf8');

/** Reports what the scripts of a release, a folder or one file, hold of the development inspector. */
export function findInspector(release: string): string {
  const scripts = listFiles(release)
    .filter((file) => file.endsWith('.js'))
    .map(read);
  if (scripts.length === 0) return `There are no scripts in ${release}.`;
  return Object.entries(TRACES)
    .flatMap(([source, trace]) => {
      if (!read(source).includes(trace))
        return `${source} has lost "${trace}", by which releases are searched.`;
      const isHeld = scripts.some((script) => script.includes(trace));
      return isHeld ? `The release holds ${source}: load the inspector under __DEV__ only.` : [];
    })
    .join('\n');
}
