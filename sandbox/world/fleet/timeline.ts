import { dayAt } from './calendar';
import { timelineOf } from './day';
import type { Segment } from './segments';
import type { Vehicle } from './vehicles';

/** What the vehicle does at a moment, then what it did before that, and so on back. */
export function* backFrom(vehicle: Vehicle, time: number): Generator<Segment, never> {
  for (let day = dayAt(vehicle, time); ; day -= 1) {
    for (const segment of timelineOf(vehicle, day).reverse()) if (segment.start <= time) yield segment;
  }
}

/** What it does in a period, its first and last segment whole. */
export function* timelineBetween(vehicle: Vehicle, from: number, to: number): Generator<Segment> {
  for (let day = dayAt(vehicle, from); ; day += 1) {
    for (const segment of timelineOf(vehicle, day)) {
      if (segment.start >= to) return;
      if (segment.end > from) yield segment;
    }
  }
}
