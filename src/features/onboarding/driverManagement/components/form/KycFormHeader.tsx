/*
 * Heads the steps of the driver form, with a title that tells how the form was begun. One goBack
 * serves both ways of going back, and the dialog it opens at the first step holds the exit from
 * the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useBackButtonHandler } from '@/core/navigation/useBackButtonHandler';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { DriverFormEditType } from '@/features/data/drivers/types';
import { useTranslation } from '@/i18n';
import { AlertModal } from '@/ui/controls/AlertModal';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { HeaderBar } from '../HeaderBar';

const TITLES: Record<DriverFormEditType, string> = {
  edit: 'Edit Driver Details',
  create: 'New Driver Details',
  'verify-existing': 'Verify Driver Details',
  'create-from-unverified': 'Verify Driver Details',
};

/**
 * Covers a store that holds no edit type.
 */
const getKycFormScreenTitle = (type: DriverFormEditType | null | undefined) =>
  type ? TITLES[type] : 'Driver Details';

interface Props {
  currentStep: number;
  /**
   * Not called at step 0, so the first step can omit it; at later steps going back does nothing
   * without it.
   */
  goPreviousStep?: () => void;
}

/** Its icon and the back key go back one step, and ask before they leave the first. */
export function KycFormHeader({ currentStep, goPreviousStep }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // NewDriverButton sets this apart from the form's edit type, so the title stays when only the
  // other one changes.
  const firstEditType = useStateAtPath('newDriverForm.firstEditType');
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  const { alertVisible, showAlert, hideAlert } = useAlertModal();
  const isFirst = currentStep === 0;

  const goBack = () => (isFirst ? showAlert() : goPreviousStep?.());
  useBackButtonHandler(() => {
    // Returning true marks the key press as handled; otherwise the default would also run and
    // could leave the screen.
    goBack();
    return true;
  });

  return (
    <>
      <HeaderBar
        title={getKycFormScreenTitle(firstEditType)}
        leftIcon={isFirst ? 'close' : 'arrow-left'}
        onLeftIconPress={goBack}
        showFreshChat
      />
      <AlertModal
        visible={alertVisible}
        title={isVideoTelematicsEnabled ? 'Exit Facial Recognition' : 'Exit'}
        subtitle="are you sure you want to exit"
        buttons={[
          { text: t('Cancel') },
          { text: t('Exit'), isPrimary: true, onPress: () => navigation.goBack() },
        ]}
        onClose={hideAlert}
      />
    </>
  );
}
