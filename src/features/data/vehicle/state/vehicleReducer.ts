/*
 * Joins the cases of the list, the records, the history, the summaries, the reports, the nearby
 * vehicles and the portal into one reducer that starts from initialState.
 */
import { caseReducer } from '@/core/store/caseReducer';
import { portalCases } from '../portal/cases';
import { historyCases } from './cases/history';
import { listCases } from './cases/list';
import { nearbyCases } from './cases/nearby';
import { recordCases } from './cases/records';
import { reportCases } from './cases/reports';
import { summaryCases } from './cases/summaries';
import { initialState } from './initialState';

/**
 * A new group of cases has no effect here until it is spread into this array.
 */
export const vehicleReducer = caseReducer(initialState, [
  ...listCases,
  ...recordCases,
  ...historyCases,
  ...summaryCases,
  ...reportCases,
  ...nearbyCases,
  ...portalCases,
]);
