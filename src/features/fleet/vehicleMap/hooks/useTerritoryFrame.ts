import { getBoundsOfDistance } from '@/core/geo/getBoundsOfDistance';
import { OTV_FRAME_DISTANCE } from '@/features/maps/baseMap/dealers';
import { useTerritory } from '@/features/maps/baseMap/hooks/useTerritory';

/** Two corners around the service area, which the map shows with a vehicle of another territory. */
export function useTerritoryFrame(isOTVTab: boolean) {
  const { center } = useTerritory();
  return center && isOTVTab ? getBoundsOfDistance(center, OTV_FRAME_DISTANCE) : undefined;
}
