import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { asFailure } from '@/core/http/failure';
import { createDriver, resetCreateDriver } from '@/features/data/drivers/state/visionDriver';
import { saveDriver } from '@/features/data/drivers/workers/visionDriver';
import { useTranslation } from '@/i18n';
import { showNativeAlert } from '@/platform/alert';
import { useSave } from '@/ui/controls/useSave';

/** Saves the stored form as it is now, and tells why a save has failed. */
export function useDriverSave(onSaved: () => void, options?: Parameters<typeof createDriver>[0]) {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const { isSending, mustWait, send } = useSave(saveDriver);
  // Whoever leaves this step in mid-save goes on with the form, or with another driver's: the answer must change neither.
  useEffect(
    () => () => {
      if (saveDriver.isBusy()) dispatch(resetCreateDriver());
    },
    [dispatch],
  );
  const onError = (failure: unknown) =>
    showNativeAlert(t('Error'), t(asFailure(failure).message || "Couldn't create driver"), [{ text: 'OK' }]);
  return {
    isSaving: isSending,
    mustWait,
    save: () => void send(createDriver(options)).then(onSaved, onError),
  };
}
