import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setShowVehicleList, vcSearchVehicle } from '../state/vehicleComparision';

/** The vehicle picker's switch. */
export function useShowVehicleList() {
  const dispatch = useDispatch();
  const show = (value: boolean | string = false) => void dispatch(setShowVehicleList(value));
  return {
    showVehicleList: useStateAtPath('vehicleComparision.showVehicleList') ?? false,
    setShowVehicleList: show,
    /** Opens it on a fresh search: to replace the given vehicle, or else to add one. */
    openPicker(replacedId?: string) {
      dispatch(vcSearchVehicle(null));
      show(replacedId ?? true);
    },
  };
}
