/*
 * Offers geofences in a searchable picker for several choices. `useGeoHook` brings the list, the
 * search and the retry, while the chosen items belong to the caller and change through
 * `onChangeItem`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useGeoHook } from '@/features/monitoring/notifications/hooks/useGeoHook';
import { resetLoaded } from '@/features/monitoring/notifications/state/alertGeofence';
import type { GeofenceOption } from '@/features/monitoring/notifications/types';
import { FilterChip } from '@/features/shared/filters/components/FilterChip';
import { useTranslation } from '@/i18n';
import { ChipsMultiSelect } from '@/ui/controls/ChipsMultiSelect';
import { startCase, withOneCapital } from '@/ui/text/textCase';

interface Props {
  value: readonly GeofenceOption[];
  disable: boolean;
  AllSelected: boolean;
  onChangeItem: (chosen: GeofenceOption[]) => void;
}

/** Picks several of the account's geofences. */
export function HubListDropDown({ disable, ...choice }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { listOfHub, toAPi, loading, loaded, onTryAgain } = useGeoHook();
  // A search empties the store's list; this copy stands until the next answer.
  const [options, setOptions] = useState(listOfHub);

  // As an effect event it reads the newest list without making the list a dependency. The effect
  // runs when `loaded` changes, so the flag is reset here for the next answer to set it off again.
  const takeAnswer = useEffectEvent(() => {
    setOptions(listOfHub);
    dispatch(resetLoaded());
  });
  useEffect(() => {
    if (loaded) takeAnswer();
  }, [loaded]);

  // The loading state shows only while there are no options; a later search leaves the present
  // ones in place.
  return (
    <ChipsMultiSelect
      {...choice}
      items={options}
      loading={loading && options.length === 0}
      disabled={disable}
      searchable
      placeholder={startCase(t('select geofence'))}
      searchablePlaceholder={withOneCapital(t('search hub name'))}
      onSearch={toAPi}
      onTryAgain={onTryAgain}
      Chip={FilterChip}
    />
  );
}
