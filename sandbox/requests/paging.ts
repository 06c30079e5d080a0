import { z } from 'zod';

const count = z
  .string()
  .regex(/^[1-9]\d*$/)
  .transform(Number);

/** What a request for a page of a list names. */
export const pageQuery = { pnum: count, psize: count };

interface PageQuery {
  pnum: number;
  psize: number;
}

export function pageOf<Item>(items: readonly Item[], { pnum, psize }: PageQuery) {
  return {
    page: items.slice((pnum - 1) * psize, pnum * psize),
    paging: { pnum, psize, total: items.length, isLastPage: pnum * psize >= items.length },
  };
}
