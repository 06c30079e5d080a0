import { Image } from 'expo-image';
import { Pressable, View } from 'react-native';
import type { PhotoAsset } from '@/platform/photos/types';
import { Button } from '@/ui/controls/Button';
import { ClosableTitle } from '@/ui/controls/ClosableTitle';
import { CustomModal } from '@/ui/controls/CustomModal';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useImages } from './ImageProvider';

/** A thumbnail that opens its photo's preview. `id` names the photo's record. */
export function ImageItem({ image: { uri }, id }: { image: PhotoAsset; id: string }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const { removeImage, isUploading } = useImages();
  const { alertVisible: isOpen, showAlert: open, hideAlert: close } = useAlertModal();

  return (
    <>
      <Pressable accessibilityRole="button" accessibilityLabel="Photo" onPress={open} style={styles.fill}>
        <Image source={{ uri }} style={styles.fill} />
      </Pressable>
      <CustomModal isVisible={isOpen} animation="fade" onBackdropPress={close} onBackButtonPress={close}>
        <View style={styles.dialog}>
          <ClosableTitle title="Captured Image" onClose={close} />
          <Image source={{ uri }} contentFit="contain" style={styles.photo} />
          <Button
            textColor={colors.critical}
            disabled={isUploading}
            onPress={() => {
              close();
              removeImage(id);
            }}
            style={styles.delete}
          >
            Delete
          </Button>
        </View>
      </CustomModal>
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  fill: { flex: 1 },
  dialog: { gap: 8, padding: 15, borderRadius: 10, backgroundColor: colors.background },
  photo: { height: 300 },
  delete: { alignSelf: 'flex-end' },
}));
