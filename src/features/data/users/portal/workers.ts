import { setConfig } from '@/core/config/configStore';
import { latest } from '@/core/store/workers';
import { updateUserAPI } from '../api/updateUser';
import { mergeDeep } from '../userObjects';
import { updateUserInfo, updateUserInfoFailure, updateUserInfoSuccess } from './userActions';

export const updateUserSaga = latest(updateUserInfo, async (action, { dispatch }) => {
  try {
    const { user } = await updateUserAPI({
      body: (current) => mergeDeep(current, action.user),
    });
    if (user) setConfig({ user });
    dispatch(updateUserInfoSuccess(user ?? {}));
  } catch (error) {
    dispatch(updateUserInfoFailure(error));
  }
});
