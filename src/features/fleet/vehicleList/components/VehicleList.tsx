/*
 * Draws the fleet screen: a block of tools on top, the scrolling list below it, and a map button
 * and a bar of applied filters after the list. VehicleList only sets up providers, and
 * VehicleListLayout does the work beneath them. One call of useListQuery feeds both consumers: the
 * whole query goes to List and its countOptions go to ConnectedStatesBar, so the cards and the
 * counts on the chips start from the same query.
 */
import { View } from 'react-native';
import { useIsDpfEnabled } from '@/core/access/accountFlags';
import { useOTV } from '@/core/access/territory';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { OTVTabSelectorView } from '@/features/fleet/fleetMap/components/OTVTabSelectorView';
import { AppliedFiltersBar } from '@/features/shared/filters/components/AppliedFiltersBar';
import { FilterFAB } from '@/features/shared/filters/components/FilterFAB';
import { AnimatedFABProvider } from '@/ui/controls/AnimatedFABProvider';
import { Later } from '@/ui/controls/Later';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getFiltersArray } from '../getFiltersArray';
import { useListLookups } from '../hooks/useListLookups';
import { useListQuery } from '../hooks/useListQuery';
import { ConnectedStatesBar } from './chips/ConnectedStatesBar';
import { List } from './List';
import { SortContextProvider } from './SortContext';
import { ClusterMapButton } from './tools/ClusterMapButton';
import { InformationButton } from './tools/InformationButton';
import { SearchBar } from './tools/SearchBar';
import { SortButton } from './tools/SortButton';
import { VehicleProvider } from './VehicleListContext';

/**
 * Kept apart from VehicleList because a hook sees only the providers above the component that
 * calls it. Called in VehicleList itself, these hooks would run outside the three providers it
 * renders.
 */
function VehicleListLayout() {
  const styles = useStyles();
  const query = useListQuery();
  const isDpfEnabled = useIsDpfEnabled();
  const { OTVSelected } = useOTVTabSelected();
  const { isOTVAvailable, isOemAccount, isParentOem } = useOTV();
  // Called for its effect alone, since nothing is returned to the layout. It gets the same
  // OTVSelected that picks the filters below, so both follow the selected tab.
  useListLookups(OTVSelected);

  // Later takes a function, so the elements inside are not created until Later calls it. List
  // stands outside any Later and is part of the first render.
  return (
    <View style={styles.screen}>
      <View style={styles.tools}>
        {isOTVAvailable && <OTVTabSelectorView />}
        <View style={[styles.row, styles.searchRow]}>
          <Later>
            {() => (
              <>
                <SearchBar />
                <FilterFAB
                  buttonType="button"
                  filters={getFiltersArray(OTVSelected, isDpfEnabled, isOemAccount, isParentOem)}
                />
                <SortButton />
              </>
            )}
          </Later>
        </View>
        <View style={styles.row}>
          <Later>
            {() => (
              <>
                <InformationButton />
                <ConnectedStatesBar countOptions={query.countOptions} />
              </>
            )}
          </Later>
        </View>
      </View>
      <List query={query} />
      <Later>
        {() => (
          <>
            <ClusterMapButton />
            <AppliedFiltersBar />
          </>
        )}
      </Later>
    </View>
  );
}

/** The fleet as cards, under the tools that narrow and order it. */
export function VehicleList() {
  // VehicleProvider must stay above the layout: the chips read the selection through
  // useVehicleListContext, which throws without it.
  return (
    <AnimatedFABProvider>
      <VehicleProvider>
        <SortContextProvider>
          <VehicleListLayout />
        </SortContextProvider>
      </VehicleProvider>
    </AnimatedFABProvider>
  );
}

/**
 * Without the OTV tabs the tools block is at least 105 high: 8 + 44 + 4 + 44 + 4, and 1 for the
 * border. The list therefore keeps its place when the tools appear, as long as none is higher than
 * 44.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.lightBackground },
  tools: {
    gap: 4,
    paddingTop: 8,
    paddingBottom: 4,
    borderBottomWidth: 1,
    borderColor: colors.border_color,
    backgroundColor: colors.background,
  },
  // As high as its tools, which come after the first cards.
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  searchRow: { gap: 2, paddingLeft: 12, paddingRight: 6 },
}));
