/*
 * Checks who is offered the box for ignored events. Each case sets the user, draws the bar, taps
 * the box if it is there and compares the setter's calls.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { DateControlBar } from './DateControlBar';

// No case opens the picker, so an empty object will do.
jest.mock('@/ui/datePicker/useDatePicker', () => ({ useDatePicker: () => ({}) }));

const TIMING = { startTime: 0, endTime: 1 };

// No tab offers the box, so no journey meets it.
test.each([
  ['staff ask for the ignored events too', { is_marsolv_user: true }, undefined, true],
  ['a tab can hide that', { is_marsolv_user: true }, false, false],
  ['customers are not asked', { is_marsolv_user: false }, undefined, false],
])('%s', (_, user, showIgnoredSwitch, isOffered) => {
  setConfig({ user: { id: 'u', ...user } });
  const setIsIgnored = jest.fn();
  renderWithTheme(
    <ConfigProvider>
      <DateControlBar timing={TIMING} onValueChange={() => {}} {...{ setIsIgnored, showIgnoredSwitch }} />
    </ConfigProvider>,
  );
  const box = screen.queryByText('Get Ignored');
  if (box) fireEvent.press(box);
  // The bar gets no isIgnored, so the first tap asks for true; without a box the setter must stay
  // uncalled.
  expect(setIsIgnored.mock.calls).toEqual(isOffered ? [[true]] : []);
});
