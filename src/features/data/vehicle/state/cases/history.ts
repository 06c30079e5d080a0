import * as actions from '../actions/history';
import { failedWith, LOADED, LOADING } from '../initialState';
import { on } from './on';

const noIncidents = { list: [], currentIncident: null, showIncident: false };
export const awaitIncidents = () => ({ incidents: { ...noIncidents, ...LOADING } });

export const historyCases = [
  on(actions.getAllIncidents, awaitIncidents),
  on(actions.getVehicleIncidentsSuccess, (_, { data }) => ({
    incidents: { list: data?.logs ?? [], currentIncident: null, showIncident: true, ...LOADED },
  })),
  on(actions.getVehicleIncidentsFailed, (_, { error }) => ({
    incidents: { ...noIncidents, ...failedWith(error) },
  })),
];
