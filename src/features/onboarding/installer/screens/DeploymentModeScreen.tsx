import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisableBackAction } from '@/core/navigation/useBackButtonHandler';
import { Typography } from '@/ui/text/Typography';
import { useBleManager } from '../cameraLink/useBleManager';
import { useCameraWifiConnection } from '../cameraLink/useCameraWifiConnection';
import { HomeButton } from '../components/HomeButton';
import { PROGRESS_INDENT, type Progress, TextWithProgress } from '../components/TextWithProgress';
import { useCameraSerialNo } from '../hooks/useCameraSerialNo';
import { useIsOverdue } from '../hooks/useIsOverdue';
import { useStackNavigation } from '../hooks/useStackNavigation';

function progressOf(hasBegun: boolean, hasSucceeded: boolean | undefined): Progress {
  if (!hasBegun) return 'notStarted';
  if (hasSucceeded === undefined) return 'inProgress';
  return hasSucceeded ? 'success' : 'error';
}

/** Starts the camera over Bluetooth, joins its hotspot and moves on by itself. */
export function DeploymentModeScreen() {
  useDisableBackAction();
  const navigation = useStackNavigation();
  const { cameraSerialNo } = useCameraSerialNo();
  const { handleBluetooth, isConnectedToBluetooth, isDeploymentModeStarted, isRetrying } = useBleManager();
  const { isConnectedToWifi, connectToWifi } = useCameraWifiConnection();
  const isStarted = isConnectedToBluetooth && isDeploymentModeStarted;
  const isReady = isStarted && isConnectedToWifi === true;
  const isOverdue = useIsOverdue(!isReady);

  const wake = useEffectEvent(handleBluetooth);
  useEffect(() => void wake(), []);

  const join = useEffectEvent(connectToWifi);
  useEffect(() => {
    if (isStarted) void join();
  }, [isStarted]);

  useEffect(() => {
    if (isReady) navigation.replace('DriverFacingCalibrationInstructions');
  }, [isReady, navigation]);

  return (
    <View style={styles.page}>
      <View style={styles.stages}>
        <Typography size={18} style={styles.camera}>
          Selected Camera: <Typography semiBold>{cameraSerialNo}</Typography>
        </Typography>
        <TextWithProgress
          text="Establishing Bluetooth Connection"
          progress={isConnectedToBluetooth ? 'success' : 'inProgress'}
        />
        {isRetrying && <Typography style={styles.retrying}>Camera not connected. Trying again</Typography>}
        <TextWithProgress
          text="Starting Deployment Mode"
          progress={progressOf(isConnectedToBluetooth, isDeploymentModeStarted || undefined)}
        />
        <TextWithProgress
          text="Connecting to Camera Wifi Hotspot"
          progress={progressOf(isStarted, isConnectedToWifi)}
        />
        <TextWithProgress text="Opening Camera Feed Screen" progress={isReady ? 'success' : 'notStarted'} />
      </View>
      {(isOverdue || isConnectedToWifi === false) && <HomeButton />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  stages: { flex: 1 },
  camera: { marginBottom: 16 },
  retrying: { marginLeft: PROGRESS_INDENT, color: '#eab308' },
});
