/*
 * Draws one section of the comparison: a heading that opens and closes it and, below, a spinner, a
 * failure line or the rows of its items. The section's parentKey leads to its records, and its
 * loading flag and error are read from sibling paths. Each row then puts one ItemView per selected
 * vehicle side by side, and those cells look up their own entries.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { memo } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { isRecord } from '@/core/shared/isRecord';
import { useSelectedVehicles } from '@/features/fleet/vehicleComparison/hooks/useSelectedVehiclesLength';
import { useVehicleComparisonSelector } from '@/features/fleet/vehicleComparison/hooks/useVehicleComparisonSelector';
import type { ComparisonItem, ComparisonSection } from '@/features/fleet/vehicleComparison/sections';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ItemView } from './ItemView';

/** Between the vehicles' columns, from their cards down. */
export const COLUMN_GAP = 3;

interface RowProps {
  item: ComparisonItem;
  /** In its section. */
  place: number;
  /**
   * The state path of the section's records, which are keyed by vehicle id.
   */
  parentKey: ComparisonSection['parentKey'];
}

/** One item across all vehicles. */
const SubSectionView = memo(function SubSectionView(row: RowProps) {
  const styles = useStyles();
  // Read here and not passed in, so that the memoised row still follows a change of the selection
  // while its props stay the same.
  const vehicles = useSelectedVehicles();
  return (
    <View style={styles.row}>
      {vehicles.map((vehicleId) => (
        <ItemView key={vehicleId} vehicleId={vehicleId} {...row} />
      ))}
    </View>
  );
});

interface Props {
  section: ComparisonSection;
  isExpanded: boolean;
  onToggle: () => void;
  onTryAgain: () => void;
}

export function SectionView({
  section: { title, parentKey, data },
  isExpanded,
  onToggle,
  onTryAgain,
}: Props) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  const vehicles = useSelectedVehicles();
  // The path's ".data" step is swapped for its neighbour, so "x.data" gives "x.loading" here and
  // "x.error" below.
  const isLoading = useVehicleComparisonSelector(parentKey.replace('.data', '.loading'));
  const error = useVehicleComparisonSelector(parentKey.replace('.data', '.error'));
  const records = useVehicleComparisonSelector(parentKey);
  // The selected vehicles whose record is there. The selector falls back to '' when there are no
  // records, hence the isRecord check before the lookup.
  const known = vehicles.filter((id) => isRecord(records) && records[id]);

  // Loading hides everything else, even records that are already there. After an error with three
  // vehicles, one known record gives the failure line and the rows, none gives the failure line
  // alone, and three give the rows without the line.
  const content = isLoading ? (
    <ActivityIndicator size="small" color={colors.primary} style={styles.spinner} />
  ) : (
    <>
      {/* Without it, a vehicle whose figures failed to load would seem to have none. */}
      {Boolean(error) && known.length < vehicles.length && (
        <FailureLine onTryAgain={onTryAgain} style={styles.failure} />
      )}
      {(!error || known.length > 0) &&
        data.map((item, place) => (
          <SubSectionView key={item.key} item={item} place={place} parentKey={parentKey} />
        ))}
    </>
  );

  // The content's elements are created in any case, but a closed section does not mount them, so
  // none of its cells subscribes to the store.
  return (
    <View role="group" aria-label={title} style={styles.section}>
      <Pressable role="button" aria-expanded={isExpanded} style={styles.heading} onPress={onToggle}>
        <Typography semiBold size={16} color={isExpanded ? 'primary' : 'text'}>
          {title}
        </Typography>
        <MaterialCommunityIcons
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          size={24}
          color={colors.muted_text}
        />
      </Pressable>
      {isExpanded && content}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  section: { marginBottom: 6 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
    backgroundColor: colors.white,
  },
  spinner: { padding: 20, backgroundColor: colors.white },
  failure: { padding: 12, backgroundColor: colors.white },
  row: { flexDirection: 'row', gap: COLUMN_GAP },
}));
