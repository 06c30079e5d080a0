/*
 * Takes the phone number or e-mail address for the login form, with a country picker in front when
 * the form asks for one. The form holds the text, the country and the validity; this component
 * picks the wording of error and placeholder by build and login mode. With a remembered user
 * chosen, just the error remains.
 */
import { isOrtexBuild } from '@/core/env/variants';
import { useTranslation } from '@/i18n';
import { toLowerCase } from '@/i18n/letterCase';
import { AlertBox } from '@/ui/controls/AlertBox';
import { TextField } from '@/ui/controls/TextField';
import { CountryPicker } from '@/ui/countryPicker/CountryPicker';
import { Typography } from '@/ui/text/Typography';
import { capitalizeWords, withOneCapital } from '@/ui/text/textCase';
import type { LoginForm } from '../hooks/useLoginForm';
import { isUserUnknown } from '../loginFormState';

/** Key of the error at the user name. */
function getNumberInpurError(loginForm: LoginForm): string {
  // Comes first, because an unknown user can have a well-formed name that the messages about
  // format wouldn't fit.
  if (isUserUnknown(loginForm)) return 'user does not exist.';
  // Just the Ortex build in one-time code mode is limited to mobile numbers, so the wording
  // without e-mail is kept for that case.
  if (!isOrtexBuild || !loginForm.toggleOtpCheckBox) return 'invalid phone or email';
  return loginForm.username ? 'invalid mobile no.' : 'please enter mobile no.';
}

export function UsernameInput({ loginForm }: { loginForm: LoginForm }) {
  const { t } = useTranslation();
  const { username, toggleOtpCheckBox, showCountry, country, countryNumber } = loginForm;

  // An unknown user counts as wrong even when the input itself is valid.
  const isWrong = !loginForm.isInputValid || isUserUnknown(loginForm);
  // Worked out at each render, but used just when isWrong is set. It is lower-cased first so that
  // both ways of capitalising start from the same text.
  const errorText = toLowerCase(t(getNumberInpurError(loginForm)));
  const error = isWrong
    ? toggleOtpCheckBox
      ? capitalizeWords(errorText)
      : withOneCapital(errorText)
    : undefined;
  // The chosen user's card stands in the field's place.
  if (loginForm.selectedUser) return <AlertBox type="error" text={error} />;

  // Follows the same condition as the error texts above, so the field never asks for an e-mail
  // address that its error leaves out.
  const placeholder = isOrtexBuild && toggleOtpCheckBox ? 'mobile number' : 'enter mobile number or email';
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
      placeholder={withOneCapital(t(placeholder))}
      keyboardType={toggleOtpCheckBox ? 'number-pad' : 'email-address'}
      autoComplete="email"
      submitBehavior="submit"
      onSubmitEditing={loginForm.onSubmitUserName}
      error={error}
    />
  );
}
