declare module 'pathkit-wasm' {
  type PathOperation = { readonly operation: unique symbol };
  type StrokeStyle = { readonly style: unique symbol };

  export interface SkPath {
    op(other: SkPath, operation: PathOperation): SkPath;
    simplify(): SkPath;
    dash(on: number, off: number, phase: number): SkPath;
    stroke(options: { width: number; cap: StrokeStyle; join: StrokeStyle }): SkPath;
    toCmds(): number[][];
  }

  interface PathKit {
    FromSVGString(path: string): SkPath;
    NewPath(): SkPath;
    MOVE_VERB: number;
    CONIC_VERB: number;
    PathOp: Record<'UNION' | 'DIFFERENCE', PathOperation>;
    StrokeCap: Record<'BUTT' | 'ROUND', StrokeStyle>;
    StrokeJoin: Record<'MITER' | 'ROUND', StrokeStyle>;
  }

  export default function loadPathKit(options: { wasmBinary: Uint8Array }): Promise<PathKit>;
}
