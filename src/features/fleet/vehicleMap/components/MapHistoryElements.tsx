/*
 * Draws the replay's marker, lines and end points in history mode, and nothing outside it. The
 * line is either the one by modes or the active and track pair.
 */
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { mapHistoryIndex } from '@/features/maps/tripHistory/components/mapHistoryIndex';
import type { MapLayer } from '@/ui/map/useMapLayerSelector';

const { VehicleMarker, ModesPolyline, ActivePolyline, TrackPolyline, StartEndMarkers } = mapHistoryIndex;

interface Props {
  mapType: MapLayer;
  recenterToHistoryVehicle: () => void;
}

/** What the replay draws on the map. */
export function MapHistoryElements({ mapType, recenterToHistoryVehicle }: Props) {
  const { mapHistoryVisible, multimodesVisible } = useMapHistoryState();
  if (!mapHistoryVisible) return null;
  // The two kinds of line exclude each other, while the marker and the end points stay through a
  // switch between them.
  return (
    <>
      <VehicleMarker recenterToHistoryVehicle={recenterToHistoryVehicle} />
      {multimodesVisible ? (
        <ModesPolyline />
      ) : (
        <>
          <ActivePolyline isSatellite={mapType === 'satellite'} />
          <TrackPolyline />
        </>
      )}
      <StartEndMarkers />
    </>
  );
}
