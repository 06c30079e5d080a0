import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { handleVehicleLiveLocation } from '@/features/data/vehicle/liveLocationHandler';
import { initSocket } from '@/features/services/realtime/connection';
import { setEvents } from '@/features/services/realtime/messageRouter';

/** Opens the live feed and sends its positions to the store. Topics are subscribed by the screens that follow a vehicle. */
export function useLiveLocations(isDue = true): void {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isDue) return;
    initSocket();
    setEvents({ onLiveLocation: (message) => handleVehicleLiveLocation(message, dispatch) });
  }, [dispatch, isDue]);
}
