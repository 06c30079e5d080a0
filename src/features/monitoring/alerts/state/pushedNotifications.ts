import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { PushNotificationRecord } from '../types';
import { getNotifications, getNotificationsFailed, getNotificationsSuccess } from './notifications';

/** Left out, these would be taken from the list, whose period and filters may hide the record. */
const UNFILTERED = { startTime: null, endTime: null, subtypes: null, accountIds: null, vehicles: null };

/** Fetches what an opened push tells of only by its id. */
export const getPushedNotification = (notificationId: string) =>
  getNotifications({ notificationId, concat: true, ...UNFILTERED });

/** What opened pushes are about, by id. */
export type PushedNotifications = Record<
  string,
  { record?: PushNotificationRecord; fetching: boolean; fetched: boolean }
>;

const on = casesOf<PushedNotifications>();

export const pushedNotificationsReducer = caseReducer<PushedNotifications>({}, [
  [sessionEnded.type, () => ({})],
  on(getNotifications, (pushed, { payload: { notificationId: id } }) =>
    id ? { [id]: { ...pushed[id], fetching: true, fetched: false } } : undefined,
  ),
  on(getNotificationsSuccess, (_, { payload: { notificationId: id, result } }) =>
    id ? { [id]: { record: result?.data?.[0], fetching: false, fetched: true } } : undefined,
  ),
  on(getNotificationsFailed, (pushed, { payload: { notificationId: id } }) =>
    id ? { [id]: { ...pushed[id], fetching: false, fetched: false } } : undefined,
  ),
]);
