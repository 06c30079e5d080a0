import { act, screen } from '@testing-library/react-native';
import i18n from '@/i18n';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { Typography } from './Typography';

test('only a single text is translated, and again after a switch of the language', async () => {
  const count = 3;
  renderWithTheme(
    <>
      <Typography translate>adblue</Typography>
      <Typography translate>adblue {count}</Typography>
    </>,
  );
  expect(screen.getByText('Adblue')).toBeTruthy();
  expect(screen.getByText('adblue 3')).toBeTruthy();

  await act(() => i18n.changeLanguage('en_US'));
  expect(screen.getByText('DEF')).toBeTruthy();
});
