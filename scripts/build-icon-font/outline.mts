import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, resolve } from 'node:path';
import loadPathKit, { type SkPath } from 'pathkit-wasm';
import svgpath from 'svgpath';

const wasm = createRequire(import.meta.url).resolve('pathkit-wasm/bin/pathkit.wasm');
const PathKit = await loadPathKit({ wasmBinary: readFileSync(wasm) });

type Attributes = Record<string, string | undefined>;
type Point = [x: number, y: number];
/** From its first point to its last; the points between them pull at the curve. */
type Segment = Point[];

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

/** Fonts fill by winding: holes must run against the contour around them. */
function toPathText(path: SkPath): string {
  const contours = readContours(path);
  return contours
    .map((contour) => {
      const depth = contours.filter((other) => other !== contour && isInside(contour, other)).length;
      const isClockwise = signedArea(contour) > 0;
      return contourText(isClockwise === (depth % 2 === 0) ? contour : reversed(contour));
    })
    .join('');
}

function readContours(path: SkPath): Segment[][] {
  const contours: Segment[][] = [];
  let at: Point = [0, 0];
  for (const [verb, ...numbers] of path.toCmds()) {
    const points: Point[] = [];
    for (let i = 0; i + 1 < numbers.length; i += 2) points.push([numbers[i] ?? 0, numbers[i + 1] ?? 0]);
    const end = points.at(-1);
    if (!end) continue;
    if (verb === PathKit.MOVE_VERB) contours.push([]);
    else if (verb === PathKit.CONIC_VERB)
      contours.at(-1)?.push(conicToCubic(at, points, numbers.at(-1) ?? 1));
    else contours.at(-1)?.push([at, ...points]);
    at = end;
  }
  return contours.filter((contour) => Math.abs(signedArea(contour)) > 0.001);
}

function conicToCubic(start: Point, [pull = start, end = start]: Point[], weight: number): Segment {
  const reach = (4 * weight) / (3 * (1 + weight));
  const towardsPull = ([x, y]: Point): Point => [x + reach * (pull[0] - x), y + reach * (pull[1] - y)];
  return [start, towardsPull(start), towardsPull(end), end];
}

const reversed = (contour: Segment[]) => contour.map((segment) => segment.toReversed()).toReversed();

const corners = (contour: Segment[]) => contour.flatMap((segment) => segment.slice(1));

function signedArea(contour: Segment[]): number {
  const points = corners(contour);
  return points.reduce((area, [x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % points.length] ?? [x, y];
    return area + (x * nextY - nextX * y) / 2;
  }, 0);
}

/** Contours never cross but may touch, so most of the points decide. */
function isInside(contour: Segment[], other: Segment[]): boolean {
  const points = contour.map((segment) => segment[0] ?? [0, 0]);
  return points.filter((point) => encloses(corners(other), point as Point)).length > points.length / 2;
}

function encloses(polygon: Point[], [x, y]: Point): boolean {
  return polygon.reduce((inside, [x1, y1], i) => {
    const [x2, y2] = polygon[(i + 1) % polygon.length] ?? [x1, y1];
    const isCrossed = y1 > y !== y2 > y && x < x1 + ((y - y1) / (y2 - y1)) * (x2 - x1);
    return isCrossed ? !inside : inside;
  }, false);
}

function contourText(contour: Segment[]): string {
  const letters = ['', '', 'L', 'Q', 'C'];
  const start = contour[0]?.[0] ?? [0, 0];
  return `M${start}${contour.map((segment) => `${letters[segment.length]}${segment.slice(1).join(' ')}`).join('')}Z`;
}
