import { View } from 'react-native';
import { getConfig } from '@/core/config/configStore';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createFilterModule } from '@/features/shared/filters/module';
import { createWidgetsModule } from '@/features/shared/widgets/module';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { ActivityList } from '../components/history/ActivityList';
import { BottomDateBar } from '../components/history/BottomDateBar';
import { userActivityWidgetId } from '../userActivityQuery';

const FILTERS = ['accounts', 'int-users'] as const;

const createModules = () => [
  createFilterModule({ currentAccountId: getConfig().accountId }),
  createWidgetsModule(),
];

/** The visits that the operator's staff have paid to customers. */
export function CheckinActivity() {
  const styles = useStyles();
  return (
    <ModuleLoader modules={createModules}>
      <View style={styles.screen}>
        <ActivityList />
        <BottomDateBar widgetKey={userActivityWidgetId} futureDisabled filters={FILTERS} />
      </View>
    </ModuleLoader>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.lightBackground },
}));
