/*
 * Draws a row of chips, "all" first and then the statuses of the picker type, and marks the one
 * that equals the filter in the store. A press switches the select-all flag off, unticks the items
 * and then sets the new filter. The choice lives in the store and not here, so other readers of
 * that path see the same filter.
 */
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  PICKER_STATUSES,
  type PickerFilter,
  type PickerType,
} from '@/features/customers/subscriptions/pickerRows';
import {
  setCurrentSubscriptionFilter,
  setSelectAllEnabled,
  toggleEnabledOnAllItems,
} from '@/features/customers/subscriptions/state/subscriptions';
import { getStatusLabel } from '@/features/customers/subscriptions/statuses';
import { ChipWithCount } from '@/ui/controls/ChipWithCount';
import { ChipRow } from '../ChipRow';

/** Each chip starts a new selection, so that nothing stays ticked out of sight. */
function useFilterChips() {
  const dispatch = useDispatch();
  return {
    currentFilter: useStateAtPath('subscriptions.searchList.currentFilter'),
    // The outer call runs during render and just returns the handler; the dispatches wait for the
    // press. A press on the chip that is already selected runs them too, and so clears the ticks.
    setCurrentFilter: (filter: PickerFilter) => () => {
      dispatch(setSelectAllEnabled(false));
      dispatch(toggleEnabledOnAllItems({ status: 'disable' }));
      dispatch(setCurrentSubscriptionFilter(filter));
    },
  };
}

export function FilterChips({ type }: { type: PickerType }) {
  const { currentFilter, setCurrentFilter } = useFilterChips();
  return (
    <ChipRow>
      {['all', ...PICKER_STATUSES[type]].map((filter) => (
        <ChipWithCount
          key={filter}
          toUpper
          label={getStatusLabel(filter)}
          count={null}
          unselectedColor="muted_text"
          isSelected={filter === currentFilter}
          onPress={setCurrentFilter(filter)}
        />
      ))}
    </ChipRow>
  );
}
