import { StyleSheet, View } from 'react-native';
import { usePermissions } from '@/features/onboarding/installer/hooks/usePermissions';
import { openAppSettings } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { Button } from '@/ui/controls/Button';
import { Title } from '@/ui/controls/Title';
import { Typography } from '@/ui/text/Typography';
import { type Progress, TextWithProgress } from '../TextWithProgress';

function getProgressValue(status: PermissionStatus | undefined): Progress {
  if (!status) return 'notStarted';
  return status === 'granted' ? 'success' : 'error';
}

export function PermissionsHandler() {
  const { cameraPermission, locationPermission, requestAllPermissions } = usePermissions();
  const statuses = [cameraPermission, locationPermission];
  const isBlocked = statuses.includes('blocked');

  return (
    <View>
      <Title>Permissions</Title>
      <TextWithProgress text="Location Permisson" progress={getProgressValue(locationPermission)} />
      {isBlocked && (
        <Typography size={16} color="error">
          Please enable permissions from{' '}
          <Typography color="primary" role="link" onPress={() => openAppSettings().catch(() => {})}>
            Settings
          </Typography>
        </Typography>
      )}
      {!isBlocked && statuses.some((status) => status !== 'granted') && (
        <Button mode="contained" onPress={() => void requestAllPermissions()} style={styles.button}>
          Check Permissions
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', marginTop: 5 } });
