/** Ascending, by the items or by one of their fields. Equal items change places. */
export function mergeSort<Item>(list: readonly Item[], key?: keyof Item): readonly Item[] {
  if (list.length <= 1) return list;
  const rankOf = (item: Item) => (key === undefined ? item : item[key]);
  const middle = Math.floor(list.length / 2);
  const second = mergeSort(list.slice(middle), key);

  const merged: Item[] = [];
  let taken = 0;
  for (const item of mergeSort(list.slice(0, middle), key)) {
    for (
      let next = second[taken];
      next !== undefined && !(rankOf(item) < rankOf(next));
      next = second[taken]
    ) {
      merged.push(next);
      taken += 1;
    }
    merged.push(item);
  }
  return merged.concat(second.slice(taken));
}
