/*
 * Looks up the address of a requested map, downloads it and dispatches the outcome. Through
 * `latest` a newer request supersedes the running one, even when it names another map.
 */
import { latest } from '@/core/store/workers';
import { fetchTopoJson, identifierUrlMapper } from './api/fetchTopoJson';
import { getTopoJsonFromS3, getTopoJsonFromS3Failure, getTopoJsonFromS3Success } from './state/topoJson';

export const getTopoJsonDataFromS3 = latest(
  getTopoJsonFromS3,
  async ({ identifier }, { dispatch, signal }) => {
    const url = identifierUrlMapper.get(identifier);
    if (!url)
      return dispatch(getTopoJsonFromS3Failure(identifier, new Error(`Unknown shapes "${identifier}"`)));
    dispatch(getTopoJsonFromS3Success(identifier, await fetchTopoJson({ url, signal })));
  },
);
