import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { runtimeEnvironment } from '@/core/env/runtimeEnvironment';
import { initSocket } from '@/features/realtime/connection';
import { handleVehicleLiveLocation } from '@/features/realtime/liveLocationHandler';
import { setEvents } from '@/features/realtime/messageRouter';

/** Opens the live feed and sends its positions to the store. Topics are subscribed by the screens that follow a vehicle. */
export function useLiveLocations(): void {
  const dispatch = useDispatch();
  useEffect(() => {
    initSocket(() => {}, runtimeEnvironment.MQTT_URL);
    setEvents({ onLiveLocation: (message) => handleVehicleLiveLocation(message, dispatch) });
  }, [dispatch]);
}
