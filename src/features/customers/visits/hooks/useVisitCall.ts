/*
 * Turns a press into a check-in or check-out request. Mounting asks for the position; checkIn and
 * checkOut then build a body from it and the current time, and send adds the account, the user and
 * the error handler before it dispatches. The outcome comes back through onSuccess or showFailure,
 * while isLoading is read from the store and so is the same for every user of this hook.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { asFailure } from '@/core/http/failure';
import { useAccountConfigValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useGetLocation } from '@/features/shared/location/hooks/useGetLocation';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { checkin } from '../state/amCheckin';
import type { CheckinRequest, VisitType } from '../types';
import { useVisitorId } from './useIsCurrentUserCheckedIn';

type OnSuccess = CheckinRequest['onSuccess'];

/** Asks for the phone's position, and checks in or out with it. Until it is known, a press sends nothing and asks again. */
export function useVisitCall(accountId: string | null | undefined) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const userId = useVisitorId();
  const name = useAccountConfigValue('display_name', accountId);
  const isLoading = useStateAtPath('amCheckin.loading') ?? false;
  const { location, geoError, getLocation } = useGetLocation();
  const locate = useEffectEvent(getLocation);
  // The effect event lets the list of dependencies stay empty, so this runs at mount and not
  // whenever getLocation is a new function. With `void` the effect returns nothing that React
  // could take for a cleanup.
  useEffect(() => void locate(), []);

  const showFailure = (failure: unknown) => {
    // The failure's own message is shown only if it is a string with content; otherwise the
    // general text is.
    const reason = asFailure(failure).status?.msg;
    showSnackbar((typeof reason === 'string' && reason) || t('Something went wrong'), { color: 'danger' });
  };
  const place = location && { lat: location.latitude, lng: location.longitude };
  const placeError = geoError && (geoError.message || 'Error in getting location');
  const send = (request: Pick<CheckinRequest, 'type' | 'body' | 'onSuccess'>) => {
    // Without an account or a user nothing is dispatched, and neither callback runs.
    if (accountId && userId) dispatch(checkin({ ...request, accountId, userId, onError: showFailure }));
  };

  const checkIn = (type: VisitType, onSuccess: OnSuccess) => {
    if (!place) return void getLocation();
    // One reading of the clock fills both start_timestamp and checkin_timestamp, so they can't
    // differ.
    const now = Date.now();
    const additional_data = { checkin_location: place, checkin_timestamp: now };
    send({
      type: 'checkin',
      body: { location: place, start_timestamp: now, additional_data, type },
      onSuccess,
    });
  };
  const checkOut = (onSuccess: OnSuccess) => {
    if (!place) {
      // Unlike the form of a check-in, its dialog has no place to tell this, nor a way to try again.
      if (placeError) showSnackbar(placeError, { color: 'danger' });
      void getLocation();
      return;
    }
    const now = Date.now();
    const additional_data = { checkout_location: place, checkout_timestamp: now };
    send({ type: 'checkout', body: { location: place, end_timestamp: now, additional_data }, onSuccess });
  };

  // A missing or blank name becomes an empty string, which the check-in form shows as '--'.
  const accountName = typeof name === 'string' ? name.trim() : '';
  return { accountName, isLoading, location, placeError, getLocation, checkIn, checkOut };
}
