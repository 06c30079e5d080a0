/*
 * Runs geturl against a scripted getOneHop, so no request leaves the test. Each case passes serve
 * a table from address to answer, and the follower has to ask for exactly the addresses that are
 * its keys.
 */
import { getOneHop } from '@/platform/urls';
import { geturl } from './geturl';

jest.mock('@/platform/urls', () => ({ getOneHop: jest.fn() }));

const START = 'https://go.example/a';

/** Answers by address: where it redirects to, or the status that it ends with. */
function serve(answers: Record<string, string | number | null>) {
  jest.mocked(getOneHop).mockImplementation(async (url) => {
    // An address missing from the table is answered like null, with a 302 that has no location.
    const answer = answers[url];
    return typeof answer === 'number'
      ? { status: answer, url, location: null }
      : { status: 302, url, location: answer ?? null };
  });
}

test('follows redirects to the end, relative ones too', async () => {
  serve({
    [START]: '/b?x=1',
    'https://go.example/b?x=1': 'https://app.example/c',
    'https://app.example/c': 200,
  });
  expect(await geturl(START)).toBe('https://app.example/c');
});

// The loop answers START with itself until the hop limit ends it.
test.each([
  ['a loop', { [START]: START }],
  ['a redirect without an address', { [START]: null }],
  ['an address that does not exist', { [START]: 404 }],
  ['a way out of the web', { [START]: 'file:///etc/passwd' }],
])('%s fails', async (_, answers) => {
  serve(answers);
  await expect(geturl(START)).rejects.toThrow();
});
