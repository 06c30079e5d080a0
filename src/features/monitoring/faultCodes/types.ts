import type { DtcRecord } from '@/core/records/vehicle';

/** FMIs and MIDs come as numbers or as their decimal text. */
type Decimal = number | string | null;

/** What is known about a fault code. */
export interface DtcInfoRecord {
  id?: string;
  /** Without its FMI. */
  code?: string;
  /** As a text it may end in "|1", which marks an SID. */
  fmi?: Decimal;
  /** "sid" marks an SID. */
  tags?: readonly string[] | null;
  dtc_mid?: Decimal;
  mid?: Decimal;
  /** From 0 (good) to 3 (critical). */
  severity_level?: number | null;
  severity?: number | null;
  description?: string;
  symptoms?: string | readonly string[];
  causes?: string | readonly string[];
  system?: string;
  subsystem?: string;
  is_sae_defined?: boolean;
  manufacturer?: string;
  emission_standards?: string;
  codeString?: string;
}

/** A code of a vehicle, from its own list or from its history. */
export interface FaultRecord extends Partial<Omit<DtcRecord, 'fmi' | 'status'>> {
  fmi?: Decimal;
  dtc_mid?: Decimal;
  /** 1 for a live code of the vehicle's list; "active" or "removed" in the history. */
  status?: number | string;
  protocol?: string;
}

/** A row of a fault table. */
export interface ListedFault extends FaultRecord {
  codeString: string;
  /** The code without its FMI. */
  displayCode?: string;
}

/** As the history sends it. */
export interface DtcHistoryRow extends Omit<FaultRecord, 'code'> {
  /** The code, maybe with its FMI: "5392-7". */
  type?: string;
}

export interface DtcCodesSummary {
  liveCount: number;
  storedCount: number;
  liveCodes: ListedFault[];
  storedCodes: ListedFault[];
  uniqueCodeStrings: string[];
  uniqueCodes: Record<string, ListedFault>;
}

/** Descriptions by their info key. */
export type DtcInfoStore = Record<string, DtcInfoRecord>;

export interface FaultCodeDetailsParams {
  dtcInfo?: DtcInfoRecord | null;
  /** The row that was tapped. */
  code?: ListedFault;
  vehicleId?: string | null;
  vehicle_tag?: string | null;
  manufacturer?: string | null;
  vehicle_model?: string | number | null;
  timestamp?: number | string | null;
  accountName?: string;
  /** Of an opened push. */
  notificationId?: string | null;
  subtype?: string;
}

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    FaultCodeScreen: undefined;
    FaultCodeTabsNavigator: FaultCodeDetailsParams | undefined;
    FaultCodeDetailsScreen: undefined;
    FaultsHistoryScreen: undefined;
  }
}
