import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { sessionEnded } from '@/core/store/sessionEnded';
import type {
  NotificationPage,
  NotificationPaging,
  NotificationQuery,
  PushNotificationRecord,
} from '../types';

interface NotificationFilters {
  /** Null holds the list's fetches back. Only one that was picked has a name. */
  timeRange?: { startTime: number; endTime: number; timeString?: string } | null;
}

export interface NotificationsState extends EntityState<PushNotificationRecord, string> {
  fetched: boolean;
  fetching: boolean;
  filters: NotificationFilters;
  paging?: NotificationPaging;
  error?: unknown;
}

interface NotificationFetch extends NotificationQuery {
  /** Adds to what is there instead of replacing it. */
  concat?: boolean;
  subtype?: string;
}

interface Answered extends Pick<NotificationFetch, 'concat' | 'notificationId'> {
  result?: NotificationPage;
}

interface Failed extends Pick<NotificationFetch, 'subtype' | 'notificationId'> {
  error: unknown;
}

type FilterValue = {
  [Key in keyof NotificationFilters]-?: { key: Key; value: NotificationFilters[Key] };
}[keyof NotificationFilters];

/** The id under which a notification is stored, and by which a push names it. */
export const getNotificationId = ({ not_id = '' }: PushNotificationRecord) => not_id.replaceAll('-', '');

const notificationsAdapter = createEntityAdapter({ selectId: getNotificationId });

const initialState: NotificationsState = notificationsAdapter.getInitialState({
  fetched: false,
  fetching: false,
  filters: {},
});

/** The list. What names a notification asks for that of an opened push, which the list may leave out. */
const slice = createSlice({
  name: 'alert',
  initialState,
  reducers: {
    getNotifications(state, { payload }: PayloadAction<NotificationFetch>) {
      if (payload.notificationId) return;
      if (!payload.concat) notificationsAdapter.removeAll(state);
      state.fetched = false;
      state.fetching = true;
    },
    getNotificationsSuccess(state, { payload: { result, concat, notificationId } }: PayloadAction<Answered>) {
      if (notificationId) return;
      const { data, ...paging } = result ?? {};
      const records = data?.filter(({ not_id }) => not_id) ?? [];
      if (concat) notificationsAdapter.upsertMany(state, records);
      else notificationsAdapter.setAll(state, records);
      state.fetching = false;
      state.fetched = true;
      // Where the back end tells no total, only an empty page ends the list.
      state.paging = data?.length ? paging : { ...paging, isLastPage: true };
    },
    getNotificationsFailed(state, { payload }: PayloadAction<Failed>) {
      if (payload.notificationId) return;
      state.fetching = false;
      state.fetched = false;
      state.error = payload.error;
    },
    setNotificationFilterValue(state, { payload: { key, value } }: PayloadAction<FilterValue>) {
      state.filters[key] = value;
    },
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const notificationsReducer = slice.reducer;
export const {
  getNotifications,
  getNotificationsSuccess,
  getNotificationsFailed,
  setNotificationFilterValue,
} = slice.actions;

export const { selectById: selectNotificationById, selectIds: selectNotificationIds } =
  notificationsAdapter.getSelectors(
    ({ pushNotifications = initialState }: { pushNotifications?: NotificationsState }) => pushNotifications,
  );
