import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import { appStorage } from '@/core/storage/appStorage';
import { createAppStore } from '@/core/store/createAppStore';
import { createAppUtilsModule } from '@/features/services/uiState/module';
import { openPhoneDialog } from '@/platform/phoneDialogs';
import { createNotificationModule } from '../module';
import { getUpfrontRemindersSuccess } from '../state/reminders';
import { useReminderPopup } from './useReminderPopup';

const HOUR = 3_600_000;
const DUE = { severity: 1 };
const at = (day: number, hour: number) => new Date(2026, 2, day, hour).getTime();

async function mount(stored: Record<string, string> = {}, isInSight = true) {
  jest.spyOn(appStorage, 'getItem').mockImplementation(async (key) => stored[key] ?? null);
  jest.spyOn(appStorage, 'setItem').mockImplementation(async (key, text) => {
    stored[key] = text;
  });
  const store = createAppStore(jest.fn());
  store.addModules([createAppUtilsModule(), createNotificationModule()]);
  const { result, rerender } = renderHook(useReminderPopup, {
    initialProps: isInSight,
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const wait = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds));
  /** As in the app, a fetch first empties the list. */
  const answer = async (...reminders: BadgeInfoRecord[]) => {
    await act(async () => void store.dispatch(getUpfrontRemindersSuccess([])));
    await act(async () => void store.dispatch(getUpfrontRemindersSuccess(reminders)));
  };
  const shown = () => ({
    popup: result.current.isOpen,
    strip: store.getState().appUtils?.subscriptions.subscriptionStripVisbile,
  });
  return { store, stored, answer, wait, shown, comeBack: () => rerender(true) };
}

beforeEach(() => jest.useFakeTimers({ now: at(11, 1) }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the popup opens for ten seconds, twice a day and six hours apart', async () => {
  const { stored, answer, wait, shown } = await mount({ dayCount: 'none' });
  const openings: [boolean, string?][] = [];
  for (const hours of [0, 5, 1, 6, 7 * 24]) {
    await wait(hours * HOUR);
    await answer(DUE);
    await wait(9999);
    openings.push([shown().popup, stored.dayCount]);
    await wait(1);
    expect(shown()).toEqual({ popup: false, strip: true });
  }
  expect(openings).toEqual([
    [true, '1'],
    [false, '1'],
    [true, '2'],
    [false, '2'],
    [true, '1'],
  ]);
});

test('soon after midnight the count starts again, and only the next answer opens the popup', async () => {
  const { stored, answer, shown } = await mount({
    subscriptionLastVisible: String(at(10, 23)),
    dayCount: '1',
  });
  await answer(DUE);
  expect([shown().popup, stored.dayCount]).toEqual([false, '0']);
  await answer(DUE);
  expect([shown().popup, stored]).toEqual([
    true,
    { subscriptionLastVisible: String(at(11, 1)), dayCount: '1' },
  ]);
});

test.each([
  [[{ severity: 0 }, { severity: 3 }], true, true],
  [[{ customer_staff: true }, { severity: 3 }], false, true],
  [[{ severity: 2, ongoing_payment: true }], false, true],
  [[{ severity: 0 }], false, false],
])('%j gives popup %p and strip %p', async (reminders, popup, strip) => {
  const { stored, answer, shown } = await mount();
  await answer(...reminders);
  expect(shown()).toEqual({ popup, strip });
  expect('dayCount' in stored).toBe(popup);
});

test('a popup that is called for while a vehicle is open comes with the way back', async () => {
  const { answer, shown, comeBack } = await mount({}, false);
  await answer(DUE);
  expect(shown()).toEqual({ popup: false, strip: true });
  comeBack();
  expect(shown().popup).toBe(true);
});

test("one account's popup doesn't ask another, whose payment is under way", async () => {
  const { answer, shown } = await mount();
  await answer(DUE);
  await answer({ severity: 2, ongoing_payment: true });
  expect(shown()).toEqual({ popup: false, strip: true });
});

test("an account without reminders doesn't get the strip of the one before when the countdown ends", async () => {
  const { answer, wait, shown } = await mount();
  await answer(DUE);
  await answer();
  await wait(10_000);
  expect(shown().strip).toBe(false);
});

test('a payment that begins during the countdown holds the popup open', async () => {
  const { store, answer, wait, shown } = await mount();
  await answer(DUE);
  const whilePaying = Object.assign({}, store.getState(), { payments: { loading: true } });
  jest.spyOn(store, 'getState').mockReturnValue(whilePaying);
  await wait(10_000);
  expect(shown()).toEqual({ popup: true, strip: true });
});

test('the popup stays below a share sheet, which an iPhone would take away with it', async () => {
  const { answer, wait, shown } = await mount();
  await answer(DUE);
  void openPhoneDialog(() => new Promise<void>((resolve) => setTimeout(resolve, 15_000)));
  await wait(10_000);
  expect(shown()).toEqual({ popup: true, strip: true });
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(shown().popup).toBe(false);
});
