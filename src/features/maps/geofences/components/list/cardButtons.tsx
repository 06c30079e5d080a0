/*
 * The edit and delete buttons of a geofence card, both drawn by CardButton. Editing navigates to
 * the form with the whole record as a parameter. Deleting needs the access right, asks for
 * confirmation and then hands the id to useGeofenceRemoval, whose removedIds in turn make the
 * button show that it is waiting.
 */
import { ActivityIndicator, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useAccessConfig } from '@/core/config/ConfigProvider';
import { navigate } from '@/core/navigation/navigation';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { useTranslation } from '@/i18n';
import { showNativeAlert } from '@/platform/alert';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useGeofenceRemoval } from './GeofenceRemoval';
import { useCardStyles } from './useCardStyles';

interface CardButtonProps {
  /**
   * An untranslated key: CardButton translates it for screen readers, and Typography does so for
   * the visible text.
   */
  label: string;
  /** Named to screen readers, which meet the same button on every card. */
  geofence: GeofenceRecord;
  loading?: boolean;
  onPress: () => void;
}

function CardButton({ label, geofence, loading = false, onPress }: CardButtonProps) {
  const { colors } = useAppTheme();
  const styles = useCardStyles();
  const { t } = useTranslation();
  return (
    <TouchableRipple
      borderless
      accessibilityRole="button"
      accessibilityLabel={`${t(label)} ${geofence.tag ?? ''}`.trim()}
      style={styles.button}
      onPress={onPress}
    >
      <View style={styles.buttonContent}>
        {loading && <ActivityIndicator size="small" color={colors.primary} />}
        <Typography translatable capitalize semiBold size={15} color="primary">
          {label}
        </Typography>
      </View>
    </TouchableRipple>
  );
}

export const EditGeofenceButton = ({ geofence }: { geofence: GeofenceRecord }) => (
  <CardButton
    label="Edit"
    geofence={geofence}
    onPress={() => navigate('CreateGeofenceScreen', { currentGeofenceDetails: geofence })}
  />
);

export function DeleteGeofenceButton({ geofence }: { geofence: GeofenceRecord }) {
  const { t } = useTranslation();
  // Compared with true, so that a config that is missing, or doesn't mention the right, hides the
  // button.
  const mayDelete = useAccessConfig()?.manage_geofences?.delete === true;
  const { removedIds, remove } = useGeofenceRemoval();
  const isWaiting = removedIds.includes(geofence.id);
  // Stands below the hooks, since React needs them called in the same order at each render,
  // whether or not the right is there.
  if (!mayDelete) return null;

  const confirm = () => {
    // The button can still be pressed while it shows the spinner, so a second tap is stopped here,
    // before it asks about a removal that is already under way.
    if (isWaiting) return;
    showNativeAlert(t('Confirm Deletion'), t('Are you sure you want to delete the geofence?'), [
      { text: t('cancel deletion') },
      { text: t('Yes'), style: 'destructive', onPress: () => remove(geofence.id) },
    ]);
  };
  return <CardButton label="Delete" geofence={geofence} loading={isWaiting} onPress={confirm} />;
}
