import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useKeepAwake } from '@/platform/keepAwake';
import { KeyboardScrollView } from '@/platform/keyboard';
import { getPosition } from '@/platform/location';
import { Typography } from '@/ui/text/Typography';
import { SerialNoInput } from '../components/pairing/SerialNoInput';

/** Asking has Android offer to turn its location services on, without which it finds no hotspot. */
function useLocationCheck(): void {
  useEffect(() => {
    getPosition({ highAccuracy: false, timeout: 15_000, maximumAge: 10_000 }).catch(() => {});
  }, []);
}

const UserDetails = () => (
  <Typography size={15}>
    Before you start, please make sure that the camera is connected to the power supply and ignition is turned
    on.
  </Typography>
);

/** It stays mounted under the calibration's screens, and so keeps the display awake for them. */
export function CameraPairingScreen() {
  useKeepAwake();
  useLocationCheck();
  return (
    <KeyboardScrollView
      keyboardShouldPersistTaps="handled"
      bottomOffset={24}
      contentContainerStyle={styles.page}
    >
      <UserDetails />
      <SerialNoInput />
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, gap: 16, padding: 16 } });
