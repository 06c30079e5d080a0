import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { AlertModal } from './AlertModal';

test('a button closes the dialog before its action, which may navigate', () => {
  const calls: string[] = [];
  renderWithTheme(
    <AlertModal
      visible
      title="exit"
      onClose={() => calls.push('close')}
      buttons={[{ text: 'Leave', onPress: () => calls.push('leave') }]}
    />,
  );
  // As from a busy phone, which hands over both taps of a double tap at once.
  for (const _ of ['tap', 'tap']) fireEvent.press(screen.getByText('Leave'));
  expect(calls).toEqual(['close', 'leave']);
});

test('without a close button only the buttons lead out', () => {
  const onClose = jest.fn();
  renderWithTheme(<AlertModal visible title="Success" hideCloseButton buttons={[]} onClose={onClose} />);
  expect(screen.queryByLabelText('Close')).toBeNull();
  fireEvent(screen.getByText('Success'), 'requestClose');
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Done'));
  expect(onClose).toHaveBeenCalledTimes(1);
});
