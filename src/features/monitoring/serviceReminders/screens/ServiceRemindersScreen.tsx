import { useState } from 'react';
import { View } from 'react-native';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { AppliedFiltersBar } from '@/features/shared/filters/components/AppliedFiltersBar';
import { FilterFAB } from '@/features/shared/filters/components/FilterFAB';
import { createFilterModule } from '@/features/shared/filters/module';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { FiltersBar } from '../components/FiltersBar';
import { RemindersList } from '../components/RemindersList';
import { useReminderFilters } from '../hooks/useReminderFilters';
import { createServiceReminderModule } from '../module';
import type { StatusSelection } from '../statuses';

export function ServiceRemindersScreen() {
  const styles = useStyles();
  const { areFiltersApplied } = useReminderFilters();
  return (
    <ModuleLoader modules={[createServiceReminderModule(), createFilterModule()]}>
      <View style={styles.screen}>
        <RemindersContent />
        <AppliedFiltersBar />
        <FilterFAB filters={['vehicles', 'groups']} fabStyle={areFiltersApplied && styles.raised} />
      </View>
    </ModuleLoader>
  );
}

function RemindersContent() {
  const [filters, setFilters] = useState<StatusSelection['filters']>([]);
  return (
    <>
      <FiltersBar filters={filters} setFilters={setFilters} />
      <RemindersList filters={filters} setFilters={setFilters} />
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.lightBackground },
  raised: { bottom: 60 },
}));
