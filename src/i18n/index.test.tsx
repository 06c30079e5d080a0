/*
 * Tests the shared i18n instance with the app's own tables, through the hook, through Trans and by
 * direct calls. The instance outlives each test, so a language chosen in one is still set when the
 * next begins.
 */
import { act, render, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { Text } from 'react-native';
import i18n, { Trans, useTranslation } from '@/i18n';

/**
 * The text property doesn't change in the test, so memo would hold back a redraw from above; only
 * the subscription in useTranslation can bring the new words.
 */
const Label = memo(function Label({ text }: { text: string }) {
  const { t } = useTranslation();
  return <Text>{t(text)}</Text>;
});

test('a switch redraws what draws itself only for new properties', async () => {
  render(<Label text="adblue level" />);
  expect(screen.getByText('AdBlue Level')).toBeOnTheScreen();
  // Waiting inside act lets the table load and the redraw finish before the next check.
  await act(() => i18n.changeLanguage('en_US'));
  expect(screen.getByText('DEF Level')).toBeOnTheScreen();
});

test('the marked stretch of a text is drawn by its component, and a tag in a value is text', () => {
  render(
    <Text>
      <Trans
        i18nKey="resendOtpNumber"
        values={{ secondsDuration: '<0>27</0>' }}
        components={[<Text key="seconds" testID="seconds" />]}
      />
    </Text>,
  );
  // The value's own tags must survive as characters: Trans has already split the text when it
  // fills in the value.
  expect(screen.getByTestId('seconds')).toHaveTextContent('<0>27</0>');
  expect(screen.getByText('Resend OTP in <0>27</0> seconds')).toBeOnTheScreen();
});

// Which keys the North-American tables lack decides what their users read.
test.each([
  ['en', { 'adblue level': 'AdBlue Level', 'Adblue level': 'Adblue level', overspeeding: 'Over Speeding' }],
  ['en_US', { 'adblue level': 'DEF Level', overspeeding: 'Speeding', 'app language': 'App Language' }],
  ['en_CA', { 'adblue level': 'AdBlue Level', 'Adblue level': 'DEF Level', 'send otp': 'send otp' }],
])('speaks the words of the region in "%s"', async (code, texts) => {
  await i18n.changeLanguage(code);
  for (const [key, text] of Object.entries(texts)) expect(i18n.t(key)).toBe(text);
});
