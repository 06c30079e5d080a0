import { getConfig } from '@/core/config/configStore';
import { latest } from '@/core/store/workers';
import { getUserByTokenAPI } from '@/features/services/session/api/getUserByToken';
import { getUserAccessTypesAPI } from './api/getUserAccessTypes';
import { getUserListAPI } from './api/getUserList';
import * as actions from './state/user';
import { getUserObject } from './userObjects';

const userAccessTypesSaga = latest(actions.getUserAccessTypes, async (_, { dispatch }) => {
  try {
    const { types } = await getUserAccessTypesAPI({ token: getConfig().token });
    dispatch(actions.getUserAccessTypesSuccess(types));
  } catch (error) {
    dispatch(actions.getUserAccessTypesFailed(error));
  }
});

const getUserInfoByTokenSaga = latest(actions.getUserInfoByToken, async (_, { dispatch }) => {
  try {
    const { user } = await getUserByTokenAPI({ token: getConfig().token });
    dispatch(actions.getUserInfoByTokenSuccess(user ? getUserObject(user) : {}));
  } catch (error) {
    dispatch(actions.getUserInfoByTokenFailed(error));
  }
});

const getUsersSaga = latest(actions.getUsersList, async ({ query }, { dispatch, signal }) => {
  try {
    const { users } = await getUserListAPI({
      query: query || '*',
      isMarsolvUser: true,
      isEnabled: true,
      dontSendAccountId: true,
      signal,
    });
    dispatch(actions.getUsersListSuccess(users ?? []));
  } catch (error) {
    dispatch(actions.getUsersListFailure(error));
  }
});
export const userWorkers = [userAccessTypesSaga, getUserInfoByTokenSaga, getUsersSaga];
