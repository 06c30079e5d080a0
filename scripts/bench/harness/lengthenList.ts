import type { BrowserContext } from '@playwright/test';

interface LongList {
  /** Of the request. */
  path: string;
  /** The field of its answer that holds the records. */
  field: string;
  count: number;
}

/** Answers with one page of `count` records: the sandbox's own, and then copies of them under new ids. */
export const lengthenList = (context: BrowserContext, { path, field, count }: LongList) =>
  context.route(
    ({ pathname }) => pathname.includes(path),
    async (route) => {
      const answer = await (await route.fetch()).json();
      const given: object[] = answer[field];
      if (given.length === 0) throw new Error(`${path} gave nothing to copy.`);
      const records = Array.from(
        { length: count },
        (_, index) => given[index] ?? { ...given[index % given.length], id: `copy${index}` },
      );
      const paging = { pnum: 1, pages: 1, psize: count, total: count };
      await route.fulfill({ json: { ...answer, [field]: records, paging } });
    },
  );
