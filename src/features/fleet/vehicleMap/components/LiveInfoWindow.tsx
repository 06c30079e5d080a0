/*
 * Shows the current vehicle's speed, status, address and last update in a bubble, with the
 * caller's buttons below. The window reads the vehicle's id once and hands it to the parts that
 * take one, which select their own values from the store. Whether it shows depends on the last
 * state, the overlays and, by tab, either the pressed marker or the changed-region flag.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { ConnectedLastUpdated } from '@/features/data/vehicle/components/LastUpdated';
import { ConnectedVehicleAddress } from '@/features/data/vehicle/components/VehicleAddress';
import { ConnectedvehicleStatus } from '@/features/data/vehicle/components/VehicleStatus';
import { selectHasLastState } from '@/features/data/vehicle/state/selectHasLastState';
import { InfoBubble } from '@/features/maps/baseMap/components/InfoBubble';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { useMapOverlays } from '@/features/maps/baseMap/hooks/useMapOverlays';
import { ConfigText } from '@/ui/text/ConfigText';
import { useLiveInfoWindow } from '../hooks/useLiveInfoWindow';
import { TransitMixerLine } from './TransitMixerLine';

/** A standing vehicle's tracker may still hold the last speed. */
function Speed({ vehicleId }: { vehicleId?: string }) {
  const state = useVehicleValue('status_object.state', vehicleId);
  const speed = useVehicleValue('last_state.sp', vehicleId);
  // With a state of MOVING or ON a speed of 0 is shown as 0, since ?? replaces just null and
  // undefined. With another state a stored 42 gives way to '-'.
  const isMoving = state === 'MOVING' || state === 'ON';
  return (
    <ConfigText.Speed bold size={20}>
      {isMoving ? (speed ?? '-') : '-'}
    </ConfigText.Speed>
  );
}

interface Props {
  isOTVTab: boolean;
  /** Its buttons. */
  children?: ReactNode;
}

/** What the vehicle is doing now, above its marker. In another territory it waits for a press on the marker. */
export function LiveInfoWindow({ isOTVTab, children }: Props) {
  const vehicleId = useCurrentVehicleId();
  const hasLastState = useSelector(selectHasLastState);
  const { hasOverlay } = useMapOverlays();
  const { isRegionChanged } = useChangeRegion();
  const { showLiveInfoWindow } = useLiveInfoWindow();
  // On the OTV tab a changed region doesn't hide the window, but an unset showLiveInfoWindow does.
  // Elsewhere it is the reverse: dragging the map hides it and that flag has no say.
  if (!hasLastState || hasOverlay || (isOTVTab ? !showLiveInfoWindow : isRegionChanged)) return null;

  return (
    <InfoBubble testID="live-info-window">
      <Speed vehicleId={vehicleId} />
      <ConnectedvehicleStatus vehicleId={vehicleId} />
      <TransitMixerLine />
      <ConnectedVehicleAddress vehicleId={vehicleId} />
      <ConnectedLastUpdated vehicleId={vehicleId} variant="map" />
      {children && <View style={[styles.buttons, isOTVTab && styles.centred]}>{children}</View>}
    </InfoBubble>
  );
}

/**
 * In the style list centred comes after buttons, so its justifyContent wins on the OTV tab.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', marginBottom: -4 },
  centred: { justifyContent: 'center' },
});
