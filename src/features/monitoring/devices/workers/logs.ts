/*
 * Fetches raw messages and attach or detach logs when the slice's request actions ask for them,
 * and reports back with its success or failure actions. In both workers `signal` comes after the
 * payload, so it wins over one in the options.
 */
import { latest } from '@/core/store/workers';
import { failureText } from '@/features/data/vehicle/failureText';
import { getAttachDetachLogsAPI, getIdeviceRawLogsAPI } from '../api/logs';
import { ideviceActions as actions } from '../state/ideviceSlice';

export const getIdeviceRawLogsSaga = latest(
  actions.getIdeviceRawLogs,
  async ({ payload }, { dispatch, signal }) => {
    try {
      const { logs, last_evaluated_key } = await getIdeviceRawLogsAPI({ ...payload, signal });
      // Only a missing key ends the paging: a `t` of 0 still gives `hasMore` true, which a plain
      // truth test would not.
      const lastEvaluatedKey = last_evaluated_key?.t ?? null;
      dispatch(
        actions.getIdeviceRawLogsSuccess({
          logs: logs ?? [],
          hasMore: lastEvaluatedKey !== null,
          lastEvaluatedKey,
          append: payload.append,
        }),
      );
    } catch (failure) {
      dispatch(actions.getIdeviceRawLogsFailed(failureText(failure, 'Some error occured')));
    }
  },
);

export const getAttachDetachLogsSaga = latest(
  actions.getAttachDetachLogs,
  async ({ payload }, { dispatch, signal }) => {
    try {
      dispatch(actions.getAttachDetachLogsSuccess(await getAttachDetachLogsAPI({ ...payload, signal })));
    } catch (error) {
      dispatch(actions.getAttachDetachLogsFailed({ error }));
    }
  },
);
