/*
 * Loads the addresses of the current driver's pictures, shows the first and, on the final
 * confirmation, lets the user turn them. One key made of account, driver and attempt ties the
 * state together: a broken picture or a turned angle counts only for the load it belongs to. A
 * rotation shows on screen at once and is then carried out on the stored pictures; if that fails,
 * a new attempt loads them afresh.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { withinLimit } from '@/core/http/withinLimit';
import { useLookUp } from '@/core/shared/useLookUp';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getOnBoardingDriverImages } from '@/features/data/drivers/api/artefacts';
import { setImageRotating } from '@/features/data/drivers/state/visionDriver';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { rotateImagesInS3 } from '../rotateImages';

const SIDE = 300;

type Id = string | null | undefined;

/**
 * Without a driver, or with a result that has no pictures, the list is empty. That shows the text
 * about missing images, not the failure view.
 */
async function loadImageUrls(driverId: Id, accountId: Id, signal?: AbortSignal): Promise<string[]> {
  if (!driverId) return [];
  const { result } = await getOnBoardingDriverImages({ driverId, accountId, signal });
  return Object.values(result?.img ?? {});
}

interface Props {
  isFinalConfirmation: boolean;
  /** The pictures are being learnt from. */
  isLocked: boolean;
}

/** Shows the first picture of the onboarding. On the final confirmation all of them can be turned. */
export function DriverImagesCarousel({ isFinalConfirmation, isLocked }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const mixpanel = useMixpanel();
  const { colors } = useAppTheme();
  const driverId = useStateAtPath('visionDriver.currentDriver');
  const isRotating = useStateAtPath('visionDriver.rotating');
  const accountId = useCurrentAccountIdInConfig();

  const [attempt, setAttempt] = useState(0);
  const loadAgain = () => setAttempt((count) => count + 1);
  // Raising the attempt changes the key, say from 7/42/0 to 7/42/1, and that is what makes the
  // look-up run again.
  const loadKey = `${accountId}/${driverId}/${attempt}`;
  const { value: imageUrls, isLoading } = useLookUp<string[]>(loadKey, async (show, signal) =>
    show(await loadImageUrls(driverId, accountId, signal)),
  );
  // Holds the key of the load whose picture couldn't be displayed. A later load has another key,
  // so nothing needs to be reset.
  const [brokenLoad, setBrokenLoad] = useState<string>();
  // Having no list at all is a failure; an empty list isn't.
  const hasFailed = !isLoading && (!imageUrls || brokenLoad === loadKey);
  // The picture isn't loaded again after a rotation, so the angle counts from the load that brought it.
  const [turned, setTurned] = useState({ loadKey, angle: 0 });
  // An angle left over from an earlier load counts as 0.
  const angle = turned.loadKey === loadKey ? turned.angle : 0;

  const rotate = async () => {
    mixpanel?.track('AppV2: DriverOnboardingImages_rotateImages', { rotation_angle: angle + 90 });
    // The angle isn't wrapped at 360: a fourth turn goes from 270 to 360 and keeps its direction,
    // where a return to 0 would spin the picture backwards.
    setTurned({ loadKey, angle: angle + 90 });
    // While this is set, the saving row takes the place of the Rotate button, so the next turn has
    // to wait for this one.
    dispatch(setImageRotating(true));
    // The addresses are fetched anew for the rotation. A rejection becomes an empty list, so it
    // can't skip the dispatch below that clears the flag.
    const storedUrls = await withinLimit(loadImageUrls(driverId, accountId)).catch(() => []);
    const { success } = await rotateImagesInS3(storedUrls, accountId, driverId);
    dispatch(setImageRotating(false));
    // After a success the load and its angle stay, so the next turn goes on from 90 to 180.
    if (success) return;
    showSnackbar(t("Couldn't rotate the images. Please try again"), { color: 'danger' });
    // Some of them may have been stored turned all the same.
    loadAgain();
  };

  // Undefined after a failure, which hides the picture and the Rotate row together.
  const uri = hasFailed ? undefined : imageUrls?.[0];
  return (
    <View>
      <View style={styles.box}>
        {isLoading && <ActivityIndicator size="large" color={colors.primary} />}
        {hasFailed && <EmptyStateInfographic hasFailed disableFullscreen onTryAgain={loadAgain} />}
        {imageUrls?.length === 0 && <Typography size={16}>No images available for this driver</Typography>}
        {!isLoading && uri ? (
          <Animated.View style={[TURNING, { transform: [{ rotate: `${angle}deg` }] }]}>
            <Image
              source={{ uri }}
              cachePolicy="none"
              contentFit="contain"
              accessibilityLabel="The driver's face"
              onError={() => setBrokenLoad(loadKey)}
              style={styles.image}
            />
          </Animated.View>
        ) : null}
      </View>
      {isFinalConfirmation && isRotating && (
        <View style={styles.row}>
          <Typography size={16}>Saving. Please wait</Typography>
          <ActivityIndicator color={colors.primary} />
        </View>
      )}
      {isFinalConfirmation && !isRotating && uri && (
        <View style={styles.row}>
          <Typography size={16} color="muted_text">
            Image not aligned?
          </Typography>
          <TouchableOpacity accessibilityRole="button" hitSlop={12} disabled={isLocked} onPress={rotate}>
            <Typography semiBold size={16} color={isLocked ? 'disabled' : 'primary'} style={styles.link}>
              Rotate
            </Typography>
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

/**
 * Makes Reanimated play each change of the angle as a half-second movement.
 */
const TURNING = { transitionProperty: 'transform', transitionDuration: 500 } as const;

/**
 * In mid-turn a square of 300 measures about 424 from corner to corner, so the box clips what
 * passes its height.
 */
const styles = StyleSheet.create({
  box: { height: SIDE, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // Square, so that the picture fits whichever way it is turned.
  image: { width: SIDE, height: SIDE },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5, height: 40 },
  link: { textDecorationLine: 'underline' },
});
