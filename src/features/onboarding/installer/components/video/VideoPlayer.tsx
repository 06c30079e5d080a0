/*
 * Shows a camera's stream after a pause, with a notice in its place meanwhile. `isShown` drives
 * this: the effect sets it a second after the screen becomes active, leaving the screen clears it,
 * and so does the reload button, after which the same effect starts the wait anew.
 * `disableLoading` skips the notice.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useIsScreenActive } from '@/core/navigation/useIsScreenActive';
import { STREAM_URLS } from '@/features/onboarding/installer/cameraLink/constants';
import type { CameraFacing } from '@/features/onboarding/installer/instructions';
import { StreamView } from '@/platform/webView';
import { toReachableUrl } from '@/platform/wifi';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { AcceptableRegionBox } from './AcceptableRegionBox';

/**
 * Width to height, shared with VideoBox and HorizonBounds so that overlays and picture cover the
 * same area: 400 wide makes 300 high.
 */
export const FRAME_ASPECT_RATIO = 4 / 3;

/** Milliseconds that the camera gets to change its stream. */
const STREAM_DELAY = 1000;

interface Props {
  facing: CameraFacing;
  /** Shows the stream without waiting. */
  disableLoading?: boolean;
}

/** One of the camera's streams, which runs only while its screen is seen. The driver's is mirrored. */
export function VideoPlayer({ facing, disableLoading = false }: Props) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const isActive = useIsScreenActive();
  const [isShown, setShown] = useState(false);
  // Set during render, so React renders again before it shows the result of this pass; testing
  // `isShown` first keeps it from looping.
  if (isShown && !isActive) setShown(false);

  useEffect(() => {
    // Runs again whenever either flag changes; the cleanup drops a timer whose screen was left
    // before the second was over.
    if (!isActive || isShown) return;
    const timer = setTimeout(() => setShown(true), STREAM_DELAY);
    return () => clearTimeout(timer);
  }, [isActive, isShown]);

  // A fragment, so the region box and the reload button take their place from the view around the
  // player.
  return (
    <>
      {facing === 'driver' && <AcceptableRegionBox />}
      {isShown || disableLoading ? (
        <>
          <View style={[styles.frame, facing === 'driver' && styles.mirrored]}>
            <StreamView url={toReachableUrl(STREAM_URLS[facing])} style={styles.stream} />
          </View>
          <IconButton
            icon="refresh"
            accessibilityLabel="Reload"
            iconColor={hexToRgbA(colors.text, 0.5)}
            onPress={() => setShown(false)}
            style={styles.reload}
          />
        </>
      ) : (
        <View style={[styles.frame, styles.loading]}>
          <Typography style={styles.loadingText}>Loading camera stream</Typography>
          <ActivityIndicator size="small" color={colors.primary} />
        </View>
      )}
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  frame: { width: '100%', aspectRatio: FRAME_ASPECT_RATIO, backgroundColor: colors.background },
  mirrored: { transform: [{ scaleX: -1 }] },
  stream: { width: '100%', height: '100%' },
  reload: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 101,
    borderRadius: 10,
    backgroundColor: hexToRgbA(colors.background, 0.4),
  },
  // Above the overlays, whose lines would strike the text out.
  loading: { zIndex: 101, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  loadingText: { margin: 8 },
}));
