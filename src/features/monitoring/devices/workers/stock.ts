/*
 * Loads a page of devices on request and hands it to the reducer in normalised form. Missing
 * `idevices` become an empty array before that, and a failure is passed on as caught.
 */
import { normalizeIdevice } from '@/core/store/normalise';
import { latest } from '@/core/store/workers';
import { getIdeviceListAPI } from '../api/getIdeviceList';
import { getIdeviceList, getIdeviceListFailed, getIdeviceListSuccess } from '../state/idevice';
export const getIdeviceListSaga = latest(getIdeviceList, async ({ options }, { dispatch, signal }) => {
  try {
    const answer = await getIdeviceListAPI({ ...options, signal });
    dispatch(getIdeviceListSuccess(normalizeIdevice({ ...answer, idevices: answer.idevices ?? [] })));
  } catch (failure) {
    dispatch(getIdeviceListFailed(failure));
  }
});
