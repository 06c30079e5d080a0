import { useState } from 'react';
import { useSelector } from 'react-redux';
import { toCoordinate } from '@/core/geo/toCoordinate';
import type { AppState } from '@/core/store/appState';
import { frameVehicle } from '@/features/maps/baseMap/frameVehicle';
import type { Region } from '@/platform/map/types';
import { useTerritoryFrame } from './useTerritoryFrame';

const selectPlace = ({ vehicle }: AppState) =>
  vehicle?.vehicleList.hashedVehicles[vehicle.currentVehicle ?? '']?.last_state?.loc;

/** Where the map begins, once the vehicle has a position. Later positions don't redraw the page. */
export function useFirstRegion(isOTVTab: boolean) {
  const [region, setRegion] = useState<Region>();
  const place = useSelector((state: AppState) => (region ? undefined : selectPlace(state)));
  const first = frameVehicle(toCoordinate(place), useTerritoryFrame(isOTVTab));
  if (first) setRegion(first);
  return region;
}
