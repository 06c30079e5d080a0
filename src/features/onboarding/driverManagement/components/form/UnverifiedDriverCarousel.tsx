/*
 * Shows the pictures of an unverified driver, whose addresses come from a hook that also takes
 * load errors and offers a retry. Without an address, a spinner, a retry line or a notice takes up
 * the same height. Otherwise the pictures stand side by side when minimized, and in a swiper when
 * not.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { UnverifiedDriverRecord } from '@/core/records/driver';
import { useUnverifiedDriverImages } from '@/features/onboarding/driverManagement/hooks/useUnverifiedDriverImages';
import { Swiper } from '@/ui/charts/Swiper';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  unverifiedDriver: UnverifiedDriverRecord;
  minimized?: boolean;
}

/** What the camera saw of a driver whom it didn't know. */
export function UnverifiedDriverCarousel({ unverifiedDriver, minimized = false }: Props) {
  const { colors } = useAppTheme();
  const { loading, outputUrls, onError, onTryAgain } = useUnverifiedDriverImages(unverifiedDriver);
  // Shared by the empty state and the pictures, so the content below doesn't jump when the
  // addresses arrive.
  const height = minimized ? 150 : 300;

  // Loading wins over the retry, and the notice needs both to be absent. Addresses that are there
  // already are shown even while loading is still true.
  if (outputUrls.length === 0) {
    return (
      <View style={[styles.centred, { height }]}>
        {loading ? (
          <ActivityIndicator color={colors.primary} />
        ) : onTryAgain ? (
          <FailureLine onTryAgain={onTryAgain} />
        ) : (
          <Typography color="muted_text">No images found</Typography>
        )}
      </View>
    );
  }
  const pictures = outputUrls.map((uri) => (
    <Image
      key={uri}
      source={{ uri }}
      contentFit="contain"
      accessibilityLabel="Unverified Driver"
      onError={onError}
      style={styles.picture}
    />
  ));
  // Each picture has flex 1, so three of them in the row get a third of its width each.
  return minimized ? (
    <View style={[styles.row, { height }]}>{pictures}</View>
  ) : (
    <Swiper height={height}>{pictures}</Swiper>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
  picture: { flex: 1 },
});
