import { act, screen } from '@testing-library/react-native';
import { CodeScanner } from '@/platform/codeScanner';
import { MODULE_DOWNLOADING } from '@/platform/codeScanner/types';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { CameraScanner } from './CameraScanner';

jest.mock('@/platform/codeScanner', () => ({ CodeScanner: () => null }));

test('a scanner that is still downloading is started again after five seconds', () => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  renderWithTheme(<CameraScanner visible onClose={onClose} onReadCode={jest.fn()} />);
  const tell = (message: string) => act(() => screen.UNSAFE_getByType(CodeScanner).props.onMessage(message));

  tell(MODULE_DOWNLOADING);
  act(() => jest.advanceTimersByTime(4999));
  expect(screen.getByText(/Loading Code Scanner/)).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();

  act(() => jest.advanceTimersByTime(1));
  tell('No camera');
  expect(onClose).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
