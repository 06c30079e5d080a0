import { casesOf } from '@/core/store/caseReducer';
import type { UserState } from '../state/user';
import { updateUserInfo, updateUserInfoFailure, updateUserInfoSuccess } from './userActions';

const on = casesOf<UserState>();

export const portalCases = [
  on(updateUserInfo, () => ({ loading: true })),
  on(updateUserInfoSuccess, (_, { data }) => ({ loading: false, user_info: { ...data } })),
  on(updateUserInfoFailure, (_, { error }) => ({ loading: false, error })),
];
