import type { ComponentType, ReactNode } from 'react';

export interface Desktop {
  /** Lets a mouse do what a finger does on the phone. */
  adaptToMouse(): void;
  /** While `when` holds, the keyboard's focus passes its content by. It adds no box to the layout. */
  Inert: ComponentType<{ when: boolean; children: ReactNode }>;
}
