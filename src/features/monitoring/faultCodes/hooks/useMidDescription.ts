import { getMidDescriptions } from '@/core/constants/midDescriptions';
import { useCurrentVehicleId } from '@/core/store/selectors';
import type { ShownFault } from '../readShownFault';
import { useDiagnosticTraits } from './useDiagnosticTraits';

/** The name of the control unit that reported a code, by the protocol of the code's own vehicle; empty if unknown. */
export function useMidDescription({ mid, protocol, vehicleId }: ShownFault): string {
  const currentVehicleId = useCurrentVehicleId();
  const { protocolByVehicle } = useDiagnosticTraits(vehicleId ?? currentVehicleId);
  const spoken = protocol || protocolByVehicle;
  return (spoken && getMidDescriptions(spoken)[String(mid)]) || '';
}
