import { useState } from 'react';
import { hasSameContent } from './hasSameContent';

/** Keeps a value's identity while its content stays, for effects that must not run for an equal copy. */
export function useSameContent<Value extends object>(value: Value): Value {
  const [kept, keep] = useState(value);
  if (hasSameContent(kept, value)) return kept;
  keep(value);
  return value;
}
