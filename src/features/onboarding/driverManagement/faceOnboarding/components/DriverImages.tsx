/*
 * Chooses what stands for the driver's face: nothing while video telematics is off, the carousel
 * when pictures are to be shown, and otherwise a placeholder that calls the image pending.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { useDriverSelectedListType } from '@/features/data/drivers/hooks/useDriverSelectedListType';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { DriverImagesCarousel } from './DriverImagesCarousel';

interface Props {
  /** For the final confirmation, which follows a fresh capture. */
  showImages?: boolean;
  /**
   * Passed on to the carousel alone; it changes nothing about the placeholder.
   */
  isLocked?: boolean;
}

/** The picture over a driver's details. */
export function DriverImages({ showImages = false, isLocked = false }: Props) {
  const styles = useStyles();
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  const { selectedListType } = useDriverSelectedListType();
  // Stands below the hooks, since React needs the same hooks to run on each render.
  if (!isVideoTelematicsEnabled) return null;
  // The selected list decides, not the driver's own record. After a fresh capture the flag shows
  // the pictures whichever list is selected, and it also makes the carousel offer the rotation.
  if (showImages || selectedListType === 'onboarded')
    return <DriverImagesCarousel isFinalConfirmation={showImages} isLocked={isLocked} />;
  return (
    <View style={styles.placeholder}>
      <MaterialCommunityIcons name="close-circle" size={25} style={styles.icon} />
      <Typography startCase color="major">
        image pending
      </Typography>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  placeholder: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 150,
    aspectRatio: 0.75,
    borderWidth: 1,
    borderColor: colors.border,
  },
  icon: { color: colors.major },
}));
