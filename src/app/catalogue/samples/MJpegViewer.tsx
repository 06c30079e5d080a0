import { useState } from 'react';
import { Button, StyleSheet, View } from 'react-native';
import { STREAM_URLS } from '@/features/onboarding/installer/cameraLink/constants';
import { AcceptableRegionBox } from '@/features/onboarding/installer/components/video/AcceptableRegionBox';
import { VideoBox } from '@/features/onboarding/installer/components/video/VideoBox';
import { StreamView } from '@/platform/webView';
import { toReachableUrl } from '@/platform/wifi';

/** Both streams of a dash camera. They show only while the phone is on its hotspot already. */
export function MJpegViewer() {
  const [stamp, setStamp] = useState(Date.now);
  return (
    <View style={styles.page}>
      <View style={styles.buttons}>
        <Button title="Reload" onPress={() => setStamp(Date.now())} />
      </View>
      <VideoBox>
        <AcceptableRegionBox />
        <View style={styles.mirrored}>
          <StreamView
            key={`driver-${stamp}`}
            url={toReachableUrl(STREAM_URLS.driver)}
            style={styles.stream}
          />
        </View>
      </VideoBox>
      <View style={styles.spacer} />
      <VideoBox>
        <StreamView key={`road-${stamp}`} url={toReachableUrl(STREAM_URLS.road)} style={styles.stream} />
      </VideoBox>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 10, paddingTop: 50, backgroundColor: 'white' },
  buttons: { flexDirection: 'row', justifyContent: 'space-around', marginBottom: 10 },
  mirrored: { flex: 1, transform: [{ scaleX: -1 }] },
  stream: { width: '100%', height: '100%' },
  spacer: { height: 20 },
});
