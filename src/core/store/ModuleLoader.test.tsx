/*
 * Mounts a loader with one module in a real store, inside strict mode and a suspense boundary, and
 * checks what the store holds while the screen lives and after it goes. `Note` reads its slice
 * during render, so its text shows both that the module was there in time and whether its state
 * survived.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, lazy, type ReactNode, StrictMode, Suspense } from 'react';
import { Text } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import type { AppState } from './appState';
import { createAppStore } from './createAppStore';
import { ModuleLoader } from './ModuleLoader';

declare module './appState' {
  interface AppState {
    note?: string;
  }
}

const write = createAction<string>('test/WRITE');
const modules = [
  {
    id: 'note',
    reducerMap: { note: createReducer('', (builder) => builder.addCase(write, (_, { payload }) => payload)) },
    workers: [],
  },
];

const Note = () => <Text>{useSelector(({ note }: AppState) => `note: ${note}`)}</Text>;

/** Draws a screen and hands back what draws it again with another content. */
function setUp() {
  const store = createAppStore(() => {});
  const draw = (content?: ReactNode) => (
    <StrictMode>
      <Provider store={store}>
        <Suspense fallback={<Text>waiting</Text>}>
          <ModuleLoader modules={modules}>
            <Note />
            {content}
          </ModuleLoader>
        </Suspense>
      </Provider>
    </StrictMode>
  );
  const { rerender, unmount } = render(draw());
  return { store, unmount, show: (content: ReactNode) => rerender(draw(content)) };
}

test('a screen keeps its state while the code of a part of it is loading', async () => {
  // `arrive` stays a no-op until React first renders `Part` and calls the import; from then on it
  // is the resolver, so the test decides when the code has come.
  let arrive = (_: { default: ComponentType }) => {};
  const Part = lazy(() => new Promise<{ default: ComponentType }>((resolve) => (arrive = resolve)));
  const { store, show } = setUp();
  act(() => void store.dispatch(write('kept')));
  // The suspended part hides the whole content and ends its layout effects, but the modules are
  // taken out only by the cleanup of a passive effect, so `kept` stays.
  show(<Part />);
  expect(screen.getByText('waiting')).toBeOnTheScreen();
  await act(async () => arrive({ default: () => <Text>part</Text> }));
  expect(screen.getByText('part')).toBeOnTheScreen();
  expect(screen.getByText('note: kept')).toBeOnTheScreen();
});

test('its modules leave the store with it', async () => {
  const { store, unmount } = setUp();
  expect(store.getState().note).toBe('');
  unmount();
  // Unmounting only queues the removal as a microtask; this lets it run before the state is read.
  await act(async () => {});
  expect(store.getState()).toEqual({});
});
