import type { UserRecord } from '@/core/records/user';

/** The sign-in's plain vocabulary. No reducer answers it: the store follows `login.ts`. */
export const LOGIN_START = 'LOGIN_START';
export const LOGIN_SUCCESS = 'LOGIN_SUCCESS';
export const LOGIN_FAILED = 'LOGIN_FAILED';

export const initialState = { loginStart: false, loginSuccess: false, loginFailed: false };

export const loginStart = (username: string, pwd: string) => ({ type: LOGIN_START, username, pwd });
export const loginSuccess = (user: UserRecord, token: string) => ({ type: LOGIN_SUCCESS, token, user });
export const loginFailed = (error: unknown) => ({ type: LOGIN_FAILED, error });

export const FETCH_ACTIVE_SESSIONS_ERROR_MESSAGE = 'error occured while fetching the user sessions data data';
