/*
 * Picks the line under a vehicle's status by its state: speed, charging time or time in state.
 */
import { useVehicleValue } from '@/core/store/selectors';
import { useUnits } from '@/core/units/UnitsProvider';
import { ChargingTime } from '@/features/data/vehicle/components/ChargingTime';
import { TimeInState } from '@/features/data/vehicle/components/TimeInState';
import { Typography } from '@/ui/text/Typography';

function CurrentSpeed({ vehicleId }: { vehicleId: string }) {
  const { Speed } = useUnits();
  const speed = useVehicleValue('last_state.sp', vehicleId);
  // The type check keeps a speed of 0 as a real value, where a truthiness test would show "--".
  return (
    <Typography color="muted_text">
      <Typography bold size={15}>
        {typeof speed === 'number' ? Speed(speed, { stringFormat: '<value>' }) : '--'}
      </Typography>
      {` ${Speed.unit.symbol}`}
    </Typography>
  );
}

/** The line under the status: what matters most in each state. */
export function ConnectedVehicleSpeed({ vehicleId }: { vehicleId: string }) {
  // Only the chosen piece is mounted, so the speed is not selected for a vehicle that isn't
  // moving.
  const state = useVehicleValue('status_object.state', vehicleId);
  if (state === 'MOVING') return <CurrentSpeed vehicleId={vehicleId} />;
  if (state === 'CHARGING') return <ChargingTime vehicleId={vehicleId} />;
  // Also the fallback while the state is still missing.
  return <TimeInState vehicleId={vehicleId} color="muted_text" />;
}
