import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import loadPathKit from 'pathkit-wasm';

const wasm = createRequire(import.meta.url).resolve('pathkit-wasm/bin/pathkit.wasm');

/** Unites and cuts shapes, and turns lines into outlines. */
export const PathKit = await loadPathKit({ wasmBinary: readFileSync(wasm) });
