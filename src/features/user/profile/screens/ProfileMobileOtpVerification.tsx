import { type RouteProp, useRoute } from '@react-navigation/native';
import type { CountryCode } from 'libphonenumber-js/min';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { FormPage } from '@/ui/controls/FormPage';
import { CountryPicker } from '@/ui/countryPicker/CountryPicker';
import { Typography } from '@/ui/text/Typography';
import { CodeStep } from '../components/CodeStep';
import { PhoneField } from '../components/PhoneField';
import { UpdateButton } from '../components/UpdateButton';
import { useLoginPhoneForm } from '../hooks/useLoginPhoneForm';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProfileMobileOtpVerification: {
      mobileNumber: string;
      country: CountryCode;
      /** Calling code with its "+". */
      countryCode: string;
      userId: string;
    };
  }
}

/** Changes the phone that a person signs in with, once a code has shown that it is theirs. */
export function ProfileMobileOtpVerification() {
  const { params } = useRoute<RouteProp<RouteParamList, 'ProfileMobileOtpVerification'>>();
  const form = useLoginPhoneForm(params);

  if (form.isCodeStep) {
    return (
      <FormPage action={<Credits />}>
        <CodeStep
          phone={`${form.callingCode} ${form.number}`}
          code={form.code}
          onChangeCode={form.enterCode}
          error={form.errorText}
          loading={form.loading}
          secondsLeft={form.secondsLeft}
          onResend={form.requestCode}
          onEditNumber={form.editNumber}
        />
      </FormPage>
    );
  }
  return (
    <FormPage
      isSending={form.loading}
      action={
        <UpdateButton loading={form.loading} disabled={!form.canRequestCode} onPress={form.requestCode} />
      }
    >
      <PhoneField
        callingCode={form.callingCode}
        number={form.number}
        onChange={form.setNumber}
        placeholder="Mobile Number"
        start={<CountryPicker country={form.country} onPick={form.setPicked} />}
        error={form.errorText}
      />
    </FormPage>
  );
}

function Credits() {
  return (
    <Typography size={13} color="muted_text" style={{ textAlign: 'center' }}>
      <Typography translate>poweredbytext</Typography>
      <Typography size={9}>TM</Typography>
      {` ${new Date().getFullYear()}`}
    </Typography>
  );
}
