/*
 * Offers a checkbox that selects everything and a field that edits the search text, both kept in
 * the store. Ticking merges the current ids into the selection; unticking empties the selection
 * altogether.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentData, useSearchText, useSelectedIds } from '@/features/customers/payments/hooks/selection';
import { isAllSelected, withAllSelected } from '@/features/customers/payments/renewal/selection';
import { CheckBox } from '@/ui/controls/CheckBox';
import { SearchField } from '@/ui/controls/SearchField';

export function SelectAndSearchBar() {
  const { selectedIds, setSelectedIds } = useSelectedIds();
  // These ids come with the loaded result, not from the filtered list, so "Select All" also covers
  // items that the search hides. With no ids the checkbox is disabled.
  const { currentDataIds } = useCurrentData();
  const { searchText, setSearchText } = useSearchText();
  return (
    <View style={styles.row}>
      <View>
        <CheckBox
          title="Select All"
          value={isAllSelected(selectedIds, currentDataIds)}
          disabled={currentDataIds.length === 0}
          onValueChange={(isTicked) =>
            setSelectedIds(isTicked ? withAllSelected(selectedIds, currentDataIds) : [])
          }
        />
      </View>
      <SearchField
        placeholder="Search Vehicle"
        value={searchText}
        onChangeText={setSearchText}
        style={styles.search}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 12,
    paddingTop: 4,
    paddingBottom: 10,
  },
  search: { flex: 1 },
});
