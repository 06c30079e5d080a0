import { useEffect, useState } from 'react';
import type { Coordinate } from '../types';
import { WebMarker } from './WebMarker';

const DOT = {
  width: 14,
  height: 14,
  borderRadius: 9,
  border: '2px solid #fff',
  background: '#2f7cf6',
  boxShadow: '0 0 0 8px #2f7cf626, 0 0 4px #0008',
};

/** The blue dot where the browser says that it is. Like a phone's, it never asks for the permission itself. */
export function OwnPlace() {
  const [isAllowed, setAllowed] = useState(false);
  const [place, setPlace] = useState<Coordinate>();

  useEffect(() => {
    const listening = new AbortController();
    void navigator.permissions.query({ name: 'geolocation' }).then((status) => {
      const look = () => setAllowed(status.state === 'granted');
      status.addEventListener('change', look, { signal: listening.signal });
      look();
    });
    return () => listening.abort();
  }, []);

  useEffect(() => {
    if (!isAllowed) return;
    const watch = navigator.geolocation.watchPosition(
      ({ coords: { latitude, longitude } }) => setPlace({ latitude, longitude }),
      undefined,
      // While the device stands still, the browser has no news for a second map.
      { maximumAge: Number.POSITIVE_INFINITY },
    );
    return () => navigator.geolocation.clearWatch(watch);
  }, [isAllowed]);

  return (
    place && (
      <WebMarker coordinate={place} testID="own-place">
        <div style={DOT} />
      </WebMarker>
    )
  );
}
