/*
 * Checks that the box is controlled: a press reports the opposite value, while the tick follows
 * the `value` prop alone.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { CheckBox } from './CheckBox';

test('a press asks for the other value; a disabled box reports nothing', () => {
  const onValueChange = jest.fn();
  renderWithTheme(<CheckBox title="Hub" onValueChange={onValueChange} />);
  const box = () => screen.getByRole('checkbox', { name: 'Hub' });
  fireEvent.press(box());
  expect(onValueChange).toHaveBeenLastCalledWith(true);
  // The new value was reported but not passed back, so the box stays unticked.
  expect(box()).not.toBeChecked();

  screen.rerender(<CheckBox title="Hub" value disabled onValueChange={onValueChange} />);
  fireEvent.press(box());
  // Still the one call from the first press.
  expect(onValueChange).toHaveBeenCalledTimes(1);
  expect(box()).toBeChecked();
});
