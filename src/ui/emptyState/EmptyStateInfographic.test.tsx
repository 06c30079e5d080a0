import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { EmptyStateInfographic } from './EmptyStateInfographic';

test('texts are shown in sentence case, whatever case their keys have', () => {
  renderWithTheme(
    <EmptyStateInfographic type="vehicles" title="No vehicles found" titleProps={{ toTitleCase: true }} />,
  );
  expect(screen.getByText('No Vehicles Found')).toBeTruthy();
  expect(screen.getByText('Try adjusting filters')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

test('a blank subtitle leaves its line empty, an empty one shows the default', () => {
  renderWithTheme(<EmptyStateInfographic subtitle="  " />);
  expect(screen.queryByText('Try adjusting filters')).toBeNull();
  screen.rerender(<EmptyStateInfographic subtitle="" />);
  expect(screen.getByText('Try adjusting filters')).toBeTruthy();
});

test('each press on "try again" asks once', () => {
  const onTryAgain = jest.fn();
  renderWithTheme(<EmptyStateInfographic onTryAgain={onTryAgain} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onTryAgain).toHaveBeenCalledTimes(1);
});

test('a failure is told in place of an absence', () => {
  renderWithTheme(<EmptyStateInfographic hasFailed title="no geofences found" subtitle="ignored" />);
  expect(screen.getAllByText(/\w/).map(({ props }) => props.children)).toEqual(['Something went wrong']);
});
