/*
 * Tests the search screen against a mocked places request whose answers the tests release by hand.
 * Each request lands in a shared list, so a test can end the searches in any order and check which
 * one counts. Time is faked as well, so delays pass only when a test advances the clock.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getPlacesList } from '@/features/services/places/api/placeSuggestions';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { ListSearch } from './ListSearch';

jest.mock('@/features/services/places/api/placeSuggestions');
jest.useFakeTimers();

/** The searches that have gone out, each with the means to end it. */
let searches: { text: string; answer: () => void; fail: () => void }[];

beforeEach(() => {
  searches = [];
  jest.mocked(getPlacesList).mockImplementation(
    (text) =>
      new Promise((resolve, fail) => {
        // The typed text becomes the id and part of the description, so an assertion can tell
        // which search a result belongs to.
        const answer = () => resolve({ predictions: [{ place_id: text, description: `found ${text}` }] });
        searches.push({ text, answer, fail });
      }),
  );
});

/**
 * Renders the component with fixed insets and opens it by its magnifier, so every test starts with
 * the modal showing.
 */
function open(props: Partial<ComponentProps<typeof ListSearch<'places'>>> = {}) {
  renderWithTheme(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ListSearch searchFilter="places" {...props} />
    </SafeAreaInsetsContext>,
  );
  fireEvent.press(screen.getByLabelText('Search'));
}

const type = (...texts: string[]) => {
  for (const text of texts) fireEvent.changeText(screen.getByPlaceholderText('Search places'), text);
};
/**
 * The async act lets the promise handlers and the renders they cause finish before the next
 * assertion. An index without a search does nothing.
 */
const end = (index: number, way: 'answer' | 'fail') => act(async () => searches[index]?.[way]());

test('a newer search wins even when its answer arrives first', async () => {
  open();
  type('p', 'pu');
  // Search 1 is "pu", the newer one; the late answer to "p" must not replace its result.
  await end(1, 'answer');
  await end(0, 'answer');
  expect(screen.getByText(/found/)).toHaveTextContent('found pu');
});

test('only the failure of the newest search ends the wait', async () => {
  open();
  type('p', 'pu');
  await end(0, 'fail');
  expect(screen.queryByTestId('placeholder')).not.toBeNull();
  await end(1, 'fail');
  expect(screen.queryByTestId('placeholder')).toBeNull();
});

test('quick typing makes one search, and its choice is told before the closing', async () => {
  const told: string[] = [];
  open({
    shouldDebounceList: true,
    onSelectItem: ({ id }) => told.push(`chose ${id}`),
    onOpenModal: () => told.push('done'),
    onPressBack: () => told.push('closed'),
  });
  type('p', 'pu', 'pune');
  // Three changes came without any time between them, so only the last text may go out.
  act(() => jest.advanceTimersByTime(200));
  expect(searches.map(({ text }) => text)).toEqual(['pune']);
  await end(0, 'answer');
  fireEvent.press(screen.getByText('found pune'));
  expect(told).toEqual(['chose pune', 'done', 'closed']);

  // Reopening must begin with an empty list, though the search before ended with a result.
  fireEvent.press(screen.getByLabelText('Search'));
  expect(screen.queryByText('found pune')).toBeNull();
});
