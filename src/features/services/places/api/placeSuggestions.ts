import { buildConfig } from '@/core/env/buildConfig';
import { sendRequest } from '@/core/http/client';
import { withQuery } from '@/core/http/query';
import type { PlacePrediction } from '../types';

/** Asks the maps platform, a foreign host: neither the session's token nor the app's headers go along. */
export async function getPlacesList(input: string, key: string) {
  const { data } = await sendRequest<{ predictions?: PlacePrediction[] }>({
    method: 'GET',
    url: withQuery(`${buildConfig.MAPS_API_URL}maps/api/place/autocomplete/json`, {
      input,
      inputtype: 'textquery',
      key,
    }),
  });
  return data;
}
