/*
 * Signs a sample user in at the sandbox and follows a dispatched request to its end. The base URL
 * is set before the login, which has to reach the sandbox.
 */
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { setConfig } from '@/core/config/configStore';
import { store } from '@/core/store/store';
import { loginAPI } from '@/features/user/auth/api/login';
import type { Sandbox } from '../sandbox/startSandbox';

/** Dispatches a request and waits until it has ended. */
export async function settle(action: Action, isBusy: () => unknown) {
  store.dispatch(action);
  // An undefined flag counts as ended too, so the flag has to be raised by the time the dispatch
  // returns.
  await waitFor(() => expect(isBusy()).toBeFalsy(), { timeout: 10_000, interval: 10 });
}

export async function signIn({ sampleUsers, settings }: Omit<Sandbox, 'stop'>, username: string) {
  const password = sampleUsers.find((user) => user.username === username)?.password ?? '';
  setConfig({ baseUrl: settings.BASE_URL });
  await loginAPI({ username, pwd: password });
}
