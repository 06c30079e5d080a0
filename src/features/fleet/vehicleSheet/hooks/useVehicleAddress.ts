import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { getAddressAPI } from '@/core/geo/getAddress';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { setCurrentVehicleAddress } from '@/features/data/vehicle/state/actions/records';

/** A vehicle that reports the same place again has it looked up no more often than this. */
const SAME_PLACE_PAUSE = 120_000;
const SAME_PLACE_OPTIONS = { timeout: 10_000 };
const NO_ADDRESS = '--';

/** Keeps the address of the vehicle in focus in the store, while its tabs show it live. */
export function useVehicleAddress(): void {
  const { dispatch, getState } = useStore<AppState>();
  const vehicleId = useCurrentVehicleId();
  const loc = useVehicleValue('last_state.loc', vehicleId) || undefined;
  const isFocused = useIsFocused();
  const { mapHistoryVisible } = useMapHistoryState();
  const isLive = isFocused && !mapHistoryVisible;
  /** The last place that was asked for, and from when the next report of it is worth another request. */
  const asked = useRef<{ place: string; againAt: number }>(undefined);

  useEffect(() => {
    if (!isLive) asked.current = undefined;
    if (!isLive || !vehicleId || !loc?.lat || !loc.lng) return;
    const place = `${vehicleId} ${loc.lat} ${loc.lng}`;
    const isSamePlace = asked.current?.place === place;
    if (isSamePlace && Date.now() < (asked.current?.againAt ?? 0)) return;

    const request = { place, againAt: Date.now() + SAME_PLACE_PAUSE };
    asked.current = request;
    getAddressAPI(loc.lat, loc.lng, undefined, undefined, isSamePlace ? SAME_PLACE_OPTIONS : {}).then(
      ({ address }) => dispatch(setCurrentVehicleAddress(vehicleId, address || NO_ADDRESS)),
      () => {
        request.againAt = 0;
        // An earlier address stands; without one, the wait for it ends.
        if (!getState().vehicle?.vehicleList.hashedAddresses?.[vehicleId])
          dispatch(setCurrentVehicleAddress(vehicleId, NO_ADDRESS));
      },
    );
  }, [dispatch, getState, isLive, vehicleId, loc]);
}
