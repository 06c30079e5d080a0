/*
 * Selects from the store whether the current vehicle lacks a last timestamp and shows a warning
 * box over the map if so.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { AlertBox } from '@/ui/controls/AlertBox';

function selectIsSilent({ vehicle }: AppState): boolean {
  const id = vehicle?.currentVehicle ?? '';
  // A truthy loader holds the warning back, so it doesn't flash while the record is still being
  // fetched.
  return !vehicle?.vehicleList.hashedVehicles[id]?.last_state?.timestamp && !vehicle?.vehicleLoaders[id];
}

/** Warns of a vehicle that has never told where it is. */
export const NoDataPopup = () =>
  useSelector(selectIsSilent) && (
    <AlertBox type="warning" text="No location data received" containerStyle={styles.box} />
  );

const styles = StyleSheet.create({ box: { position: 'absolute', bottom: 210, left: 10 } });
