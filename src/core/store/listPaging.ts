import type { Paging } from '@/core/http/fetchAllPages';

export interface ListPaging extends Paging {
  /** Places of the page's first and last record in the whole list, counted from 1. */
  start?: number;
  end?: number;
  pages?: number;
}

/** Empty for an answer without paging. The back end may send its figures as texts. */
export function toListPaging(received: Paging | undefined): ListPaging {
  if (!received) return {};
  const [pnum, psize, total] = [Number(received.pnum), Number(received.psize), Number(received.total)];
  return {
    pnum,
    total,
    psize,
    start: (pnum - 1) * psize + 1,
    end: Math.min(pnum * psize, total),
    pages: Math.ceil(total / psize),
  };
}
