import { toCoordinate } from '@/core/geo/toCoordinate';
import { useVehicleValue } from '@/core/store/selectors';
import { splitAtGaps } from '@/features/maps/baseMap/splitAtGaps';
import { Polyline } from '@/platform/map';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The way that a vehicle has come while it was watched. */
export function VehiclePolyline({ vehicleId }: { vehicleId?: string }) {
  const { colors } = useAppTheme();
  const trail = useVehicleValue('polyline', vehicleId) || [];
  const stretches = splitAtGaps(trail.flatMap((place) => toCoordinate(place) ?? []));
  return stretches.map((coordinates, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a long trail loses its first points, so only its place tells a stretch
    <Polyline key={index} coordinates={coordinates} strokeColor={colors.good} strokeWidth={5} />
  ));
}
