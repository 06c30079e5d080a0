/*
 * Lets a screen join the hotspot named by the camera's serial number and keeps the outcome as
 * state.
 */
import { useState } from 'react';
import { useCameraSerialNo } from '../hooks/useCameraSerialNo';
import { useLeaveSignal } from '../hooks/useLeaveSignal';
import { HOTSPOT_JOINS } from './constants';
import { joinHotspot } from './joinHotspot';

/** `isConnectedToWifi` has no value until the hotspot is joined or all joins have failed. */
export function useCameraWifiConnection() {
  const { cameraSerialNo } = useCameraSerialNo();
  const getLeaveSignal = useLeaveSignal();
  const [isConnectedToWifi, setConnectedToWifi] = useState<boolean>();

  // A rejection from joinHotspot, as when the phone has no address, is swallowed and leaves the
  // state as it was, so it isn't shown as a failed join.
  const connectToWifi = (joinsLeft?: number) =>
    joinHotspot(cameraSerialNo, joinsLeft ?? HOTSPOT_JOINS, getLeaveSignal()).then(
      setConnectedToWifi,
      () => {},
    );

  return { isConnectedToWifi, connectToWifi };
}
