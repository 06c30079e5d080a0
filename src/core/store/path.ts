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

type Step<Value, Key extends string> = Value extends null | undefined
  ? undefined
  : Key extends keyof Value
    ? Value[Key]
    : Value extends readonly (infer Item)[]
      ? Item | undefined
      : Value extends Record<string, infer Item>
        ? Item | undefined
        : unknown;

/** What `getAtPath` finds, as far as the path is written out in the code. */
export type PathValue<Source, Path extends string> = string extends Path
  ? unknown
  : Path extends `${infer Head}[${infer Index}]${infer Tail}`
    ? PathValue<PathValue<Source, Head>, Tail extends `.${infer Rest}` ? `${Index}.${Rest}` : Index>
    : Path extends `${infer Key}.${infer Rest}`
      ? PathValue<Step<Source, Key>, Rest>
      : Step<Source, Path>;
