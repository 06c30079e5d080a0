import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

/** The last line of a module: its number, and those of the modules that it imports. */
const MODULE_END = /^\},(\d+),\[([\w,]*)\]\);$/;

/** A phone's bundle that is not minified, with its source map. */
export class Bundle {
  /** Stands for it in stacks. */
  readonly name = 'phone.bundle';
  readonly code: string;
  private readonly map: SourceMap;

  constructor(file: string) {
    this.code = readFileSync(file, 'utf8');
    this.map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
  }

  /** File and line in the project of a place in the bundle; all count from 1. */
  findSource(line: number, column: number): string {
    const entry = this.map.findEntry(line - 1, column - 1);
    if (!('originalSource' in entry && entry.originalSource)) return `${this.name}:${line}`;
    return `${entry.originalSource.replace(/^\//, '')}:${entry.originalLine + 1}`;
  }

  /** The numbers of the app's own modules and of what they import. */
  listAppModules(): number[] {
    const modules = this.code.split('\n').flatMap((line, index) => {
      const [, id, imports = ''] = MODULE_END.exec(line) ?? [];
      // The last line itself has no source: the end of the one before it tells.
      const isOurs = id && this.findSource(index, Number.MAX_SAFE_INTEGER).startsWith('src/');
      return isOurs ? (`${id},${imports}`.match(/\d+/g) ?? []) : [];
    });
    if (modules.length === 0) throw new Error("None of the app's modules was found in the bundle.");
    return [...new Set(modules)].map(Number);
  }
}
