/*
 * Shows the first picture of an unverified driver in a box that is 100 high and either 100 wide or
 * as wide as its parent. A hook supplies the address and the loading state, takes the image's load
 * error, and offers the retry that the button calls.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { UnverifiedDriverRecord } from '@/core/records/driver';
import { useUnverifiedDriverImages } from '@/features/onboarding/driverManagement/hooks/useUnverifiedDriverImages';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

const SIZE = 100;

interface Props {
  unverifiedDriver: UnverifiedDriverRecord;
  isFullWidth: boolean;
}

export function UnverifiedDriverThumbnail({ unverifiedDriver, isFullWidth }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Takes the first address only. It is undefined when there are none, which the render below
  // checks.
  const {
    loading,
    outputUrls: [uri],
    onError,
    onTryAgain,
  } = useUnverifiedDriverImages(unverifiedDriver);
  // These layers are tested one by one, not as alternatives. The picture covers a placeholder that
  // is still there, because both fill the box and the picture comes later; the retry button comes
  // after both. The notice appears only when there is no loading, no address and no retry.
  return (
    <View style={[styles.box, isFullWidth && styles.fullWidth]}>
      {loading && (
        <Placeholder style={StyleSheet.absoluteFill}>
          <View style={styles.block} />
        </Placeholder>
      )}
      {uri ? (
        // The address is signed anew each time; the reference stays.
        <Image
          source={{ uri, cacheKey: unverifiedDriver.images?.[0] }}
          contentFit="cover"
          onError={onError}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {onTryAgain && (
        <Button mode="text" compact onPress={onTryAgain}>
          {t('try again')}
        </Button>
      )}
      {!loading && !uri && !onTryAgain && (
        <Typography size={12} color="muted_text" style={styles.notice}>
          No images found
        </Typography>
      )}
    </View>
  );
}

/**
 * The full width style overrides only the width, so the height stays at SIZE in the grid too.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  box: { width: SIZE, height: SIZE, justifyContent: 'center' },
  fullWidth: { width: '100%' },
  block: { flex: 1, backgroundColor: colors.background_light_grey },
  notice: { textAlign: 'center' },
}));
