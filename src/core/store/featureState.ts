import type { AccountRecord } from '@/core/records/account';
import type { DriverRecord } from '@/core/records/driver';
import type { VehicleSpec } from '@/core/records/specification';
import type { VehicleRecord } from '@/core/records/vehicle';

/** What this folder reads of the features' state. A feature that declares its key in full deletes it here. */
declare module './appState' {
  interface AppState {
    accountList?: { fetching?: boolean; hashedAccounts?: Record<string, AccountRecord> };
    vehicle?: { currentVehicle?: string; vehicleList?: { hashedVehicles?: Record<string, VehicleRecord> } };
    specs?: { hashedSpecs?: Record<string, VehicleSpec> };
    driver?: { hashedDrivers?: Record<string, DriverRecord> };
    /** By widget. */
    widgets?: Record<
      string,
      { globalFilters?: string[]; live?: boolean; currentFilters?: Record<string, unknown> }
    >;
    filters?: { timeRange?: { start: Date; end: Date }; [filter: string]: unknown };
  }
}
