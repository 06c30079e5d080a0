import { asFailure } from '@/core/http/failure';
import { createDriver } from '@/features/data/drivers/state/visionDriver';
import { saveDriver } from '@/features/data/drivers/workers/visionDriver';
import { showNativeAlert } from '@/platform/alert';
import { useSave } from '@/ui/controls/useSave';

/** Saves the stored form as it is now, and tells why a save has failed. */
export function useDriverSave(onSaved: () => void, options?: Parameters<typeof createDriver>[0]) {
  const { isSending, send } = useSave(saveDriver);
  const onError = (failure: unknown) =>
    showNativeAlert('Error', asFailure(failure).message || "Couldn't create driver", [{ text: 'OK' }]);
  return { isSaving: isSending, save: () => void send(createDriver(options)).then(onSaved, onError) };
}
