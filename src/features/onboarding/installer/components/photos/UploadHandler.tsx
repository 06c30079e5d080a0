/*
 * Sends the first asset of each capture to storage and shows how that went. A press sets the
 * shared flag, which disables the button, and awaits uploadPhotos; a stored upload empties the
 * list before onSuccess runs, a rejected one opens the alert and leaves the photos for another
 * try.
 */
import { StyleSheet, View } from 'react-native';
import { uploadPhotos } from '@/features/onboarding/installer/api/photos';
import { ActionButton } from '@/ui/controls/ActionButton';
import { AlertModal } from '@/ui/controls/AlertModal';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { useImages } from './ImageProvider';

export interface UploadHandlerProps {
  /** The folder in object storage, without a "/" at its end. */
  s3UploadPath: string;
  deviceType: string;
  onSuccess?: () => void;
}

export function UploadHandler({ s3UploadPath, deviceType, onSuccess }: UploadHandlerProps) {
  const { images, clearAllImages, isUploading, setUploading } = useImages();
  const failure = useAlertModal();

  function finish(isStored: boolean) {
    if (!isStored) return;
    clearAllImages();
    showSnackbar('Images uploaded successfully', { color: 'good' });
    onSuccess?.();
  }

  async function upload() {
    setUploading(true);
    // A capture without assets stays in the array as undefined, so the photos after it keep their
    // index.
    const uris = images.map(({ assets }) => assets?.[0]?.uri);
    // The rejection is handled in the same `then`, so the await goes on and the button is freed
    // after a failed upload too.
    await uploadPhotos(uris, s3UploadPath, deviceType).then(finish, failure.showAlert);
    setUploading(false);
  }

  return (
    <View style={styles.action}>
      <ActionButton
        label="upload images"
        loading={isUploading}
        disabled={isUploading || images.length === 0}
        onPress={upload}
      />
      <AlertModal
        visible={failure.alertVisible}
        onClose={failure.hideAlert}
        title="Error"
        subtitle="Error uploading images to S3"
        buttons={[{ text: 'OK', isPrimary: true }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ action: { padding: 12 } });
