/*
 * Shows the daily engagement widget for the overview's chosen time. The time goes from the context
 * through useOverviewFilters, whose result serves twice: its account id builds the config, and the
 * whole object filters the widget.
 */
import { StyleSheet } from 'react-native';
import { useAMContext } from '@/features/customers/accountOverview/hooks/useAMContext';
import { useOverviewFilters } from '@/features/customers/accountOverview/hooks/useOverviewFilters';
import { getDailyEngagementConfig } from '@/features/customers/accountOverview/queries/engagement';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { OverviewCard } from '../OverviewCard';

export function DailyEngagement() {
  const filters = useOverviewFilters(useAMContext()?.time);
  return (
    <OverviewCard testID="daily-engagement" title="Daily Engagement Level" style={styles.card}>
      <Widget config={getDailyEngagementConfig(filters.currentAccountId)} filters={filters} />
    </OverviewCard>
  );
}

/**
 * Keeps the card at 280 or more, however little the widget draws.
 */
const styles = StyleSheet.create({ card: { minHeight: 280 } });
