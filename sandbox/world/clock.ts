/** The world's time: the real one or the one that a test sets, and running on from there. */
export class Clock {
  private offset: number;
  private readonly listeners = new Set<() => void>();

  constructor(startsAt = Date.now()) {
    this.offset = startsAt - Date.now();
  }

  now(): number {
    return Date.now() + this.offset;
  }

  moveTo(time: number): void {
    this.offset = time - Date.now();
    for (const listener of this.listeners) listener();
  }

  onMove(listener: () => void): void {
    this.listeners.add(listener);
  }
}
