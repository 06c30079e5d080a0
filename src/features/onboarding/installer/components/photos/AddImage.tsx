import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';
import { showNativeAlert } from '@/platform/alert';
import { getPermissionStatus, requestPermission } from '@/platform/permissions';
import { takePhoto } from '@/platform/photos';
import type { CaptureResult } from '@/platform/photos/types';
import { showSnackbar } from '@/ui/controls/snackbar';
import { usePhoneDialog } from '@/ui/controls/usePhoneDialog';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useImages } from './ImageProvider';

const MOST_PHOTOS = 6;

const mayUseCamera = async () =>
  (await getPermissionStatus('camera')) === 'granted' || (await requestPermission('camera')) === 'granted';

async function capture(onPhoto: (photo: CaptureResult) => void, tryAgain: () => void): Promise<void> {
  try {
    if (!(await mayUseCamera())) {
      showNativeAlert('Permission required', 'Please allow camera access to take photos', [
        { text: 'Try again', onPress: tryAgain },
      ]);
      return;
    }
    const result = await takePhoto();
    if (result.didCancel) return;
    if (result.errorCode) throw new Error(result.errorMessage ?? result.errorCode);
    onPhoto(result);
  } catch {
    showSnackbar('Error launching camera');
  }
}

export function AddImage() {
  const { colors } = useAppTheme();
  const { images, addImage, isUploading } = useImages();
  const camera = usePhoneDialog();
  const isActive = images.length < MOST_PHOTOS && !isUploading && !camera.isOpen;
  const frame = isActive ? colors.primary : colors.border;
  const color = isActive ? colors.primary : colors.disabled;
  const takeOne = () => void camera.open(() => capture(addImage, takeOne));

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Add Image"
      disabled={!isActive}
      onPress={takeOne}
      style={[styles.tile, { borderColor: frame, backgroundColor: hexToRgbA(frame, 0.2) }]}
    >
      <MaterialCommunityIcons name="camera-outline" size={50} color={color} />
      <Typography semiBold size={12} style={[styles.label, { color }]}>
        Add Image
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 5 },
  label: { textTransform: 'uppercase' },
});
