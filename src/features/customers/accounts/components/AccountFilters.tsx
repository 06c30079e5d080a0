import { useEffect } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { useToggleAccountRefresh } from '@/features/customers/visits/hooks/useToggleAccountRefresh';
import { debouncedAccountList } from '@/features/data/accountList/state/accountList';
import { ListSearch } from '@/features/shared/filters/components/ListSearch';
import { useTranslation } from '@/i18n';
import { SearchField } from '@/ui/controls/SearchField';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useAccountSearchQuery } from '../hooks/useAccountSearchQuery';
import { ListComponent } from './ListComponent';

const BY_VEHICLE = { searchByVehicle: true };

const searchFor = (text: string) => debouncedAccountList({ query: text.trim(), getCheckedInUser: true });

/** Searches the accounts by name, or by one of their vehicles. */
export function AccountFilters() {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useDispatch();
  const { searchQuery, setSearchQuery } = useAccountSearchQuery();
  const { refreshAccounts } = useToggleAccountRefresh();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a flip of the flag repeats the search
  useEffect(() => {
    if (searchQuery) dispatch(searchFor(searchQuery));
  }, [dispatch, searchQuery, refreshAccounts]);

  const changeText = (text: string) => {
    setSearchQuery(text);
    if (!text) dispatch(searchFor(''));
  };

  return (
    <View style={styles.row}>
      <SearchField
        value={searchQuery}
        placeholder={`${withOneCapital(t('search accounts'))}...`}
        onChangeText={changeText}
        style={styles.field}
      />
      <ListSearch
        searchFilter="accounts"
        searchParams={BY_VEHICLE}
        searchPlaceholder={t('Search VIN/Plate/Chassis Number')}
        AnchorElement={FiltersChip}
        ListItemComponent={ListComponent}
      />
    </View>
  );
}

function FiltersChip({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <TouchableRipple
      borderless
      role="button"
      aria-label={t('Search Vehicle')}
      style={styles.chip}
      onPress={onPress}
    >
      <>
        <Icon source="truck-outline" size={18} color={colors.primary} />
        <Typography translate size={14} color="primary" numberOfLines={1} style={styles.chipText}>
          Search Vehicle
        </Typography>
      </>
    </TouchableRipple>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: colors.background,
  },
  field: { flex: 1 },
  chip: {
    maxWidth: 130,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.primary,
  },
  chipText: { flexShrink: 1 },
}));
