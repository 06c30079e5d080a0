/** Whether the internet can be reached; null while that has not been determined yet. */
export type Reachability = boolean | null;

export interface Network {
  getReachability(): Promise<Reachability>;
  /** Calls the listener on every change; the returned function ends that. */
  onReachabilityChange(listener: (reachable: Reachability) => void): () => void;
}
