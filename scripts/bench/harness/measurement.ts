import type { BrowserContext, Page } from '@playwright/test';
import type { SandboxControl } from '../../../sandbox/SandboxControl';
import type { SandboxOptions } from '../../../sandbox/startSandbox';
import type { Figure } from './figures';

/** A sandbox of the measurement's own, and a browser in which its user is signed in. */
export interface Bench {
  sandbox: SandboxControl;
  context: BrowserContext;
  /** Opens the app at full speed and waits for its first screen. Find your way, then call `slowDown`. */
  openApp(): Promise<Page>;
  /** Where the measurement's bare page is served. */
  bareUrl: string;
}

/** What a file of `scripts/bench/` exports as `measurement`. */
export interface Measurement {
  /** Vehicles of the sample fleet. */
  vehicles: number;
  /** The first sample user when absent. */
  username?: string;
  /** Of the build. */
  settings?: Record<string, string>;
  unasked?: SandboxOptions['unasked'];
  /** For figures that one hiccup of the machine would decide: the middle one of so many runs counts. */
  runs?: number;
  /** The entry file of a page that does the same work with no app around it. */
  barePage?: string;
  measure(bench: Bench): Promise<Figure[]>;
}
