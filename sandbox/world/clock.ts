/** The world's time: the real one until a test moves it, and running on from there. */
export class Clock {
  private offset = 0;
  private readonly listeners = new Set<() => void>();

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
