const LAYERS = Symbol('layers');

type Records<Item> = Record<string, Item> & {
  [LAYERS]?: { base: Record<string, Item>; changes: ReadonlyMap<string | symbol, Item> };
};

/** Copying this many changes costs about as much as their share of one copy of a fleet of thousands. */
const MOST_CHANGES = 64;

/**
 * As `{ ...records, [id]: record }`, at a cost that hardly grows with the number of records: copying thousands of keys
 * for every live position would take a frame's time. The result reads like any plain object, but is a view that lays
 * the latest changes over the last full copy. Neither the given records nor earlier results change.
 */
export function withRecord<Item>(records: Records<Item>, id: string, record: Item): Record<string, Item> {
  const base = records[LAYERS]?.base ?? records;
  const changes = new Map(records[LAYERS]?.changes).set(id, record);
  // A view can neither show a key that its base lacks nor contradict a frozen one.
  if (changes.size > MOST_CHANGES || !Object.hasOwn(base, id) || !Object.isExtensible(base)) {
    return Object.assign({ ...base }, Object.fromEntries(changes));
  }
  const layers = { base, changes };
  return new Proxy(base, {
    get: (target, key) => (key === LAYERS ? layers : (changes.get(key) ?? Reflect.get(target, key))),
  });
}
