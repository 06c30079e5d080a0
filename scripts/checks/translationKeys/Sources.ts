import { posix } from 'node:path';
import { type NodePath, parseSync, traverse, type types } from '@babel/core';

type Program = NodePath<types.Program>;
type Binding = NonNullable<ReturnType<Program['scope']['getBinding']>>;

const ENDINGS = ['.ts', '.tsx', '/index.ts', '/index.tsx'];

/** The app's files, parsed, with their imports tied to what they name. */
export class Sources {
  readonly programs = new Map<string, Program>();
  private readonly originals = new Map<Binding, Binding>();
  private readonly importers = new Map<Binding, Binding[]>();

  constructor(files: Record<string, string>) {
    for (const [file, code] of Object.entries(files)) {
      const tree = parseSync(code, {
        configFile: false,
        babelrc: false,
        parserOpts: {
          plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'],
          sourceFilename: file,
        },
      });
      if (!tree) continue;
      traverse(tree, {
        Program: (program) => {
          this.programs.set(file, program);
          program.stop();
        },
      });
    }
    for (const [file, { scope }] of this.programs) {
      for (const binding of Object.values(scope.bindings)) this.tie(file, binding);
    }
  }

  private tie(file: string, binding: Binding): void {
    const { node, parent } = binding.path;
    if (node.type !== 'ImportSpecifier' || node.imported.type !== 'Identifier') return;
    if (parent.type !== 'ImportDeclaration') return;
    const from = parent.source.value;
    const base = from.startsWith('@/') ? `src/${from.slice(2)}` : posix.join(posix.dirname(file), from);
    const program = ENDINGS.map((ending) => this.programs.get(base + ending)).find(Boolean);
    const original = program?.scope.getBinding(node.imported.name);
    if (!original) return;
    this.originals.set(binding, original);
    this.importers.set(original, [...(this.importers.get(original) ?? []), binding]);
  }

  /** Where a name that is used at a place is declared, in whichever file. */
  declarationOf(place: NodePath, name: string): Binding | undefined {
    const binding = place.scope.getBinding(name);
    return (binding && this.originals.get(binding)) ?? binding;
  }

  usesOf(binding: Binding): NodePath[] {
    return [binding, ...(this.importers.get(binding) ?? [])].flatMap(({ referencePaths }) => referencePaths);
  }
}
