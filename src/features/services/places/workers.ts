import { latest } from '@/core/store/workers';
import { getPlacesList } from './api/placeDetails';
import { getPlaceById, getPlaceByIdFailed, getPlaceByIdSuccess } from './state/googlePlaces';

export const placeByIdWatcher = latest(getPlaceById, async ({ payload }, { dispatch }) => {
  try {
    const answer = await getPlacesList(payload);
    // A refused key and an unknown place come with HTTP status 200 too.
    if (!answer.result) throw answer;
    dispatch(getPlaceByIdSuccess({ placeId: payload.placeId, ...answer.result }));
  } catch (failure) {
    dispatch(getPlaceByIdFailed(failure));
  }
});
