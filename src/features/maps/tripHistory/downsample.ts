import { greatest, mean } from 'd3-array';
import type { SpeedSample } from '@/features/data/positionHistory/types';

/**
 * Largest-triangle-three-buckets: keeps both ends, and of each bucket between them the sample that spans the largest
 * triangle with the one kept before and the middle of the next bucket. So peaks survive.
 */
export function downsample(samples: readonly SpeedSample[], bucketSize: number): SpeedSample[] {
  const [first, last] = [samples[0], samples.at(-1)];
  if (!first || !last || samples.length <= 2) return [...samples];

  const inner = samples.slice(1, -1);
  const kept = [first];
  for (let start = 0; start < inner.length; start += bucketSize) {
    const before = kept.at(-1) ?? first;
    const next = inner.slice(start + bucketSize, start + 2 * bucketSize);
    const width = (mean(next, ({ x }) => x) ?? last.x) - before.x;
    const height = (mean(next, ({ y }) => y) ?? last.y) - before.y;
    const best = greatest(inner.slice(start, start + bucketSize), ({ x, y }: SpeedSample) =>
      Math.abs(width * (y - before.y) - height * (x - before.x)),
    );
    if (best) kept.push(best);
  }
  return [...kept, last];
}
