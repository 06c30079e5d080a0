import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet, View } from 'react-native';
import type { Player } from '@/features/alerts/media/playback';

interface VideoPlayerProps {
  source: { uri: string };
  accessibilityLabel: string;
  /** Each time the player becomes ready to play. */
  onLoad: (player: Player) => void;
  /** Once a second. */
  onSeek: (report: { currentTime: number; bufferedPosition: number }) => void;
  onEnd: () => void;
}

/** One video without controls of its own: whoever is handed its player commands it. */
export function VideoPlayer({ source, accessibilityLabel, onLoad, onSeek, onEnd }: VideoPlayerProps) {
  const player = useVideoPlayer(source, (created) => {
    created.timeUpdateEventInterval = 1;
    // Or the second player would take the sound from the first, which stops it.
    created.audioMixingMode = 'mixWithOthers';
  });
  useEventListener(player, 'statusChange', ({ status }) => status === 'readyToPlay' && onLoad(player));
  useEventListener(player, 'timeUpdate', onSeek);
  useEventListener(player, 'playToEnd', onEnd);

  return (
    <View accessible accessibilityLabel={accessibilityLabel} style={styles.pane}>
      <VideoView
        player={player}
        nativeControls={false}
        playsInline
        contentFit="contain"
        surfaceType="textureView"
        style={styles.video}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { flex: 1 },
  video: { position: 'absolute', width: '100%', height: '100%' },
});
