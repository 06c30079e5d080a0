import type { ComponentType, ReactNode } from 'react';

export interface Desktop {
  /** Lets a mouse do what a finger does on the phone. */
  adaptToMouse(): void;
  /**
   * Tells when the keyboard's focus goes to a part of this view's sheet that lies below the edge. Gives the way to stop.
   */
  onFocusBelowEdge(view: unknown, listener: () => void): (() => void) | undefined;
  /** While `when` holds, the keyboard's focus passes its content by. It adds no box to the layout. */
  Inert: ComponentType<{ when: boolean; children: ReactNode }>;
}
