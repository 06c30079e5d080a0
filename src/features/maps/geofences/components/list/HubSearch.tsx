/*
 * A search field that keeps no text of its own: value and setter come from the search context, so
 * whatever else reads that context sees each keystroke. It has to be rendered under
 * HubsListHelper, or the context hook throws.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { SearchField } from '@/ui/controls/SearchField';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useHubSearchContext } from './HubsListHelper';

export function HubSearch() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { searchText, setSearchText } = useHubSearchContext();
  return (
    <View style={styles.bar}>
      <SearchField
        value={searchText}
        onChangeText={setSearchText}
        placeholder={withOneCapital(t('search geofence'))}
      />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: { paddingHorizontal: 12, paddingVertical: 8, backgroundColor: colors.background },
}));
