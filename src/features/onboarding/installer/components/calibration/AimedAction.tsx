import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { STOP_COMMAND } from '@/features/onboarding/installer/cameraLink/constants';
import { tcpClient } from '@/features/onboarding/installer/cameraLink/tcpClient';
import { useIsOverdue } from '@/features/onboarding/installer/hooks/useIsOverdue';
import { ActionButton } from '@/ui/controls/ActionButton';
import { HomeButton } from '../HomeButton';

interface Props {
  label: string;
  /** The camera sees the driver well. */
  isAimed: boolean;
  onPress: () => void;
}

/** Else the camera would keep the phone on its hotspot, and the next installation would speak to it over this link. */
function dismissCamera(): void {
  tcpClient.send(STOP_COMMAND);
  tcpClient.close(() => {});
}

/** The button that leads on from a well aimed camera. One that is silent or finds no driver for long can be given up. */
export function AimedAction({ label, isAimed, onPress }: Props) {
  const isOverdue = useIsOverdue(useIsFocused() && !isAimed);
  return (
    <View style={styles.actions}>
      {isOverdue && <HomeButton onLeave={dismissCamera} />}
      <ActionButton label={label} disabled={!isAimed} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ actions: { gap: 12, padding: 12 } });
