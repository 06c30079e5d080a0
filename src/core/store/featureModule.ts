import type { Action, Reducer } from '@reduxjs/toolkit';
import type { AppState } from './appState';
import type { Worker } from './workers';

/** A feature's part of the store. */
export interface FeatureModule {
  /** From `MODULE_IDS`. Loaders that declare the same id share one module. */
  id: string;
  reducerMap: { [Key in keyof AppState]?: Reducer<NonNullable<AppState[Key]>> };
  workers: Worker[];
  /** Dispatched once the module's own workers are running. */
  initialActions?: Action[];
  finalActions?: Action[];
  /** Stays in the store after its last screen, until a logout. */
  retained?: boolean;
}
