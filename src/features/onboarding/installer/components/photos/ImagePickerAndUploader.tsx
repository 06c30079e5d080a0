/*
 * Puts the photo grid and the upload button under one ImageProvider, so that both work on the same
 * list of captures; the list is gone once this page unmounts.
 */
import { View } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { ImageProvider } from './ImageProvider';
import { ImagesGrid } from './ImagesGrid';
import { UploadHandler, type UploadHandlerProps } from './UploadHandler';

/** A page on which photos are taken, reviewed and uploaded. */
export function ImagePickerAndUploader(upload: UploadHandlerProps) {
  const styles = useStyles();
  return (
    <ImageProvider>
      <View style={styles.page}>
        <ImagesGrid />
        <UploadHandler {...upload} />
      </View>
    </ImageProvider>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.background },
}));
