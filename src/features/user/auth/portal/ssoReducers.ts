import type { PayloadAction } from '@reduxjs/toolkit';
import type { ActiveSessionState } from '../state/activeSession';

/** Joined in the slice of `activeSession.ts`. */
export const portalReducers = {
  fetchSsoProviders(state: ActiveSessionState) {
    state.ssoProviders.loading = true;
    state.ssoProviders.error = null;
  },
  fetchSsoProvidersSuccess(
    state: ActiveSessionState,
    { payload }: PayloadAction<{ providers: unknown[]; is_enabled: boolean }>,
  ) {
    state.ssoProviders = {
      loading: false,
      error: null,
      data: payload.providers,
      is_enabled: payload.is_enabled,
    };
  },
  fetchSsoProvidersFailed(state: ActiveSessionState, { payload }: PayloadAction<unknown>) {
    state.ssoProviders.loading = false;
    state.ssoProviders.error = payload;
  },
  ssoLoginStart(state: ActiveSessionState, _: PayloadAction<unknown>) {
    Object.assign(state.ssoLogin, { verified: false, loading: true, error: null });
  },
  ssoLoginSuccess(state: ActiveSessionState, { payload }: PayloadAction<unknown>) {
    state.ssoLogin = { verified: true, loading: false, error: null, verifiedResponse: payload };
  },
  ssoLoginFailed(state: ActiveSessionState, { payload }: PayloadAction<unknown>) {
    Object.assign(state.ssoLogin, { verified: false, loading: false, error: payload });
  },
};
