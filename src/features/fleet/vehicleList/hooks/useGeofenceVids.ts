import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';

const selectIsLaterPage = ({ vehicle }: AppState) => (vehicle?.vehicleList.paging?.pnum ?? 1) > 1;

/** Memoised, lest each live position walk the whole list. */
const selectIds = createSelector(
  [
    ({ vehicle }: AppState) => vehicle?.vehicleList.list,
    ({ nearbyGeofences }: AppState) => nearbyGeofences?.geofences,
    selectIsLaterPage,
  ],
  (ids = [], known, isLaterPage) => ids.filter((id) => !isLaterPage || !known?.[id]),
);

/**
 * The listed vehicles whose nearest hubs are to be looked up: all of a first page, later those that have none yet.
 * The same ids are the same list, or a vehicle that the back end never answers for would be asked for without end.
 */
export const useGeofenceVids = () => ({
  geoVids: useSelector(selectIds, shallowEqual),
  append: useSelector(selectIsLaterPage),
});
