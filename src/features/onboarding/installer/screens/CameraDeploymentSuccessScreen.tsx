import { StyleSheet, View } from 'react-native';
import { useDisableBackAction } from '@/core/navigation/useBackButtonHandler';
import { StatusAnimation } from '@/ui/media/StatusAnimation';
import { Typography } from '@/ui/text/Typography';
import { HomeButton } from '../components/HomeButton';

export function CameraDeploymentSuccessScreen() {
  useDisableBackAction();
  return (
    <View style={styles.page}>
      <StatusAnimation status="success" size={200} />
      <Typography size={20} style={styles.text}>
        Camera Calibration Complete
      </Typography>
      <HomeButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  text: { textAlign: 'center' },
});
