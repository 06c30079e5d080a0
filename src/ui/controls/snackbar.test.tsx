import { act, render, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';
import { SnackbarHost } from './SnackbarHost';
import { showSnackbar } from './snackbar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Hosts = ({ hasModal }: { hasModal: boolean }) => (
  <>
    <View testID="app">
      <SnackbarHost />
    </View>
    {hasModal && (
      <View testID="modal">
        <SnackbarHost />
      </View>
    )}
  </>
);

test('a notice shows above an open modal and stays when the modal closes', () => {
  render(<Hosts hasModal />);
  act(() => showSnackbar('Saved'));
  expect(within(screen.getByTestId('modal')).getByText('Saved')).toBeTruthy();
  expect(screen.getAllByText('Saved')).toHaveLength(1);

  screen.rerender(<Hosts hasModal={false} />);
  expect(within(screen.getByTestId('app')).getByText('Saved')).toBeTruthy();
});

test('a new notice takes the place of the one before and gets its full time', () => {
  render(<Hosts hasModal={false} />);
  act(() => showSnackbar('First', { duration: 1000 }));
  act(() => jest.advanceTimersByTime(900));
  act(() => showSnackbar('Second', { duration: 1000 }));
  expect(screen.queryByText('First')).toBeNull();
  act(() => jest.advanceTimersByTime(900));
  expect(screen.getByText('Second')).toBeTruthy();
  act(() => jest.advanceTimersByTime(100));
  expect(screen.queryByText('Second')).toBeNull();
});
