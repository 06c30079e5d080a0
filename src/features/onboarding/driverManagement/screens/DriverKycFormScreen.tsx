import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { asFailure } from '@/core/http/failure';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { resetCreateDriver } from '@/features/data/drivers/state/visionDriver';
import { showNativeAlert } from '@/platform/alert';
import { ConfirmationDetails } from '../components/form/ConfirmationDetails';
import { ContactDetailsForm } from '../components/form/ContactDetailsForm';
import { PersonalDetailsForm } from '../components/form/PersonalDetailsForm';
import { StepperProvider } from '../components/form/Stepper';

/** Leaves the form after its last save, and tells of every save that fails. */
function ResponseDetails() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { data, loaded, error } = useStateAtPath('visionDriver.newDriver') ?? {};
  const isSaved = Boolean(loaded && data);

  useEffect(() => {
    if (!isSaved) return;
    dispatch(resetCreateDriver());
    navigation.dispatch(StackActions.replace('DriverCreationSuccessScreen'));
  }, [dispatch, navigation, isSaved]);

  useEffect(() => {
    if (error)
      showNativeAlert('Error', asFailure(error).message || "Couldn't create driver", [{ text: 'OK' }]);
  }, [error]);

  // Or the next form would answer to this one's outcome.
  useEffect(() => () => void dispatch(resetCreateDriver()), [dispatch]);

  return null;
}

export function DriverKycFormScreen() {
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  const isFocused = useIsFocused();
  return (
    // The last save empties the stored form. A second tap, while the next screen slides in, would save it empty.
    <View pointerEvents={isFocused ? 'auto' : 'none'} style={styles.page}>
      <ResponseDetails />
      <StepperProvider>
        <PersonalDetailsForm />
        <ContactDetailsForm />
        {!isVideoTelematicsEnabled && <ConfirmationDetails />}
      </StepperProvider>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
