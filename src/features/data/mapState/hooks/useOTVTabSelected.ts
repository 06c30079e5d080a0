import { useDispatch, useSelector } from 'react-redux';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import type { AppState } from '@/core/store/appState';
import { type MapFilterValue, setMapFilterValue } from '../state/map';

const selectFilterValue = ({ map }: AppState) => map?.[MAIN_MAP_PAGE]?.filterValue;

/** The vehicle tab and the layers that the maps show. */
export function useOTVTabSelected() {
  const dispatch = useDispatch();
  const filterObj = useSelector(selectFilterValue);
  return {
    OTVSelected: filterObj?.otv ?? false,
    showServiceArea: filterObj?.showServiceArea ?? false,
    showGeofence: filterObj?.showGeofence ?? false,
    showVehicleTag: filterObj?.showVehicleTag ?? false,
    filterObj,
    dispatchFilter: (fields: Partial<MapFilterValue>) =>
      void dispatch(setMapFilterValue(MAIN_MAP_PAGE, fields)),
  };
}
