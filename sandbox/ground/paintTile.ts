import { fork } from 'node:child_process';
import { createHash, randomUUID } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { PLACES } from '../world/fleet/data/places';
import { ROADS } from '../world/fleet/roads';
import type { LookName } from './looks';

export interface Tile {
  look: LookName | 'traffic';
  z: number;
  x: number;
  y: number;
  scale: number;
}

export interface Order {
  id: string;
  tile: Tile;
}

export interface Painting {
  id: string;
  picture?: Buffer;
  failure?: unknown;
}

/** Coasts and towns take seconds to load. In a process of their own they hold up no answer of the back end. */
function hirePainter() {
  const child = fork(join(__dirname, 'painter.ts'), {
    execArgv: ['--import', 'tsx'],
    serialization: 'advanced',
  });
  const waiting = new Map<string, (painting: Painting) => void>();
  child.on('message', (painting: Painting) => {
    waiting.get(painting.id)?.(painting);
    waiting.delete(painting.id);
  });
  child.on('exit', () => {
    painter = undefined;
    for (const [id, answer] of waiting) answer({ id, failure: new Error("The ground's painter has ended.") });
  });
  child.unref();
  child.channel?.unref();

  return (tile: Tile) =>
    new Promise<Buffer>((resolve, reject) => {
      const order: Order = { id: randomUUID(), tile };
      waiting.set(order.id, ({ picture, failure }) => (picture ? resolve(picture) : reject(failure)));
      child.send(order);
    });
}

/** Another drawing or other roads make another ground, which keeps its tiles apart. */
function findFolder(): string {
  const edition = createHash('sha256').update(JSON.stringify([ROADS, PLACES]));
  for (const file of readdirSync(__dirname).sort()) edition.update(readFileSync(join(__dirname, file)));
  return join('.cache', 'ground', edition.digest('hex').slice(0, 12));
}

let painter: ReturnType<typeof hirePainter> | undefined;
let folder: string | undefined;

/**
 * A tile as a PNG picture, painted once and then kept on disk. A browser could show the drawing itself, but takes it
 * apart on the thread that also answers the finger, anew for each tile.
 */
export async function paintTile(tile: Tile): Promise<Buffer> {
  folder ??= findFolder();
  const file = join(folder, `${tile.look}-${tile.z}-${tile.x}-${tile.y}@${tile.scale}.png`);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;

  painter ??= hirePainter();
  const picture = await painter(tile);
  // Other sandboxes read the same folder, and must never find half a picture.
  const draft = `${file}.${randomUUID()}`;
  await mkdir(folder, { recursive: true });
  await writeFile(draft, picture);
  await rename(draft, file);
  return picture;
}
