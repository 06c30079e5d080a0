/*
 * Lists the geofences as cards, narrowed by the text of the search context. The records come
 * through useGeofences, findByName filters them, and the store's loading and error values decide
 * between placeholders and the empty state. Pulling to refresh and trying again after a failure
 * dispatch the same reload. It has to be rendered under HubsListHelper.
 */
import { useDeferredValue, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { findByName } from '@/features/maps/geofences/findByName';
import { useGeofences } from '@/features/maps/geofences/hooks/useGeofences';
import { useAnimatedFABScroll } from '@/ui/controls/AnimatedFABProvider';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { type ListHandle, ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { HubCard } from './HubCard';
import { HubCardPlaceholder } from './HubCardPlaceholder';
import { useHubSearchContext } from './HubsListHelper';

export function HubsList() {
  const dispatch = useDispatch();
  const list = useRef<ListHandle<GeofenceRecord>>(null);
  const onScroll = useAnimatedFABScroll();
  const geofences = useGeofences();
  // Trimmed, so that spaces alone count as no search. Deferred, so that typing stays responsive:
  // for a moment the cards may still match the former text.
  const searchText = useDeferredValue(useHubSearchContext().searchText.trim());
  const loading = useStateAtPath('geofence.loading');
  const loaded = useStateAtPath('geofence.loaded');
  // Tells the two kinds of empty list apart: only after an error does the empty state get a way to
  // try again.
  const hasFailed = Boolean(useStateAtPath('geofence.error'));
  const reload = () => void dispatch(getGeofenceList());

  // Acts when loaded changes to a truthy value. A reload that leaves it truthy throughout doesn't
  // move the list.
  useEffect(() => {
    if (loaded) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [loaded]);

  return (
    <ListWithPlaceholder
      ref={list}
      testID="hubs-list"
      data={findByName(geofences, searchText)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <HubCard hub={item} />}
      loading={loading}
      placeholder={<HubCardPlaceholder />}
      placeholderCount={8}
      ListEmptyComponent={
        loading ? undefined : (
          <EmptyStateInfographic
            hasFailed={hasFailed}
            title="no geofences found"
            subtitle=" "
            onTryAgain={hasFailed ? reload : undefined}
          />
        )
      }
      contentContainerStyle={styles.content}
      onScroll={onScroll}
      onRefresh={reload}
    />
  );
}

/** The room below keeps the last card clear of the button. */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 80 } });
