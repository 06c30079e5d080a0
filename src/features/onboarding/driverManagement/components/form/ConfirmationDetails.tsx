/*
 * Shows the stored form for a last look and saves it on confirmation. Nothing is edited here, so
 * going back is plain prevStep, with no values to store first as in ContactDetailsForm.
 */
import { useLastSave } from '@/features/onboarding/driverManagement/hooks/useLastSave';
import { useStoredForm } from '@/features/onboarding/driverManagement/hooks/useStoredForm';
import { useTranslation } from '@/i18n';
import { ActionButton } from '@/ui/controls/ActionButton';
import { FormPage } from '@/ui/controls/FormPage';
import { PreviewDetails, previewRowsOf } from '../PreviewDetails';
import { KycFormHeader } from './KycFormHeader';
import { useStepper } from './Stepper';

/** The form's last step in accounts without video telematics. */
export function ConfirmationDetails() {
  const { t } = useTranslation();
  // ContactDetailsForm saves through the same hook when it is the last step, so a change to the
  // hook affects both.
  const { mustWait, save } = useLastSave();
  const { currentStep, prevStep } = useStepper();
  const form = useStoredForm();
  const { name, badgeNumber } = form.personalDetails;
  return (
    <>
      <KycFormHeader currentStep={currentStep} goPreviousStep={prevStep} />
      <FormPage action={<ActionButton label={t('confirm')} loading={mustWait} onPress={save} />}>
        <PreviewDetails data={previewRowsOf(form)} name={name} badgeNumber={badgeNumber} />
      </FormPage>
    </>
  );
}
