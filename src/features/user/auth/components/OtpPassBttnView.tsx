/*
 * Draws the word for "or" and an outlined button below it that flips the login form between its
 * two ways of signing in. The mode itself is held by the form as toggleOtpCheckBox, which this
 * view just reads.
 */
import { View } from 'react-native';
import { isZeltBuild } from '@/core/env/variants';
import { useTranslation } from '@/i18n';
import { toUpperCase } from '@/i18n/letterCase';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import type { LoginForm } from '../hooks/useLoginForm';

/** Switches between password and one-time code in the partners' builds. */
export function OtpPassBttnView({ loginForm }: { loginForm: LoginForm }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Names the mode a press leads to, not the current one: with the one-time code active it offers
  // the password. The text doubles as translation key, so it is upper-cased after translation.
  const label = loginForm.toggleOtpCheckBox ? 'Login using Password' : 'Login using OTP';
  return (
    <View style={styles.box}>
      <Typography size={13} color="muted_text">
        {toUpperCase(t('or'))}
      </Typography>
      <Button
        mode="outlined"
        onPress={loginForm.onPressOtpPassBttn}
        style={styles.button}
        contentStyle={styles.content}
      >
        <Typography semiBold size={15} color="primary">
          {toUpperCase(t(label))}
        </Typography>
      </Button>
    </View>
  );
}

/**
 * The fill is white in the Zelt build and transparent elsewhere, letting the background show
 * through.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  box: { gap: 12, alignItems: 'center' },
  button: {
    alignSelf: 'stretch',
    borderRadius: 10,
    borderColor: colors.disabled,
    backgroundColor: isZeltBuild ? colors.white : 'transparent',
  },
  content: { height: 48 },
}));
