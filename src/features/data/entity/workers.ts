import { latest, type Run } from '@/core/store/workers';
import { getEntityDetailsAPI, getEntityDetailsByTokenAPI } from './api/entityDetails';
import {
  getEntityDetails,
  getEntityDetailsByToken,
  getEntityDetailsFailed,
  getEntityDetailsSuccess,
} from './state/entity';

async function storeEntity(request: ReturnType<typeof getEntityDetailsAPI>, { dispatch }: Run) {
  try {
    const entity = (await request).result;
    if (!entity?.entity_id) throw new Error('The answer holds no entity');
    dispatch(getEntityDetailsSuccess({ [entity.entity_id]: entity }));
    return entity;
  } catch (error) {
    dispatch(getEntityDetailsFailed(error));
    return undefined;
  }
}

export const entityWorkers = [
  latest(getEntityDetailsByToken, async ({ payload: { token, isOrtex, onEntity } }, run) => {
    const entity = await storeEntity(
      getEntityDetailsByTokenAPI({ tempToken: token, isOrtex, signal: run.signal }),
      run,
    );
    if (!run.isOver()) onEntity?.(entity);
  }),
  latest(getEntityDetails, ({ payload: { entityId, entityType, options } }, run) =>
    storeEntity(getEntityDetailsAPI({ entityId, entityType, ...options, signal: run.signal }), run),
  ),
];
