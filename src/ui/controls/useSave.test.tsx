import { createAction } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { loggedOutError } from '@/core/http/client';
import { createAppStore } from '@/core/store/createAppStore';
import { save } from '@/core/store/workers';
import { showSnackbar } from './snackbar';
import { useSave } from './useSave';

jest.mock('./snackbar', () => ({ showSnackbar: jest.fn() }));
const notices = () => jest.mocked(showSnackbar).mock.calls.map(([text]) => text);

const rename = createAction<string>('test/RENAME');
const discard = createAction('test/DISCARD');

type Rules = Partial<Parameters<typeof save>[1]>;

/** Forms over a back end that answers when it is told to. */
function start(rules: Rules = {}) {
  const sent = new Map<string, { accept: () => void; refuse: (failure: Error) => void }>();
  const worker = save(
    rename,
    { failureText: ({ payload }) => `${payload}: not saved`, ...rules },
    ({ payload }) =>
      new Promise<string>((resolve, reject) => {
        sent.set(payload, { accept: () => resolve(payload), refuse: reject });
      }),
  );
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([{ id: 'test', reducerMap: {}, workers: [worker] }]);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

  function openForm() {
    const told: string[] = [];
    const { result, unmount } = renderHook(() => useSave(worker), { wrapper });
    const send = (name: string) =>
      act(async () => {
        result.current.send(rename(name)).then(
          (answer) => told.push(answer),
          (failure: Error) => told.push(failure.message),
        );
      });
    return { told, send, leave: unmount, current: () => result.current };
  }
  const answer = (name: string, failure?: Error) =>
    act(async () => (failure ? sent.get(name)?.refuse(failure) : sent.get(name)?.accept()));
  return { store, sent, openForm, answer };
}

beforeEach(() => jest.mocked(showSnackbar).mockClear());

test('each sender hears how their own save ended, in whatever order the answers come', async () => {
  const { openForm, answer } = start();
  const [first, second] = [openForm(), openForm()];
  await first.send('a');
  await second.send('b');
  await answer('b', new Error('refused'));
  expect([first.told, second.told, first.current().isSending]).toEqual([[], ['refused'], true]);
  await answer('a');
  expect([first.told, second.told, first.current().isSending]).toEqual([['a'], ['refused'], false]);
});

test('whoever has left hears of a failure only, and of none that ended with the session', async () => {
  const { openForm, answer } = start();
  const form = openForm();
  for (const name of ['saved', 'lost', 'logged out']) await form.send(name);
  form.leave();
  await answer('saved');
  await answer('lost', new Error('down'));
  await answer('logged out', loggedOutError());
  expect([form.told, notices()]).toEqual([[], ['lost: not saved']]);
});

test('a form that is opened anew can be filled in, but not sent, while the save before it is under way', async () => {
  const { openForm, answer, sent } = start({ oneAtATime: true });
  const first = openForm();
  await first.send('a');
  first.leave();
  const second = openForm();
  expect(second.current()).toMatchObject({ isSending: false, mustWait: true });
  await second.send('b');
  await answer('a');
  expect([[...sent.keys()], second.current().mustWait, second.told]).toEqual([['a'], false, []]);
});

test('what was given up is told to nobody', async () => {
  const { store, openForm, answer } = start({ endedBy: discard });
  const form = openForm();
  await form.send('a');
  await act(async () => void store.dispatch(discard()));
  await answer('a');
  expect([form.told, notices()]).toEqual([[], []]);
});
