/*
 * Shapes for a vehicle's replayed track and its incidents. A fetched HistoryResult and the
 * Playback settings merge into one flat HistoryState, beside which IncidentsState keeps its own
 * loading flags.
 */
import type { AlertLogRecord } from '@/features/data/alertLogs/api/alertLogs';
import type { HistoryRecord } from '@/features/data/positionHistory/api/historyRecord';
import type {
  ModeColors,
  ModeMarker,
  PathPoint,
  Position,
} from '@/features/data/positionHistory/modeInstances';

/** A vehicle and a span of time in epoch milliseconds. */
export interface VehicleSpan {
  vid: string;
  start: number;
  end: number;
}

/**
 * An empty history gives a null currentPosition, while an absent one means that nothing was set.
 */
export interface HistoryResult {
  list?: HistoryRecord[];
  path?: PathPoint[];
  speeds?: number[];
  currentPosition?: PathPoint | null;
}

export interface Playback {
  activePath?: PathPoint[];
  currentPosition?: PathPoint | null;
  dontAnimate?: boolean;
}

/**
 * Both bases declare currentPosition, and an interface can extend the two only while those
 * declarations stay identical, so change them together.
 */
export interface HistoryState extends HistoryResult, Playback {
  activeTab: number;
  infoWindowForHistory: boolean;
  loading?: boolean;
  loaded?: boolean;
  error?: unknown;
  historyTime?: unknown;
  historySummary?: unknown;
  polylinePaths?: Position[][];
  polylineColors?: ModeColors[];
  markersForChange?: ModeMarker[];
  multiModesData?: number[];
  pathsArr?: Position[][];
  markerInfoLocation?: Partial<PathPoint>;
}

export interface IncidentsState {
  list?: AlertLogRecord[];
  loading?: boolean;
  loaded?: boolean;
  error?: unknown;
  currentIncident?: AlertLogRecord | null;
  showIncident?: boolean;
  visibleIncidents?: AlertLogRecord[];
}
