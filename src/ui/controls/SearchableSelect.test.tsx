import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { onBackButton } from '@/platform/backButton';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { SearchableSelect, type SearchableSelectRef } from './SearchableSelect';

// Its stand-in shows the sheet at all times.
jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'));
jest.mock('@/platform/backButton', () => ({ onBackButton: jest.fn(() => jest.fn()) }));

const items = ['New Delhi', 'Pune'].map((label) => ({ id: label, label, code: label.length }));
const field = () => screen.getByRole('combobox');

test('the field keeps a choice until the given value changes to a text', () => {
  const onChangeItem = jest.fn();
  const ref = createRef<SearchableSelectRef>();
  const select = (value?: string) => (
    <SearchableSelect ref={ref} items={items} placeholder="City" value={value} onChangeItem={onChangeItem} />
  );
  renderWithTheme(select('Pune'));
  fireEvent.press(screen.getByText('New Delhi'));
  expect(onChangeItem).toHaveBeenCalledWith(items[0]);
  expect(field()).toHaveTextContent('New Delhi', { exact: false });

  screen.rerender(select(undefined));
  expect(field()).toHaveTextContent('New Delhi', { exact: false });
  screen.rerender(select(''));
  expect(field()).toHaveTextContent('City', { exact: false });

  screen.rerender(select('Pune'));
  act(() => ref.current?.resetValue());
  expect(field()).toHaveTextContent('City', { exact: false });
});

test('a failed search is no absence of options, and can be repeated', () => {
  const onTryAgain = jest.fn();
  renderWithTheme(<SearchableSelect onTryAgain={onTryAgain} />);
  expect(screen.queryByText('No results found')).toBeNull();
  fireEvent.press(screen.getByText(/try again/i));
  expect(onTryAgain).toHaveBeenCalled();

  // What the search before has found isn't what was looked for.
  screen.rerender(<SearchableSelect items={items} onTryAgain={onTryAgain} />);
  fireEvent.press(screen.getByText(/try again/i));
  expect(onTryAgain).toHaveBeenCalledTimes(2);
});

test('searching ignores case and blanks, and a choice clears it', () => {
  renderWithTheme(<SearchableSelect items={items} searchable searchablePlaceholder="Search" autoFilter />);
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'NEW  d');
  expect(screen.queryByText('Pune')).toBeNull();
  fireEvent.press(screen.getByText('New Delhi'));
  expect(screen.getByText('Pune')).toBeTruthy();
});

test('the back button leaves no screen under a sheet that still rises', () => {
  renderWithTheme(<SearchableSelect items={items} />);
  expect(onBackButton).not.toHaveBeenCalled();
  fireEvent.press(field());
  expect(onBackButton).toHaveBeenCalled();
});
