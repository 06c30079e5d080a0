/*
 * Checks the wording of the logout question under en_US, and that its confirm button calls back
 * once.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import i18n from '@/i18n';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { LogoutConfirmationModal } from './LogoutConfirmationModal';

// The i18n instance is shared, so a language left at en_US would carry over into a later test.
afterEach(() => act(() => i18n.changeLanguage('en')));

test('asks in a sentence in the USA too, where the table capitalises every word', async () => {
  await act(() => i18n.changeLanguage('en_US'));
  const onConfirm = jest.fn();
  renderWithTheme(<LogoutConfirmationModal visible onConfirm={onConfirm} onCancel={() => {}} />);
  // getByText throws when the text is absent, which makes this line a check of its own.
  screen.getByText('Are you sure you want to');
  fireEvent.press(screen.getByText(i18n.t('yes logout')));
  expect(onConfirm).toHaveBeenCalledTimes(1);
});
