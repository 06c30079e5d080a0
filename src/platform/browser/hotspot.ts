let address: string | undefined;
const listeners = new Set<() => void>();

/** Whether the page plays a phone on the camera's Wi-Fi, where the app counts as offline. */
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
