import { findCompilerSkips } from './findCompilerSkips';

test.each([
  ['a sound component', 'a.tsx', 'function A({ b }: Props) {\n return <B b={b} />; }', []],
  [
    'a ref read in render',
    'a.tsx',
    'function A() { const b = useRef(1);\n return <B b={b.current} />; }',
    ['a.tsx:2'],
  ],
  [
    'a hook with `finally`',
    'a.ts',
    'function useA() { useB();\n try { b(); } finally { c(); } }',
    ['a.ts:2'],
  ],
])('%s', (_, file, source, places) => {
  expect(findCompilerSkips(file, source).map((skip) => skip.split(' ')[0])).toEqual(places);
});
