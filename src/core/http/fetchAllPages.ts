export interface Paging {
  pnum?: number;
  psize?: number;
  total?: number;
  isLastPage?: boolean;
}

interface Pages<Answer, Item> {
  fetchPage: (pnum: number) => Promise<Answer>;
  itemsOf: (answer: Answer) => Item[] | null | undefined;
  /** For endpoints that don't mark their last page. */
  isLast?: (answer: Answer, itemCount: number) => boolean;
  /** Whether nobody waits for the rest. */
  isOver?: () => boolean;
}

/** So many empty pages in a row end a list that claims to go on for ever. */
const LONGEST_GAP = 20;

/** Asks for one page after the other. An empty page is the last one, unless it says that it is not. */
export async function fetchAllPages<Answer extends { paging?: Paging }, Item>({
  fetchPage,
  itemsOf,
  isLast = ({ paging }) => paging?.isLastPage === true,
  isOver,
}: Pages<Answer, Item>): Promise<{ items: Item[]; paging: Answer['paging'] }> {
  const items: Item[] = [];
  let gap = 0;
  for (let pnum = 1; ; pnum += 1) {
    const answer = await fetchPage(pnum);
    const page = itemsOf(answer) ?? [];
    for (const item of page) items.push(item);
    gap = page.length === 0 ? gap + 1 : 0;
    const isExhausted = gap >= (answer.paging?.isLastPage === false ? LONGEST_GAP : 1);
    if (isExhausted || isLast(answer, items.length) || isOver?.()) return { items, paging: answer.paging };
  }
}
