/*
 * Runs the module in a new store with `axios.get` replaced, and compares the whole slice once the
 * work has settled. `ask` dispatches its identifiers back to back and then waits for a timer,
 * which lets the pending promises finish first.
 */
import axios from 'axios';
import { gzipSync, strToU8 } from 'fflate';
import { createAppStore } from '@/core/store/createAppStore';
import { createTopoJsonModule } from './module';
import { getTopoJsonFromS3 } from './state/topoJson';

const SHAPES = { type: 'Topology', objects: { districts: {} }, arcs: [] };
/**
 * The JSON lies between a file name and zero bytes, so the unpacking has to cut it out.
 */
const ARCHIVE = gzipSync(strToU8(`districts.json\0\0${JSON.stringify(SHAPES)}\0\0`)).buffer;
const DONE = { fetching: false, fetched: true };

async function ask(...identifiers: string[]) {
  jest.spyOn(axios, 'get').mockImplementation(async (url) => {
    if (!url.endsWith('topo-json/India/india-districts.tar.gz')) throw new Error('Not Found');
    return { data: ARCHIVE };
  });
  const store = createAppStore(jest.fn());
  store.addModules([createTopoJsonModule()]);
  for (const identifier of identifiers) store.dispatch(getTopoJsonFromS3(identifier));
  await new Promise((resolve) => setTimeout(resolve));
  return store.getState().topoJson;
}

test.each([
  ['an archive gives its document', 'india-districts', { data: SHAPES }],
  ['a file that cannot be read is no error', 'india-states', { data: null }],
  ['an unknown name is one', 'atlantis', { error: expect.any(Error) }],
])('%s', async (_name, identifier, outcome) => {
  expect(await ask(identifier)).toEqual({ [identifier]: { ...DONE, ...outcome } });
});

test('only the newest request is answered', async () => {
  // Both requests go out before either can finish. The second supersedes the first, whose entry
  // stays at fetching.
  expect(await ask('india-states', 'india-districts')).toEqual({
    'india-states': { fetching: true, fetched: false },
    'india-districts': { ...DONE, data: SHAPES },
  });
});
