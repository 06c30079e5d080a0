let address: string | undefined;
const listeners = new Set<() => void>();

/** The camera's network that the page plays at being on. Like a phone there, it counts as without internet. */
export const hotspot = {
  /** The page's own address on it; none while it isn't joined. */
  getAddress: () => address,
  setAddress(next: string | undefined) {
    if (next === address) return;
    address = next;
    for (const listener of [...listeners]) listener();
  },
  onChange(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
