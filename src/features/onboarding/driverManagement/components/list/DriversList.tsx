/*
 * Shows either the registered drivers with a search field, or the unverified ones with a count and
 * a switch between list and grid. Both pass their rows from the store to one shared list
 * component. That component calls the paging hook for loading, refreshing and retrying, but takes
 * no rows from it. A search therefore acts through the hook, and its results come back by way of
 * the store.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton, TextInput } from 'react-native-paper';
import { appStorage } from '@/core/storage/appStorage';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useDriverSelectedListType } from '@/features/data/drivers/hooks/useDriverSelectedListType';
import { useDriverCount } from '@/features/onboarding/driverManagement/hooks/useDriverCount';
import { useDriverPages } from '@/features/onboarding/driverManagement/hooks/useDriverPages';
import { useTranslation } from '@/i18n';
import { useAnimatedFABScroll } from '@/ui/controls/AnimatedFABProvider';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { type ListProps, ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { type Display, DriverCard, DriverCardPlaceholder, UnverifiedDriverCard } from './DriverCard';

interface PagesProps<Row> extends Pick<ListProps<Row>, 'renderItem' | 'numColumns'> {
  /**
   * Undefined counts as an empty list.
   */
  rows: readonly Row[] | undefined;
  name?: string;
}

function Pages<Row extends { id: string }>({
  rows = [],
  name = '',
  numColumns = 1,
  renderItem,
}: PagesProps<Row>) {
  // The retry function doubles as the sign of failure: while it is there, the empty state shows a
  // failure instead of an empty result.
  const { loading, refresh, fetchNextPage, tryAgain } = useDriverPages(name);
  const onScroll = useAnimatedFABScroll();
  // An empty list gets no onEndReached, as its end is in view from the start. Neither does a list
  // with a failed page, so that scrolling doesn't repeat the request and the user decides when to
  // retry.
  const isEmpty = rows.length === 0;

  // The number of columns is the key because React Native's FlatList can't change it while
  // mounted. Switching the display thus builds a new list, which starts at the top.
  return (
    <ListWithPlaceholder
      key={numColumns}
      data={rows}
      keyExtractor={({ id }) => id}
      numColumns={numColumns}
      renderItem={renderItem}
      loading={loading}
      placeholder={<DriverCardPlaceholder />}
      onRefresh={refresh}
      onScroll={onScroll}
      onEndReached={isEmpty || tryAgain ? undefined : fetchNextPage}
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.rows}
      onTryAgain={tryAgain}
      ListEmptyComponent={
        loading ? undefined : (
          <EmptyStateInfographic
            hasFailed={Boolean(tryAgain)}
            title="no driver found"
            subtitle=" "
            onTryAgain={tryAgain}
          />
        )
      }
    />
  );
}

function RegisteredDrivers() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  // Each change goes straight to the list as the name to look for. The rows aren't filtered here
  // but shown as the store has them.
  const [searchText, setSearchText] = useState('');
  const drivers = useStateAtPath('visionDriver.drivers.list');
  const label = startCase(t('search drivers'));
  return (
    <>
      <TextInput
        mode="outlined"
        dense
        label={label}
        accessibilityLabel={label}
        value={searchText}
        onChangeText={setSearchText}
        autoComplete="off"
        autoCorrect={false}
        outlineColor={colors.disabled}
        right={
          searchText ? (
            <TextInput.Icon icon="close" accessibilityLabel={t('clear')} onPress={() => setSearchText('')} />
          ) : (
            <TextInput.Icon icon="magnify" accessibilityLabel={t('search')} />
          )
        }
        style={[styles.search, { backgroundColor: colors.background }]}
      />
      <Pages rows={drivers} name={searchText} renderItem={({ item }) => <DriverCard driver={item} />} />
    </>
  );
}

/** List or grid, as the device remembers it. */
function useDisplay() {
  // Undefined means that nothing has been chosen or read yet. The list is shown meanwhile.
  const [display, setDisplay] = useState<Display>();

  useEffect(() => {
    async function setListViewFromLocalStorage() {
      const stored = await appStorage.getItem(STORAGE_KEYS.UNVERIFIED_DRIVERS_VIEW_TYPE);
      // Reading takes time, and the user may have tapped the switch by then; a choice already made
      // wins over the stored one. Other stored values are ignored, and a failed read leaves the
      // list.
      if (stored === 'list' || stored === 'grid') setDisplay((chosen) => chosen ?? stored);
    }
    setListViewFromLocalStorage().catch(() => {});
  }, []);

  // While the display is undefined this gives grid, which fits the list that is returned as the
  // default.
  const other: Display = display === 'grid' ? 'list' : 'grid';
  const switchDisplay = () => {
    // The screen changes at once and doesn't wait for the storage. If writing fails, the choice
    // still holds until the component unmounts.
    setDisplay(other);
    appStorage.setItem(STORAGE_KEYS.UNVERIFIED_DRIVERS_VIEW_TYPE, other).catch(() => {});
  };
  return { display: display ?? 'list', other, switchDisplay };
}

/**
 * Cards with an even index stand in the left column and have their neighbour on the right, so the
 * indexes 0, 1, 2 give right, left, right. In the list display the card makes no use of it.
 */
function Sightings() {
  const { t } = useTranslation();
  const { display, other, switchDisplay } = useDisplay();
  // Undefined leaves the number out of the title, whereas a count of 0 is shown as (0).
  const { count } = useDriverCount({ type: 'unverified' });
  const sightings = useStateAtPath('unverifiedDriversList.data.drivers');
  return (
    <>
      <View style={styles.titleRow}>
        <Typography
          semiBold
          size={18}
        >{`${t('Unverified Drivers')} ${count === undefined ? '' : `(${count})`}`}</Typography>
        <IconButton
          icon={`view-${other}`}
          size={28}
          accessibilityLabel={t(`Show as ${other}`)}
          onPress={switchDisplay}
        />
      </View>
      <Pages
        rows={sightings}
        numColumns={display === 'grid' ? 2 : 1}
        renderItem={({ item, index }) => (
          <UnverifiedDriverCard
            unverifiedDriver={item}
            display={display}
            position={index % 2 ? 'left' : 'right'}
          />
        )}
      />
    </>
  );
}

export function DriversList() {
  // The two are separate components, so changing the list type unmounts one of them, and a search
  // text typed before is gone.
  return useDriverSelectedListType().isUnverifiedList ? <Sightings /> : <RegisteredDrivers />;
}

/**
 * The flexGrow on the rows lets the content fill the height of the list even when there are few
 * rows or none.
 */
const styles = StyleSheet.create({
  search: { marginHorizontal: 12, marginBottom: 8 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 12 },
  rows: { flexGrow: 1, paddingBottom: 76 },
});
