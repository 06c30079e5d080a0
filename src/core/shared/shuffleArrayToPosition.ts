/** Moves the first element that agrees with `target` in `key` to a position. It changes the list that it gets. */
export function shuffleArrayToPosition<Item>(
  list: Item[],
  target: Partial<Item> | null | undefined,
  key: keyof Item,
  position: number,
): Item[] {
  const index = target ? list.findIndex((item) => item[key] === target[key]) : -1;
  if (index < 0) return list;
  list.length = Math.max(list.length, position + 1);
  list.splice(position, 0, ...list.splice(index, 1));
  return list;
}
