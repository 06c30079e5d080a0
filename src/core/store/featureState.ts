import type { DriverRecord } from '@/core/records/driver';

/** What this folder reads of the features' state. A feature that declares its key in full deletes it here. */
declare module './appState' {
  interface AppState {
    driver?: { hashedDrivers?: Record<string, DriverRecord> };
  }
}
