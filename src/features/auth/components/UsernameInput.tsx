/*
 * Draws the field for a typed user name, with a country picker before it when showCountry is set.
 * loginForm supplies the values and takes the changes; signing in by code changes the keyboard,
 * the length limit and the casing of the error. Whether there is an error and how it is worded are
 * decided apart: isWrong settles the first, getNumberInpurError the second.
 */
import { isOrtexBuild } from '@/core/env/variants';
import { useTranslation } from '@/i18n';
import { TextField } from '@/ui/controls/TextField';
import { CountryPicker } from '@/ui/country-picker/CountryPicker';
import { Typography } from '@/ui/text/Typography';
import { capitalize, toTitleCase } from '@/ui/text/textCase';
import type { LoginForm } from '../hooks/useLoginForm';
import { UNKNOWN_USER } from '../loginFormState';

/** Key of the error at the user name. */
function getNumberInpurError({ errorText, toggleOtpCheckBox, username }: LoginForm): string {
  // Tested first, so the unknown user wins over any complaint about the entry's form. ErrorAlert
  // stays blank for the same code, which leaves this field to report it.
  if (errorText.includes(UNKNOWN_USER)) return 'user does not exist.';
  if (!isOrtexBuild || !toggleOtpCheckBox) return 'invalid phone or email';
  return username ? 'invalid mobile no.' : 'please enter mobile no.';
}

export function UsernameInput({ loginForm }: { loginForm: LoginForm }) {
  const { t } = useTranslation();
  const { username, toggleOtpCheckBox, showCountry, country, countryNumber } = loginForm;
  // A chosen user stands in for the typed name, so there is nothing to edit.
  if (loginForm.selectedUser) return null;

  // Both tests are needed: chooseCountry rechecks isInputValid but keeps errorText, so an unknown
  // user could otherwise lose its mark.
  const isWrong = !loginForm.isInputValid || loginForm.errorText.includes(UNKNOWN_USER);
  // Worked out on every render but shown only when isWrong. Lower case comes first, so that the
  // helpers below alone set the capitals.
  const error = t(getNumberInpurError(loginForm)).toLowerCase();
  const placeholder = isOrtexBuild && toggleOtpCheckBox ? 'mobile number' : 'enter mobile number or email';
  // The limit of 10 goes with planSubmission, which in code mode marks an entry that is no valid
  // number only when it is shorter than 10.
  return (
    <TextField
      start={
        showCountry && (
          <>
            <CountryPicker
              country={country}
              onPick={(picked) =>
                loginForm.setCountry({ country: picked.country, countryNumber: picked.callingCode })
              }
            />
            <Typography size={16}>{countryNumber}</Typography>
          </>
        )
      }
      value={username}
      onChangeText={loginForm.handleUsernameChange}
      placeholder={capitalize(t(placeholder))}
      keyboardType={toggleOtpCheckBox ? 'number-pad' : 'email-address'}
      maxLength={toggleOtpCheckBox ? 10 : undefined}
      autoComplete="email"
      submitBehavior="submit"
      onSubmitEditing={loginForm.onSubmitUserName}
      error={isWrong ? (toggleOtpCheckBox ? toTitleCase(error) : capitalize(error)) : undefined}
    />
  );
}
