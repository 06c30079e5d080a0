import { buildConfig } from '@/core/env/buildConfig';
import { sendRequest } from '@/core/http/client';
import { dropNulls } from '@/core/http/dropNulls';
import { withQuery } from '@/core/http/query';
import type { PlacePrediction } from '../types';

/** These come with HTTP status 200 too, and without a prediction. */
const FAILURES = ['REQUEST_DENIED', 'OVER_QUERY_LIMIT', 'UNKNOWN_ERROR'];

/** Asks the maps platform, a foreign host: neither the session's token nor the app's headers go along. */
export async function getPlacesList(input: string, key: string) {
  const { data } = await sendRequest<{ predictions?: (PlacePrediction | null)[] | null; status?: string }>({
    method: 'GET',
    url: withQuery(`${buildConfig.MAPS_API_URL}maps/api/place/autocomplete/json`, {
      input,
      inputtype: 'textquery',
      key,
    }),
  });
  if (data.status && FAILURES.includes(data.status))
    throw new Error(`The place search failed: ${data.status}`);
  return { ...data, predictions: dropNulls(data.predictions) };
}
