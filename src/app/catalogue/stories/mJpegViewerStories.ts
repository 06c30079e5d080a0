import { MJpegViewer } from '../samples/MJpegViewer';
import { defineStories } from '../story';
import { FullSize } from '../wrappers';

export const mJpegViewerStories = defineStories({
  title: 'MJpegViewer',
  component: MJpegViewer,
  defaultArguments: { text: 'Hello world' },
  argumentSettings: { onPress: { action: 'pressed the button' } },
  Wrapper: FullSize,
  stories: { Basic: {} },
});
