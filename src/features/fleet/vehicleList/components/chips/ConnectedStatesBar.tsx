/*
 * Connects the state chips to the shared selection and to the counts in the store. A press goes
 * through select, which renews the data and then changes the selection that the provider holds.
 */
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getVehicleStateCount, resetVehicleList } from '@/features/data/vehicle/state/actions/list';
import type { StatesCountQuery } from '@/features/data/vehicle/types/list';
import { type ChipState, getNextState } from '@/features/fleet/vehicleList/vehicleStates';
import { useVehicleListContext } from '../VehicleListContext';
import { StatesBar } from './StatesBar';

/** The list asks for the counts whenever their options change; a press asks once more, with the same ones. */
export function ConnectedStatesBar({ countOptions }: { countOptions: StatesCountQuery }) {
  const dispatch = useDispatch();
  const analytics = useMixpanel();
  const { selectedState, setState } = useVehicleListContext();
  const stored = useStateAtPath('vehicle.statesCounts');
  // A strict comparison with false, so counts that were never requested are unknown too, and the
  // bar gets undefined instead of stale or failed numbers.
  const isKnown = stored?.loading === false && !stored.error;

  const select = (pressed: ChipState) => {
    if (pressed !== 'ALL') analytics?.track(`AppV2: Vehicle List Status ${pressed} Selected`);
    dispatch(resetVehicleList());
    dispatch(getVehicleStateCount(countOptions));
    // The next selection is worked out from the current one and the pressed chip, not from the
    // chip alone.
    setState(getNextState(selectedState, pressed));
  };

  return (
    <StatesBar
      slectedState={selectedState}
      statesCounts={isKnown ? stored.counts : undefined}
      onPress={select}
    />
  );
}
