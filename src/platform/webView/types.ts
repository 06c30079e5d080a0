import type { StyleProp, ViewStyle } from 'react-native';

export interface StreamViewProps {
  /** Of an MJPEG stream, which runs for as long as the view is mounted. */
  url: string;
  style?: StyleProp<ViewStyle>;
}

export interface PageViewProps {
  /** The page gets no file of the device and no way to speak to the app. */
  html: string;
  runsScripts?: boolean;
}
