/*
 * Defines the actions that drive the vehicle history: its loading, playback, multimode paths,
 * tabs, map markers and incidents. Each creator's fields are read straight from the action by the
 * history cases, not from a `payload`, so renaming a field here means changing its case too.
 */
import { flatAction } from '@/core/store/flatAction';
import type { AlertLogRecord } from '@/features/data/alertLogs/api/alertLogs';
import type { HistoryOptions } from '@/features/data/positionHistory/api/historyRecord';
import type {
  ModeColors,
  ModeMarker,
  PathPoint,
  Position,
} from '@/features/data/positionHistory/modeInstances';
import type { HistoryResult, Playback } from '@/features/data/vehicle/types/history';

/**
 * Has two readers: a case that empties the old track and a worker that fetches the new one with
 * this body.
 */
export const getAllHistory = flatAction('vehicle/GET_ALL_HISTORY', (body: HistoryOptions) => ({ body }));

/**
 * The data may be left out; the case then stores no list and no path, and a null position.
 */
export const getVehicleHistorySuccess = flatAction(
  'vehicle/GET_ALL_HISTORY_SUCCESS',
  (data?: HistoryResult) => ({ data }),
);

export const getVehicleHistoryFailed = flatAction('vehicle/GET_ALL_HISTORY_FAILED', (error?: unknown) => ({
  error,
}));

/**
 * Carries the travelled path, the position and `dontAnimate` together. The case takes all three
 * from it, so one that is left out becomes undefined.
 */
export const setCurrentPosition = flatAction('vehicle/SET_CURRENT_POSITION', (data?: Playback) => ({ data }));

export const setHistoryTime = flatAction('vehicle/SET_HISTORY_TIME', (data: unknown) => ({ data }));

export const setHistorySummary = flatAction('vehicle/SET_HISTORY_SUMMARY', (data: unknown) => ({ data }));

/**
 * The three lists travel in one action so that paths, colors and markers are replaced in the same
 * update.
 */
export const saveMultimodePathOptions = flatAction(
  'vehicle/SAVE_MULTIMODE_PATH_OPTIONS',
  (polylinePaths: Position[][], polylineColors: ModeColors[], markersForChange: ModeMarker[]) => ({
    polylinePaths,
    polylineColors,
    markersForChange,
  }),
);

export const saveMultiModeSummaryOptions = flatAction(
  'vehicle/SAVE_MULTIMODE_SUMMARY_OPTIONS',
  (multiModesData: number[]) => ({ multiModesData }),
);

export const switchTabsInHistory = flatAction('vehicle/SWITCH_TABS_IN_HISTORY', (newValue: number) => ({
  newValue,
}));

/**
 * Called without an argument it clears the paths.
 */
export const setPathsArr = flatAction('vehicle/SET_PATHS_ARRAY', (pathsArr: Position[][] = []) => ({
  pathsArr,
}));

/**
 * Called without a point it stores an empty object, not undefined.
 */
export const setMarkerWithInfoLocation = flatAction(
  'vehicle/SET_MARKER_WITH_INFO_LOCATION',
  (point: Partial<PathPoint> = {}) => ({ point }),
);

export const setInfoWindowState = flatAction('vehicle/TOGGLE_INFO_WINDOW_STATE', (state: boolean) => ({
  state,
}));

export const resetIncidents = flatAction('vehicle/RESET_INCIDENTS');

/**
 * Null means that no incident is selected.
 */
export const setCurrentIncident = flatAction(
  'vehicle/SET_CURRENT_INCIDENT',
  (body: AlertLogRecord | null) => ({ body }),
);

export const setShowIncident = flatAction('vehicle/SET_SHOW_INCIDENTS', (body: boolean) => ({ body }));

export const setVisibleIncidents = flatAction('vehicle/SET_VISIBLE_INCIDENTS', (list: AlertLogRecord[]) => ({
  list,
}));
