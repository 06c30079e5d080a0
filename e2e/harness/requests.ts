import type { Page } from '@playwright/test';

/** Notes the requests whose address contains a text, as they leave. */
export function watchRequests(page: Page, part: string) {
  const requests: { url: URL; body: unknown }[] = [];
  page.on('request', (request) => {
    if (request.url().includes(part))
      requests.push({ url: new URL(request.url()), body: request.postDataJSON() });
  });
  return requests;
}

/** The next request to such an address is carried out, but the app never hears of it. */
export const loseAnswer = (page: Page, address: RegExp) =>
  page.route(
    address,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

/** Changes the answers from such an address before the app gets them; gives the way to end that. */
export async function alterAnswers<Answer>(page: Page, address: RegExp, change: (answer: Answer) => void) {
  await page.route(address, async (route) => {
    const json = await (await route.fetch()).json();
    change(json);
    await route.fulfill({ json });
  });
  return () => page.unroute(address);
}

function insertNulls(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  const isListOfRecords = Array.isArray(value) && value.some((item) => item?.constructor === Object);
  for (const item of Object.values(value)) insertNulls(item);
  if (isListOfRecords) value.splice(1, 0, null);
}

/** Puts a null among the records of each list in such answers, as the back end may. It must cost nothing. */
export const addNulls = (page: Page, address: RegExp) => alterAnswers(page, address, insertNulls);
