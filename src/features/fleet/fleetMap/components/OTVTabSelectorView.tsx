/*
 * Draws two tabs from the two values of one flag and marks the one that equals the current choice.
 * That choice has two possible homes: with `isLocal` it comes in as a prop and goes out through a
 * callback, otherwise it is read from the store and dispatched to it. Only the store's path also
 * starts the filters and the vehicle list afresh.
 */
import { Pressable, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { resetVehicleList } from '@/features/data/vehicle/state/actions/list';
import { initializeFilters } from '@/features/shared/filters/state/filters';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getTabTitle } from '../getTabTitle';

/** The fleet map holds its tab itself; without these the map store does. */
interface Props {
  /**
   * Decides alone which source counts. When it is true the store's tab is ignored, even if the
   * callback is absent, and a press then changes nothing.
   */
  isLocal?: boolean;
  localOTVSelected?: boolean;
  localSetOTVSelected?: (isOTV: boolean) => void;
}

/** Chooses between the vehicles that a dealer has sold and those of others in its area. */
export function OTVTabSelectorView({
  isLocal = false,
  localOTVSelected = false,
  localSetOTVSelected,
}: Props) {
  const dispatch = useDispatch();
  const styles = useStyles();
  // Called in both modes, because hooks can't be conditional; the local mode leaves the results
  // unused.
  const { OTVSelected, dispatchFilter } = useOTVTabSelected();
  const chosen = isLocal ? localOTVSelected : OTVSelected;

  const choose = (otv: boolean) => {
    // Returns before the dispatches, so that a local tab leaves the store's filters and vehicle
    // list alone.
    if (isLocal) return localSetOTVSelected?.(otv);
    dispatchFilter({ otv });
    dispatch(initializeFilters({}));
    dispatch(resetVehicleList());
  };

  return (
    <View accessibilityRole="tablist" style={[styles.bar, !isLocal && styles.inList]}>
      {[false, true].map((otv) => (
        <Pressable
          key={String(otv)}
          accessibilityRole="tab"
          aria-selected={otv === chosen}
          onPress={() => choose(otv)}
          style={[styles.tab, otv === chosen && styles.chosen]}
        >
          <Typography
            size={15}
            numberOfLines={1}
            semiBold={otv === chosen}
            color={otv === chosen ? 'white' : 'inactiveTabColor'}
          >
            {getTabTitle(otv)}
          </Typography>
        </Pressable>
      ))}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: { flexDirection: 'row', height: 40, overflow: 'hidden', backgroundColor: colors.greySearchColor },
  inList: { marginHorizontal: 10, borderRadius: 10 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: colors.primary },
}));
