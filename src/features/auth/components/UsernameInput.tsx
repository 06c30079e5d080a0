import { TextInput } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import { useTranslation } from '@/i18n';
import { CountryPicker } from '@/ui/country-picker/CountryPicker';
import { Typography } from '@/ui/text/Typography';
import { capitalize } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { LoginForm } from '../hooks/useLoginForm';
import { UNKNOWN_USER } from '../loginFormState';
import { FormField } from './FormField';
import { useInputStyle } from './useInputStyle';

/** Key of the error at the user name. */
function getNumberInpurError({ errorText, toggleOtpCheckBox, username }: LoginForm): string {
  if (errorText.includes(UNKNOWN_USER)) return 'user does not exist.';
  if (!isOrtexBuild || !toggleOtpCheckBox) return 'invalid phone or email';
  return username ? 'invalid mobile no.' : 'please enter mobile no.';
}

export function UsernameInput({ loginForm }: { loginForm: LoginForm }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useInputStyle();
  const { username, toggleOtpCheckBox, showCountry, country, countryNumber } = loginForm;
  if (loginForm.selectedUser) return null;

  const isWrong = !loginForm.isInputValid || loginForm.errorText.includes(UNKNOWN_USER);
  const placeholder = isOrtexBuild && toggleOtpCheckBox ? 'mobile number' : 'enter mobile number or email';
  return (
    <FormField error={isWrong && getNumberInpurError(loginForm)} hasTitledError={toggleOtpCheckBox}>
      {showCountry ? (
        <>
          <CountryPicker
            country={country}
            onPick={(picked) =>
              loginForm.setCountry({ country: picked.country, countryNumber: picked.callingCode })
            }
          />
          <Typography size={16}>{countryNumber}</Typography>
        </>
      ) : null}
      <TextInput
        value={username}
        onChangeText={loginForm.handleUsernameChange}
        placeholder={capitalize(t(placeholder))}
        placeholderTextColor={colors.muted_text}
        keyboardType={toggleOtpCheckBox ? 'number-pad' : 'email-address'}
        maxLength={toggleOtpCheckBox ? 10 : undefined}
        autoComplete="email"
        autoCorrect={false}
        autoCapitalize="none"
        submitBehavior="submit"
        onSubmitEditing={loginForm.onSubmitUserName}
        style={styles.input}
      />
    </FormField>
  );
}
