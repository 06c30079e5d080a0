import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoViewProps } from 'expo-video';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Player } from '@/features/monitoring/alerts/media/playback';

interface VideoPlayerProps {
  source: { uri: string };
  accessibilityLabel: string;
  /** Each time the player becomes ready to play. */
  onLoad: (player: Player) => void;
  /** Once a second. */
  onSeek: (report: { currentTime: number; bufferedPosition: number }) => void;
  onEnd: () => void;
  /** The video can't be loaded. */
  onError: () => void;
}

/** In its browser form the library types the view's player more narrowly than the one that its own hook gives. */
const Screen = VideoView as ComponentType<VideoViewProps>;

/** One video without controls of its own: whoever is handed its player commands it. */
export function VideoPlayer({
  source,
  accessibilityLabel,
  onLoad,
  onSeek,
  onEnd,
  onError,
}: VideoPlayerProps) {
  const player = useVideoPlayer(source, (created) => {
    created.timeUpdateEventInterval = 1;
    // Or the second player would take the sound from the first, which stops it.
    created.audioMixingMode = 'mixWithOthers';
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') onLoad(player);
    if (status === 'error') onError();
  });
  useEventListener(player, 'timeUpdate', onSeek);
  useEventListener(player, 'playToEnd', onEnd);

  return (
    <View accessible accessibilityLabel={accessibilityLabel} style={styles.pane}>
      <Screen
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
