export interface LoggedAction {
  /** Counts from 1 since the log was cleared. */
  number: number;
  name: string;
  time: number;
}

let entries: readonly LoggedAction[] = [];
const listeners = new Set<() => void>();

function setEntries(next: readonly LoggedAction[]): void {
  entries = next;
  for (const listener of [...listeners]) listener();
}

/** What the open story has called, the latest first. */
export const actionLog = {
  getEntries: () => entries,
  record: (name: string) => setEntries([{ number: entries.length + 1, name, time: Date.now() }, ...entries]),
  clear: () => setEntries([]),
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
