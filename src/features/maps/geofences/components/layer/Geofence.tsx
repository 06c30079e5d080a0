import { memo, useDeferredValue } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { setGeofenceRegion } from '@/features/data/mapState/state/map';
import { getGeofencesToDraw } from '@/features/maps/geofences/getGeofencesToDraw';
import { getAllGeofences } from '@/features/maps/geofences/state/selectors';
import type { Region } from '@/platform/map/types';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { GeofenceNameMarker } from './GeofenceNameMarker';
import { GeofenceShape } from './GeofenceShape';

export function useGeofenceRegion() {
  const dispatch = useDispatch();
  const geofenceRegion = useStateAtPath('map.geofenceRegion') ?? null;
  return { geofenceRegion, setGeofenceRegion: (region: Region) => void dispatch(setGeofenceRegion(region)) };
}

interface Props {
  disableTap?: boolean;
  /** Stands out by its colour. */
  currentGeofenceId?: string;
  /** Draws those far out of sight too, and those without a centre. */
  disableRegionFiltering?: boolean;
  hideIds?: readonly string[];
  /** Where a map came to rest that doesn't tell the store, as the live maps do. */
  region?: Region;
}

/** The account's geofences, as children of a map. */
export const Geofence = memo(function Geofence({
  disableTap = false,
  currentGeofenceId,
  disableRegionFiltering,
  hideIds,
  region: ownRegion,
}: Props) {
  const { colors } = useAppTheme();
  const all = useSelector(getAllGeofences);
  const loading = useStateAtPath('geofence.loading');
  const { mapHistoryVisible } = useMapHistoryState();
  const { geofenceRegion } = useGeofenceRegion();
  // Shapes that have come into sight can wait for the finger that moves on.
  const region = useDeferredValue(ownRegion ?? geofenceRegion, null);
  const geofences = getGeofencesToDraw(all, { region, disableRegionFiltering, currentGeofenceId });
  if (mapHistoryVisible || loading) return null;

  return (
    <>
      {geofences
        .filter(({ id }) => !hideIds?.includes(id))
        .map((geofence) => (
          <GeofenceShape
            key={geofence.id}
            geofence={geofence}
            color={geofence.id === currentGeofenceId ? colors.primary : colors.danger}
            disableTap={disableTap}
          />
        ))}
      <GeofenceNameMarker />
    </>
  );
}, hasSameContent);
