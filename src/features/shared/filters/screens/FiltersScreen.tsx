import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { predefinedFilters } from '../catalogue/predefinedFilters';
import { AppliedFiltersBar } from '../components/AppliedFiltersBar';
import { FilterFooter } from '../components/FilterFooter';
import { FiltersListView } from '../components/FiltersListView';
import { FilterTabs } from '../components/FilterTabs';
import { createFilterModule } from '../module';
import { rehydrateTentativeFilters, setCurrentCategory } from '../state/tentativeFilters';

/** Edits a copy of the shared filters, which takes their place on "apply". */
export function FiltersScreen() {
  return (
    <ModuleLoader modules={[createFilterModule()]}>
      <FilterEditor />
    </ModuleLoader>
  );
}

function FilterEditor() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParamList, 'FiltersScreen'>>();
  const { t } = useTranslation();
  const styles = useStyles();
  const category = useStateAtPath('tentativeFilters.currentCategory');

  const entries = predefinedFilters().filter(({ name }) => params?.filters.includes(name));
  const firstName = entries[0]?.name;
  const entry = entries.find(({ name }) => name === category);

  // Before the first picture, which would else show the choices that the last visit dropped.
  useLayoutEffect(() => {
    dispatch(rehydrateTentativeFilters());
    if (firstName) dispatch(setCurrentCategory(firstName));
  }, [dispatch, firstName]);

  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(setCurrentCategory(''))),
    [navigation, dispatch],
  );

  // A second tap while the screen slides away must not close the one below it.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <View style={styles.screen}>
      <AppBar
        title={withOneCapital(t('filters'))}
        end={<BarButton icon="close" label={t('close')} onPress={close} />}
      />
      <View style={styles.panes}>
        <FilterTabs
          entries={entries}
          current={entry?.name}
          onSelect={(name) => dispatch(setCurrentCategory(name))}
        />
        {/* A list of its own for each kind: after a failed load, the options of another kind must not stay. */}
        {entry && <FiltersListView key={entry.name} entry={entry} />}
      </View>
      <AppliedFiltersBar tentative />
      <FilterFooter />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
  panes: { flex: 1, flexDirection: 'row' },
}));
