import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { ConfirmationDetails } from '../components/form/ConfirmationDetails';
import { ContactDetailsForm } from '../components/form/ContactDetailsForm';
import { PersonalDetailsForm } from '../components/form/PersonalDetailsForm';
import { StepperProvider } from '../components/form/Stepper';

export function DriverKycFormScreen() {
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  const isFocused = useIsFocused();

  return (
    // The last save empties the stored form. A second tap, while the next screen slides in, would save it empty.
    <View pointerEvents={isFocused ? 'auto' : 'none'} style={styles.page}>
      <StepperProvider>
        <PersonalDetailsForm />
        <ContactDetailsForm />
        {!isVideoTelematicsEnabled && <ConfirmationDetails />}
      </StepperProvider>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
