/*
 * Runs hand-built actions through the whole vehicle reducer and checks how report rows gather by
 * account and what a failed page leaves behind.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import * as reports from '../actions/reports';
import { initialState } from '../initialState';
import { vehicleReducer } from '../vehicleReducer';

/** The reducer doesn't look into rows or requests, so numbers stand for the one and little is given of the other. */
const stateAfter = (...actions: UnknownAction[]) => actions.reduce(vehicleReducer, initialState);
const asked = (pnum: number) => ({ type: reports.getOdoReport.type, options: { pnum } });
const odometers = (accountId: string, ...rows: number[]) => ({
  type: reports.getOdoReportSuccess.type,
  result: { reports: rows },
  accountId,
  paging: { total: 30 },
});
const hubTrips = (accountId: string, ...result: number[]) => ({
  type: reports.getVehicleHubReportSuccess.type,
  result: { result, accountId },
});

test("pages are appended; only the odometer report keeps another account's rows", () => {
  // Only a request for page 1 empties the rows, so asking for page 2 keeps b's row 2, and row 3 is
  // appended to it.
  expect(
    stateAfter(odometers('a', 1), odometers('b', 2), asked(2), odometers('b', 3)).odoReport.data,
  ).toEqual({
    a: [1],
    b: [2, 3],
  });
  // The first page of b drops the rows of a, because withPage builds the data from the page's
  // account alone.
  expect(stateAfter(hubTrips('a', 1), hubTrips('b', 2), hubTrips('b', 3)).hubReport.data).toEqual({
    b: [2, 3],
  });
});

// Asking for page 1 has already emptied the rows, so its failure leaves an empty list and no
// paging.
test.each([
  [2, [1], { total: 30 }],
  [1, [], {}],
])('when page %d of the odometer report fails, the rows are %j', (pnum, rows, paging) => {
  const { odoReport } = stateAfter(odometers('a', 1), asked(pnum), reports.getOdoReportFailed('down', 'a'));
  expect(odoReport).toMatchObject({ data: { a: rows }, paging, loading: false, hasFailed: true });
});
