import { messageOf } from '@/core/http/failure';
import { latest } from '@/core/store/workers';
import { getBadgeInfoAPI } from '../api/getBadgeInfo';
import {
  getUpfrontReminders,
  getUpfrontRemindersFailed,
  getUpfrontRemindersSuccess,
} from '../state/reminders';

export const fetchReminders = latest(getUpfrontReminders, async (_action, { dispatch, signal }) => {
  try {
    dispatch(getUpfrontRemindersSuccess((await getBadgeInfoAPI({ signal })).result));
  } catch (error) {
    dispatch(getUpfrontRemindersFailed(messageOf(error) ?? null));
  }
});
