import { latest } from '@/core/store/workers';
import { getAccountConfigAPI } from '@/features/customers/accounts/api/accountConfig';
import { getGeofenceListAPI } from '@/features/data/geofenceList/api/geofenceList';
import { getUsersByIds } from '@/features/data/users/api/getUsersByIds';
import { getUsersWithGefence } from './geofenceSubscriptions';
import { postData, postDataFailed, postDataSuccess } from './state/alertGeofence';
import { getData, getDataFailed, getDataSuccess } from './state/geofenceCofig';

export const alertGeofenceWorkers = [
  latest(getData, async (_action, { dispatch, signal }) => {
    try {
      const { result } = await getAccountConfigAPI({ signal });
      const geofenceConfig = getUsersWithGefence(result?.alert_config?.geofence ?? {});
      const userIds = Object.keys(geofenceConfig);
      dispatch(getDataSuccess({ geofenceConfig, users: await getUsersByIds(userIds), userIds }));
    } catch (failure) {
      dispatch(getDataFailed(failure));
    }
  }),

  latest(postData, async ({ payload }, { dispatch, signal }) => {
    try {
      dispatch(postDataSuccess((await getGeofenceListAPI(payload, { signal })).gf ?? []));
    } catch (failure) {
      dispatch(postDataFailed(failure));
    }
  }),
];
