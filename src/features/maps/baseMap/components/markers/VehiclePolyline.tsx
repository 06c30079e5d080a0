import { toCoordinate } from '@/core/geo/toCoordinate';
import { useVehicleValue } from '@/core/store/selectors';
import { Polyline } from '@/platform/map';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The way that a vehicle has come while it was watched. */
export function VehiclePolyline({ vehicleId }: { vehicleId?: string }) {
  const { colors } = useAppTheme();
  const trail = useVehicleValue('polyline', vehicleId) || [];
  const points = trail.flatMap((place) => toCoordinate(place) ?? []);
  return points.length > 0 && <Polyline coordinates={points} strokeColor={colors.good} strokeWidth={5} />;
}
