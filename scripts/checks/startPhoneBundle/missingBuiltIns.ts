/** What Node has and the engine of React Native 0.88 lacks, by where it would be. */
const MISSING = {
  globalThis:
    'AsyncDisposableStack Atomics DisposableStack Float16Array SharedArrayBuffer SuppressedError Temporal WebAssembly',
  Array: 'fromAsync',
  'Array.prototype': 'toSorted',
  'ArrayBuffer.prototype': 'resize transfer transferToFixedLength',
  Intl: 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf',
  Iterator: 'concat',
  JSON: 'isRawJSON rawJSON',
  'Map.prototype': 'getOrInsert getOrInsertComputed',
  'Object.getPrototypeOf(Uint8Array.prototype)': 'toReversed toSorted with',
  RegExp: 'escape',
  Uint8Array: 'fromBase64 fromHex',
  'Uint8Array.prototype': 'setFromBase64 setFromHex toBase64 toHex',
  'WeakMap.prototype': 'getOrInsert getOrInsertComputed',
};

/** Takes them away, so that libraries go the way that they go on a phone and what needs one fails. */
export const REMOVE_MISSING_BUILT_INS = Object.entries(MISSING)
  .flatMap(([owner, names]) => names.split(' ').map((name) => `delete ${owner}.${name};`))
  .join('');
