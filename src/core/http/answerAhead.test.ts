import { answerAhead } from './answerAhead';
import { closeEra } from './sessionEra';

const request = jest.fn(async ({ page }: { page: number; signal?: AbortSignal }) => `page ${page}`);
const pages = answerAhead(request);
const { signal } = new AbortController();

beforeEach(() => {
  jest.useFakeTimers();
  request.mockClear();
  pages.sendAhead({ page: 1 });
});
afterEach(() => void jest.useRealTimers());

test('an answer that was asked for ahead serves the same question, and once', async () => {
  expect(await pages.ask({ page: 1, signal })).toBe('page 1');
  expect(request).toHaveBeenCalledTimes(1);
  await pages.ask({ page: 1, signal });
  expect(request).toHaveBeenCalledTimes(2);
});

test.each([
  ['another question', 2, () => {}],
  ['a question that comes late', 1, () => jest.advanceTimersByTime(60_000)],
  ['the next session', 1, closeEra],
])('%s gets an answer of its own', async (_, page, pass) => {
  pass();
  expect(await pages.ask({ page })).toBe(`page ${page}`);
  expect(request).toHaveBeenCalledTimes(2);
});
