/*
 * Adds a line with the drum's state to the info window, or nothing if the current vehicle has no
 * such status.
 */
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { Typography } from '@/ui/text/Typography';

const DRUM_STATES = new Map([
  ['RMC-ON', { word: 'ON', color: 'good' } as const],
  ['RMC-OFF', { word: 'OFF', color: 'critical' } as const],
]);

/** Whether the drum turns, for the vehicles that report it. */
export function TransitMixerLine() {
  const status = useCurrentVehicleField('state_params.rmc_status');
  // An empty object counts as no report, just like a missing one.
  if (!status || Object.keys(status).length === 0) return null;
  // Matched exactly: 'RMC-ON' gives a bold ON in the good colour.
  const drum = DRUM_STATES.get(status.value ?? '');
  return (
    <Typography>
      {'Transit Mixer: '}
      <Typography bold color={drum?.color}>
        {drum?.word}
      </Typography>
    </Typography>
  );
}
