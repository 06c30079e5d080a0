import axios from 'axios';
import { gzipSync, strToU8, zlibSync } from 'fflate';
import { decompressorGenerator } from '@/core/files/inflate';
import { fetchDataFromUrls } from './fetchDataFromUrls';

const archive = strToU8('states.json\0\0[1,[2]]\0\0\0');
const FILES: Record<string, unknown> = {
  'gzip.tar.gz': gzipSync(archive).buffer,
  'zlib.json.gz': zlibSync(archive).buffer,
  'torn.json.gz': archive.buffer,
  'torn.json': [3],
};

test('files keep their order, a torn one is asked for unpacked, and a missing one costs no other', async () => {
  jest.spyOn(axios, 'get').mockImplementation(async (url) => {
    if (!(url in FILES)) throw new Error('Not Found');
    return { data: FILES[url] };
  });
  const results = await fetchDataFromUrls(['torn.json.gz', 'gone.json.gz', 'gzip.tar.gz', 'zlib.json.gz'], {
    raw: true,
    decompressor: decompressorGenerator('['),
    onErrorResponse: [],
    processResponse: (list) => ({ list }),
  });
  expect(results.map(({ list }) => list)).toEqual([[3], [], [1, [2]], [1, [2]]]);
});
