const LAYERS = Symbol('layers');

interface Layers<Item> {
  /** The last plain object. */
  base: Record<string, Item>;
  /** A number for each of its keys. */
  slots: ReadonlyMap<string | symbol, number>;
  /** What has changed since, by slot, in rows. */
  rows: readonly (readonly Item[] | undefined)[];
}

type Records<Item> = Record<string, Item> & { [LAYERS]?: Layers<Item> };

/** A change copies one row and the list of rows: for 5,000 records, 64 and 79 entries. */
const ROW = 64;

const layersOf = <Item>(base: Records<Item>): Layers<Item> =>
  base[LAYERS] ?? { base, slots: new Map(Object.keys(base).map((key, slot) => [key, slot])), rows: [] };

function replaced<Item>(items: readonly Item[] = [], index: number, item: Item): Item[] {
  const copy = items.slice();
  copy[index] = item;
  return copy;
}

function read<Item>({ base, slots, rows }: Layers<Item>, key: string | symbol): unknown {
  const slot = slots.get(key);
  const changed = slot === undefined ? undefined : rows[Math.floor(slot / ROW)]?.[slot % ROW];
  return changed ?? Reflect.get(base, key);
}

/**
 * As `{ ...records, [id]: record }`, at a cost that hardly grows with the number of records: copying thousands of keys
 * for every live position would take a frame's time. The result reads like any plain object, but is a view that lays
 * the changes over the last plain one. Neither the given records nor earlier results change.
 */
export function withRecord<Item>(records: Records<Item>, id: string, record: Item): Record<string, Item> {
  const { base, slots, rows } = layersOf(records);
  const slot = slots.get(id);
  // A view can neither show a key that its base lacks nor contradict a frozen one.
  if (slot === undefined || !Object.isExtensible(base)) return { ...records, [id]: record };

  const row = Math.floor(slot / ROW);
  const layers = { base, slots, rows: replaced(rows, row, replaced(rows[row], slot % ROW, record)) };
  return new Proxy(base, { get: (_, key) => (key === LAYERS ? layers : read(layers, key)) });
}
