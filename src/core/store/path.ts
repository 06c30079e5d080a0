const STEP = /[^.[\]]+|\[(?:(\d+)|"([^"]*)"|'([^']*)')\]/g;
const knownPaths = new Map<string, readonly string[]>();

/** "a.b[0].c" or 'map["main-map-page"].d' as the list of its keys. */
function parsePath(path: string): readonly string[] {
  const known = knownPaths.get(path);
  if (known) return known;
  const keys = [...path.matchAll(STEP)].map((step) => step[1] ?? step[2] ?? step[3] ?? step[0]);
  knownPaths.set(path, keys);
  return keys;
}

/** The value at a dotted path, or nothing when a step is missing. */
export function getAtPath(source: unknown, path: string): unknown {
  if (!path) return undefined;
  let value = source;
  for (const key of parsePath(path)) {
    if (typeof value !== 'object' || value === null || !Object.hasOwn(value, key)) return undefined;
    value = (value as Record<string, unknown>)[key];
  }
  return value;
}

type Step<Value, Key extends string> = unknown extends Value
  ? unknown
  : Value extends readonly (infer Item)[]
    ? Key extends 'length'
      ? number
      : Key extends `${number}`
        ? Item | undefined
        : undefined
    : Value extends object
      ? Key extends keyof Value
        ? Value[Key] | (string extends keyof Value ? undefined : never)
        : string extends Key
          ? unknown
          : undefined
      : undefined;

type Unquoted<Key extends string> = Key extends `"${infer Bare}"` | `'${infer Bare}'` ? Bare : Key;

type Walk<Source, Path extends string> = Path extends `${infer Head}[${infer Index}]${infer Tail}`
  ? Walk<Walk<Source, Head>, `${Unquoted<Index>}${Tail}`>
  : Path extends `${infer Key}.${infer Rest}`
    ? Walk<Step<Source, Key>, Rest>
    : Step<Source, Path>;

/** What `getAtPath` finds, as far as the path is written out in the code. */
export type PathValue<Source, Path extends string> = string extends Path ? unknown : Walk<Source, Path>;

/** Takes no path at which the types can never find anything: a misspelt one would read nothing for ever. */
export type KnownPath<Source, Path extends string> = Path extends unknown
  ? [PathValue<Source, Path>] extends [undefined]
    ? never
    : Path
  : never;
