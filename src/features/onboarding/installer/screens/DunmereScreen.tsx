import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { buildConfig } from '@/core/env/buildConfig';
import { resetVisionDriver } from '@/features/data/drivers/state/visionDriver';
import { canOpenUrl, openUrl } from '@/platform/urls';
import { DING_SOUND_URL, SoundManager } from '@/ui/media/SoundManager';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { PermissionsHandler } from '../components/landing/PermissionsHandler';
import { usePermissions } from '../hooks/usePermissions';
import { useStackNavigation } from '../hooks/useStackNavigation';
import { preloadInstallerAssets } from '../installerAssets';
import { clearAllInstallerState, setSerialNo } from '../state/visionInstaller';

/** Never fails. The check throws on what is no address, such as a bare package id, which counts as "no". */
export async function openAppOrStore(appUrl: string, storeUrl: string): Promise<void> {
  const canOpenApp = await canOpenUrl(appUrl).catch(() => false);
  await openUrl(canOpenApp ? appUrl : storeUrl).catch(() => {});
}

const openMainApp = () => openAppOrStore(buildConfig.MAIN_APP_ID, buildConfig.MAIN_APP_STORE_URL);

/** The installer's landing screen. */
export function DunmereScreen() {
  const dispatch = useDispatch();
  const navigation = useStackNavigation();
  const styles = useStyles();
  const { cameraPermission, locationPermission } = usePermissions();
  const isAllowed = cameraPermission === 'granted' && locationPermission === 'granted';

  useEffect(() => {
    preloadInstallerAssets();
    SoundManager.getInstance().initializeSound(DING_SOUND_URL);
  }, []);

  useFocusEffect(
    useCallback(() => {
      dispatch(clearAllInstallerState());
      dispatch(setSerialNo(''));
      dispatch(resetVisionDriver());
    }, [dispatch]),
  );

  return (
    <View style={styles.page}>
      <PermissionsHandler />
      <Typography size={16}>
        Driver Onboarding has been moved to{' '}
        <Typography color="primary" role="link" onPress={openMainApp}>
          Marsolv
        </Typography>{' '}
        app.
      </Typography>
      <View style={styles.middle}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Camera Calibration"
          disabled={!isAllowed}
          onPress={() => navigation.navigate('BrismarStack')}
          style={[styles.choice, !isAllowed && styles.disabled]}
        >
          <MaterialCommunityIcons name="camera" size={22} style={styles.icon} />
          <Typography
            semiBold
            size={16}
            color="primary"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.label}
          >
            Camera Calibration
          </Typography>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, gap: 16, padding: 16 },
  middle: { flex: 1, justifyContent: 'center' },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 20,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.border,
  },
  disabled: { opacity: 0.4 },
  icon: { color: colors.primary },
  label: { flexShrink: 1, textTransform: 'uppercase', letterSpacing: 0.8 },
}));
