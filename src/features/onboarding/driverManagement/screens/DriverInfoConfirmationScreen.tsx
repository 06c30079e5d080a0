import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { sendOnce } from '@/core/http/sendOnce';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useComeIntoSight } from '@/core/navigation/useComeIntoSight';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getDriversByIdsAPI } from '@/features/data/drivers/api/driversByIds';
import { useDriverSelectedListType } from '@/features/data/drivers/hooks/useDriverSelectedListType';
import {
  setContactDetails,
  setFirstEditType,
  setFormEditType,
  setPersonalDetails,
} from '@/features/data/drivers/state/newDriverForm';
import type { DriverForm } from '@/features/data/drivers/types';
import { useTranslation } from '@/i18n';
import { ActionButton } from '@/ui/controls/ActionButton';
import { showSnackbar } from '@/ui/controls/snackbar';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { HeaderBar } from '../components/HeaderBar';
import { PreviewDetails, previewRowsOf } from '../components/PreviewDetails';
import { VerifiedMark } from '../components/VerifiedMark';
import { VerifyMobilePopup } from '../components/VerifyMobilePopup';
import { startDriverFrOnboarding } from '../faceOnboarding/api/startDriverFrOnboarding';
import { DriverImages } from '../faceOnboarding/components/DriverImages';
import { formOf } from '../formOf';
import { useCurrentDriver, useIsDriverPhoneVerified } from '../hooks/useCurrentDriver';

function Details({ form }: { form: DriverForm }) {
  const styles = useStyles();
  const { phoneNumber } = form.contactDetails;
  const { isVerified } = useIsDriverPhoneVerified(phoneNumber);
  const { 'Badge Number': badgeNumber, ...rows } = previewRowsOf(form);
  const markedNumber = phoneNumber && <VerifiedMark number={phoneNumber} isVerified={isVerified} />;

  return (
    <>
      <PreviewDetails
        name={form.personalDetails.name}
        badgeNumber={badgeNumber || '--'}
        data={{ ...rows, 'Mobile Number': markedNumber }}
      />
      {phoneNumber && !isVerified ? (
        <View style={styles.warning}>
          <MaterialCommunityIcons name="alert-outline" size={22} style={styles.warningIcon} />
          <View style={styles.warningTexts}>
            <Typography translate semiBold size={15}>
              mobile number verification is pending
            </Typography>
            <VerifyMobilePopup mobileNumber={phoneNumber} />
          </View>
        </View>
      ) : null}
    </>
  );
}

const startLearning = sendOnce(
  async (order: Parameters<typeof startDriverFrOnboarding>[0]) => {
    await startDriverFrOnboarding(order);
    return true;
  },
  async ({ driverId }) => {
    const [driver] = (await getDriversByIdsAPI({ driverIds: [driverId] })).result ?? [];
    return driver?.onboarding === 'started';
  },
);

interface StartProps {
  driverId: string;
  isStarting: boolean;
  setStarting: (isStarting: boolean) => void;
}

function StartOnboardingButton({ driverId, isStarting, setStarting }: StartProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const comeIntoSight = useComeIntoSight();
  const accountId = useCurrentAccountIdInConfig();
  const isRotating = useStateAtPath('visionDriver.rotating');
  const isBusy = isStarting || isRotating;

  const start = () => {
    setStarting(true);
    startLearning({ driverId, accountId })
      .then(
        () => comeIntoSight().then(() => navigation.navigate('DriverOnboardingSuccessScreen')),
        () => showSnackbar(t('something went wrong, try again')),
      )
      .finally(() => setStarting(false));
  };

  return (
    <ActionButton
      capitalize
      label={isBusy ? 'please wait' : 'confirm details'}
      disabled={isBusy}
      onPress={start}
    />
  );
}

function FaceCaptureButton() {
  const navigation = useNavigation();
  const { selectedListType } = useDriverSelectedListType();
  return (
    <ActionButton
      capitalize
      label={selectedListType === 'onboarded' ? 'update face capture' : 'continue to face capture'}
      onPress={() => navigation.navigate('FaceCaptureGuidelinesScreen')}
    />
  );
}

/** The driver in focus: as a preview, and again after the face capture, to be confirmed. */
export function DriverInfoConfirmationScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const styles = useStyles();
  const { isFinalConfirmation = false } =
    useRoute<RouteProp<RouteParamList, 'DriverInfoConfirmationScreen'>>().params ?? {};
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  const [isStarting, setStarting] = useState(false);
  const current = useCurrentDriver();
  // The list forgets the driver as soon as it has the focus again, while this screen is still sliding out.
  const [driver, setDriver] = useState(current);
  if (current && current !== driver) setDriver(current);

  if (!driver) {
    return (
      <View style={styles.missing}>
        <Typography translate>no driver details found</Typography>
      </View>
    );
  }

  const form = formOf(driver);
  const edit = () => {
    dispatch(setFormEditType('edit'));
    dispatch(setFirstEditType('edit'));
    dispatch(setPersonalDetails(form.personalDetails));
    dispatch(setContactDetails(form.contactDetails));
    navigation.navigate('DriverKycFormScreen');
  };

  return (
    <>
      <HeaderBar title="driver details preview" rightIcon="pencil-outline" onRightIconPress={edit} />
      <ScrollView contentContainerStyle={styles.content}>
        <DriverImages showImages={isFinalConfirmation} isLocked={isStarting} />
        <Details form={form} />
      </ScrollView>
      {(isFinalConfirmation || isVideoTelematicsEnabled) && (
        <View style={styles.action}>
          {isFinalConfirmation ? (
            <StartOnboardingButton driverId={driver.id} {...{ isStarting, setStarting }} />
          ) : (
            <FaceCaptureButton />
          )}
        </View>
      )}
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  missing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { gap: 16, padding: 16 },
  action: { padding: 16 },
  warning: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    paddingBottom: 2,
    borderWidth: 0.5,
    borderRadius: 5,
    borderColor: colors.major,
    backgroundColor: hexToRgbA(colors.major, 0.1),
  },
  warningIcon: { color: colors.major },
  warningTexts: { flex: 1, alignItems: 'flex-start' },
}));
