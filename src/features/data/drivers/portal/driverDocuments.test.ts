/*
 * Checks how picked files are matched with the addresses in the saved driver and in which order
 * they are sent. `putFile` is mocked, so nothing leaves the test and its calls can be read back.
 */
import { putFile } from '@/core/http/putFile';
import { uploadDriverDocuments } from './driverDocuments';

jest.mock('@/core/http/putFile');

const picked = (uri: string, url?: string) => ({ content: { uri }, type: 'image/png', url });
/**
 * The address is derived from the key, so `to/dl1` in a call shows which declared file was
 * matched.
 */
const declared = (...keys: string[]) => ({ files: keys.map((key) => ({ file_key: key, url: `to/${key}` })) });

test('each new file goes to the address declared for it, past those that are stored already', async () => {
  await uploadDriverDocuments({
    driver: {
      id: 'd1',
      proofs: { dl_licence: declared('old', 'dl1', 'dl2'), aadhar: declared('card1') },
      files: [declared('stored', 'extra')],
    },
    documents: {
      dlOldFiles: [{ file_key: 'old' }],
      dlFiles: [picked('front'), picked('back')],
      aadharFiles: [picked('card')],
      additionalDocuments: [{ files: [picked('kept', 'to/stored'), picked('permit')] }],
    },
  });
  // Licence and card files alternate by position, and the additional ones follow. `old` is
  // skipped, so `front` gets `dl1`; `permit` keeps its position 1 and gets `extra`.
  expect(jest.mocked(putFile).mock.calls.map(([url, content]) => [url, content])).toEqual([
    ['to/dl1', { uri: 'front' }],
    ['to/card1', { uri: 'card' }],
    ['to/dl2', { uri: 'back' }],
    ['to/extra', { uri: 'permit' }],
  ]);
});

test('a file for which the server named no address fails the upload', async () => {
  const upload = uploadDriverDocuments({ driver: { id: 'd1' }, documents: { dlFiles: [picked('front')] } });
  await expect(upload).rejects.toThrow('no address');
});
