/*
 * Gathers what is shown of a selected vehicle, along with its fuel formatters, from its stored
 * record and the specification that the record points to.
 */
import { useSelector } from 'react-redux';
import { useComparisonTerritory } from '@/core/access/vehicleComparison';
import { replaceUnderScore } from '@/core/format/text';
import type { AppState } from '@/core/store/appState';
import { useSpecValue } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { getModelForVOZ, getVehicleImage } from '../getVehicleImage';

/** What the cards show of a chosen vehicle. */
export function usePickedVehicle(vehicleId: string) {
  const { isParentRudvalen } = useComparisonTerritory();
  const vehicle = useSelector(
    (state: AppState) => state.vehicleComparision?.hashedSelectedVehicles[vehicleId],
  );
  // The id is undefined until the vehicle is in the store, yet both hooks must run on every
  // render.
  const spec = useSpecValue({ specId: vehicle?.spec_id });
  const fuel = useVehicleFuel({ specId: vehicle?.spec_id });
  // The picture follows the vehicle type under isParentRudvalen, and otherwise the family found in
  // the model; no family gives the default picture.
  return {
    plate: vehicle?.tag,
    model: spec?.display_model,
    kind: replaceUnderScore(spec?.vehicle_type),
    fuel,
    picture: getVehicleImage(isParentRudvalen ? spec?.vehicle_type : getModelForVOZ(spec?.model)),
  };
}
