/*
 * Holds the reminders fetched for the current account, along with the flags of that fetch. The
 * start of a fetch replaces the whole `upfront` object, and success or failure then adds to what
 * is there. The actions are flat: their fields sit beside `type`, not under `payload`, and the
 * cases read them from there.
 */
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import type { AppState } from '@/core/store/appState';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import { sessionEnded } from '@/core/store/sessionEnded';

interface Upfront {
  /** Missing while a fetch runs and after a failed one. */
  notifications?: BadgeInfoRecord[] | null;
  loading?: boolean;
  loaded?: boolean;
  error?: string | null;
  /** The account list has been loaded since the last fetch started. */
  fetchedAccounts?: boolean;
}

interface RemindersState {
  upfront: Upfront;
}

declare module '@/core/store/appState' {
  interface AppState {
    notification?: RemindersState;
  }
}

export const getUpfrontReminders = flatAction('notification/GET_UPFRONT_REMINDERS');
export const getUpfrontRemindersSuccess = flatAction(
  'notification/GET_UPFRONT_REMINDERS_SUCCESS',
  (notifications: Upfront['notifications']) => ({ notifications }),
);
export const getUpfrontRemindersFailed = flatAction(
  'notification/GET_NOTIFICATIONS_FAILED',
  (error: Upfront['error']) => ({ error }),
);
/**
 * Sets one flag by its name and leaves the others alone, so `loading` and `loaded` aren't kept in
 * step here.
 */
export const handleSubscriptionLoader = flatAction(
  'notification/HANDLE_SUBSCRIPTION_LOADER',
  (data: { key: 'fetchedAccounts' | 'loading' | 'loaded'; value: boolean }) => ({ data }),
);

const on = casesOf<RemindersState>();

/**
 * Because a start drops the old `notifications`, a failed fetch has none to show, though its case
 * doesn't clear them.
 */
export const remindersReducer = caseReducer<RemindersState>({ upfront: {} }, [
  on(getUpfrontReminders, () => ({ upfront: { loading: true, loaded: false, fetchedAccounts: false } })),
  on(getUpfrontRemindersSuccess, ({ upfront }, { notifications }) => ({
    upfront: { ...upfront, loaded: true, loading: false, error: null, notifications },
  })),
  on(getUpfrontRemindersFailed, ({ upfront }, { error }) => ({
    upfront: { ...upfront, loaded: false, loading: false, error },
  })),
  on(handleSubscriptionLoader, ({ upfront }, { data }) => ({
    upfront: { ...upfront, [data.key]: data.value },
  })),
  on(sessionEnded, () => ({ upfront: {} })),
]);

/**
 * One shared list, so that the selector returns the same reference each time there are no
 * reminders. A new `[]` per call would make `useSelector` see a change after every action.
 */
const NO_REMINDERS: readonly BadgeInfoRecord[] = [];

/** The current account's reminders; the first is the one that is shown. */
export const selectReminders = ({ notification }: AppState) =>
  notification?.upfront.notifications ?? NO_REMINDERS;
