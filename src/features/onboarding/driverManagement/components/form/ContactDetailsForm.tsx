/*
 * Edits the contact details and then either saves the driver or moves to the next step. The values
 * come from the store, are held by useStepForm during editing, and are written back on leaving in
 * either direction. Verification runs beside this in its own sheet and doesn't hold up the step.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { setContactDetails } from '@/features/data/drivers/state/newDriverForm';
import { CONTACT_RULES } from '@/features/onboarding/driverManagement/formRules';
import { useIsDriverPhoneVerified } from '@/features/onboarding/driverManagement/hooks/useCurrentDriver';
import { useLastSave } from '@/features/onboarding/driverManagement/hooks/useLastSave';
import { useStepForm } from '@/features/onboarding/driverManagement/hooks/useStepForm';
import { useStoredForm } from '@/features/onboarding/driverManagement/hooks/useStoredForm';
import { useTranslation } from '@/i18n';
import { ActionButton } from '@/ui/controls/ActionButton';
import { FormPage } from '@/ui/controls/FormPage';
import { VerifiedMark } from '../VerifiedMark';
import { VerifyMobilePopup } from '../VerifyMobilePopup';
import { FormTextField, SectionTitle } from './fields';
import { KycFormHeader } from './KycFormHeader';
import { useStepper } from './Stepper';

/** The form's second step, and with video telematics its last. A number needn't be verified to go on. */
export function ContactDetailsForm() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { currentStep, nextStep, prevStep } = useStepper();
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  const { values, isValid, bind, submit, scrollRef } = useStepForm(
    useStoredForm().contactDetails,
    CONTACT_RULES,
  );
  const { isSaving, mustWait, save } = useLastSave();
  // Asks about the number now in the form, which is also the one handed to the sheet.
  const { isVerified } = useIsDriverPhoneVerified(values.phoneNumber);

  // Going back bypasses submit, so unfinished values are stored as they stand and are there when
  // the step is shown again.
  const goBack = () => {
    dispatch(setContactDetails(values));
    prevStep();
  };
  const goOn = () => {
    // Comes first because neither save nor nextStep is given the values: what follows has to find
    // them in the store.
    dispatch(setContactDetails(values));
    if (isVideoTelematicsEnabled) save();
    else nextStep();
  };

  // The header gets goBack and not prevStep, so that its icon and the back key keep the edits too.
  // goOn is handed to submit, which decides when it runs. While isValid is false, the link is
  // disabled and the mark is left out.
  return (
    <>
      <KycFormHeader currentStep={currentStep} goPreviousStep={goBack} />
      <FormPage
        scrollRef={scrollRef}
        isSending={isSaving}
        action={<ActionButton label={t('next')} loading={mustWait} onPress={() => submit(goOn)} />}
      >
        <SectionTitle title="contact details" />
        <View>
          <FormTextField
            {...bind('phoneNumber')}
            label="Mobile Number"
            required
            placeholder="Enter Mobile Number"
            readOnly
          />
          <View style={styles.verification}>
            <VerifyMobilePopup mobileNumber={values.phoneNumber} disabled={!isValid} />
            {isValid && <VerifiedMark isVerified={isVerified} />}
          </View>
        </View>
        <FormTextField
          {...bind('emergencyMobileNumber')}
          label="emergency mobile number"
          placeholder="enter emergency mobile number"
          inputMode="tel"
        />
        <FormTextField {...bind('relationWithDriver')} label="relation with driver" autoCapitalize="words" />
      </FormPage>
    </>
  );
}

/**
 * Wrapping lets the mark drop below the link where a long translation or a narrow screen leaves no
 * room.
 */
const styles = StyleSheet.create({
  verification: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
