import { failureAction, flatAction } from '@/core/store/flatAction';
import type { UserInfo } from '../state/user';

export const updateUserInfo = flatAction('user/UPDATE_USER_INFO', (user: UserInfo) => ({ user }));

export const updateUserInfoSuccess = flatAction('user/UPDATE_USER_INFO_SUCCESS', (data: UserInfo) => ({
  data,
}));

export const updateUserInfoFailure = failureAction('user/UPDATE_USER_INFO_FAILURE');
