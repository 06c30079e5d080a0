/*
 * Connects the search field to the text and state selection that the list's context holds. Text
 * arrives either from typing or from the route's params, and only typing empties the loaded list.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { resetVehicleList } from '@/features/data/vehicle/state/actions/list';
import { useListRouteParams } from '@/features/fleet/vehicleList/hooks/useListRouteParams';
import { useTranslation } from '@/i18n';
import { SearchField } from '@/ui/controls/SearchField';
import { startCase } from '@/ui/text/textCase';
import { useVehicleListContext } from '../VehicleListContext';

/** Typing searches among all states; a text that is cleared, or that another screen hands over, leaves the chips alone. */
export function SearchBar() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const params = useListRouteParams();
  const { searchText, setSearchText, setState } = useVehicleListContext();

  // Runs when the params change, not on each render, so what is typed afterwards isn't
  // overwritten. A request to clear wins over a text given with it, and an empty text is ignored.
  useEffect(() => {
    if (params?.clearPreviousSearch) setSearchText('');
    else if (params?.searchText) setSearchText(params.searchText);
  }, [params, setSearchText]);

  const search = (text: string) => {
    setSearchText(text);
    dispatch(resetVehicleList());
    setState(['ALL']);
  };

  return (
    <SearchField
      value={searchText}
      placeholder={startCase(t('search vehicle'))}
      onChangeText={search}
      onClear={() => setSearchText('')}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
