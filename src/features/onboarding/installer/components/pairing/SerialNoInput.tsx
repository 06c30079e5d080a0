import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCameraSerialNo } from '@/features/onboarding/installer/hooks/useCameraSerialNo';
import { usePairing } from '@/features/onboarding/installer/hooks/usePairing';
import { useStackNavigation } from '@/features/onboarding/installer/hooks/useStackNavigation';
import { setSerialNo } from '@/features/onboarding/installer/state/visionInstaller';
import { ActionButton } from '@/ui/controls/ActionButton';
import { AlertModal } from '@/ui/controls/AlertModal';
import { Button } from '@/ui/controls/Button';
import { TextField } from '@/ui/controls/TextField';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { Typography } from '@/ui/text/Typography';
import { StressedText } from '../StressedText';
import { CameraScanner } from './CameraScanner';
import { VehicleSelection } from './VehicleSelection';

export const isValidMitacSerialNo = (serialNo = '') => serialNo.length === 10 || serialNo.length === 11;

/** A camera's label may hold several fields, of which the serial number is the second. */
const serialNoInCode = (code: string) => code.split(';')[1] ?? code;

export function SerialNoInput() {
  const dispatch = useDispatch();
  const navigation = useStackNavigation();
  const { cameraSerialNo } = useCameraSerialNo();
  const [isSerialValid, setSerialValid] = useState(true);
  const scanner = useAlertModal();
  const openDeployment = () => navigation.navigate('DeploymentModeScreen');
  const pairing = usePairing(openDeployment);

  const enter = (text: string) => {
    const serialNo = text.toUpperCase();
    setSerialValid(isValidMitacSerialNo(serialNo));
    dispatch(setSerialNo(serialNo));
  };

  return (
    <>
      {/* What is being paired must stay what the next screen wakes. */}
      <View style={[styles.form, pairing.isBusy && styles.locked]}>
        <Typography color="muted_text" style={styles.hint}>
          Scan the barcode to enter the serial number
        </Typography>
        <Button mode="outlined" icon="camera" accessibilityLabel="Scan Barcode" onPress={scanner.showAlert}>
          Scan Barcode
        </Button>
        <Typography color="muted_text" style={styles.hint}>
          Or enter the serial number manually
        </Typography>
        <TextField
          label="Enter Serial Number"
          autoCapitalize="characters"
          value={cameraSerialNo}
          onChangeText={enter}
          disabled={pairing.isBusy}
          error={isSerialValid ? undefined : 'Invalid Serial Number'}
        />
        {/* After a failed attach the pickers' records may name a camera that has been detached since. */}
        <VehicleSelection key={pairing.failedAttaches} />
      </View>
      <ActionButton
        label="Connect Camera"
        loading={pairing.isBusy}
        disabled={!isSerialValid || !pairing.canConnect}
        onPress={pairing.connect}
      />

      <CameraScanner
        visible={scanner.alertVisible}
        onClose={scanner.hideAlert}
        onReadCode={(code) => enter(serialNoInCode(code))}
      />
      <AlertModal
        hideCloseButton
        visible={pairing.conflictDialog.alertVisible}
        onClose={pairing.conflictDialog.hideAlert}
        title="Camera already attached"
        subtitle={<StressedText text={pairing.conflict?.question ?? ''} />}
        buttons={[{ text: 'Cancel' }, { text: 'Continue', isPrimary: true, onPress: pairing.settleConflict }]}
      />
      <AlertModal
        hideCloseButton
        visible={pairing.successDialog.alertVisible}
        onClose={pairing.successDialog.hideAlert}
        title="Success"
        subtitle="Camera has been successfully added to the vehicle"
        buttons={[{ text: 'Continue', isPrimary: true, onPress: openDeployment }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, justifyContent: 'center', gap: 12 },
  locked: { pointerEvents: 'none' },
  hint: { textAlign: 'center' },
});
