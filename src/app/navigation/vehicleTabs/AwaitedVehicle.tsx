import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { selectIsVehicleHeld } from './selectIsVehicleHeld';

/** A fetch that has ended, well or not, leaves no vehicle without a record waiting. */
const selectHasFetchEnded = ({ vehicle }: AppState) =>
  vehicle?.vehicleLoaders[vehicle.currentVehicle ?? ''] === false;

/** Draws a tab once the vehicle in focus has a record: without one, every tab would take "unknown" for "none". */
export function AwaitedVehicle({ onTryAgain, children }: { onTryAgain: () => void; children: ReactNode }) {
  const { colors } = useAppTheme();
  const isHeld = useSelector(selectIsVehicleHeld);
  const hasFetchEnded = useSelector(selectHasFetchEnded);
  if (isHeld) return children;
  if (hasFetchEnded) return <EmptyStateInfographic hasFailed onTryAgain={onTryAgain} />;
  return <ActivityIndicator color={colors.primary} style={styles.wait} />;
}

const styles = StyleSheet.create({ wait: { marginTop: 50 } });
