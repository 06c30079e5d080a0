/*
 * Shows one figure in a card, the fuel thefts of the current account in the given period. The
 * config takes its account from the same filters object that the widget gets, so query and filters
 * can't name different accounts.
 */
import { StyleSheet } from 'react-native';
import { useOverviewFilters } from '@/features/customers/accountOverview/hooks/useOverviewFilters';
import type { Period } from '@/features/customers/accountOverview/periods';
import { getFuelTheftCountConfig } from '@/features/customers/accountOverview/queries/performance';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { OverviewCard } from '../OverviewCard';

export function FuelTheftCount({ time }: { time: Period }) {
  const filters = useOverviewFilters(time);
  return (
    <OverviewCard testID="fuel-thefts" style={styles.card}>
      <Widget config={getFuelTheftCountConfig(filters.currentAccountId)} filters={filters} />
    </OverviewCard>
  );
}

// A widget's title brings its own margin.
const styles = StyleSheet.create({ card: { padding: 2 } });
