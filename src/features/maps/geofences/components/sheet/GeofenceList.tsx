/*
 * The table inside the sheet: a title with a search field, the column titles, and a row for each
 * geofence that findByName lets through. Records, loading and error come from the store, whereas
 * the search text is local and goes when the component unmounts. Focusing the field and pressing a
 * row's link are passed up through onSearchFocus and onView, so that the parent decides what the
 * sheet and the map do.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { findByName } from '@/features/maps/geofences/findByName';
import { getAllGeofences } from '@/features/maps/geofences/state/selectors';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { SearchField } from '@/ui/controls/SearchField';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { inBoundaries } from '@/ui/lists/RowBoundary';
import { RowSkeleton } from '@/ui/placeholders/RowSkeleton';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { GeofenceRow, GeofenceTableHeader, ROW_HEIGHT } from './GeofenceRow';

/**
 * Spares the list from measuring its rows: with a height of 48, row 10 begins at 480. This holds
 * only while each row is exactly ROW_HEIGHT tall and nothing stands above the rows inside the
 * list; the column titles are rendered outside it.
 */
const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: index * ROW_HEIGHT,
});

interface Props {
  onSearchFocus: () => void;
  onView: (geofence: GeofenceRecord) => void;
}

export function GeofenceList({ onSearchFocus, onView }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const geofences = useSelector(getAllGeofences);
  const loading = useStateAtPath('geofence.loading');
  const error = useStateAtPath('geofence.error');
  const [searchText, setSearchText] = useState('');
  // The field shows searchText at once, while the filtering may lag behind, so that typing needn't
  // wait for the rows.
  const searched = useDeferredValue(searchText);
  const rows = findByName(geofences, searched);
  // Looks at the stored geofences and not at the rows, so a search without matches is no failure.
  // With five stored records and an error, the old rows stay under their titles. While a new
  // attempt loads it is false, and the skeleton takes the place of the failure line.
  const hasFailed = Boolean(error) && !loading && geofences.length === 0;

  return (
    <>
      <View style={styles.header}>
        <Typography translatable capitalize semiBold size={18} accessibilityRole="header">
          hubs
        </Typography>
        <SearchField
          value={searchText}
          placeholder={withOneCapital(t('search hubs'))}
          onChangeText={setSearchText}
          onFocus={onSearchFocus}
        />
      </View>
      {/* In the lowered sheet there is no room for more than this line. */}
      {hasFailed ? <FailureLine onTryAgain={() => dispatch(getGeofenceList())} /> : <GeofenceTableHeader />}
      <BottomSheetFlatList<GeofenceRecord>
        data={rows}
        keyExtractor={({ id }) => id}
        renderItem={inBoundaries(({ item }) => <GeofenceRow geofence={item} onView={onView} />)}
        getItemLayout={getItemLayout}
        windowSize={3}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          loading ? (
            <RowSkeleton />
          ) : hasFailed ? undefined : (
            <AlertBox type="warning" text="no hubs available" />
          )
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ header: { gap: 6, paddingHorizontal: 16 } });
