import { readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import type { SkPath } from 'pathkit-wasm';
import svgpath from 'svgpath';
import { toPathText } from './contours.mts';
import { PathKit } from './pathKit.mts';

type Attributes = Record<string, string | undefined>;

const SHAPE = /<(\w+)((?:\s+[\w:-]+="[^"]*")*)\s*\/?>/g;

/**
 * The outline of a drawing as one path. Drawings hold paths, circles, rectangles and images (other drawings),
 * one after the other, without groups. What is painted white cuts into what lies under it, so that a
 * browser shows a drawing as the font does.
 */
export function readOutline(file: string): string {
  return toPathText(readDrawing(file));
}

function readDrawing(file: string): SkPath {
  const drawing = PathKit.NewPath();
  let inherited: Attributes = {};
  for (const [, tag = '', attributeText = ''] of readFileSync(file, 'utf8').matchAll(SHAPE)) {
    const attributes: Attributes = { ...inherited, ...readAttributes(attributeText) };
    if (tag === 'svg') inherited = attributes;
    else for (const layer of shapeLayers(tag, attributes, file)) drawing.op(layer.path, layer.operation);
  }
  drawing.simplify();
  return drawing;
}

function readAttributes(text: string): Attributes {
  return Object.fromEntries(
    Array.from(text.matchAll(/([\w:-]+)="([^"]*)"/g), ([, name, value]) => [name, value]),
  );
}

function shapeLayers(tag: string, attributes: Attributes, file: string) {
  const { fill = 'black', stroke = 'none', transform = '' } = attributes;
  const place = (path: string) => PathKit.FromSVGString(svgpath(path).transform(transform).toString());
  const operationOf = (paint: string) =>
    paint === 'white' ? PathKit.PathOp.DIFFERENCE : PathKit.PathOp.UNION;
  if (tag === 'image') {
    const { href = '', x = '0', y = '0', width = '24' } = attributes;
    const image = svgpath(readOutline(resolve(dirname(file), href)))
      .scale(Number(width) / 24)
      .translate(Number(x), Number(y));
    return [{ path: place(image.toString()), operation: PathKit.PathOp.UNION }];
  }
  const path = shapePath(tag, attributes);
  const layers = [];
  if (fill !== 'none') layers.push({ path: place(path), operation: operationOf(fill) });
  if (stroke !== 'none') {
    const line = dashed(place(path), attributes['stroke-dasharray']).stroke({
      width: Number(attributes['stroke-width'] ?? 1),
      cap: attributes['stroke-linecap'] === 'round' ? PathKit.StrokeCap.ROUND : PathKit.StrokeCap.BUTT,
      join: attributes['stroke-linejoin'] === 'round' ? PathKit.StrokeJoin.ROUND : PathKit.StrokeJoin.MITER,
    });
    layers.push({ path: line, operation: operationOf(stroke) });
  }
  return layers;
}

function dashed(line: SkPath, dashes: string | undefined): SkPath {
  const [on, off] = dashes?.split(' ').map(Number) ?? [];
  return on && off ? line.dash(on, off, 0) : line;
}

function shapePath(tag: string, attributes: Attributes): string {
  const number = (name: string) => Number(attributes[name] ?? 0);
  if (tag === 'path') return attributes.d ?? '';
  if (tag === 'circle') {
    const r = number('r');
    return `M${number('cx') - r} ${number('cy')}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;
  }
  if (tag === 'rect') {
    const [x, y, r] = [number('x'), number('y'), number('rx')];
    const [width, height] = [number('width') - 2 * r, number('height') - 2 * r];
    const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx * r} ${dy * r}`;
    return `M${x + r} ${y}h${width}${corner(1, 1)}v${height}${corner(-1, 1)}h${-width}${corner(-1, -1)}v${-height}${corner(1, -1)}z`;
  }
  throw new Error(`Drawings can't hold <${tag}>`);
}
