import * as actions from '../actions/history';
import { failedWith, LOADED, LOADING } from '../initialState';
import { on, within } from './on';

const onHistory = within('history');

const noIncidents = { list: [], currentIncident: null, showIncident: false };
const awaitIncidents = () => ({ incidents: { ...noIncidents, ...LOADING } });

export const historyCases = [
  onHistory(actions.getAllHistory, () => ({
    list: [],
    path: [],
    activePath: [],
    historyTime: null,
    historySummary: null,
    ...LOADING,
  })),
  onHistory(actions.getVehicleHistorySuccess, (_, { data }) => ({
    list: data?.list,
    path: data?.path,
    speeds: data?.speeds,
    currentPosition: data?.currentPosition ?? null,
    activePath: [],
    ...LOADED,
  })),
  onHistory(actions.getVehicleHistoryFailed, (_, { error }) => ({
    list: [],
    path: [],
    activePath: [],
    currentPosition: null,
    ...failedWith(error),
  })),
  onHistory(actions.setCurrentPosition, (_, { data }) => ({
    activePath: data?.activePath,
    currentPosition: data?.currentPosition,
    dontAnimate: data?.dontAnimate,
  })),
  onHistory(actions.setHistoryTime, (_, { data }) => ({ historyTime: data })),
  onHistory(actions.setHistorySummary, (_, { data }) => ({ historySummary: data })),
  onHistory(actions.saveMultimodePathOptions, (_, { polylinePaths, polylineColors, markersForChange }) => ({
    polylinePaths,
    polylineColors,
    markersForChange,
  })),
  onHistory(actions.saveMultiModeSummaryOptions, (_, { multiModesData }) => ({ multiModesData })),
  onHistory(actions.switchTabsInHistory, (_, { newValue }) => ({ activeTab: newValue })),
  onHistory(actions.setPathsArr, (_, { pathsArr }) => ({ pathsArr })),
  onHistory(actions.setMarkerWithInfoLocation, (_, { point }) => ({ markerInfoLocation: point })),
  onHistory(actions.setInfoWindowState, (_, { state }) => ({ infoWindowForHistory: state })),

  on(actions.getAllIncidents, awaitIncidents),
  on(actions.resetIncidents, awaitIncidents),
  on(actions.getVehicleIncidentsSuccess, (_, { data }) => ({
    incidents: { list: data?.logs ?? [], currentIncident: null, showIncident: true, ...LOADED },
  })),
  on(actions.getVehicleIncidentsFailed, (_, { error }) => ({
    incidents: { ...noIncidents, ...failedWith(error) },
  })),
  on(actions.setCurrentIncident, ({ incidents }, { body }) => ({
    incidents: { ...incidents, currentIncident: body },
  })),
  on(actions.setShowIncident, ({ incidents }, { body }) => ({
    incidents: { ...incidents, showIncident: body },
  })),
  on(actions.setVisibleIncidents, ({ incidents }, { list }) => ({
    incidents: { ...incidents, visibleIncidents: list },
  })),
];
