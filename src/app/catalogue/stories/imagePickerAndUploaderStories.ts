import { ImagePickerAndUploader } from '@/features/onboarding/installer/components/photos/ImagePickerAndUploader';
import { defineStories } from '../story';
import { FullSize } from '../wrappers';

/** Really uploads, with the saved token. */
export const imagePickerAndUploaderStories = defineStories({
  title: 'ImagePickerAndUploader',
  component: ImagePickerAndUploader,
  argumentSettings: { onPress: { action: 'pressed the button' } },
  Wrapper: FullSize,
  stories: { Basic: { deviceType: 'camera', s3UploadPath: 'installation-test/test-vehicle-1' } },
});
