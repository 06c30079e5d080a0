/*
 * Describes how each history action changes the vehicle state. The cases return just the fields
 * they set, either for the `history` part or, for incidents, for the state around it. Loading
 * moves from `getAllHistory` to success or failure, and the shared status values are spread last
 * in each of these.
 */
import { awaitIncidents } from '../state/cases/history';
import { on, within } from '../state/cases/on';
import { failedWith, LOADED, LOADING } from '../state/initialState';
import {
  getAllHistory,
  getVehicleHistoryFailed,
  getVehicleHistorySuccess,
  resetIncidents,
  saveMultiModeSummaryOptions,
  saveMultimodePathOptions,
  setCurrentIncident,
  setCurrentPosition,
  setHistorySummary,
  setHistoryTime,
  setInfoWindowState,
  setMarkerWithInfoLocation,
  setPathsArr,
  setShowIncident,
  setVisibleIncidents,
  switchTabsInHistory,
} from './historyActions';

/**
 * Binds the cases below to `history`, so they name its fields directly.
 */
const onHistory = within('history');

/**
 * A new request empties the list and both paths at once, so the old track isn't taken for the new
 * one, and it clears the time and summary too. Success and failure both reset `activePath`, since
 * playback of another track has no meaning on the new one. The incident cases copy `incidents`
 * before they set a field, because they return that object whole and its other fields would be
 * lost without the copy.
 */
export const historyCases = [
  onHistory(getAllHistory, () => ({
    list: [],
    path: [],
    activePath: [],
    historyTime: null,
    historySummary: null,
    ...LOADING,
  })),
  onHistory(getVehicleHistorySuccess, (_, { data }) => ({
    list: data?.list,
    path: data?.path,
    speeds: data?.speeds,
    currentPosition: data?.currentPosition ?? null,
    activePath: [],
    ...LOADED,
  })),
  onHistory(getVehicleHistoryFailed, (_, { error }) => ({
    list: [],
    path: [],
    activePath: [],
    currentPosition: null,
    ...failedWith(error),
  })),
  onHistory(setCurrentPosition, (_, { data }) => ({
    activePath: data?.activePath,
    currentPosition: data?.currentPosition,
    dontAnimate: data?.dontAnimate,
  })),
  onHistory(setHistoryTime, (_, { data }) => ({ historyTime: data })),
  onHistory(setHistorySummary, (_, { data }) => ({ historySummary: data })),
  onHistory(saveMultimodePathOptions, (_, { polylinePaths, polylineColors, markersForChange }) => ({
    polylinePaths,
    polylineColors,
    markersForChange,
  })),
  onHistory(saveMultiModeSummaryOptions, (_, { multiModesData }) => ({ multiModesData })),
  onHistory(switchTabsInHistory, (_, { newValue }) => ({ activeTab: newValue })),
  onHistory(setPathsArr, (_, { pathsArr }) => ({ pathsArr })),
  onHistory(setMarkerWithInfoLocation, (_, { point }) => ({ markerInfoLocation: point })),
  onHistory(setInfoWindowState, (_, { state }) => ({ infoWindowForHistory: state })),
  on(resetIncidents, awaitIncidents),
  on(setCurrentIncident, ({ incidents }, { body }) => ({
    incidents: { ...incidents, currentIncident: body },
  })),
  on(setShowIncident, ({ incidents }, { body }) => ({
    incidents: { ...incidents, showIncident: body },
  })),
  on(setVisibleIncidents, ({ incidents }, { list }) => ({
    incidents: { ...incidents, visibleIncidents: list },
  })),
];
