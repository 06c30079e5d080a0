/*
 * Renders buttons and titles with the app in Turkish and checks the exact letters that reach the
 * screen.
 */
import { act, screen } from '@testing-library/react-native';
import i18n from '@/i18n';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { Button } from './Button';
import { Title } from './Title';

test('what a style puts in capitals keeps the dots of its Turkish letters; data is left alone', async () => {
  // Comes before the render, because `i18n.t` translates the labels while the elements are being
  // built.
  await act(() => i18n.changeLanguage('tr'));
  renderWithTheme(
    <>
      <Button>{i18n.t('export')}</Button>
      <Button>{i18n.t('Delete')}</Button>
      <Button uppercase={false}>{i18n.t('next')}</Button>
      <Title translate>fuel level</Title>
      <Title>Nashik</Title>
    </>,
  );
  // `getByText` throws when nothing matches, so each lookup is an assertion.
  for (const text of ['DIŞA AKTAR', 'SİL', 'İleri', 'YAKIT SEVİYESİ', 'Nashik']) screen.getByText(text);
});
