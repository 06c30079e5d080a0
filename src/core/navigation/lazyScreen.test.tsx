import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';

const Trips = () => <Text>Trips</Text>;

test('a screen waits for its code only when it is first opened', async () => {
  const load = jest.fn(async () => ({ Trips }));
  const TripsScreen = lazyScreen('Trips', load);
  expect(load).not.toHaveBeenCalled();

  const { unmount } = render(<TripsScreen />);
  expect(screen.queryByText('Trips')).toBeNull();
  await screen.findByText('Trips');
  unmount();

  render(<TripsScreen />);
  expect(screen.getByText('Trips')).toBeTruthy();
});
