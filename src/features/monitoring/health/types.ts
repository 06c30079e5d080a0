import type { ResponseEnvelope } from '@/core/http/envelope';
import type { AlertLog } from '@/core/records/alert';
import type { HealthAlgorithm } from '@/core/records/vehicle';
import type { AlgorithmKey } from './algorithms';

/** Low and high bound; the back end sends some as text, and null for one that it doesn't know. */
export type Bounds = readonly (number | string | null)[];

/** Any field may be absent or null. */
type Nullable<Fields> = { [Field in keyof Fields]?: Fields[Field] | null };

/** A reading that the sensor missed is null. */
export type Readings = readonly (number | null)[];

interface BctPart<Description, Graphs> {
  algos?: Nullable<{
    alert: string;
    health_status: number;
    values: { description?: Nullable<Description> | null };
  }> | null;
  /** Times are epoch milliseconds. */
  graphs?: Nullable<Graphs & { time: number }> | null;
}

export interface HealthOutput {
  /** What the battery's coolant temperature has been. */
  bct_ctx?: BctPart<
    { context_range?: Bounds; ideal_range?: Bounds; unit?: string },
    { x?: Readings; y?: Readings; optimal_range?: Bounds }
  > | null;
  /** What it will be (`x2`, `y2`), and what it was before the forecast was made (`x1`, `y1`). */
  bct_fcst?: BctPart<
    { forecast_range?: Bounds },
    Partial<Record<'x1' | 'y1' | 'x2' | 'y2', Readings>>
  > | null;
  pid_summary?: { graphs?: { pids?: unknown[] }; trip_id?: string };
}

export interface HealthAlgosAnswer extends ResponseEnvelope {
  health_output?: HealthOutput | null;
}

/** A card hands over its result under its algorithm's key; an alert about the filter may say just `dpf: true`. */
export interface HealthDetailsParams extends Partial<Record<Exclude<AlgorithmKey, 'dpf'>, HealthAlgorithm>> {
  dpf?: HealthAlgorithm | true;
  isDPF?: boolean;
  vehicleId?: string | null;
  accountId?: string;
  /** Key of the header's title. */
  name?: string | null;
  algo_name?: string;
  /** Of the account. */
  displayName?: string;
  /** Of an opened push. */
  notificationId?: string | null;
  subtype?: string;
  /** Of an item of the notification list. */
  dataFromNotification?: AlertLog | null;
  /** A link sets this and the fields below. */
  dataFromLinking?: boolean;
  plate?: string | null;
  time?: number | string | null;
  entityId?: string;
  alerts?: string;
  severity?: string;
}

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    VehicleHealthScreen: undefined;
    VehicleHealthDetailsScreen: HealthDetailsParams | undefined;
    BctGraphScreen: { title?: string } | undefined;
  }
}
