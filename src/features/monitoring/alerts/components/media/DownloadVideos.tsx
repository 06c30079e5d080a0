/*
 * Draws a download button that turns into a spinner while the videos are being saved. A press
 * starts one download per camera, without waiting for the first before the second begins, and then
 * shows a snackbar that points to the notifications. The press sets `isDownloading`, a settled
 * download clears it, and the button stays disabled until there are videos.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { CAMERAS } from '@/features/monitoring/alerts/media/playback';
import type { VideoPair } from '@/features/monitoring/alerts/media/videoAlert';
import { useTranslation } from '@/i18n';
import { download } from '@/platform/downloads';
import { Button } from '@/ui/controls/Button';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Saves both videos under the title. The system tells how that goes. */
export function DownloadVideos({ title, videos }: { title: string; videos: VideoPair | undefined }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const [isDownloading, setDownloading] = useState(false);

  function start(urls: VideoPair) {
    // Handles success and failure alike, so a download that fails also brings the button back and
    // leaves no unhandled rejection.
    const finish = () => setDownloading(false);
    setDownloading(true);
    for (const camera of CAMERAS) {
      // The camera keeps the two files apart: the title "A1" gives "A1 - driver.mp4" for the
      // driver's video.
      const name = `${title} - ${camera}`;
      download({
        url: urls[camera],
        fileName: `${name}.mp4`,
        type: 'video/mp4',
        title: name,
        description: t('Downloading video from Marsolv'),
      }).then(finish, finish);
    }
    showSnackbar(t('Downloading videos, please check notifications.'));
  }

  return isDownloading ? (
    <ActivityIndicator color={colors.primary} style={styles.spinner} />
  ) : (
    <Button
      icon="download"
      uppercase={false}
      disabled={!videos}
      accessibilityLabel={t('Download')}
      onPress={() => videos && start(videos)}
    >
      {t('Download')}
    </Button>
  );
}

const styles = StyleSheet.create({ spinner: { width: 100 } });
