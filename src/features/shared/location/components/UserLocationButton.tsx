/*
 * Shows a map button that asks for the location permission, reads the phone's position and moves
 * the map there. A refusal ends the press early, and a position that cannot be read leaves the map
 * where it is.
 */
import { useState } from 'react';
import { regionAround } from '@/core/geo/regions';
import { useTranslation } from '@/i18n';
import type { MapRef } from '@/platform/map/types';
import { MapAction } from '@/ui/map/MapAction';
import { hasLocationPermission } from '../hasLocationPermission';
import { readPosition } from '../position';

interface Props {
  mapRef: MapRef;
  /** Called before the map moves: its screen must stop following vehicles. */
  onNavigateToUser: () => void;
}

/** Takes the map to where the phone is. */
export function UserLocationButton({ mapRef, onNavigateToUser }: Props) {
  const { t } = useTranslation();
  // Starts as false even if permission was granted earlier, so the icon changes only after a
  // press.
  const [isAllowed, setAllowed] = useState(false);

  const goToUser = async () => {
    const isGranted = await hasLocationPermission();
    setAllowed(isGranted);
    if (!isGranted) return;
    // Runs before the position is awaited, so following has already stopped while the phone looks
    // for it.
    onNavigateToUser();
    const position = await readPosition().catch(() => undefined);
    if (position) mapRef.current?.animateToRegion(regionAround(position));
  };

  return (
    <MapAction
      icon={isAllowed ? 'crosshairs-gps' : 'crosshairs'}
      size={24}
      accessibilityLabel={t('My location')}
      onPress={goToUser}
    />
  );
}
