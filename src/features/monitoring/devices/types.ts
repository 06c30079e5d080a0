import type { ConfigOverrides } from '@/core/config/configStore';

export type Fields = Record<string, unknown>;

/** What every read of this feature takes beside its own options. */
export interface Reading extends ConfigOverrides {
  signal?: AbortSignal;
}

/** One message of a device, as it reached the back end. */
export interface RawLogRecord {
  /** Milliseconds. */
  t?: number | null;
  /** Its topic. */
  top?: string | null;
  m?: string | null;
}

export type RawLogMessageType = 'o' | 'g' | 'f' | 'a' | 'h' | 'image';

export interface RawLogOptions extends Reading {
  imei?: string;
  /** Milliseconds. */
  from?: number;
  until?: number;
  psize?: number;
  pnum?: number;
  multiSource?: boolean;
  types?: string | readonly string[];
  topics?: readonly string[];
  lastEvaluatedKey?: number | null;
  last_t?: number;
}

export interface RawLogFilters {
  psize: { label?: string; value: number };
  pnum: number;
  /** A device that the user picked; without one, each vehicle shows its own. */
  idevice: { label: string; value: { imei: string } } | null;
  /** Until somebody picks one, each request asks up to its moment. */
  timeRange: { start: Date; end: Date; isPicked?: true };
  messageType?: { value: RawLogMessageType };
}

export interface AttachDetachLog {
  /** Only true and false mean anything. */
  did_attach?: unknown;
  idevice_imei?: string | null;
  idevice?: { imei?: string | null } | null;
  user?: { email?: string | null; username?: string | null } | null;
  timestamp?: number | string | null;
}

type Ids = string | readonly string[];

export interface AttachDetachOptions extends Reading {
  vehicleIds?: Ids;
  iDeviceIds?: Ids;
  accountIds?: Ids;
  /** Milliseconds. */
  startTime: number;
  endTime: number;
}

export interface UpgradeLogOptions extends Reading {
  imei?: string;
  pnum?: number;
  psize?: number;
  sort?: string;
  upgrade_status?: readonly string[];
}

export interface AvailabilityOptions extends Reading {
  deployed?: boolean | string;
  availability_status_reasons?: readonly string[];
  availability_stm_m66?: string;
}

export interface McCodeOptions extends Reading {
  controller_type: string;
  device_type?: string;
  query?: string;
  pnum?: number;
  psize?: number;
}

/** What both lists of devices can be narrowed by. */
export interface DeviceFilters extends Reading {
  psize?: number;
  pnum?: number;
  status?: string;
  /** Finds every device whose IMEI contains it. */
  query?: string;
  vid?: string;
  otv_tab?: boolean | number | string | null;
  availability_status_reasons?: readonly string[];
  manufacturing_batches?: readonly string[];
  m66?: readonly string[];
  stm?: readonly string[];
  showall?: boolean;
}

export interface FilteredListOptions extends DeviceFilters {
  availability_stm_m66?: string;
  model?: string;
  /** Ids between commas. */
  spec_ids?: string;
  getExtraInfo?: boolean;
  /** Sends no account id. */
  noAccount?: boolean;
}
