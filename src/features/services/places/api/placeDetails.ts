import { buildConfig } from '@/core/env/buildConfig';
import { sendRequest } from '@/core/http/client';
import { withQuery } from '@/core/http/query';
import type { PlaceDetails, PlaceRequest } from '../types';

/** Asks the maps platform, a foreign host: neither the session's token nor the app's headers go along. */
export async function getPlacesList({ placeId, googleApiKey }: PlaceRequest) {
  const { data } = await sendRequest<{ result?: PlaceDetails }>({
    method: 'GET',
    url: withQuery(`${buildConfig.MAPS_API_URL}maps/api/place/details/json`, {
      place_id: placeId,
      fields: 'geometry,name,formatted_address',
      key: googleApiKey,
    }),
  });
  return data;
}
