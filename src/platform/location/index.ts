import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import type { Location } from './types';

export const getPosition: Location['getPosition'] = async ({ highAccuracy, timeout, maximumAge }) => {
  const find = async () =>
    (await getLastKnownPositionAsync({ maxAge: maximumAge })) ??
    getCurrentPositionAsync({
      accuracy: highAccuracy ? Accuracy.Highest : Accuracy.Balanced,
      mayShowUserSettingsDialog: true,
    });
  // The library has no time limit of its own.
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Location request timed out.')), timeout);
  });
  const { coords } = await Promise.race([find(), late]).finally(() => clearTimeout(timer));
  return { latitude: coords.latitude, longitude: coords.longitude };
};
