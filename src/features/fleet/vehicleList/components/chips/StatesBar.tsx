/*
 * Lays out one chip per state in a row that scrolls sideways. The account's kind and the loaded
 * counts go through getStatesCounts, which yields the states to show, and the parent's selection
 * marks the chosen ones. Presses pass straight up to the parent.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useIsCeAccount, useIsEvAccount } from '@/core/store/selectors';
import type { StateCounts } from '@/features/data/vehicle/types/list';
import { useScrollHint } from '@/features/fleet/vehicleList/hooks/useScrollHint';
import {
  type ChipState,
  getStatesCounts,
  type StateSelection,
} from '@/features/fleet/vehicleList/vehicleStates';
import { StateChip } from './StateChip';

interface StatesBarProps {
  slectedState: StateSelection;
  /** Nothing while they load, or when they failed to. */
  statesCounts: StateCounts | undefined;
  onPress: (status: ChipState) => void;
}

export function StatesBar({ slectedState, statesCounts, onPress }: StatesBarProps) {
  const isCeAccount = useIsCeAccount();
  const isEvAccount = useIsEvAccount();
  const rowRef = useScrollHint(slectedState, statesCounts);
  // The empty object lets the chips be listed before any number is known. Counts derived from it
  // must not be shown, so `statesCounts && count` below turns them into undefined, and the chips
  // show dashes.
  const { vehicleStatuses } = getStatesCounts(statesCounts ?? {}, { isCeAccount, isEvAccount });

  return (
    <ScrollView
      ref={rowRef}
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.chips}
    >
      {vehicleStatuses.map(({ status, count }) => (
        <StateChip
          key={status}
          status={status}
          count={statesCounts && count}
          isSelected={slectedState.includes(status)}
          onPress={onPress}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ chips: { gap: 8, paddingVertical: 6, paddingRight: 12 } });
