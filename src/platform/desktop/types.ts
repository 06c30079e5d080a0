import type { ComponentType, ReactNode, RefCallback } from 'react';

export interface Desktop {
  /** Lets a mouse do what a finger does on the phone. */
  adaptToMouse(): void;
  /**
   * Tells when the keyboard's focus goes to a part of this view's sheet that lies below the edge. Gives the way to stop.
   */
  onFocusBelowEdge(view: unknown, listener: () => void): (() => void) | undefined;
  /** Given as the `ref` of a view, keeps what clips it from being scrolled. */
  holdStill: RefCallback<unknown>;
  /** While `when` holds, the keyboard's focus passes its content by. It adds no box to the layout. */
  Inert: ComponentType<{ when: boolean; children: ReactNode; ref?: RefCallback<unknown> }>;
}
