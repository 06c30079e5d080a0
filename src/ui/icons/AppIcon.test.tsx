import { render, screen } from '@testing-library/react-native';
import { AppIcon } from './AppIcon';

test.each([
  ['breath_test', 59920],
  ['route', 59916],
  ['time-zone', 59766],
])('%s is drawn with its own character', async (name, code) => {
  render(<AppIcon name={name} />);
  expect(await screen.findByText(String.fromCodePoint(code), { includeHiddenElements: true })).toBeTruthy();
});

test.each(['', undefined, 'Route', 'major_lean'])('an unknown name (%p) draws nothing', (name) => {
  render(<AppIcon name={name} />);
  expect(screen.toJSON()).toBeNull();
});
