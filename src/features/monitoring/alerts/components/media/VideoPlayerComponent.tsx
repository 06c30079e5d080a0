/*
 * Decides what an alert's video pane shows: a note that there is no video, a failure with a retry,
 * or two players under shared controls. The URLs come from the alert when it holds both, otherwise
 * from a fetch. The players report readiness, position, end and failure to `usePlayback`, and the
 * button and the slider show its state and send it their commands. When both players have failed,
 * the outer component is told and puts the retry in their place.
 */
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { ASSETS_URL } from '@/core/env/constants';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useFetchVideos } from '@/features/monitoring/alerts/hooks/useFetchVideos';
import { usePlayback } from '@/features/monitoring/alerts/hooks/usePlayback';
import { CAMERAS, type Camera, formatPosition } from '@/features/monitoring/alerts/media/playback';
import {
  getArtefactKeys,
  isAlertExpired,
  type VideoAlert,
  type VideoPair,
} from '@/features/monitoring/alerts/media/videoAlert';
import { useTranslation } from '@/i18n';
import { Slider } from '@/ui/controls/Slider';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { DownloadVideos } from './DownloadVideos';
import { VideoPlayer } from './VideoPlayer';

interface TwoVideosProps {
  title: string;
  videos: VideoPair | undefined;
  isLoading: boolean;
  /** One that can be loaded plays without the other. */
  onBothFailed: () => void;
}

function TwoVideos({ title, videos, isLoading, onBothFailed }: TwoVideosProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  // A player joins the shared playback when it is ready and leaves it when it fails, so the
  // controls go on serving the one that remains.
  const { playback, tell, join, leave } = usePlayback();
  // A ref, since a single failure changes nothing on the screen by itself. A set, so that one
  // camera failing twice doesn't pass for both.
  const failed = useRef(new Set<Camera>());
  const { currentTime, totalDuration, isPlaying } = playback;
  return (
    <>
      <View style={styles.videos}>
        {isLoading && <ActivityIndicator size="large" color={colors.white} />}
        {videos &&
          CAMERAS.map((camera) => (
            <VideoPlayer
              key={camera}
              source={{ uri: videos[camera] }}
              accessibilityLabel={t(camera)}
              onLoad={(player) => join(camera, player)}
              onSeek={(report) => tell({ type: 'position', camera, position: report.currentTime })}
              onEnd={() => tell({ type: 'end', camera })}
              onError={() => {
                leave(camera);
                failed.current.add(camera);
                if (failed.current.size === CAMERAS.length) onBothFailed();
              }}
            />
          ))}
      </View>
      <View style={styles.controls}>
        <View style={styles.row}>
          <IconButton
            icon={isPlaying ? 'pause' : 'play'}
            size={20}
            accessibilityLabel={t(isPlaying ? 'pause' : 'play')}
            onPress={() => tell({ type: 'toggle' })}
          />
          <Typography size={12} color="muted_text" style={styles.time}>
            {`${formatPosition(currentTime)} / ${formatPosition(totalDuration)}`}
          </Typography>
          <DownloadVideos title={title} videos={videos} />
        </View>
        <Slider
          value={currentTime}
          max={totalDuration}
          accessibilityLabel={t('Video')}
          style={styles.slider}
          onMove={(position) => tell({ type: 'slide', position })}
        />
      </View>
    </>
  );
}

function NoVideo() {
  const styles = useStyles();
  return (
    <View style={styles.none}>
      <Image source={`${ASSETS_URL}misc/no-videos.svg`} style={styles.picture} />
      <Typography size={15} color="muted_text">
        No video available for this alert
      </Typography>
    </View>
  );
}

interface VideoPlayerComponentProps {
  alert: VideoAlert;
  /** A change fetches the videos again. */
  refresh?: boolean;
}

/** The videos of the driver and of the road, played together under one button and one slider. */
export function VideoPlayerComponent({ alert, refresh = false }: VideoPlayerComponentProps) {
  const { driverVideoUrl: driver, roadVideoUrl: road } = alert;
  // Both or nothing: an alert that holds one URL is treated like an alert without any.
  const given = driver && road ? { driver, road } : undefined;
  // Fixed at the first render, so that the passing of time can't turn an alert into an expired one
  // while its videos are being watched.
  const [openedAt] = useState(() => new Date());
  // Age matters only when the alert lacks its own URLs.
  const isGone = !given && isAlertExpired(alert.timestamp, openedAt);
  // Hooks must run in every render, so this can't wait until after the returns below. The last
  // argument is true when there is nothing to fetch: the URLs are given, or the alert has expired.
  const fetched = useFetchVideos(alert, refresh, given !== undefined || isGone);
  // The driver's URL of the pair that failed, rather than a flag: once a pair with another URL
  // arrives, the comparison below no longer matches and the new videos are tried without a reset.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  const isFetchingDetails = useStateAtPath('entity.gettingDetails');
  const hasKeys = getArtefactKeys(alert).length > 0;
  // Lacking keys aren't final while the details are still being fetched. In that time the players'
  // pane shows its spinner.
  if (isGone || (!hasKeys && !isFetchingDetails)) return <NoVideo />;

  const videos = hasKeys ? (given ?? fetched.videos) : undefined;
  // The check that there are videos matters: before a pair arrives both URLs are undefined, and
  // comparing them alone would show loading as a failure.
  if (fetched.hasFailed || (videos && videos.driver === brokenUrl)) {
    // Undoes both causes at once. Without clearing the URL, a fetch that returned the same pair
    // would lead straight back to the failure.
    const tryAgain = () => {
      setBrokenUrl(undefined);
      fetched.fetchAgain();
    };
    return <EmptyStateInfographic hasFailed onTryAgain={tryAgain} />;
  }

  // Other videos begin with a time line of their own.
  return (
    <TwoVideos
      key={videos?.driver}
      title={alert.id || 'Alert'}
      videos={videos}
      isLoading={!hasKeys || fetched.isLoading}
      onBothFailed={() => setBrokenUrl(videos?.driver)}
    />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  videos: { flex: 1, justifyContent: 'center', backgroundColor: colors.colorBlack },
  controls: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  time: { flex: 1, fontVariant: ['tabular-nums'] },
  slider: { marginTop: -6, marginHorizontal: 8 },
  none: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 96, height: 96 },
}));
