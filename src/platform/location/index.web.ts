import type { Location } from './types';

export const getPosition: Location['getPosition'] = ({ highAccuracy, ...limits }) =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ message }) => reject(new Error(message)),
      { enableHighAccuracy: highAccuracy, ...limits },
    ),
  );
