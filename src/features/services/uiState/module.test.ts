/*
 * Checks what is left of the module's state when a session ends or the account changes. Each test
 * keeps the fresh state, dispatches some changes and then the event, and compares the whole state
 * with the one it kept.
 */
import { accountChanged } from '@/core/store/accountChanged';
import { createAppStore } from '@/core/store/createAppStore';
import { sessionEnded } from '@/core/store/sessionEnded';
import { createAppUtilsModule } from './module';
import { setIsSessionExpired, setSubscriptionNotificationData, setSubsModalVisible } from './state/appUtils';
import { setTime } from './state/reportType';

test('the next person finds nothing of the last one, and no reminders are asked for until they come', () => {
  // Throws whatever error the store reports, so that it isn't swallowed.
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createAppUtilsModule()]);
  const before = store.getState();
  store.dispatch(setSubscriptionNotificationData({ title: 'Pay soon' }));
  store.dispatch(setTime({ startTime: 1, endTime: 2, timeString: 'Custom' }));
  store.dispatch(setIsSessionExpired(true));
  store.dispatch(sessionEnded());
  // The reminder and the report's time are back at their start; the expired flag alone keeps its
  // new value.
  expect(store.getState()).toEqual({ ...before, appUtils: { ...before.appUtils, isSessionExpired: true } });
});

test("one account's reminder doesn't open in the next", () => {
  const store = createAppStore(jest.fn());
  store.addModules([createAppUtilsModule()]);
  const before = store.getState();
  store.dispatch(setSubscriptionNotificationData({ title: 'Pay soon' }));
  store.dispatch(setSubsModalVisible(true));
  store.dispatch(accountChanged({ accountId: 'other' }));
  expect(store.getState()).toEqual(before);
});
