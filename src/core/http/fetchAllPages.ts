export interface Paging {
  pnum?: number;
  psize?: number;
  total?: number;
  isLastPage?: boolean;
}

interface Pages<Answer, Item> {
  fetchPage: (pnum: number) => Promise<Answer>;
  itemsOf: (answer: Answer) => Item[] | undefined;
  /** For endpoints that don't mark their last page. */
  isLast?: (answer: Answer, itemCount: number) => boolean;
  /** Whether nobody waits for the rest. */
  isOver?: () => boolean;
}

/** Asks for one page after the other. An empty page is the last one too, so that a missing mark can't loop for ever. */
export async function fetchAllPages<Answer extends { paging?: Paging }, Item>({
  fetchPage,
  itemsOf,
  isLast = ({ paging }) => paging?.isLastPage === true,
  isOver,
}: Pages<Answer, Item>): Promise<{ items: Item[]; paging: Answer['paging'] }> {
  const items: Item[] = [];
  for (let pnum = 1; ; pnum += 1) {
    const answer = await fetchPage(pnum);
    const page = itemsOf(answer) ?? [];
    for (const item of page) items.push(item);
    if (page.length === 0 || isLast(answer, items.length) || isOver?.())
      return { items, paging: answer.paging };
  }
}
