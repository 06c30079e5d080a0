import type { UserRecord } from '@/core/records/user';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';
import { portalCases } from '../portal/userCases';

/** By user type, the roles that people of that type can have. */
export type AccessTypes = Readonly<Record<string, unknown>>;

export type UserInfo = Partial<UserRecord>;

/** A user's record, or a picker's option for one. */
export interface AlertUser extends Pick<UserInfo, 'id' | 'notification_config'> {
  label?: string;
}

export interface UserState {
  token: string;
  /** An empty list after a failed fetch. */
  user_access_types: AccessTypes | never[];
  user_info: UserInfo;
  loading: boolean;
  /** A fetch has ended, well or not. */
  loaded: boolean;
  error: unknown;
  /** The operator's staff. */
  usersList: { data: UserRecord[]; fetching: boolean; fetched: boolean; error: unknown };
  /** Whose alert settings are open. */
  currentAlertUser: AlertUser | null;
  eld: { loading: boolean; url: string | null; error: unknown };
}

const NO_USERS = { data: [], fetching: false, fetched: false, error: null };

export const USER_INIT_STATE: UserState = {
  token: '',
  user_access_types: {},
  user_info: {},
  loading: false,
  loaded: false,
  error: null,
  usersList: NO_USERS,
  currentAlertUser: null,
  eld: { loading: false, url: null, error: null },
};

export const getUserAccessTypes = flatAction('user/GET_USER_ACCESS_TYPES');
export const getUserAccessTypesSuccess = flatAction(
  'user/GET_USER_ACCESS_TYPES_SUCCESS',
  (data?: AccessTypes) => ({ data }),
);
export const getUserAccessTypesFailed = failureAction('user/GET_USER_ACCESS_TYPES_FAILED');

export const getUserInfoByToken = flatAction('user/GET_USER_INFO_BY_TOKEN');
export const getUserInfoByTokenSuccess = flatAction(
  'user/GET_USER_INFO_BY_TOKEN_SUCCESS',
  (data: UserInfo) => ({ data }),
);
export const getUserInfoByTokenFailed = failureAction('user/GET_USER_INFO_BY_TOKEN_FAILED');

export const getUsersList = flatAction('user/GET_USERS_LIST', (query?: string) => ({ query }));
export const getUsersListSuccess = flatAction('user/GET_USERS_LIST_SUCCESS', (data: UserRecord[]) => ({
  data,
}));
export const getUsersListFailure = flatAction('user/GET_USERS_LIST_FAILURE', (err: unknown) => ({ err }));

export const setAlertUser = flatAction('user/SET_ALERT_USER', (user: AlertUser | null) => ({ user }));
const on = casesOf<UserState>();
const LOADING = { loading: true };
const LOADED = { loading: false, loaded: true };

export const userReducer = caseReducer(USER_INIT_STATE, [
  on(getUserAccessTypes, () => LOADING),
  on(getUserAccessTypesSuccess, (_, { data }) => ({ ...LOADED, user_access_types: { ...data } })),
  on(getUserAccessTypesFailed, (_, { error }) => ({ ...LOADED, user_access_types: [], error })),

  on(getUserInfoByToken, () => LOADING),
  on(getUserInfoByTokenSuccess, (_, { data }) => ({ ...LOADED, user_info: { ...data } })),
  on(getUserInfoByTokenFailed, (_, { error }) => ({ ...LOADED, user_info: {}, error })),

  on(getUsersList, () => ({ usersList: { ...NO_USERS, fetching: true } })),
  on(getUsersListSuccess, (_, { data }) => ({ usersList: { ...NO_USERS, data, fetched: true } })),
  on(getUsersListFailure, (_, { err }) => ({ usersList: { ...NO_USERS, error: err } })),

  on(setAlertUser, (_, { user }) => ({ currentAlertUser: user })),
  ...portalCases,
]);
