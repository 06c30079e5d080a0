/*
 * Lays out the alerts screen inside a loader that is handed the modules it depends on. The route's
 * `screenType` is turned into a list of alert types, which goes to the count alone; the list and
 * the bars get no such limit from here. The build decides whether the bottom bar stands above the
 * list or below the filters.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createAccountModule } from '@/features/customers/accounts/module';
import { AppliedFiltersBar } from '@/features/shared/filters/components/AppliedFiltersBar';
import { createFilterModule } from '@/features/shared/filters/module';
import { createWidgetsModule } from '@/features/shared/widgets/module';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { BottomBar } from '../components/BottomBar';
import { AlertCount } from '../components/counts/AlertCount';
import { AlertList } from '../components/list/AlertList';
import { createAlertModule } from '../module';

/**
 * `Partial` makes the lookup's type admit `undefined`, so readers have to allow for no preset:
 * 'health' gives overspeed and stoppage, while an unlisted screen type gives nothing.
 */
const PRESETS: Readonly<Partial<Record<string, readonly string[]>>> = { health: ['overspeed', 'stoppage'] };

/** The types to which the screen's opener has limited it, if any. */
export function useGetAlertTypes() {
  // `params` may be absent, hence the optional chaining before the lookup.
  const { params } = useRoute<RouteProp<RouteParamList, 'AlertsScreen'>>();
  return { alertTypes: PRESETS[params?.screenType ?? ''] };
}

/**
 * Defined outside the component so that the loader gets the same function on each render.
 */
const createModules = () => [
  createAlertModule(),
  createFilterModule(),
  createWidgetsModule(),
  createAccountModule(),
];

export function AlertsScreen() {
  const styles = useStyles();
  const { alertTypes } = useGetAlertTypes();
  return (
    <ModuleLoader modules={createModules}>
      <View style={styles.screen}>
        <AlertCount alertTypes={alertTypes} />
        {/* The foot of that build's screen belongs to its bottom tabs. */}
        {isOrtexBuild && <BottomBar />}
        <AlertList />
        <AppliedFiltersBar style={styles.filters} />
        {!isOrtexBuild && <BottomBar />}
      </View>
    </ModuleLoader>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.greySearchColor },
  filters: { marginTop: 5 },
}));
