import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { sessionEnded } from '@/core/store/sessionEnded';
import { portalReducers } from '../portal/ssoReducers';
import type { ActiveSessionRecord } from '../types';

interface ActiveSessions {
  loading: boolean;
  errorMessage: string;
  sessionsData: ActiveSessionRecord[];
  /** Lets a person whose login is blocked end the sessions that block it. */
  tempToken: string;
}

export interface ActiveSessionState {
  activeSessions: ActiveSessions;
  /** The session modal of the login screen is open. */
  activeSessionModal: boolean;
  /** Ids of the sessions that are chosen for logout. */
  currentlySelectedSession: string[];
  previouslyLogoutSessions: string[];
  /** The server has been asked to end sessions and hasn't answered yet. */
  isEndingSessions: boolean;
  ssoLogin: { verified: boolean; loading: boolean; error: unknown; verifiedResponse: unknown };
  ssoProviders: { loading: boolean; error: unknown; data: unknown[]; is_enabled: boolean };
}

const NO_SESSIONS: ActiveSessions = { loading: false, errorMessage: '', sessionsData: [], tempToken: '' };

const initialState: ActiveSessionState = {
  activeSessions: NO_SESSIONS,
  activeSessionModal: false,
  currentlySelectedSession: [],
  previouslyLogoutSessions: [],
  isEndingSessions: false,
  ssoLogin: { verified: false, loading: false, error: null, verifiedResponse: null },
  ssoProviders: { loading: false, error: null, data: [], is_enabled: false },
};

const slice = createSlice({
  name: MODULE_IDS.LOGIN_MODULE_V2,
  initialState,
  reducers: {
    ...portalReducers,
    fetchActiveSessions(state) {
      state.activeSessions = { ...NO_SESSIONS, loading: true };
    },
    /** Fields that are not given go back to their initial values. */
    updateActiveSessionsData(state, { payload }: PayloadAction<Partial<ActiveSessions>>) {
      state.activeSessions = { ...NO_SESSIONS, ...payload };
      state.isEndingSessions = false;
    },
    toggleActiveSessionModal(state) {
      state.activeSessionModal = !state.activeSessionModal;
    },
    setCurrentSelectedSessions(state, { payload }: PayloadAction<string[]>) {
      state.currentlySelectedSession = payload;
    },
    /** `onEnded` is called once the server has ended the sessions. */
    logoutActiveSession: {
      prepare: (sessionIds: string[], onEnded?: () => void) => ({ payload: sessionIds, meta: { onEnded } }),
      reducer(state, { payload }: PayloadAction<string[], string, { onEnded?: () => void }>) {
        state.previouslyLogoutSessions = payload;
        state.isEndingSessions = true;
      },
    },
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const activeSessionReducer = slice.reducer;
export const {
  fetchActiveSessions,
  updateActiveSessionsData,
  toggleActiveSessionModal,
  setCurrentSelectedSessions,
  logoutActiveSession,
  fetchSsoProviders,
  fetchSsoProvidersSuccess,
  fetchSsoProvidersFailed,
  ssoLoginStart,
  ssoLoginSuccess,
  ssoLoginFailed,
} = slice.actions;
