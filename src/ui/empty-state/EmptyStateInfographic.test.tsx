import { fireEvent, render, screen } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { AppTheme } from '@/ui/theme/appTheme';
import { EmptyStateInfographic } from './EmptyStateInfographic';

const show = (element: React.ReactElement) =>
  render(<PaperProvider theme={AppTheme}>{element}</PaperProvider>);

test('texts are shown in sentence case, whatever case their keys have', () => {
  show(
    <EmptyStateInfographic type="vehicles" title="No vehicles found" titleProps={{ toTitleCase: true }} />,
  );
  expect(screen.getByText('No Vehicles Found')).toBeTruthy();
  expect(screen.getByText('Try adjusting filters')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

test('a blank subtitle leaves its line empty, an empty one shows the default', () => {
  show(<EmptyStateInfographic subtitle="  " />);
  expect(screen.queryByText('Try adjusting filters')).toBeNull();
  screen.rerender(
    <PaperProvider theme={AppTheme}>
      <EmptyStateInfographic subtitle="" />
    </PaperProvider>,
  );
  expect(screen.getByText('Try adjusting filters')).toBeTruthy();
});

test('each press on "try again" asks once', () => {
  const onTryAgain = jest.fn();
  show(<EmptyStateInfographic onTryAgain={onTryAgain} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onTryAgain).toHaveBeenCalledTimes(1);
});
