import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { buildConfig } from '@/core/env/buildConfig';
import type { AppState } from '@/core/store/appState';
import { getPlaceById } from '@/features/services/places/state/googlePlaces';
import { useTranslation } from '@/i18n';
import type { Coordinate } from '@/platform/map/types';
import { showSnackbar } from '@/ui/controls/snackbar';
import { setSearchedPlace, setSearchedPlaceName } from '../state/newGeofence';
import { useEditorValue } from './useEditorValue';

interface Choice {
  placeId: string;
  /** The typed coordinates that it replaces. */
  instead: Coordinate | null;
}

/** Returns a function that looks a suggested place up and puts it into the editor once its coordinates are known. */
export function useChosenPlace(): (placeId?: string) => void {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const typed = useEditorValue('latlngInput').latlngValue;
  // A new record at each choice: the same place once more counts too, as coordinates may have been typed since.
  const [choice, setChoice] = useState<Choice>();
  const place = useSelector(
    (state: AppState) => choice && state['google-places']?.hashedPlaces[choice.placeId],
  );
  const { lat, lng } = place?.geometry?.location ?? {};
  const address = place?.formatted_address ?? '';

  const take = useEffectEvent((coordinate: Coordinate, name: string) => {
    // Coordinates that were typed during the look-up are the newer choice.
    if (choice?.instead !== typed) return;
    dispatch(setSearchedPlace(coordinate));
    dispatch(setSearchedPlaceName(name));
  });
  useEffect(() => {
    if (choice && lat && lng) take({ latitude: lat, longitude: lng }, address);
  }, [choice, lat, lng, address]);

  const hasFailed = useSelector(({ 'google-places': places }: AppState) =>
    Boolean(choice && !place && places && !places.placeLoading && !places.placeLoaded),
  );
  const tellFailure = useEffectEvent(() => showSnackbar(t('something went wrong'), { color: 'error' }));
  useEffect(() => {
    if (hasFailed) tellFailure();
  }, [hasFailed]);

  return (placeId) => {
    if (!placeId) return;
    setChoice({ placeId, instead: typed });
    dispatch(getPlaceById({ placeId, googleApiKey: buildConfig.MAPS_API_KEY }));
  };
}
