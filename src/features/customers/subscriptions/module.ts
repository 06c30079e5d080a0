/*
 * Packs the reducers and workers of this folder into two feature modules, one for subscriptions
 * and one for reminders. Each `reducerMap` key is the name under which that state sits in
 * `AppState`.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { raiseInvoiceReducer } from './state/raiseInvoice';
import { remindersReducer } from './state/reminders';
import { subscriptionsReducer } from './state/subscriptions';
import { vehicleSelectReducer } from './state/vehicleSelect';
import { changeWorkers } from './workers/changes';
import { fetchReminders } from './workers/fetchReminders';
import { listWorkers } from './workers/lists';
import { raiseInvoiceWatcher } from './workers/raiseInvoiceWatcher';

/**
 * A renamed `reducerMap` key must be renamed in `AppState` and the selectors too:
 * `state/subscriptions.ts` reads `subscriptions` and would otherwise fall back to its initial
 * state.
 */
export const createSubscriptionsModule = (): FeatureModule => ({
  id: MODULE_IDS.SUBSCRIPTIONS_MODULE,
  reducerMap: {
    subscriptions: subscriptionsReducer,
    vehicleSelect: vehicleSelectReducer,
    raiseInvoice: raiseInvoiceReducer,
  },
  workers: [...listWorkers, ...changeWorkers, raiseInvoiceWatcher],
});

/** The reminders about the current account's subscriptions. */
export const createNotificationModule = (): FeatureModule => ({
  id: MODULE_IDS.NOTIFICATION_MODULE,
  reducerMap: { notification: remindersReducer },
  workers: [fetchReminders],
});
