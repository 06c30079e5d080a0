import { AppState, Platform } from 'react-native';
import { noteLeavingModal, openPhoneDialog, whenNoPhoneDialogIsOpen } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pause = (duration: number) => new Promise<void>((resolve) => setTimeout(resolve, duration));

test('what came meanwhile follows once the last dialog has left, in its order, also after a failure', async () => {
  const done: string[] = [];
  const failure = expect(
    openPhoneDialog(async () => {
      await pause(5000);
      throw new Error('The checkout was closed.');
    }),
  ).rejects.toThrow('closed');
  void openPhoneDialog(() => pause(1000));
  for (const name of ['push', 'link']) whenNoPhoneDialogIsOpen(() => done.push(name));

  await jest.advanceTimersByTimeAsync(5450);
  expect(done).toEqual([]);
  await jest.advanceTimersByTimeAsync(100);
  expect(done).toEqual(['push', 'link']);
  await failure;
  whenNoPhoneDialogIsOpen(() => done.push('later'));
  expect(done).toEqual(['push', 'link', 'later']);
});

const goToBackground = () => {
  AppState.currentState = 'background';
  return () => {
    AppState.currentState = 'active';
  };
};

test.each([
  ['above a modal that is leaving, which would take it along', noteLeavingModal],
  ['in the background, where it would never answer', goToBackground],
])('none opens %s', async (_, begin) => {
  const open = jest.fn(async () => 'shared');
  const end = begin();
  const answer = openPhoneDialog(open);
  await jest.advanceTimersByTimeAsync(300);
  expect(open).not.toHaveBeenCalled();
  end();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await answer).toBe('shared');
});

test('on Android nothing waits', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const open = jest.fn(() => pause(1000));
  const action = jest.fn();
  noteLeavingModal();
  void openPhoneDialog(open);
  whenNoPhoneDialogIsOpen(action);
  expect([open, action].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
