/*
 * Draws the filters held in the store as a row of removable chips. A selector reads either the
 * applied filters or the tentative copy, and getChips turns them into labels. Closing a chip
 * dispatches an undefined value for each key it answers for, and the store change then redraws the
 * row.
 */
import { useIsFocused } from '@react-navigation/native';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useTranslation } from '@/i18n';
import { shielding } from '@/ui/controls/secondTap';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getChips } from '../getChips';
import { setFilterValue } from '../state/filters';
import { setTentativeFilterValue } from '../state/tentativeFilters';
import { FilterChip } from './FilterChip';

interface AppliedFiltersBarProps {
  /** Shows the copy that the filters screen edits. */
  tentative?: boolean;
  /** Names of the kinds of filter to show; all when absent. */
  showOnly?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** The filters as chips in a row; nothing when there are none. */
export function AppliedFiltersBar({ tentative = false, showOnly, style }: AppliedFiltersBarProps) {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const styles = useStyles();
  const isFocused = useIsFocused();
  const filters = useSelector((state: AppState) =>
    tentative ? state.tentativeFilters?.filters : state.filters,
  );

  // While another screen has the focus the bar renders nothing, and a missing tentative copy
  // counts as no filters.
  const chips = isFocused && filters ? getChips(filters, t, showOnly) : [];
  if (chips.length === 0) return null;

  // It must write to the same half of the store that the selector read, or the closed chip would
  // stay. One chip may call it twice: a definition with a filterKey of its own gives clearedKeys
  // two entries, and both go.
  const clear = (key: string) =>
    dispatch(tentative ? setTentativeFilterValue({ key, value: undefined }) : setFilterValue(key, undefined));

  return (
    <View style={[styles.bar, style]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      >
        {chips.map(({ key, label, clearedKeys }) => (
          <FilterChip key={key} label={label} onClose={shielding(() => clearedKeys.forEach(clear))} />
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    height: 52,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
    backgroundColor: colors.background,
  },
  row: { alignItems: 'center', gap: 8, paddingHorizontal: 12 },
}));
